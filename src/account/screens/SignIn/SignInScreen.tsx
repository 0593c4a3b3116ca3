import { useNavigation } from '@react-navigation/native';
import { initiateRegister } from '@/store/account/actions';
import { useDispatch } from '@/store/hooks';
import { useWayIn } from '../wayIn';
import { SignIn } from './SignIn';

export default function SignInScreen() {
  const { enter, handleForgotPasswordClick } = useWayIn();
  return (
    <SignIn handleSignInClick={enter} handleForgotPasswordClick={handleForgotPasswordClick} {...useSignInPresenter()} />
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
