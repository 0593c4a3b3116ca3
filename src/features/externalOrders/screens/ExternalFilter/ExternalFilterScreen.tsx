import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstWord } from '@/core/texts';
import { useFamily } from '@/features/family';
import type { Familiar } from '@/features/family/data/records';
import { NoFamily } from '@/features/family/parts/NoFamily';
import { PersonRow } from '@/features/family/parts/PersonRow';
import { QueryStatus } from '@/session/QueryStatus';
import { reduxState } from '@/store/access';
import { SaveExternalOrderParams } from '@/store/externalOrders/actions';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Page } from '@/ui/frames/Page';
import { gap } from '@/ui/theme/styles';

/** Lists a relative's orders; without one, the user's own. */
const listOrdersOf = (person?: Familiar) => {
  const { identificacion, nombre, codigoTipoIdentificacion, numeroPaciente } = reduxState.getState().signIn;
  reduxState.dispatch(
    SaveExternalOrderParams({
      user: { numeroIdentificacion: identificacion, nombre, codigoTipoIdentificacion, numeroPaciente },
      ciSelected: person?.numeroIdentificacion ?? identificacion,
      nameSelected: person
        ? capitalizeFirstWord(`${person.primerNombre} ${person.primerApellido} ${person.parentesco ?? ''}`)
        : (nombre ?? ''),
      typeIdentification: person?.tipoIdentificacion ?? codigoTipoIdentificacion ?? '',
      numberPacient: (person ? person.numeroPaciente : numeroPaciente) ?? '',
    }),
  );
};

export default function ExternalFilterScreen() {
  const navigation = useNavigation();
  const { people, query } = useFamily();
  const [chosen, setChosen] = useState<Familiar>();

  const apply = () => {
    if (chosen) listOrdersOf(chosen);
    navigation.navigate('MyExternalOrders');
  };
  const clear = () => {
    listOrdersOf();
    navigation.navigate('MyExternalOrders');
  };

  return (
    <Page
      title="Filtros"
      subtitle="Selecciona el paciente"
      footer={
        <>
          <HalboButton text="Aplicar" handleButtonClick={apply} />
          <HalboButton text="Limpiar filtros" buttonType={HalboButtonType.SECONDARY} handleButtonClick={clear} />
        </>
      }
    >
      <View role="radiogroup" aria-label="Selecciona el paciente" style={styles.people}>
        {people.map((person) => (
          <PersonRow
            key={person.numeroIdentificacion}
            person={person}
            chosen={person.numeroIdentificacion === chosen?.numeroIdentificacion}
            onPress={() => setChosen(person)}
          />
        ))}
      </View>
      {query.data && !people.length && <NoFamily title="No tiene órdenes a domicilio pendientes" />}
      <QueryStatus query={query} />
    </Page>
  );
}

const styles = StyleSheet.create({ people: { gap } });
