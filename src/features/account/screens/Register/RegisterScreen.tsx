import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { getUserAccount, initiateRegisterTwo, type RegisterForm } from '@/store/account/actions';
import { useDispatch } from '@/store/hooks';
import { request } from '@/store/request';
import { useSignInFlow } from '../../useSignInFlow';
import { Register } from './Register';

export default function RegisterScreen() {
  const { handleForgotPasswordClick } = useSignInFlow();
  return <Register {...useRegisterAction()} handleInitiateForgotPasswordClick={handleForgotPasswordClick} />;
}

function useRegisterAction() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const [userExists, setUserExists] = useState(false);

  const handleVerifyUserAccountClick = async (form: RegisterForm) => {
    const { data } = await request(getUserAccount(form));
    if (data) return setUserExists(true);
    dispatch(initiateRegisterTwo(form));
    navigation.navigate('RegisterTwo');
  };
  return { userExists, hideUserExists: () => setUserExists(false), handleVerifyUserAccountClick };
}
