import { files } from '@/platform/files';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { show } from '@/ui/layers/testing';
import { useDocument } from './useDocument';

function Report() {
  const { open, status } = useDocument();
  return (
    <>
      <HalboButton text="Ver PDF" handleButtonClick={() => open(async () => ({ path: 'report.pdf' }))} />
      {status}
    </>
  );
}

test('a phone without a viewer says so', async () => {
  jest.spyOn(files, 'open').mockRejectedValue(new Error('No activity found'));
  const { page, press } = await show(<Report />);
  await press('Ver PDF');
  expect(page.textContent).toContain('Error al abrir el PDFNo se pudo abrir el archivo.');
});
