import { useNavigation } from '@react-navigation/native';
import { canalOrigen } from '@/core/http';
import {
  initiateForgotPasswordCode,
  initiateNewPassword,
  postResendActivationCode,
  RegisterActions,
  SignInActions,
  signIn,
  signInLoading,
  signInSave,
} from '@/store/account/actions';
import { useDispatch } from '@/store/hooks';
import { showDangerMsg, showSuccessMessage } from '@/ui/dialogs/flash';
import type { Credentials, UserAccountDetails } from '../data/records';
import { useAsk } from './useFormPage';

type User = Pick<UserAccountDetails, 'codigoActivacion' | 'codigoTipoIdentificacion' | 'numeroIdentificacion' | 'mail'>;

export const codeSent = 'Código de activación enviado.';

/** The way in, for every screen that leads there. */
export const useWayIn = () => {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const ask = useAsk();

  /** To the home, or first to the code that activates the account, which is sent anew. */
  const goOn = async ({ codigoActivacion, codigoTipoIdentificacion, numeroIdentificacion, mail }: User) => {
    if (codigoActivacion === null) return navigation.reset({ index: 0, routes: [{ name: 'RiVuzur' }] });
    const account = {
      tipoIdentificacion: codigoTipoIdentificacion ?? 0,
      numeroIdentificacion: numeroIdentificacion ?? '',
    };
    navigation.navigate('RegisterCode', { ...account, mail: mail ?? '' });
    const sent = await dispatch(postResendActivationCode({ ...account, canalOrigenDigital: canalOrigen }));
    if (sent?.type === RegisterActions.PostResendActivationCodeSuccess) showSuccessMessage(codeSent);
    else if (sent) showDangerMsg(sent.payload.error);
  };

  /** Signs in and goes on; fails with the words of a refusal. */
  const enter = async (credentials: Credentials) => {
    dispatch(initiateNewPassword());
    const asked = ask(signIn(credentials), SignInActions.SignInSuccess);
    dispatch(signInSave(credentials));
    const user = await asked.finally(() => dispatch(signInLoading()));
    if (user) goOn(user);
  };

  const handleForgotPasswordClick = () => {
    dispatch(initiateForgotPasswordCode());
    dispatch(initiateNewPassword());
    navigation.navigate('ForgotPassword');
  };

  return { goOn, enter, handleForgotPasswordClick };
};
