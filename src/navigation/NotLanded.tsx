import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { page } from './styles';

/** Stands wherever a feature has not landed yet, and goes away with its last route. */
export function NotLanded() {
  const navigation = useNavigation();
  return (
    <View style={page.message}>
      <HalboText text="Estamos preparando esta sección" textType={HalboTextType.MEDIUM} textStyle={page.title} />
      <HalboText text="Muy pronto podrás usarla desde aquí." textType={HalboTextType.BOOK} textStyle={page.centred} />
      {navigation.canGoBack() && <HalboButton text="Volver" handleButtonClick={navigation.goBack} />}
    </View>
  );
}
