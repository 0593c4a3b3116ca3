import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstWord } from '@/core/texts';
import { QueryStatus } from '@/session/QueryStatus';
import { TaskStatus } from '@/session/TaskStatus';
import { shortNameOf } from '@/store/family/selectors';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { ModalHalboWarning } from '@/ui/dialogs/ModalHalboWarning';
import { FormPage } from '@/ui/frames/FormPage';
import { HalboSwitch } from '@/ui/inputs/HalboSwitch';
import { HalboDropdown } from '@/ui/pickers/HalboDropdown';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { rounded, sharedStyles } from '@/ui/theme/styles';
import { styles as shared } from '../../parts/styles';
import type { EditFamiliarProps } from './useEditFamiliarAction';

const mayActFor = '¿Deseas asignar a esta persona como administrador de tu cuenta?';

export function EditFamiliar({
  member,
  kinships,
  task,
  saved,
  putGrupoFamiliar,
  navigateToFamilyGroup,
}: EditFamiliarProps) {
  const own = { label: capitalizeFirstWord(member.parentesco), value: String(member.codigoParentesco ?? '') };
  const [esAdmin, setEsAdmin] = useState(member.esAdmin === 'S');
  const [relacion, setRelacion] = useState(own);
  const [submitted, setSubmitted] = useState(false);

  const save = () => {
    setSubmitted(true);
    if (relacion.value) putGrupoFamiliar({ esAdmin: esAdmin ? 'S' : 'N', codigoParentesco: relacion.value });
  };

  return (
    <FormPage status={<TaskStatus task={task} />}>
      <HalboText role="heading" text={shortNameOf(member)} textType={HalboTextType.MEDIUM} textStyle={shared.title} />
      <View style={styles.question}>
        <HalboText text={mayActFor} textType={HalboTextType.BOOK} style={styles.label} textStyle={shared.text} />
        <HalboSwitch label={mayActFor} value={esAdmin} onValueChange={setEsAdmin} />
      </View>
      <View style={[sharedStyles.shadow, styles.box]}>
        <HalboText
          textParts={[
            { text: 'Cédula: ', textType: HalboTextType.MEDIUM },
            { text: member.numeroIdentificacion ?? '' },
          ]}
          textType={HalboTextType.BOOK}
          textStyle={shared.text}
        />
        <HalboText
          text="Selecciona el tipo de relación que tienes con esta persona"
          textType={HalboTextType.BOOK}
          textStyle={shared.text}
        />
        {kinships.data ? (
          <HalboDropdown
            placeholder="Tipo de relación"
            items={kinships.data.map(({ codigoParentesco, descripcion }) => ({
              label: capitalizeFirstWord(descripcion),
              value: String(codigoParentesco),
            }))}
            selectedValue={relacion}
            onValueChange={setRelacion}
          />
        ) : (
          <QueryStatus query={kinships} />
        )}
        {submitted && !relacion.value && <ErrorMessage text="El tipo de relación es requerido" />}
      </View>
      <HalboButton text="Guardar" handleButtonClick={save} />
      <ModalHalboWarning
        isVisible={saved}
        title="Halbo"
        subtitle="Actualización exitosa."
        buttonName2="Aceptar"
        onButton2Click={navigateToFamilyGroup}
      />
    </FormPage>
  );
}

const ErrorMessage = ({ text }: { text: string }) => (
  <HalboText role="alert" text={text} color={Colors.HalboBlanco} style={styles.error} />
);

const styles = StyleSheet.create({
  question: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 44 },
  label: { flex: 1 },
  box: { gap: 12, padding: 16, borderRadius: rounded },
  error: { padding: 12, backgroundColor: Colors.ErrorBackground },
});
