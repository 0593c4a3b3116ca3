import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, Image, Pressable, StyleSheet, View } from 'react-native';
import { Constant } from '@/core/settings';
import { capitalizeWords } from '@/core/texts';
import { QueryStatus } from '@/session/QueryStatus';
import { useQuery } from '@/session/useQuery';
import { chooseSpeciality, updateSelectSpeciality } from '@/store/booking/actions';
import { selectCenters, selectChoosePatient } from '@/store/booking/selectors';
import { selectFamilyGroup } from '@/store/family/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import { HalboTextInputSearch } from '@/ui/inputs/HalboTextInputSearch';
import { Loader } from '@/ui/loaders/Loader';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { rounded, sharedStyles } from '@/ui/theme/styles';
import { fontSize, W } from '@/ui/theme/window';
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
    <FlatList
      data={found}
      keyExtractor={({ codigoEspecialidad }) => String(codigoEspecialidad)}
      numColumns={2}
      style={styles.page}
      contentContainerStyle={styles.content}
      columnWrapperStyle={styles.row}
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={
        <>
          <HalboText
            role="heading"
            text="Escoge la especialidad"
            textType={HalboTextType.MEDIUM}
            textStyle={styles.title}
          />
          <HalboTextInputSearch hasIcon placeholder="Buscar Especialidad" text={typed} onChangeText={setTyped} />
        </>
      }
      ListEmptyComponent={
        found ? (
          <Loader
            noFounData
            title="Lo sentimos en este momento no existen citas disponibles"
            subTitle={`Trabajamos continuamente para ayudarte con nuestros servicios. Llámanos al ${Constant.contactCentre}.`}
            styleSubtitle={styles.help}
          />
        ) : (
          <QueryStatus query={query} />
        )
      }
      renderItem={({ item }) => (
        <Pressable
          role="button"
          onPress={() => choose(item)}
          style={({ pressed }) => [sharedStyles.shadow, styles.card, pressed && styles.pressed]}
        >
          <View aria-hidden>
            <Image source={{ uri: item.imagen }} resizeMode="contain" style={styles.picture} />
          </View>
          <HalboText text={capitalizeWords(item.nombre)} textType={HalboTextType.MEDIUM} textStyle={styles.name} />
        </Pressable>
      )}
    />
  );
}

const side = 0.2 * W;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.HalboBackground },
  content: { gap: 12, paddingHorizontal: 0.0425 * W, paddingVertical: 16 },
  row: { justifyContent: 'space-between' },
  title: { marginBottom: 8, fontSize: fontSize(0.06) },
  card: { alignItems: 'center', gap: 8, width: '48%', padding: 14, borderRadius: rounded },
  pressed: { opacity: 0.5 },
  picture: { width: side, height: side },
  name: { fontSize: fontSize(0.035), textAlign: 'center' },
  help: { fontSize: 14, color: Colors.InputTextColor },
});
