import { useNavigation } from '@react-navigation/native';
import { CancelledError, errorMessage } from '@/core/answer';
import { canalOrigen } from '@/core/http';
import { reduxState } from '@/store/access';
import {
  initiateForgotPasswordCode,
  initiateNewPassword,
  postResendActivationCode,
  signIn,
  signInLoading,
  signInSave,
} from '@/store/account/actions';
import { useDispatch } from '@/store/hooks';
import { request } from '@/store/request';
import { showDangerMsg, showSuccessMessage } from '@/ui/dialogs/flash';
import type { Credentials, UserAccountDetails } from './data/records';

type User = Pick<UserAccountDetails, 'codigoActivacion' | 'codigoTipoIdentificacion' | 'numeroIdentificacion' | 'mail'>;

export const codeSent = 'Código de activación enviado.';
/** Only the newest code is sure to count. */
export const codePerhapsSent = 'Es posible que ya te hayamos enviado un código. Si recibes más de uno, usa el último.';

/** Signing in, for every screen that leads there. */
export const useSignInFlow = () => {
  const navigation = useNavigation();
  const dispatch = useDispatch();

  /** To the home, or first to the code that activates the account, which is sent anew. */
  const openHomeOrActivation = async ({
    codigoActivacion,
    codigoTipoIdentificacion,
    numeroIdentificacion,
    mail,
  }: User) => {
    if (codigoActivacion === null) return navigation.reset({ index: 0, routes: [{ name: 'RiVuzur' }] });
    const account = {
      tipoIdentificacion: codigoTipoIdentificacion ?? 0,
      numeroIdentificacion: numeroIdentificacion ?? '',
    };
    navigation.navigate('RegisterCode', { ...account, mail: mail ?? '' });
    await request(postResendActivationCode({ ...account, canalOrigenDigital: canalOrigen })).then(
      () => showSuccessMessage(codeSent),
      (error) => error instanceof CancelledError || showDangerMsg(errorMessage(error)),
    );
  };

  /** Signs in and goes on; a refusal is thrown. */
  const signInAndContinue = async (credentials: Credentials) => {
    dispatch(initiateNewPassword());
    const user = await request(signIn(credentials)).finally(() => dispatch(signInLoading()));
    if (!user) return;
    // Only now: refused credentials would stay in secure storage, where no logout reaches them.
    dispatch(signInSave(credentials));
    // Whoever has seen the home may close the app at once, and expects to be signed in still.
    await reduxState.persistor.flush();
    openHomeOrActivation(user);
  };

  const handleForgotPasswordClick = () => {
    dispatch(initiateForgotPasswordCode());
    dispatch(initiateNewPassword());
    navigation.navigate('ForgotPassword');
  };

  return { openHomeOrActivation, signInAndContinue, handleForgotPasswordClick };
};
