import { Switch, type SwitchProps } from 'react-native';
import { Colors } from '@/ui/theme/colors';

type Props = Pick<SwitchProps, 'value' | 'disabled' | 'onValueChange'> & { label: string };

export const HalboSwitch = ({ label, ...state }: Props) => (
  <Switch
    {...state}
    accessibilityLabel={label} // a phone's switch doesn't know "aria-label"
    trackColor={{ true: Colors.HalboCeleste, false: state.disabled ? Colors.HalboGrey2 : Colors.HalboPlomoCalendar }}
    thumbColor={Colors.HalboBlanco}
    {...browsersOnly}
  />
);

const browsersOnly = { activeThumbColor: Colors.HalboBlanco, style: { height: 28 } };
