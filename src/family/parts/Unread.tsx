import { StyleSheet, View } from 'react-native';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Indicator } from '@/ui/loaders/Veil';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';

type Props = { loading?: boolean; trouble?: string | null; again?: () => void };

/** Stands where a list will be: it is coming, or it didn't come and can be asked for again. */
export const Unread = ({ loading, trouble, again }: Props) =>
  loading || trouble ? (
    <View style={styles.place}>
      {loading ? (
        <Indicator size="large" />
      ) : (
        <>
          <HalboText role="alert" text={trouble} textType={HalboTextType.BOOK} textStyle={styles.text} />
          <HalboButton text="Reintentar" buttonType={HalboButtonType.SECONDARY} handleButtonClick={again} />
        </>
      )}
    </View>
  ) : null;

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 16, paddingVertical: 32 },
  text: { fontSize: 16, textAlign: 'center' },
});
