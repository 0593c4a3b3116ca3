import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { Txt } from '@/ui/text/Txt';
import { gap } from '@/ui/theme/styles';
import { H } from '@/ui/theme/window';

type Props = {
  drawing?: DrawingName;
  title?: string | null;
  text?: string | null;
  /** The way on, if there is one: a button. */
  children?: ReactNode;
};

export const illustrationHeight = Math.min(200, 0.22 * H);

/** Says that there is nothing to show. Only for an answer that says so, never for a failure. */
export function EmptyState({ drawing, title, text, children }: Props) {
  return (
    <View style={styles.empty}>
      {drawing && <Drawing name={drawing} height={illustrationHeight} />}
      {!!title && (
        <Txt variant="subtitle" center>
          {title}
        </Txt>
      )}
      {!!text && (
        <Txt tone="neutral" center>
          {text}
        </Txt>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap, paddingVertical: 16 },
});
