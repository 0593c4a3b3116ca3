import { StyleSheet } from 'react-native';
import { BiometricType } from '@/core/settings';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { BottomSheet } from '@/ui/dialogs/BottomSheet';
import { wide } from '@/ui/dialogs/Dialog';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';

const locks: Record<string, { picture: DrawingName; text: string }> = {
  [BiometricType.Biometrics]: {
    picture: 'BloqueoBiometricoAzul',
    text: 'La próxima vez que abras tu app te solicitará el acceso biométrico predeterminado.',
  },
  [BiometricType.FaceID]: { picture: 'FaceIdAzul', text: 'La próxima vez que abras tu app te solicitará el Face ID.' },
  [BiometricType.TouchID]: {
    picture: 'FingerPrintAzul',
    text: 'La próxima vez que abras tu app te solicitará la huella dactilar.',
  },
};

/** Confirms the lock that was switched on; without one it tells where that is done. */
export default function HalboSuccessModal({ tipoBiometria, onClose }: { tipoBiometria: string; onClose: () => void }) {
  const lock = locks[tipoBiometria];
  return (
    <BottomSheet
      isVisible
      list={false}
      icon={lock && <Drawing name={lock.picture} width={56} height={56} color={Colors.HalboCeleste} />}
      title={lock ? 'Activación Exitosa' : 'Activación de ingreso biométrico'}
      onClose={onClose}
      buttons={<HalboButton text="Entendido" handleButtonClick={onClose} {...wide} />}
    >
      <Txt center style={styles.text}>
        {lock?.text ?? 'Puedes activar el ingreso biométrico en el menú lateral, opción “ajustes”.'}
      </Txt>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ text: { marginTop: 8 } });
