import { StyleSheet, View } from 'react-native';
import { startAgainAt } from '@/session/navigation';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Drawing } from '@/ui/drawings/Drawing';
import { illustrationHeight } from '@/ui/frames/EmptyState';
import { ResultPage } from '@/ui/frames/ResultPage';
import { getsubtitleConfig } from '@/ui/text/starred';

export default function SucessChangeModalityScreen() {
  return (
    <ResultPage
      picture={<Drawing name="SuccessRoundedIcon" width={64} height={64} />}
      title="Éxito"
      text={getsubtitleConfig('*Tu cita será* virtual.\nRecuerda conectarte *10 minutos antes de la cita.*')}
      buttons={<HalboButton text="Volver al inicio" handleButtonClick={() => startAgainAt('RiVuzur')} />}
    >
      <View style={styles.picture}>
        <Drawing name="ImageChangeModality" height={illustrationHeight} />
      </View>
    </ResultPage>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center' } });
