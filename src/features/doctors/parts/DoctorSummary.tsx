import type { ReactNode } from 'react';
import { capitalizeSentence, capitalizeWordsWithDash } from '@/core/texts';
import { Column, Row } from '@/ui/frames/Row';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Txt } from '@/ui/text/Txt';
import { rounded } from '@/ui/theme/styles';
import { W } from '@/ui/theme/window';
import type { DoctorProfile } from '../data/records';

export const shownName = (...parts: (string | null)[]) =>
  parts.flatMap((part) => (part ? capitalizeSentence(part) : [])).join(' ');

type Props = {
  doctor: DoctorProfile;
  givenNames: string;
  specialty?: string;
  /** Below the specialty. */
  note?: ReactNode;
  /** At the right. */
  action?: ReactNode;
};

const photoSize = Math.min(88, 0.2 * W);

export const DoctorSummary = ({ doctor, givenNames, specialty, note, action }: Props) => (
  <Row gap={12}>
    <RemoteImage
      uri={doctor.imagen?.trim()}
      width={photoSize}
      height={photoSize}
      fit="cover"
      fallback="DoctorIcon"
      style={{ alignSelf: 'flex-start', borderRadius: rounded }}
    />
    <Column>
      <Txt bold>{`Dr(a) ${givenNames}\n${shownName(doctor.primerApellido, doctor.segundoApellido)}`}</Txt>
      <Txt tone="neutral">{capitalizeWordsWithDash(doctor.nombreSucursal)}</Txt>
      <Txt tone="neutral">{specialty}</Txt>
      {note}
    </Column>
    {action}
  </Row>
);
