import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { illustrationHeight } from '@/ui/frames/EmptyState';
import { ResultPage } from '@/ui/frames/ResultPage';
import { Colors } from '@/ui/theme/colors';

type Props = {
  icon: DrawingName | ReactElement | undefined;
  title: string;
  text: ReactNode;
  picture: DrawingName | ReactElement | undefined;
  buttons: ReactNode;
};

/** A message that fills the screen: a small sign, the words, and a large picture. */
export const Message = ({ icon, picture, ...page }: Props) => (
  <ResultPage
    {...page}
    picture={
      typeof icon === 'string' ? <Drawing name={icon} width={55} height={55} color={Colors.HalboCeleste} /> : icon
    }
  >
    <View style={styles.picture}>
      {typeof picture === 'string' ? <Drawing name={picture} height={illustrationHeight} /> : picture}
    </View>
  </ResultPage>
);

const styles = StyleSheet.create({ picture: { alignItems: 'center' } });
