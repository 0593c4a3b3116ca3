import { StyleSheet, View } from 'react-native';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Indicator } from './Veil';

type Props = { loading?: boolean; trouble?: string | null; again?: () => void };

/** Stands where something will be: it is coming, or it didn't come and can be asked for again. */
export function Unread({ loading, trouble, again }: Props) {
  if (!trouble && !loading) return null;
  return (
    <View style={styles.place}>
      {trouble ? (
        <>
          <HalboText role="alert" text={trouble} textType={HalboTextType.BOOK} textStyle={styles.text} />
          <HalboButton text="Reintentar" buttonType={HalboButtonType.SECONDARY} handleButtonClick={again} />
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
