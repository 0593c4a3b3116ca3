import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { Txt } from '@/ui/text/Txt';
import { gap } from '@/ui/theme/styles';
import { illustrationHeight } from './EmptyState';
import { Page } from './Page';

type Props = {
  /** A drawing's name, or a picture of the screen's own. */
  picture?: DrawingName | ReactElement;
  title: string;
  text?: ReactNode;
  /** The ways on. */
  buttons: ReactNode;
  /** Details below the text. */
  children?: ReactNode;
};

/** The end of a flow: what has happened, and where to go from here. */
export function ResultPage({ picture, title, text, buttons, children }: Props) {
  return (
    <Page footer={buttons}>
      <View style={styles.result}>
        <View style={styles.summary}>
          {typeof picture === 'string' ? <Drawing name={picture} height={illustrationHeight} /> : picture}
          <Txt role="heading" aria-level={1} variant="title" center>
            {title}
          </Txt>
          {!!text && (
            <Txt tone="neutral" center>
              {text}
            </Txt>
          )}
        </View>
        {children}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  result: { flexGrow: 1, justifyContent: 'center', gap: 16 },
  summary: { alignItems: 'center', gap },
});
