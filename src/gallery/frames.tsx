import { View } from 'react-native';
import { NavBar } from '@/navigation/NavBar';
import { CustomBackgroundHalbo } from '@/ui/frames/CustomBackgroundHalbo';
import { HalboFilter } from '@/ui/frames/HalboFilter';
import { HalboText } from '@/ui/text/HalboText';
import type { Exhibits } from './exhibits';

const page = (title?: string) => (
  <View style={{ height: 140 }}>
    <CustomBackgroundHalbo title={title} subtitle={title && 'Otorrinolaringología pediátrica'}>
      <HalboText text="Lo que muestra la pantalla." style={{ padding: 16 }} />
    </CustomBackgroundHalbo>
  </View>
);

export const frames: Exhibits = {
  CustomBackgroundHalbo: { 'title, subtitle': page('Resultados'), 'no title': page() },
  HalboFilter: {
    'short text': <HalboFilter text="Ana, (Yo)" onPress={() => {}} />,
    'long text': (
      <HalboFilter text="María Fernanda Villavicencio de la Torre, (Hija de mi hermana)" onPress={() => {}} />
    ),
  },
  'NavBar (src/navigation)': {
    'on a tab': <NavBar open={['MyTreatmentsScreen']} />,
    'on a screen opened from a tab': <NavBar open={['Meeting', 'Reserve']} />,
    'while paying': <NavBar open={['Payment']} />,
  },
};
