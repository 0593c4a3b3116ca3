import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { capitalizeFirstLetterOnly, capitalizeWordsWithDash } from '@/core/texts';
import { QueryStatus } from '@/session/QueryStatus';
import type { Routes } from '@/session/routes';
import { useQuery } from '@/session/useQuery';
import { selectUserId } from '@/store/account/selectors';
import { requestSpecialtiesDoctors } from '@/store/doctors/actions';
import { useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { Drawing } from '@/ui/drawings/Drawing';
import { Page } from '@/ui/frames/Page';
import { Column, Row } from '@/ui/frames/Row';
import { HalboDatePicker } from '@/ui/pickers/HalboDatePicker';
import { SectionHead } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import type { DoctorsFilter, SpecialtyProfile } from '../../data/records';

const openingWait = 3000;

/** The filter of both lists of doctors. */
export default function SpecialtiesDoctorsScreen() {
  const navigation = useNavigation();
  const from = useRoute<RouteProp<Routes, 'SpecialtiesDoctorsScreen'>>().params?.from;
  const identificacion = useSelector(selectUserId);
  const query = useQuery([identificacion], () => request(requestSpecialtiesDoctors({ identificacion })));
  const [specialtyProfile, setSpecialtyProfile] = useState<SpecialtyProfile | null>(null);
  const [desde, setDesde] = useState('');
  const [hasta, setHasta] = useState('');

  const [opening, setOpening] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setOpening(false), openingWait);
    return () => clearTimeout(timer);
  }, []);
  const specialties = opening ? undefined : query.data;

  const handBack = (filteredData: DoctorsFilter | null) =>
    from ? navigation.navigate(from, { filteredData }) : navigation.goBack();

  return (
    <Page
      title="Filtros"
      footer={
        <>
          <HalboButton text="Aplicar" handleButtonClick={() => handBack({ specialtyProfile, desde, hasta })} />
          <HalboButton
            text="Limpiar filtros"
            buttonType={HalboButtonType.SECONDARY}
            handleButtonClick={() => handBack(null)}
          />
        </>
      }
    >
      <SectionHead title="Selecciona la especialidad" />
      <QueryStatus query={{ ...query, loading: opening || query.loading }} />
      {specialties?.length === 0 && <Txt tone="neutral">No hay especialidades disponibles</Txt>}
      {specialties?.map((item) => (
        <SpecialtyDoctorCard
          key={`${item.codigoSucursal}-${item.codigoEspecialidad}`}
          item={item}
          isSelected={item === specialtyProfile}
          onPress={() => setSpecialtyProfile(item === specialtyProfile ? null : item)}
        />
      ))}
      <SectionHead title="Elige el rango de fechas" />
      <View>
        <HalboDatePicker hasNoLabel placeholder="Desde la fecha" onValueChange={({ label }) => setDesde(label)} />
        <HalboDatePicker hasNoLabel placeholder="Hasta la fecha" onValueChange={({ label }) => setHasta(label)} />
      </View>
    </Page>
  );
}

type CardProps = { item: SpecialtyProfile; isSelected: boolean; onPress: () => void };

const SpecialtyDoctorCard = ({ item, isSelected, onPress }: CardProps) => (
  <Card role="checkbox" aria-checked={isSelected} selected={isSelected} onPress={onPress}>
    <Row gap={12}>
      <Drawing name={isSelected ? 'Checkbox' : 'Uncheckbox'} width={24} height={24} color={Colors.HalboCeleste} />
      <Column>
        <Txt bold>{capitalizeFirstLetterOnly(item.nombreEspecialidad)}</Txt>
        <Txt variant="small" tone="neutral">
          {capitalizeWordsWithDash(item.nombreSucursal)}
        </Txt>
      </Column>
    </Row>
  </Card>
);
