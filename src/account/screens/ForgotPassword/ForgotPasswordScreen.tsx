import { useNavigation } from '@react-navigation/native';
import { Trouble } from '@/core/answer';
import { canalOrigen } from '@/core/http';
import { Constant } from '@/core/settings';
import { ForgotPasswordActions, forgotPassword, NewPasswordActions, RequestMail } from '@/store/account/actions';
import type { CodeReset } from '../../data/records';
import { passport } from '../IdentificationFields';
import { useAsk } from '../useFormPage';
import { ForgotPassword } from './ForgotPassword';

export default function ForgotPasswordScreen() {
  return <ForgotPassword submit={useForgotPassword()} />;
}

function useForgotPassword() {
  const navigation = useNavigation();
  const ask = useAsk();
  return async (account: Pick<CodeReset, 'tipoIdentificacion' | 'numeroIdentificacion'>) => {
    if (account.tipoIdentificacion === passport && !/^[a-z\d]+$/i.test(account.numeroIdentificacion))
      throw new Trouble('No es una cuenta válida');
    const asked = { ...account, canalOrigenDigital: canalOrigen };
    await ask(forgotPassword(asked), ForgotPasswordActions.RequestForgotPasswordCodeSuccess);
    const mail = await ask(RequestMail(), NewPasswordActions.RequestMailSuccess);
    if (!mail) throw new Trouble(`Tu cuenta no tiene un correo electrónico. Comunícate al ${Constant.contactCentre}.`);
    navigation.navigate('NewPassword');
  };
}
