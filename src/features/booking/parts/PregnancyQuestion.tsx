import { StyleSheet, View } from 'react-native';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { getBoldText } from '@/ui/text/starred';
import { Fonts } from '@/ui/theme/fonts';

type Props = { question: string; yes: string; onAnswer: (answer: 'S' | 'N') => void };

/** What some insurers want to know before an appointment is made. */
export const PregnancyQuestion = ({ question, yes, onAnswer }: Props) => (
  <View style={styles.place}>
    {getBoldText(question, styles.question, { fontFamily: Fonts.MEDIUM })}
    <View style={styles.answers}>
      {(
        [
          ['S', yes],
          ['N', 'No'],
        ] as const
      ).map(([answer, text]) => (
        <HalboButton
          key={answer}
          text={text}
          buttonType={HalboButtonType.SECONDARY}
          handleButtonClick={() => onAnswer(answer)}
          style={styles.answer}
          innerStyle={styles.inner}
          textStyle={styles.text}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  place: { alignSelf: 'stretch', gap: 24 },
  question: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
  answers: { flexDirection: 'row', gap: 9 },
  answer: { flex: 1 },
  inner: { width: '100%' },
  text: { fontSize: 18 },
});
