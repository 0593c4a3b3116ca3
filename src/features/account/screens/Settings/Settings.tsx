import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TrackEventUxCamWithUser } from '@/session/tracking';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Dialog, wide } from '@/ui/dialogs/Dialog';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { Drawing } from '@/ui/drawings/Drawing';
import { HalboSwitch } from '@/ui/inputs/HalboSwitch';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { sharedStyles } from '@/ui/theme/styles';
import type { SettingsProps } from './useSettingsAction';

export function Settings({ on, known, disabled, handleSwitch, question, close, disable, openSettings }: SettingsProps) {
  useEffect(() => {
    TrackEventUxCamWithUser('Ajustes');
  }, []);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <HalboText role="heading" text="Ajustes" textType={HalboTextType.MEDIUM} textStyle={styles.title} />
      <HalboText role="heading" text="Acceso biométrico" textType={HalboTextType.MEDIUM} textStyle={styles.section} />
      {known && (
        <View style={[sharedStyles.shadow, styles.row]}>
          <Drawing name="BloqueoBiometrico" width={32} height={32} color={Colors.HalboCeleste} />
          <View style={styles.words}>
            <HalboText text="Ingreso biométrico" textType={HalboTextType.MEDIUM} textStyle={styles.name} />
            <HalboText
              text="Podrás ingresar a tu cuenta utilizando el ingreso biométrico de tu teléfono"
              textType={HalboTextType.BOOK}
              textStyle={styles.text}
            />
          </View>
          <HalboSwitch label="Ingreso biométrico" value={on} disabled={disabled} onValueChange={handleSwitch} />
        </View>
      )}
      <ModalActions
        type="delete"
        isVisible={question === 'disable'}
        title="Desactivar ingreso biométrico"
        message="¿Estás seguro que deseas desactivar el ingreso biométrico para el ingreso a Mi Halbo?"
        nameButtomCancel="CANCELAR"
        onPressFunctionCancel={close}
        nameButtomSuccess="DESACTIVAR"
        onPressFunctionSuccess={disable}
      />
      <Dialog
        isVisible={question === 'permission'}
        title="Mi Halbo necesita acceso a Face ID"
        onBack={close}
        onBackdrop={close}
        buttons={<HalboButton text="Ir a configuración" handleButtonClick={openSettings} {...wide} />}
      >
        <HalboText
          text="Para utilizar Face ID, habilita el permiso. Ve a Configuración > Face ID y código y activa el acceso para Mi Halbo."
          textType={HalboTextType.BOOK}
          textStyle={styles.advice}
        />
      </Dialog>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 12 },
  title: { fontSize: 24 },
  section: { fontSize: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderRadius: 8 },
  words: { flex: 1, gap: 4 },
  name: { fontSize: 16 },
  text: { fontSize: 14, lineHeight: 18 },
  advice: { marginTop: 12, fontSize: 16, lineHeight: 20, textAlign: 'center' },
});
