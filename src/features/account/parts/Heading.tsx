import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/ui/drawings/Drawing';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { H, W } from '@/ui/theme/window';

type Props = {
  title?: string;
  text?: string;
  /** Where a code has been sent to. Enough of it is shown for its owner, and not for others. */
  mail?: string;
  /** An envelope in place of the logo. */
  envelope?: boolean;
};

/** What a page is for, above its form. */
export const Heading = ({ title, text, mail, envelope }: Props) => (
  <View style={styles.heading}>
    {envelope ? (
      <Drawing name="ActivarCuenta" width={48} height={48} />
    ) : (
      <Drawing name="LogoHalbo" width={logo} height={logo} label="Mi Halbo" />
    )}
    {!!title && <HalboText role="heading" text={title} textType={HalboTextType.MEDIUM} textStyle={styles.title} />}
    {!!text && <HalboText text={text} textStyle={styles.text} />}
    {!!mail && (
      <HalboText text={masked(mail)} textType={HalboTextType.MEDIUM} style={styles.mail} textStyle={styles.text} />
    )}
  </View>
);

const masked = (mail: string) => {
  const [name = '', domain] = mail.split('@');
  return name.length > 1 && domain ? `${name[0]}${'*'.repeat(name.length - 1)}@${domain}` : mail;
};

const logo = Math.min(0.3 * W, 0.16 * H);
const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: 8, marginBottom: 8 },
  title: { fontSize: 24, textAlign: 'center' },
  mail: { maxWidth: '100%' }, // a long address has no place to break at
  text: { fontSize: 16, lineHeight: 20, textAlign: 'center' },
});
