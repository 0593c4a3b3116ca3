import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { HalboButton } from '@/ui/buttons/HalboButton';
import DataPolicyScreen from './DataPolicyScreen';

/** The policy with a button that leads back. */
export default function DataPolicyBackScreen() {
  const navigation = useNavigation();
  return (
    <View style={styles.page}>
      <DataPolicyScreen />
      <HalboButton text="Aceptar" handleButtonClick={navigation.goBack} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  button: { alignSelf: 'center', width: '90%', marginVertical: 12 },
});
