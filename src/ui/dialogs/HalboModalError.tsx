import { StyleSheet } from 'react-native';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Drawing } from '@/ui/drawings/Drawing';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Dialog, dark, wide } from './Dialog';

type Props = {
  isVisible?: boolean;
  title?: string;
  subtitle?: string | null;
  buttonName?: string;
  onButtonClick?: () => void;
};

/** An error, with the warning picture. */
export const HalboModalError = ({ isVisible, title, subtitle, buttonName, onButtonClick }: Props) => (
  <Dialog
    isVisible={isVisible}
    icon={<Drawing name="Warning" width={50} height={50} />}
    title={title}
    titleStyle={styles.title}
    backdropStyle={dark}
    buttons={<HalboButton text={buttonName} handleButtonClick={onButtonClick} {...wide} />}
  >
    {!!subtitle && <HalboText text={subtitle} textType={HalboTextType.LIGHT} textStyle={styles.subtitle} />}
  </Dialog>
);

const styles = StyleSheet.create({
  title: { fontSize: 18 },
  subtitle: { marginTop: 8, fontSize: 16, lineHeight: 20, textAlign: 'center' },
});
