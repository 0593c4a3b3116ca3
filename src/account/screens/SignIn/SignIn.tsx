import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Credentials } from '@/account/data/records';
import { sha1 } from '@/core/digests';
import { TrackEventUxCam } from '@/session/tracking';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { ModalHalboWarning } from '@/ui/dialogs/ModalHalboWarning';
import { RequiredFieldsModal } from '@/ui/dialogs/RequiredFieldsModal';
import { Drawing } from '@/ui/drawings/Drawing';
import { FormField, useHalboForm } from '@/ui/inputs/form';
import { HalboTextInput } from '@/ui/inputs/HalboTextInput';
import { PasswordInput } from '@/ui/inputs/PasswordInput';
import { HalboSpinner } from '@/ui/loaders/HalboSpinner';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { W } from '@/ui/theme/window';

type Props = {
  loading: boolean;
  errorMessage: string | null;
  hideError: () => void;
  handleSignInClick: (credentials: Credentials) => void;
  handleForgotPasswordClick: () => void;
  handleRegisterClick: () => void;
};

export function SignIn(props: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const [missing, setMissing] = useState<string[]>([]);
  useEffect(() => TrackEventUxCam('Inicio de sesión'), []);
  const form = useHalboForm(
    { identificacion: '', password: '' },
    ({ identificacion, password }) => props.handleSignInClick({ identificacion, password: sha1(password) }),
    setMissing,
  );

  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingTop: top + 16, paddingBottom: bottom + 24 }]}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
    >
      <HalboSpinner visible={props.loading} />
      <Drawing name="Logotipo" width={0.4 * W} height={0.45 * W} label="Mi Halbo" />
      <FormField form={form} name="identificacion" rules={{ required: 'Campo cédula o pasaporte es requerido' }}>
        {(field) => (
          <HalboTextInput
            label="Número de identificación *"
            placeholder="Ingresa tu identificación"
            maxLength={50}
            autoComplete="username"
            textContentType="username"
            returnKeyType="next"
            {...field}
            text={field.value}
          />
        )}
      </FormField>
      <FormField form={form} name="password" rules={{ required: 'Campo contraseña es requerido' }}>
        {(field) => (
          <PasswordInput
            label="Contraseña *"
            placeholder="Ingresa tu contraseña"
            maxLength={50}
            returnKeyType="go"
            {...field}
            text={field.value}
          />
        )}
      </FormField>
      <HalboText
        text="Olvidé mi contraseña"
        textType={HalboTextType.LIGHT}
        onPress={props.handleForgotPasswordClick}
        style={styles.forgotten}
      />
      <HalboButton text="Ingresar" handleButtonClick={form.submit} />
      <HalboButton
        text="Crear una cuenta"
        buttonType={HalboButtonType.SECONDARY}
        handleButtonClick={props.handleRegisterClick}
      />
      <RequiredFieldsModal
        isVisible={missing.length > 0}
        title="Campos requeridos"
        items={missing}
        onClose={() => setMissing([])}
      />
      <ModalHalboWarning
        isVisible={!!props.errorMessage}
        title="Halbo"
        subtitle={props.errorMessage}
        buttonName2="Aceptar"
        onButton2Click={props.hideError}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.HalboBackground },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingHorizontal: 0.0425 * W },
  forgotten: { alignSelf: 'flex-end', marginBottom: 12 },
});
