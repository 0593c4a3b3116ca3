/** @jest-environment node */
import { Constant } from '@/core/settings';
import { testBackend } from '../server/testing';
import { pdf } from '../world/pdf';
import { treatmentsOf } from '../world/treatments';
import { newWorld } from '../world/world';

testBackend();
/**
 * Latin-1 turns each byte into exactly one character, so byte offsets written inside the PDF can
 * be used as indexes into this string.
 */
const textOf = async (response: Response) => Buffer.from(await response.arrayBuffer()).toString('latin1');
const download = async (path: string) => textOf(await fetch(`${Constant.baseNewURI}/${path}`));

// Sixty lines need a second page. The sample text also holds a backslash and parentheses, which
// must come out escaped, and a tick that the file can't write and replaces with a question mark.
test('a long document goes on over pages, and its table points at every object', async () => {
  const lines = Array.from({ length: 60 }, (_, i) => `Línea ${i} (a\\b) ✓`);
  const file = await textOf(pdf({ title: 'Órdenes', sections: [{ heading: 'Exámenes', lines }] }));
  expect(file).toContain('/Count 2');
  expect(file).toContain('(Línea 59 \\(a\\\\b\\) ?) Tj');

  // The number after `startxref` is the offset of the table, so the slice has to begin with it.
  const table = file.slice(Number(/startxref\n(\d+)/.exec(file)?.[1]));
  expect(table).toMatch(/^xref/);
  // Follows each offset in the table and takes the first line found there, which must be the
  // header of the object with that number.
  const targets = [...table.matchAll(/(\d{10}) 00000 n/g)].map(([, at]) => file.slice(Number(at)).split('\n', 1)[0]);
  expect(targets).toEqual([1, 2, 3, 4, 5, 6, 7, 8].map((number) => `${number} 0 obj`));
});

test.each(['', '0'])('every line of a treatment has its document, with "%s" for the other number', async (none) => {
  for (const { codigoTratamiento, patient, lines } of treatmentsOf(newWorld())) {
    for (const { kind, numeroOrden } of lines) {
      // Both texts end in the name of the parameter that receives the line's number, while the
      // other one gets the empty or zero value.
      const which =
        kind === 'prescription'
          ? `tipoServicio=RECETA&numeroOrden=${none}&secuenciaReceta`
          : `tipoServicio=ORDEN&secuenciaReceta=${none}&numeroOrden`;
      const file = await download(
        `hc/archivos/generarDocumento?secuenciaAtencion=${codigoTratamiento}&${which}=${numeroOrden}`,
      );
      expect(file).toContain(`(Identificación: ${patient})`);
    }
  }
});

test.each([
  ['hc/archivos/generarDocumento?secuenciaAtencion=501&tipoServicio=CERTIFICADO', '(Certificado médico)'],
  ['hc/archivos/reporteAcumulativoAtencion?secuenciaAtencion=701', '(CONTROL DE GINECOLOGÍA)'],
  ['examenes/archivoresultado?codigoOrdenApoyo=8107', '(Paciente: Luis Paz Ruiz)'],
  ['hc/archivos/generarDocumento?secuenciaAtencion=1&tipoServicio=ORDEN', '"code":404'],
])('%s holds %s', async (path, text) => {
  expect(await download(path)).toContain(text);
});
