import { useNavigation } from '@react-navigation/native';
import { canalOrigen } from '@/core/http';
import {
  initiateNewPassword,
  postResendActivationCode,
  SignInActions,
  signIn,
  signInLoading,
  signInSave,
} from '@/store/account/actions';
import { useDispatch } from '@/store/hooks';
import type { Credentials, UserAccountDetails } from '../data/records';

type User = Pick<UserAccountDetails, 'codigoActivacion' | 'codigoTipoIdentificacion' | 'numeroIdentificacion'>;

/** The way in, for every screen that leads there. */
export const useWayIn = () => {
  const navigation = useNavigation();
  const dispatch = useDispatch();

  /** To the home, or first to the code that activates the account, which is sent anew. */
  const goOn = ({ codigoActivacion, codigoTipoIdentificacion, numeroIdentificacion }: User) => {
    if (codigoActivacion === null) return navigation.reset({ index: 0, routes: [{ name: 'RiVuzur' }] });
    dispatch(
      postResendActivationCode({
        tipoIdentificacion: codigoTipoIdentificacion ?? 0,
        numeroIdentificacion: numeroIdentificacion ?? '',
        canalOrigenDigital: canalOrigen,
      }),
    );
    navigation.navigate('RegisterCode');
  };

  /** Signs in and goes on; gives the words of a refusal. */
  const enter = async (credentials: Credentials): Promise<string | null> => {
    dispatch(initiateNewPassword());
    const asked = dispatch(signIn(credentials));
    dispatch(signInSave(credentials));
    const result = await asked;
    dispatch(signInLoading());
    if (result?.type === SignInActions.SignInError) return result.payload.error;
    if (result) goOn(result.payload);
    return null;
  };

  return { goOn, enter };
};
