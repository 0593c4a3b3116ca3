import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { getUserAccount, initiateRegisterTwo, RegisterActions, type RegisterForm } from '@/store/account/actions';
import { useDispatch } from '@/store/hooks';
import { useAsk } from '../useFormPage';
import { useWayIn } from '../wayIn';
import { Register } from './Register';

export default function RegisterScreen() {
  const { handleForgotPasswordClick } = useWayIn();
  return <Register {...useRegisterAction()} handleInitiateForgotPasswordClick={handleForgotPasswordClick} />;
}

function useRegisterAction() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const ask = useAsk();
  const [userExists, setUserExists] = useState(false);

  const handleVerifyUserAccountClick = async (form: RegisterForm) => {
    const { data } = await ask(getUserAccount(form), RegisterActions.GetUserAccountSuccess);
    if (data) return setUserExists(true);
    dispatch(initiateRegisterTwo(form));
    navigation.navigate('RegisterTwo');
  };
  return { userExists, hideUserExists: () => setUserExists(false), handleVerifyUserAccountClick };
}
