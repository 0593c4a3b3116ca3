import { Pressable, StyleSheet } from 'react-native';
import { capitalizeSentence } from '@/core/texts';
import { QueryStatus } from '@/session/QueryStatus';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { Drawing } from '@/ui/drawings/Drawing';
import { EmptyState } from '@/ui/frames/EmptyState';
import { Page } from '@/ui/frames/Page';
import { Column, Row } from '@/ui/frames/Row';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { List } from '@/ui/lists/List';
import { PageTitle } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import type { MedicalRecordDoctor } from '../../data/records';
import { type DoctorsAviableProps, doctorKey } from './useDoctorsAviableAction';

export const DoctorsAviable = ({ query, allSelected, isSelected, ...on }: DoctorsAviableProps) => (
  <Page scroll={false} footer={<HalboButton text="Continuar" handleButtonClick={on.continueClick} />}>
    <List
      items={query.data}
      keyOf={doctorKey}
      header={
        <>
          <PageTitle title="Historia clínica" />
          {!!query.data?.length && (
            <Pressable role="button" onPress={on.selectAllDoctors} style={styles.all}>
              <Txt>{allSelected ? 'Deseleccionar todos' : 'Seleccionar todos'}</Txt>
              <Mark checked={allSelected} />
            </Pressable>
          )}
        </>
      }
      renderItem={(doctor) => (
        <MedicalRecordDoctorCard
          doctor={doctor}
          isSelected={isSelected(doctor)}
          onSelect={() => on.toggleDoctorSelection(doctor)}
        />
      )}
      empty={<EmptyState drawing="Nofound" title={'No se encontraron\nespecialidades.'} />}
      footer={<QueryStatus query={query} />}
    />
  </Page>
);

const Mark = ({ checked }: { checked: boolean }) => (
  <Drawing name={checked ? 'Checkbox' : 'Uncheckbox'} width={24} height={24} color={Colors.HalboCeleste} />
);

const isPhoto = (address: string) => /^https?:\/\/.+\.(jpg|jpeg|png|gif)$/.test(address);

type CardProps = { doctor: MedicalRecordDoctor; isSelected: boolean; onSelect: () => void };

function MedicalRecordDoctorCard({ doctor, isSelected, onSelect }: CardProps) {
  const { imagen, primerNombre, primerApellido, segundoApellido, nombreEspecialidad } = doctor;
  const name = [primerNombre, primerApellido, segundoApellido ?? ''].map(capitalizeSentence).join(' ').trim();
  return (
    <Card role="checkbox" aria-checked={isSelected} selected={isSelected} onPress={onSelect}>
      <Row gap={12}>
        <RemoteImage
          uri={imagen && isPhoto(imagen) ? imagen : null}
          fallback={imagen ? 'DoctorDefault' : 'DoctorIcon'}
          width={64}
          height={72}
        />
        <Column>
          <Txt bold>Dr(a) {name}</Txt>
          <Txt variant="small" tone="neutral">
            {capitalizeSentence(nombreEspecialidad)}
          </Txt>
        </Column>
        <Mark checked={isSelected} />
      </Row>
    </Card>
  );
}

const styles = StyleSheet.create({
  all: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44, paddingRight: 13 },
});
