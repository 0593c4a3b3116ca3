import { RegisterTwo } from './RegisterTwo';
import { useRegisterTwoAction } from './useRegisterTwoAction';

export default function RegisterTwoScreen() {
  return <RegisterTwo {...useRegisterTwoAction()} />;
}
