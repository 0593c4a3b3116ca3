import { useState } from 'react';
import { View } from 'react-native';
import { readDay } from '@/core/dates';
import { QueryStatus } from '@/session/QueryStatus';
import type { PatientFilter } from '@/store/family/actions';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { FormPage } from '@/ui/frames/FormPage';
import { HalboDatePicker } from '@/ui/pickers/HalboDatePicker';
import { PageTitle } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';
import { gap } from '@/ui/theme/styles';
import type { Familiar } from '../../data/records';
import { PersonRow } from '../../parts/PersonRow';
import type { useFamily } from '../../useFamily';

type Props = {
  family: ReturnType<typeof useFamily>;
  hasDates: boolean;
  applyFilter: (chosen: Partial<PatientFilter>) => void;
  deleteFilter: () => void;
};

const filterFor = (familiar: Familiar) => ({
  numeroIdentificacion: familiar.numeroIdentificacion,
  tipoIdentificacion: familiar.tipoIdentificacion,
  paciente: `${familiar.primerNombre} ${familiar.primerApellido}`,
  numeroPaciente: familiar.numeroPaciente ?? '',
  parentesco: familiar.parentesco ?? '',
  familiar,
});

export function FilterPacience({ family: { people, query }, hasDates, applyFilter, deleteFilter }: Props) {
  const [familiar, setFamiliar] = useState<Familiar | null>(null);
  const [desde, setDesde] = useState('');
  const [hasta, setHasta] = useState('');

  const apply = () => {
    if (readDay(hasta)?.isBefore(readDay(desde))) {
      return showDangerMsg('La fecha inicial no puede ser mayor a la fecha final');
    }
    applyFilter({ ...(familiar && filterFor(familiar)), desde, hasta });
  };

  return (
    <FormPage>
      <PageTitle title="Filtros" />
      <Txt>Selecciona el paciente</Txt>
      <QueryStatus query={query} />
      <View role="radiogroup" aria-label="Selecciona el paciente" style={{ gap }}>
        {people.map((person) => (
          <PersonRow
            key={person.numeroIdentificacion}
            person={person}
            chosen={person.numeroIdentificacion === familiar?.numeroIdentificacion}
            onPress={() => setFamiliar(person)}
          />
        ))}
      </View>
      {hasDates && (
        <View>
          <Txt>Elige el rango de fecha</Txt>
          <HalboDatePicker placeholder="Desde la fecha" onValueChange={({ label }) => setDesde(label)} />
          <HalboDatePicker placeholder="Hasta la fecha" onValueChange={({ label }) => setHasta(label)} />
        </View>
      )}
      <HalboButton text="Aplicar" handleButtonClick={apply} />
      <HalboButton text="Limpiar filtros" buttonType={HalboButtonType.SECONDARY} handleButtonClick={deleteFilter} />
    </FormPage>
  );
}
