import { Home } from './Home';
import { useHomeAction } from './useHomeAction';

export default function HomeScreen() {
  return <Home {...useHomeAction()} />;
}
