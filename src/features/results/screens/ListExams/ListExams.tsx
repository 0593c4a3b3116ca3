import { useState } from 'react';
import { NoPermission } from '@/features/family/parts/NoPermission';
import { PatientFilterBar } from '@/features/family/parts/PatientFilterBar';
import { QueryStatus } from '@/session/QueryStatus';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Dialog, wide } from '@/ui/dialogs/Dialog';
import { EmptyState } from '@/ui/frames/EmptyState';
import { Page } from '@/ui/frames/Page';
import { List } from '@/ui/lists/List';
import type { Exam } from '../../data/records';
import { ExamCard } from './ExamCard';
import type { ListExamsProps } from './useListExamsAction';

export function ListExams({ query, reportStatus, openReport, openImage }: ListExamsProps) {
  const [selected, setSelected] = useState<Exam | null>(null);

  const close = () => setSelected(null);
  const choose = (open: (exam: Exam) => void) => {
    close();
    if (selected) open(selected);
  };

  return (
    <Page title="Resultados" scroll={false}>
      <PatientFilterBar screen="ListExams" />
      <List
        items={query.data?.items}
        keyOf={(exam, index) => `${exam.codigoOrdenApoyo} ${index}`}
        renderItem={(exam) => (
          <ExamCard item={exam} onPressViewResults={() => (exam.urlImagen ? setSelected(exam) : openReport(exam))} />
        )}
        empty={
          query.data?.tienePermisoAdmin === false ? (
            <NoPermission />
          ) : (
            <EmptyState
              drawing="NoResultExam"
              title="No tienes resultados"
              text="En esta sección podras revisar los resultados de tus examenes"
            />
          )
        }
        footer={<QueryStatus query={query} />}
        onRefresh={query.refresh}
        refreshing={query.refreshing}
      />
      <ModalResult
        visible={!!selected}
        onClose={close}
        onImage={() => choose(openImage)}
        onReport={() => choose(openReport)}
      />
      {reportStatus}
    </Page>
  );
}

type ModalProps = { visible: boolean; onClose: () => void; onImage: () => void; onReport: () => void };

const ModalResult = ({ visible, onClose, onImage, onReport }: ModalProps) => (
  <Dialog
    isVisible={visible}
    title="Resultados"
    onBack={onClose}
    onBackdrop={onClose}
    buttons={
      <>
        <HalboButton {...wide} text="Ver imagen" buttonType={HalboButtonType.SECONDARY} handleButtonClick={onImage} />
        <HalboButton {...wide} text="Ver informe" handleButtonClick={onReport} />
      </>
    }
  />
);
