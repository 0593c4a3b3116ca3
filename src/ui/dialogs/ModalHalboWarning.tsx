import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ButtonCustomHalbo } from '@/ui/buttons/ButtonCustomHalbo';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { roundedtwo } from '@/ui/theme/styles';
import { Dialog, dark } from './Dialog';

type Props = {
  isVisible?: boolean;
  level?: ComponentProps<typeof Dialog>['level'];
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  hasIconTitle?: boolean;
  renderIcon?: ReactNode;
  subtitle?: string | null;
  subtitleStyle?: StyleProp<TextStyle>;
  buttonName1?: string;
  onButton1Click?: () => void;
  buttonName2?: string;
  onButton2Click?: () => void;
  button1Style?: StyleProp<ViewStyle>;
  button2Style?: StyleProp<ViewStyle>;
  button1TextStyle?: StyleProp<TextStyle>;
  button2TextStyle?: StyleProp<TextStyle>;
  buttonsDirection?: ViewStyle['flexDirection'];
};

/** A message with up to two answers. */
export const ModalHalboWarning = ({
  isVisible,
  level,
  title,
  titleStyle,
  hasIconTitle,
  renderIcon,
  subtitle,
  subtitleStyle,
  buttonsDirection = 'column',
  ...props
}: Props) => (
  <Dialog
    isVisible={isVisible}
    level={level}
    icon={hasIconTitle && renderIcon}
    title={title}
    titleStyle={[styles.title, titleStyle]}
    backdropStyle={dark}
    buttons={
      <View style={[styles.buttons, { flexDirection: buttonsDirection }]}>
        {!!props.buttonName1 && props.onButton1Click && (
          <ButtonCustomHalbo
            textButton={props.buttonName1}
            onPress={props.onButton1Click}
            styleButton={[styles.plain, props.button1Style]}
            styleText={[styles.label, { color: Colors.HalboAzul }, props.button1TextStyle]}
          />
        )}
        {!!props.buttonName2 && props.onButton2Click && (
          <ButtonCustomHalbo
            textButton={props.buttonName2}
            onPress={props.onButton2Click}
            styleButton={[styles.filled, props.button2Style]}
            styleText={[styles.label, { color: Colors.HalboBlanco }, props.button2TextStyle]}
          />
        )}
      </View>
    }
  >
    {!!subtitle && (
      <HalboText
        text={subtitle}
        textType={HalboTextType.BOOK}
        style={styles.message}
        textStyle={[styles.subtitle, subtitleStyle]}
      />
    )}
  </Dialog>
);

const styles = StyleSheet.create({
  title: { fontSize: 18, textAlign: 'left' },
  message: { alignSelf: 'stretch', marginTop: 20, marginBottom: 8 },
  subtitle: { fontSize: 16, lineHeight: 20, textAlign: 'left' },
  buttons: { alignSelf: 'stretch', alignItems: 'center', marginTop: 12 },
  plain: { width: '45%', borderWidth: 0, backgroundColor: 'transparent' },
  filled: { width: '55%', borderRadius: roundedtwo },
  label: { fontSize: 14, lineHeight: 18, textAlign: 'center' },
});
