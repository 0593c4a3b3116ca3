import { useNavigation } from '@react-navigation/native';
import { initiateRegister } from '@/store/account/actions';
import { useDispatch } from '@/store/hooks';
import { useSignInFlow } from '../../useSignInFlow';
import { SignIn } from './SignIn';

export default function SignInScreen() {
  const { signInAndContinue, handleForgotPasswordClick } = useSignInFlow();
  return (
    <SignIn
      handleSignInClick={signInAndContinue}
      handleForgotPasswordClick={handleForgotPasswordClick}
      {...useSignInPresenter()}
    />
  );
}

function useSignInPresenter() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  return {
    handleRegisterClick: () => {
      dispatch(initiateRegister());
      navigation.navigate('Register');
    },
  };
}
