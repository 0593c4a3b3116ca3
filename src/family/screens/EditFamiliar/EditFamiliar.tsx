import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstWord } from '@/core/texts';
import { TrackEventUxCamWithUser } from '@/session/tracking';
import { shortNameOf } from '@/store/family/selectors';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { ModalHalboWarning } from '@/ui/dialogs/ModalHalboWarning';
import { FormPage } from '@/ui/frames/FormPage';
import { HalboSwitch } from '@/ui/inputs/HalboSwitch';
import { Unread } from '@/ui/loaders/Unread';
import { HalboDropdown } from '@/ui/pickers/HalboDropdown';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { rounded, sharedStyles } from '@/ui/theme/styles';
import type { useFamilyGroupAction, useFamilyGroupPresenter } from '../familyGroup';
import { styles as shared } from '../styles';

type Props = ReturnType<typeof useFamilyGroupAction> & ReturnType<typeof useFamilyGroupPresenter>;

const mayActFor = '¿Deseas asignar a esta persona como administrador de tu cuenta?';

export function EditFamiliar(props: Props) {
  const { kinships, busy, message, say, putGrupoFamiliar, navigateToFamilyGroup } = props;
  const [member] = useState(props.settedFamiliar ?? {}); // as it was when the screen opened
  const own = { label: capitalizeFirstWord(member.parentesco), value: String(member.codigoParentesco ?? '') };
  const [esAdmin, setEsAdmin] = useState(member.esAdmin === 'S');
  const [relacion, setRelacion] = useState(own);
  const [judged, setJudged] = useState(false);
  const [saved, setSaved] = useState(false);
  useEffect(() => {
    TrackEventUxCamWithUser('Familia y amigos / detalle familiar');
  }, []);

  const save = async () => {
    setJudged(true);
    if (!relacion.value) return;
    setSaved(
      await putGrupoFamiliar({
        esAdmin: esAdmin ? 'S' : 'N',
        codigoParentesco: relacion.value,
        idRelacion: member.idRelacion ?? '',
      }),
    );
  };

  return (
    <FormPage loading={busy} message={message} onMessageSeen={() => say(null)}>
      <HalboText role="heading" text={shortNameOf(member)} textType={HalboTextType.MEDIUM} textStyle={shared.title} />
      <View style={styles.question}>
        <HalboText text={mayActFor} textType={HalboTextType.BOOK} style={styles.words} textStyle={shared.text} />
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
        {kinships.parentescos.length ? (
          <HalboDropdown
            placeholder="Tipo de relación"
            items={kinships.parentescos.map(({ codigoParentesco, descripcion }) => ({
              label: capitalizeFirstWord(descripcion),
              value: String(codigoParentesco),
            }))}
            selectedValue={relacion}
            onValueChange={setRelacion}
          />
        ) : (
          <Unread {...kinships} />
        )}
        {judged && !relacion.value && <ErrorMessage text="El tipo de relación es requerido" />}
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
  words: { flex: 1 },
  box: { gap: 12, padding: 16, borderRadius: rounded },
  error: { padding: 12, backgroundColor: Colors.ErrorBackground },
});
