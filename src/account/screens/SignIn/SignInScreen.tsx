import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { initiateForgotPasswordCode, initiateNewPassword, initiateRegister } from '@/store/account/actions';
import { useDispatch } from '@/store/hooks';
import type { Credentials } from '../../data/records';
import { useWayIn } from '../wayIn';
import { SignIn } from './SignIn';

export default function SignInScreen() {
  return <SignIn {...useSignInAction()} {...useSignInPresenter()} />;
}

function useSignInAction() {
  const { enter } = useWayIn();
  const [loading, setLoading] = useState(false);
  const [errorMessage, setErrorMessage] = useState<string | null>(null);

  const handleSignInClick = async (credentials: Credentials) => {
    setLoading(true);
    setErrorMessage(await enter(credentials));
    setLoading(false);
  };
  return { loading, errorMessage, hideError: () => setErrorMessage(null), handleSignInClick };
}

function useSignInPresenter() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  return {
    handleRegisterClick: () => {
      dispatch(initiateRegister());
      navigation.navigate('Register');
    },
    handleForgotPasswordClick: () => {
      dispatch(initiateForgotPasswordCode());
      dispatch(initiateNewPassword());
      navigation.navigate('ForgotPassword');
    },
  };
}
