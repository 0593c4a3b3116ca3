import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { Row } from '@/ui/frames/Row';
import { Txt } from '@/ui/text/Txt';
import { tones } from '@/ui/theme/tones';

export const Brands = ({ names }: { names: DrawingName[] }) => (
  <Row gap={6} wrap>
    {names.map((name) => (
      <Drawing key={name} name={name} width={42} height={28} label={name} />
    ))}
  </Row>
);

export const SecuritySeal = () => (
  <Row justify="center">
    <Txt variant="small" tone="neutral">
      Transacción protegida por
    </Txt>
    <Drawing name="Certificate" width={24} height={24} color={tones.success.text} label="Certificado de seguridad" />
  </Row>
);
