import { capitalizeFirstWord } from '@/core/texts';
import { QueryStatus } from '@/session/QueryStatus';
import { TaskStatus } from '@/session/TaskStatus';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { Status } from '@/ui/cards/labels';
import { Drawing } from '@/ui/drawings/Drawing';
import { Page } from '@/ui/frames/Page';
import { Column, Row } from '@/ui/frames/Row';
import { List } from '@/ui/lists/List';
import { Bold, Txt } from '@/ui/text/Txt';
import type { ConsultSessionDetails } from '../../data/records';
import type { OdontoAppointmentSessionProps } from './useOdontoAppointmentSessionAction';

export function OdontoAppointmentSession({ query, task, button }: OdontoAppointmentSessionProps) {
  const details = query.data;
  return (
    <Page
      title="Detalle"
      scroll={false}
      footer={details && <HalboButton text={button.text} handleButtonClick={button.press} />}
    >
      <List
        items={details?.detallesPrestacion ?? undefined}
        keyOf={(_, index) => index}
        header={details && <Summary {...details} />}
        renderItem={({ nombrePrestacion, esPagado }) => (
          <Card label={capitalizeFirstWord(nombrePrestacion)}>
            <Row>
              <Column>
                <Txt variant="small" bold tone="info">
                  {capitalizeFirstWord(nombrePrestacion)}:
                </Txt>
              </Column>
              {esPagado === 'N' ? (
                <Status text="Por comprar" tone="warning" />
              ) : (
                <Status text="Comprado" tone="success" />
              )}
            </Row>
          </Card>
        )}
        footer={<QueryStatus query={query} />}
      />
      <TaskStatus task={task} />
    </Page>
  );
}

const Summary = ({ nombreServicio, descripcion, duracion }: ConsultSessionDetails) => (
  <Card tone="info">
    <Txt bold>
      <Txt bold tone="info">
        {nombreServicio}:
      </Txt>{' '}
      {descripcion}
    </Txt>
    <Row>
      <Drawing name="TimeIcon" width={18} height={18} />
      <Txt variant="small" tone="neutral">
        Duración de la sesión: <Bold>{duracion}</Bold>
      </Txt>
    </Row>
  </Card>
);
