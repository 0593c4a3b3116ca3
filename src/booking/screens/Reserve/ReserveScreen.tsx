import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { selectSignInState } from '@/store/account/selectors';
import { CentersActions, centers, ReserveActions, reserve, updateSelectReserve } from '@/store/booking/actions';
import { selectChooseSpeciality, selectUpdateConvenio } from '@/store/booking/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import { Indicator } from '@/ui/loaders/Veil';
import { HalboDropdown } from '@/ui/pickers/HalboDropdown';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { letters, W } from '@/ui/theme/window';
import type { Center, ReserveCity } from '../../data/records';
import { CentreCard, isUrgent } from '../../parts/CentreCard';
import { TryAgain } from '../../parts/TryAgain';
import { chooseWithoutForm } from '../../start';

/** The centres of a city for a specialty that has been chosen already. */
export default function ReserveScreen() {
  return <Establishment {...useReserveAction()} />;
}

type City = { value: number; label: string };

/** The user's own city comes first. The virtual one has no centres. */
const cityItems = (cities: ReserveCity[], own: number | null): City[] =>
  cities
    .filter((one) => !(one.codigoCiudad === 1 && one.nombreCiudad === 'VIRTUAL'))
    .map((one) => ({ value: one.codigoCiudad, label: one.nombreCiudad }))
    .sort((a, b) => Number(b.value === own) - Number(a.value === own));

function useReserveAction() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const own = useSelector(selectSignInState).codigoCiudad;
  const convention = useSelector(selectUpdateConvenio);
  const chosen = useSelector(selectChooseSpeciality).updateSelectSpeciality;
  const specialty = { ...chosen, codigoEspecialidad: chosen.codigoEspecialidad || 1 };
  const [cities, setCities] = useState<City[]>([]);
  const [city, setCity] = useState<City | null>(null);
  const [centres, setCentres] = useState<Center[] | null>(null);
  const [trouble, setTrouble] = useState<string | null>(null);

  const load = async () => {
    setTrouble(null);
    const [places, found] = await Promise.all([dispatch(reserve(null)), dispatch(centers(specialty))]);
    if (places?.type !== ReserveActions.ReserveSuccess || found?.type !== CentersActions.CentersSuccess)
      return setTrouble(places?.payload.error ?? found?.payload.error ?? null);
    const items = cityItems(places.payload.patientList, own);
    setCities(items);
    setCity((before) => before ?? items.find(({ value }) => value === own) ?? null);
    setCentres(found.payload.patientList);
  };
  const begin = useEffectEvent(load);
  useEffect(() => {
    begin();
  }, []);

  const book = (centre: Center) => {
    dispatch(updateSelectReserve(centre));
    chooseWithoutForm({ specialty, convention, centre });
    navigation.navigate(isUrgent(centre) ? 'KYU' : 'ChooseDoctor');
  };
  const shown = centres?.filter((one) => one.codigoCiudad === city?.value);
  return { cities, city, setCity, centres: shown, trouble, load, book };
}

function Establishment({ cities, city, setCity, centres, trouble, load, book }: ReturnType<typeof useReserveAction>) {
  return (
    <>
      <FlatList
        data={centres}
        keyExtractor={({ idCentro }) => idCentro}
        style={styles.page}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          <>
            <HalboText
              role="heading"
              text="Escoge la central médica"
              textType={HalboTextType.MEDIUM}
              textStyle={styles.title}
            />
            <HalboDropdown
              items={cities}
              selectedValue={city}
              placeholder="Seleccione una ciudad"
              onValueChange={setCity}
            />
          </>
        }
        ListEmptyComponent={centres || trouble ? null : <Indicator size="large" />}
        renderItem={({ item }) => {
          const closed = isUrgent(item) && !!item.sucursalSinAgenda;
          const button = closed ? 'Sin agenda' : isUrgent(item) ? 'Reservar' : 'Ver Médicos';
          return <CentreCard centre={item} button={button} disabled={closed} onPress={() => book(item)} />;
        }}
      />
      <TryAgain trouble={trouble} again={load} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.HalboBackground },
  content: { gap: 12, paddingHorizontal: 0.0425 * W, paddingVertical: 16 },
  title: { marginBottom: 8, fontSize: letters(0.06) },
});
