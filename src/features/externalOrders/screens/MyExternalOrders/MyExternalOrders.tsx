import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { QueryStatus } from '@/session/QueryStatus';
import { TaskStatus } from '@/session/TaskStatus';
import { CardButton } from '@/ui/buttons/CardButton';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Dialog } from '@/ui/dialogs/Dialog';
import { infoDialog } from '@/ui/dialogs/infoDialog';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { EmptyState } from '@/ui/frames/EmptyState';
import { HalboFilter } from '@/ui/frames/HalboFilter';
import { Page } from '@/ui/frames/Page';
import { Row } from '@/ui/frames/Row';
import { List } from '@/ui/lists/List';
import { PageTitle } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';
import { gutter } from '@/ui/theme/styles';
import type { ExternalOrderRecord } from '../../data/records';
import { ExternalOrden } from './ExternalOrden';
import type { MyExternalOrdersProps } from './useMyExternalOrdersAction';

export function MyExternalOrders({ query, task, ...props }: MyExternalOrdersProps) {
  const [asking, setAsking] = useState(false);
  const [explained, setExplained] = useState<ExternalOrderRecord | null>(null);
  const answer = (atHome: boolean) => {
    setAsking(false);
    props.startOrder(atHome);
  };

  return (
    <Page
      scroll={false}
      footer={<HalboButton text="Agregar orden externa" handleButtonClick={() => setAsking(true)} />}
    >
      <List
        header={
          <>
            <PageTitle title="Mis órdenes externas" />
            <HalboFilter text={props.label} onPress={props.openFilter} halboFilterStyle={styles.filter} />
          </>
        }
        items={query.data}
        keyOf={({ codigoSolicitud }) => codigoSolicitud}
        renderItem={(order) => (
          <ExternalOrden
            order={order}
            onSchedule={() => props.scheduleVisit(order)}
            onPay={() => props.payExternalOrden(order)}
            onInformation={() => setExplained(order)}
          />
        )}
        empty={<EmptyState drawing="EmyOrdenExterna" text="El paciente seleccionado no tiene órdenes disponibles." />}
        footer={<QueryStatus query={query} />}
      />
      <Dialog
        isVisible={asking}
        title={props.firstName}
        label="Servicio a domicilio"
        onBack={() => setAsking(false)}
        onBackdrop={() => setAsking(false)}
        buttons={
          <Row gap={12} style={styles.answers}>
            <CardButton text="No" kind="secondary" onPress={() => answer(false)} style={styles.answer} />
            <CardButton text="Si" onPress={() => answer(true)} style={styles.answer} />
          </Row>
        }
      >
        <Txt center style={styles.question}>
          ¿Deseas el servicio a domicilio?
        </Txt>
      </Dialog>
      <ModalActions
        type="info"
        isVisible={!!explained}
        title="Información"
        message={explained?.mensajePago}
        nameButtom="Entiendo"
        onPressFunction={() => setExplained(null)}
      />
      <TaskStatus task={task} dialog={infoDialog} />
    </Page>
  );
}

const styles = StyleSheet.create({
  filter: { marginHorizontal: -gutter },
  question: { marginTop: 8 },
  answers: { alignSelf: 'stretch', marginTop: 20 },
  answer: { flex: 1 },
});
