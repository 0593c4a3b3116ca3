import { useNavigation } from '@react-navigation/native';
import { Trouble } from '@/core/answer';
import { canalOrigen } from '@/core/http';
import { NewPasswordAction, NewPasswordActions } from '@/store/account/actions';
import { selectForgotPasswordState, selectNewPasswordState } from '@/store/account/selectors';
import { useSelector } from '@/store/hooks';
import { showSuccessMessage } from '@/ui/dialogs/flash';
import type { NewPass } from '../../data/records';
import { useAsk } from '../useFormPage';
import { NewPassword } from './NewPassword';

export default function NewPasswordScreen() {
  return <NewPassword {...useNewPassword()} />;
}

function useNewPassword() {
  const navigation = useNavigation();
  const ask = useAsk();
  const { identificacion } = useSelector(selectForgotPasswordState);
  const { mail } = useSelector(selectNewPasswordState);

  const submit = async (form: Pick<NewPass, 'nuevaClave' | 'codigoAutorizacion'>) => {
    const asked = { ...form, codigoUsuario: identificacion.trim(), canalOrigenDigital: canalOrigen };
    const answer = await ask(NewPasswordAction(asked), NewPasswordActions.RequestNewPasswordSuccess);
    if (answer.code !== 200 || !answer.success)
      throw new Trouble(answer.message || 'Codigo de autorizacion no valido.');
    showSuccessMessage('¡Listo! Has cambiado tu contraseña');
    navigation.navigate('SignIn');
  };
  return { mail, submit };
}
