import { useNavigation } from '@react-navigation/native';
import { ModalActions } from '@/ui/dialogs/ModalActions';

/** Says why a screen has nothing to show, and asks the servers again or goes back. */
export function TryAgain({ trouble, again }: { trouble: string | null; again: () => void }) {
  const navigation = useNavigation();
  return (
    <ModalActions
      type="infoIcon"
      typeIcon="error"
      isVisible={!!trouble}
      message={trouble}
      nameButtom="Reintentar"
      onPressFunction={again}
      hasCancelButton
      nameButtomCancel="Regresar"
      onPressFunctionCancel={navigation.goBack}
    />
  );
}
