import { type ReactNode, useState } from 'react';
import { capitalizeFirstLetter, capitalizeWordsWithDash, safeText } from '@/core/texts';
import { NoPermission } from '@/features/family/parts/NoPermission';
import { PatientFilterBar } from '@/features/family/parts/PatientFilterBar';
import { QueryStatus } from '@/session/QueryStatus';
import { CardButton } from '@/ui/buttons/CardButton';
import { Card } from '@/ui/cards/Card';
import { Drawing } from '@/ui/drawings/Drawing';
import { EmptyState } from '@/ui/frames/EmptyState';
import { Page } from '@/ui/frames/Page';
import { Column, Row } from '@/ui/frames/Row';
import { List } from '@/ui/lists/List';
import { Tabs } from '@/ui/lists/Tabs';
import { Txt } from '@/ui/text/Txt';
import type { MyTreatment } from '../../data/records';
import { openTreatment } from '../../handOver';
import { ProgressRing } from '../../parts/ProgressRing';
import type { MyTreatmentsProps, TreatmentsQuery } from './useMyTreatmentsAction';

const tabs = [
  { key: 'pending', title: 'Pendientes' },
  { key: 'done', title: 'Realizados' },
] as const;

export function MyTreatments({ pending, done }: MyTreatmentsProps) {
  const [selected, select] = useState<'pending' | 'done'>('pending');
  return (
    <Page title="Mis tratamientos" scroll={false}>
      <Tabs
        tabs={tabs}
        selected={selected}
        onSelect={select}
        belowBar={<PatientFilterBar from="MyTreatmentsScreen" />}
        renderPage={(key) =>
          key === 'pending' ? (
            <TreatmentList
              query={pending}
              emptyTitle="No tienes tratamientos pendientes"
              emptyText="En esta sección podrás revisar tus tratamientos"
              renderItem={(one) => <TreatmentsPendingCard myTreatment={one} />}
            />
          ) : (
            <TreatmentList
              query={done}
              emptyTitle="No tienes tratamientos realizados"
              emptyText="En esta sección podrás ver los tratamientos terminados"
              renderItem={(one) => <TreatmentsDoneCard myTreatment={one} />}
            />
          )
        }
      />
    </Page>
  );
}

type ListProps = {
  query: TreatmentsQuery;
  emptyTitle: string;
  emptyText: string;
  renderItem: (treatment: MyTreatment) => ReactNode;
};

function TreatmentList({ query, emptyTitle, emptyText, renderItem }: ListProps) {
  const page = query.data;
  const forbidden = page?.tienePermisoAdmin === false;
  return (
    <List
      items={forbidden ? [] : page?.items}
      keyOf={(one, index) => `${one.codigoTratamiento}-${index}`}
      renderItem={renderItem}
      empty={forbidden ? <NoPermission /> : <EmptyState drawing="NoTreatments" title={emptyTitle} text={emptyText} />}
      footer={<QueryStatus query={query} />}
      onRefresh={query.refresh}
      refreshing={query.refreshing}
    />
  );
}

type CardProps = { myTreatment: MyTreatment };

/** The specialty over `children`, beside the ring. */
function TreatmentCard({ myTreatment, footer, children }: CardProps & { footer: ReactNode; children: ReactNode }) {
  const specialty = capitalizeFirstLetter(safeText(myTreatment.nombreEspecialidad));
  return (
    <Card label={specialty}>
      <Row>
        <Column>
          <Txt bold tone="info">
            {specialty}
          </Txt>
          {children}
        </Column>
        <ProgressRing treatment={myTreatment} />
      </Row>
      {footer}
    </Card>
  );
}

function TreatmentsPendingCard({ myTreatment }: CardProps) {
  const { nombrePaciente, nombreMedico, fechaTratamiento, porcentajeAvanceTratamiento } = myTreatment;
  const footer = (
    <Row justify="flex-end">
      <CardButton
        text={porcentajeAvanceTratamiento === 0 ? 'Empezar' : 'Continuar'}
        onPress={() => openTreatment(myTreatment)}
      />
    </Row>
  );
  return (
    <TreatmentCard myTreatment={myTreatment} footer={footer}>
      <Txt variant="small" bold>
        {capitalizeWordsWithDash(safeText(nombrePaciente))}
      </Txt>
      <Txt variant="small">{`Dr(a) ${capitalizeWordsWithDash(safeText(nombreMedico))}`}</Txt>
      <Txt variant="small" tone="neutral">{`Tratamiento enviado: ${safeText(fechaTratamiento)}`}</Txt>
    </TreatmentCard>
  );
}

function TreatmentsDoneCard({ myTreatment }: CardProps) {
  const footer = (
    <Row justify="space-between">
      <Drawing name="Medal" width={44} height={44} />
      <CardButton text="Ver todo" onPress={() => openTreatment(myTreatment)} />
    </Row>
  );
  return (
    <TreatmentCard myTreatment={myTreatment} footer={footer}>
      <Txt variant="small" bold tone="success">
        ¡Tratamiento terminado!
      </Txt>
      <Txt variant="small">{capitalizeWordsWithDash(myTreatment.nombrePaciente)}</Txt>
      <Txt variant="small" tone="neutral">{`Terminado el: ${safeText(myTreatment.fechaTratamiento)}`}</Txt>
    </TreatmentCard>
  );
}
