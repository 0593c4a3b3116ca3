import { StyleSheet, View } from 'react-native';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Dialog, dark, wide } from './Dialog';
import { PolicyLink } from './PolicyLink';

type Props = {
  isVisible?: boolean;
  title?: string;
  subtitle?: string;
  /** For several permissions at once: what each is, and why it is needed. */
  permissions?: readonly { title: string; subtitle: string }[];
  onConfirm?: () => void;
};

/** Says why the phone is about to ask for a permission. */
export const HalboPermision = ({ isVisible, title, subtitle, permissions = [], onConfirm }: Props) => (
  <Dialog
    isVisible={isVisible}
    enters="fade"
    title={title}
    titleStyle={styles.title}
    backdropStyle={dark}
    buttons={<HalboButton text="Entendido" handleButtonClick={onConfirm} {...wide} />}
  >
    {!!subtitle && <HalboText text={subtitle} textStyle={styles.text} />}
    {permissions.map((permission) => (
      <View key={permission.title}>
        <HalboText text={permission.title} textType={HalboTextType.MEDIUM} textStyle={styles.text} />
        <HalboText text={permission.subtitle} textStyle={[styles.text, styles.reason]} />
      </View>
    ))}
    <HalboText text="Para más información:" textStyle={styles.text} />
    <PolicyLink style={styles.link} />
  </Dialog>
);

const styles = StyleSheet.create({
  title: { fontSize: 18 },
  text: { marginTop: 12, fontSize: 16, lineHeight: 21, textAlign: 'center' },
  reason: { marginTop: 2 },
  link: { fontSize: 16, lineHeight: 21 },
});
