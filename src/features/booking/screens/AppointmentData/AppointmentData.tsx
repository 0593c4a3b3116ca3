import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { oneOf } from '@/ui/buttons/oneOf';
import { HalboSpinner } from '@/ui/loaders/HalboSpinner';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { PageTitle } from '@/ui/text/headings';
import { Colors } from '@/ui/theme/colors';
import { gutter, rounded } from '@/ui/theme/styles';
import { Dialogs } from './Dialogs';
import { isVirtual, shownCentre } from './form';
import { Pickers } from './Pickers';
import SelectionButton from './SelectionButton';
import type { AppointmentDataProps } from './useAppointmentDataAction';

export function AppointmentData(props: AppointmentDataProps) {
  const { form, locks, open } = props;
  const { convention, city, specialty } = form;
  const inPerson = !isVirtual(form);
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.title}>
        <PageTitle title="Datos para la cita" />
      </View>
      <View style={styles.band}>
        <HalboText
          text="Elige la modalidad de la cita médica"
          textType={HalboTextType.MEDIUM}
          color={Colors.HalboBlanco}
          textStyle={styles.subtitle}
        />
        <Modalities chosen={form.modality} locked={locks.modality} onChoose={props.handleSelect} />
      </View>
      <View style={styles.data}>
        <HalboText
          role="heading"
          text="Elige los datos de la cita médica"
          textType={HalboTextType.MEDIUM}
          textStyle={styles.subtitle}
        />
        <SelectionButton
          label="Convenio*"
          placeholder={convention?.nombreConvenio ?? 'Selecciona un convenio'}
          disabled={locks.convention}
          onPress={() => open('conventions')}
        />
        {inPerson && (
          <SelectionButton
            label="Ciudad*"
            placeholder={city?.nombreCiudad ?? 'Selecciona una ciudad'}
            disabled={locks.city}
            onPress={() => open('cities')}
          />
        )}
        <SelectionButton
          label="Especialidad*"
          placeholder={specialty?.nombreEspecialidad ?? 'Elegir especialidad'}
          disabled={locks.specialty}
          onPress={() => open('specialties')}
        />
        {inPerson && (
          <SelectionButton
            label="Central médica*"
            placeholder={shownCentre(form)?.nombreSucursal ?? 'Selecciona una central médica'}
            onPress={() => open('centres')}
          />
        )}
        <HalboButton text="Continuar" handleButtonClick={props.continuar} style={styles.continue} />
      </View>
      <Pickers {...props} />
      <Dialogs {...props} />
      <HalboSpinner visible={props.loading} />
    </ScrollView>
  );
}

type ModalitiesProps = {
  chosen: AppointmentDataProps['form']['modality'];
  locked: boolean;
  onChoose: AppointmentDataProps['handleSelect'];
};

const Modalities = ({ chosen, locked, onChoose }: ModalitiesProps) => (
  <View role="group" aria-label="Modalidad de la cita" style={styles.modalities}>
    {(['Presencial', 'Virtual'] as const).map((modality) => {
      const on = modality === chosen;
      return (
        <Pressable
          key={modality}
          {...oneOf(on)}
          disabled={locked}
          onPress={() => onChoose(modality)}
          style={({ pressed }) => [styles.modality, on && styles.chosen, pressed && styles.pressed]}
        >
          <HalboText
            text={modality}
            textType={HalboTextType.MEDIUM}
            color={on ? Colors.HalboBlanco : Colors.HalboTextBlack}
            textStyle={styles.word}
          />
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.HalboBackground },
  content: { paddingBottom: 24 },
  title: { paddingHorizontal: gutter, paddingVertical: 12 },
  subtitle: { fontSize: 16 },
  band: { gap: 12, paddingHorizontal: gutter, paddingVertical: 16, backgroundColor: Colors.HalboAzul },
  modalities: { flexDirection: 'row', gap: 12 },
  modality: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    borderWidth: 1.5,
    borderColor: Colors.HalboBlanco,
    borderRadius: rounded,
    backgroundColor: Colors.HalboBlanco,
  },
  chosen: { backgroundColor: Colors.HalboCeleste },
  pressed: { opacity: 0.5 },
  word: { fontSize: 16 },
  data: { gap: 16, paddingHorizontal: gutter, paddingTop: 20 },
  continue: { marginTop: 8 },
});
