import type { ReactNode } from 'react';
import { capitalizeWords } from '@/core/texts';
import { addCalendarEvent, type CalendarEvent } from '@/platform/calendar';
import { getPdfPrescription } from '@/platform/documents';
import { QueryStatus } from '@/session/QueryStatus';
import { useDocument } from '@/session/useDocument';
import { useQuery } from '@/session/useQuery';
import { useTask } from '@/session/useTask';
import { GetMedicalRecipe } from '@/store/prescriptions/actions';
import { request } from '@/store/request';
import { IconButton } from '@/ui/buttons/CardButton';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { showDangerMsg, showSuccessMessage } from '@/ui/dialogs/flash';
import { Page } from '@/ui/frames/Page';
import { Column, Row } from '@/ui/frames/Row';
import { Txt } from '@/ui/text/Txt';
import type { Medicine } from '../data/records';

type Props = {
  secuenciaReceta: string | number | null;
  secuenciaAtencion: string | number | null;
  /** Stands in for the medicines when there are none. */
  empty: ReactNode;
  /** The reminder of a medicine. It may throw a `RequestError` to say why there is none. */
  reminderOf: (medicine: Medicine) => CalendarEvent | Promise<CalendarEvent>;
  children?: ReactNode;
};

/** The medicines of a prescription, each with a bell for a reminder, and its PDF. */
export function PrescriptionDetail({ secuenciaReceta, secuenciaAtencion, empty, reminderOf, children }: Props) {
  const pdf = useDocument();
  const reminder = useTask();
  const query = useQuery([secuenciaReceta, secuenciaAtencion], async () => {
    if (!secuenciaReceta || !secuenciaAtencion) return [];
    const { data } = await request(
      GetMedicalRecipe({ codigoReceta: String(secuenciaAtencion), secuenciaReceta: String(secuenciaReceta) }),
    );
    return data ?? [];
  });

  const addToCalendar = (medicine: Medicine) =>
    reminder.run(
      async () => {
        const saved = await addCalendarEvent(await reminderOf(medicine));
        if (saved) showSuccessMessage('Se ha guardado el recordatorio');
      },
      { onError: showDangerMsg },
    );

  return (
    <Page
      title="Detalle de receta"
      subtitle="Activa los recordatorios para notificarte el horario del que debes tomar tus medicinas"
      footer={
        <HalboButton
          text="Ver PDF"
          showLoading={pdf.busy}
          handleButtonClick={() => pdf.open(() => getPdfPrescription({ secuenciaReceta, secuenciaAtencion }))}
        />
      }
    >
      {query.data?.map((medicine, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: medicines have no code, and their order never changes
        <DescriptionCard key={position} medicine={medicine} onRemind={() => addToCalendar(medicine)} />
      ))}
      {query.data?.length === 0 && empty}
      <QueryStatus query={query} />
      {pdf.status}
      {children}
    </Page>
  );
}

function DescriptionCard({ medicine, onRemind }: { medicine: Medicine; onRemind: () => void }) {
  const name = capitalizeWords(medicine.denominacion || 'Sin denominación');
  return (
    <Card label={name}>
      <Row>
        <Column gap={4}>
          <Txt bold>{name}</Txt>
          <Txt variant="small" tone="neutral">
            {`${medicine.cantidad ?? 0} ${capitalizeWords(medicine.formaFarmaceutica || 'N/A')}`}
          </Txt>
          <Txt>{capitalizeWords(medicine.indicaciones || 'Sin indicaciones')}</Txt>
        </Column>
        <IconButton icon="Notification" label={`Crear recordatorio: ${name}`} onPress={onRemind} />
      </Row>
    </Card>
  );
}
