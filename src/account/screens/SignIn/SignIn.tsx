import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sha1 } from '@/core/digests';
import { TrackEventUxCam } from '@/session/tracking';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Drawing } from '@/ui/drawings/Drawing';
import { FormPage } from '@/ui/frames/FormPage';
import { FormField, useHalboForm } from '@/ui/inputs/form';
import { HalboTextInput } from '@/ui/inputs/HalboTextInput';
import { PasswordInput } from '@/ui/inputs/PasswordInput';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { W } from '@/ui/theme/window';
import type { Credentials } from '../../data/records';

type Props = {
  loading: boolean;
  errorMessage: string | null;
  hideError: () => void;
  handleSignInClick: (credentials: Credentials) => void;
  handleForgotPasswordClick: () => void;
  handleRegisterClick: () => void;
};

export function SignIn(props: Props) {
  const [missing, setMissing] = useState<string[]>([]);
  const form = useHalboForm(
    { identificacion: '', password: '' },
    ({ identificacion, password }) => props.handleSignInClick({ identificacion, password: sha1(password) }),
    setMissing,
  );
  useEffect(() => TrackEventUxCam('Inicio de sesión'), []);

  return (
    <FormPage
      centred
      loading={props.loading}
      missing={missing}
      onMissingSeen={() => setMissing([])}
      message={props.errorMessage}
      onMessageSeen={props.hideError}
    >
      <View style={styles.logo}>
        <Drawing name="Logotipo" width={0.4 * W} height={0.45 * W} label="Mi Halbo" />
      </View>
      <FormField form={form} name="identificacion" rules={{ required: 'Campo cédula o pasaporte es requerido' }}>
        {(field) => (
          <HalboTextInput
            label="Número de identificación *"
            placeholder="Ingresa tu identificación"
            maxLength={50}
            autoComplete="username"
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
        textType={HalboTextType.BOOK}
        onPress={props.handleForgotPasswordClick}
        style={styles.forgotten}
      />
      <HalboButton text="Ingresar" handleButtonClick={form.submit} />
      <HalboButton
        text="Crear una cuenta"
        buttonType={HalboButtonType.SECONDARY}
        handleButtonClick={props.handleRegisterClick}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  logo: { alignSelf: 'center' },
  forgotten: { alignSelf: 'flex-end' },
});
