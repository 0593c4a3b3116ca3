import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Txt } from './Txt';

/** The name of a screen, with an optional line of explanation. */
export function PageTitle({ title, subtitle }: { title: string; subtitle?: string | null }) {
  return (
    <View style={styles.title}>
      <Txt role="heading" aria-level={1} variant="title">
        {title}
      </Txt>
      {!!subtitle && <Txt tone="neutral">{subtitle}</Txt>}
    </View>
  );
}

/** The name of a part of a screen. Children stand at its right: a link such as "Ver todos". */
export function SectionHead({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <View style={styles.section}>
      <Txt role="heading" aria-level={2} variant="subtitle" style={styles.name}>
        {title}
      </Txt>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { gap: 4 },
  section: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 4 },
  name: { flex: 1 },
});
