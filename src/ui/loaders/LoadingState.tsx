import { StyleSheet, View } from 'react-native';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Indicator } from './LoadingOverlay';

type Props = { loading?: boolean; error?: string | null; retry?: () => void };

/** Stands where something will be: it is coming, or it didn't come and can be asked for again. */
export function LoadingState({ loading, error, retry }: Props) {
  if (!error && !loading) return null;
  return (
    <View style={styles.place}>
      {error ? (
        <>
          <HalboText role="alert" text={error} textType={HalboTextType.BOOK} textStyle={styles.text} />
          <HalboButton text="Reintentar" buttonType={HalboButtonType.SECONDARY} handleButtonClick={retry} />
        </>
      ) : (
        <Indicator size="large" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 16, paddingVertical: 32 },
  text: { paddingHorizontal: 16, fontSize: 16, lineHeight: 20, textAlign: 'center' },
});
