import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Drawing } from '@/ui/drawings/Drawing';
import { FormPage } from '@/ui/frames/FormPage';
import { Colors } from '@/ui/theme/colors';
import { Heading } from './Heading';

type Props = ComponentProps<typeof FormPage> & Pick<ComponentProps<typeof Heading>, 'text' | 'mail'>;

/** A step on the way to a new password. */
export function RecoveryPage({ text, mail, children, ...page }: Props) {
  const navigation = useNavigation();
  return (
    <View style={styles.page}>
      <Pressable role="button" aria-label="Atrás" onPress={navigation.goBack} style={styles.back}>
        <Drawing name="FlechaIzquierda" width={25} height={25} color={Colors.HalboAzul} />
      </Pressable>
      <FormPage {...page}>
        <Heading title="Recupera tu contraseña" text={text} mail={mail} />
        {children}
      </FormPage>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.HalboBackground },
  back: { justifyContent: 'center', alignItems: 'center', width: 48, height: 48 },
});
