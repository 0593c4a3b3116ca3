import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Constant } from '@/core/settings';
import { capitalizeWords } from '@/core/texts';
import { QueryStatus } from '@/session/QueryStatus';
import { useQuery } from '@/session/useQuery';
import { chooseSpeciality, updateSelectSpeciality } from '@/store/booking/actions';
import { selectCenters, selectChoosePatient } from '@/store/booking/selectors';
import { selectFamilyGroup } from '@/store/family/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import { Card } from '@/ui/cards/Card';
import { EmptyState } from '@/ui/frames/EmptyState';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { HalboTextInputSearch } from '@/ui/inputs/HalboTextInputSearch';
import { List } from '@/ui/lists/List';
import { PageTitle } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';
import type { ChooseSpeciality } from '../../data/records';
import { chooseWithoutForm } from '../../start';

/** All specialties, with their pictures. The centre is chosen next, unless it is known or doesn't matter. */
export default function ChooseSpecialityScreen() {
  return <Speciality {...useChooseSpecialityAction()} />;
}

function useChooseSpecialityAction() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { newVariable } = useSelector(selectFamilyGroup);
  const { centerPreview, updateConvenio: convention } = useSelector(selectChoosePatient);
  const { updateSelectReserve: centre } = useSelector(selectCenters);
  const [online] = useState(newVariable === 'S');
  const query = useQuery([online], () => request(chooseSpeciality({ online: online ? 'S' : 'N' })));

  const choose = (specialty: ChooseSpeciality) => {
    dispatch(updateSelectSpeciality(specialty));
    if (!online && !centerPreview) return navigation.navigate('Reserve');
    chooseWithoutForm({ specialty, online, convention, centre: online ? {} : centre });
    navigation.navigate('ChooseDoctor');
  };
  return { specialties: query.data?.patientList, query, choose };
}

function Speciality({ specialties, query, choose }: ReturnType<typeof useChooseSpecialityAction>) {
  const [typed, setTyped] = useState('');
  const found = specialties?.filter((one) => one.nombre.toLowerCase().includes(typed.toLowerCase()));
  return (
    <List
      items={found}
      keyOf={({ codigoEspecialidad }) => codigoEspecialidad}
      numColumns={2}
      header={
        <>
          <PageTitle title="Escoge la especialidad" />
          <HalboTextInputSearch hasIcon placeholder="Buscar Especialidad" text={typed} onChangeText={setTyped} />
        </>
      }
      empty={
        <EmptyState
          drawing="Nofound"
          title="Lo sentimos en este momento no existen citas disponibles"
          text={`Trabajamos continuamente para ayudarte con nuestros servicios. Llámanos al ${Constant.contactCentre}.`}
        />
      }
      footer={<QueryStatus query={query} />}
      renderItem={(item) => (
        <Card onPress={() => choose(item)} style={styles.card}>
          <RemoteImage uri={item.imagen} width={72} height={72} />
          <Txt variant="small" bold center>
            {capitalizeWords(item.nombre)}
          </Txt>
        </Card>
      )}
    />
  );
}

const styles = StyleSheet.create({ card: { flex: 1, alignItems: 'center' } });
