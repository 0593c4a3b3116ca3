import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { selectSignInState } from '@/store/account/selectors';
import { useSelector } from '@/store/hooks';
import { useSignInFlow } from '../../useSignInFlow';
import { Intro } from './Intro';

/** What the app offers, in three slides. Whoever is still signed in from the last run goes straight on. */
export default function IntroScreen() {
  const navigation = useNavigation();
  const account = useSelector(selectSignInState);
  const { openHomeOrActivation } = useSignInFlow();

  // biome-ignore lint/correctness/useExhaustiveDependencies: only what the last run has left, as the screen opens
  useEffect(() => {
    if (account.isLoginOK !== null) openHomeOrActivation(account);
  }, []);

  return account.isLoginOK ? null : <Intro handleOmitirClick={() => navigation.navigate('SignIn')} />;
}
