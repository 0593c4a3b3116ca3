import { type RouteProp, useRoute } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { capitalizeWordsWithDash } from '@/core/texts';
import { type QueryState, QueryStatus } from '@/session/QueryStatus';
import type { Routes } from '@/session/routes';
import { EmptyState } from '@/ui/frames/EmptyState';
import { HalboFilter } from '@/ui/frames/HalboFilter';
import { HalboTextInputSearch } from '@/ui/inputs/HalboTextInputSearch';
import { List } from '@/ui/lists/List';
import { gutter } from '@/ui/theme/styles';
import type { DoctorProfile } from '../data/records';
import { matchingDoctors } from '../search';

type Props<D> = {
  /** Undefined until they are known. */
  doctors: D[] | undefined;
  query: QueryState;
  renderDoctor: (doctor: D) => ReactNode;
  /** For a user without any. */
  empty: ReactNode;
  searchable: boolean;
  /** When the names of specialties and centres are compared. */
  ignoreCase: boolean;
};

/** Doctors under a search field and the bar of the specialty filter, which answers through the route's parameters. */
export function DoctorList<D extends DoctorProfile>({
  doctors,
  query,
  renderDoctor,
  empty,
  searchable,
  ignoreCase,
}: Props<D>) {
  const route = useRoute<RouteProp<Routes, 'FavoriteDoctorsScreen' | 'SearchDoctorsScreen'>>();
  const specialty = route.params?.filteredData?.specialtyProfile;
  const [text, setText] = useState('');
  // They scroll with the list: fixed, they would leave a small phone no room for a doctor.
  const filters = (
    <View>
      <HalboTextInputSearch hasIcon placeholder="Buscar" autoCorrect={false} text={text} onChangeText={setText} />
      <View style={{ marginHorizontal: -gutter }}>
        <HalboFilter
          text={capitalizeWordsWithDash(specialty?.nombreEspecialidad) ?? 'Todas las especialidades'}
          component="SpecialtiesDoctorsScreen"
          from={route.name}
        />
      </View>
    </View>
  );
  return (
    <List
      items={doctors && matchingDoctors(doctors, { text, specialty, ignoreCase })}
      keyOf={(_, index) => index}
      renderItem={renderDoctor}
      header={searchable && filters}
      empty={doctors?.length ? <EmptyState drawing="NoFindDoctor" title="No se ha encontrado este doctor" /> : empty}
      footer={<QueryStatus query={query} />}
      contentContainerStyle={{ paddingTop: 0 }}
    />
  );
}
