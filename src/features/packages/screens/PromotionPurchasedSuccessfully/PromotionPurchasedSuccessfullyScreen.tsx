import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Drawing } from '@/ui/drawings/Drawing';
import { illustrationHeight } from '@/ui/frames/EmptyState';
import { ResultPage } from '@/ui/frames/ResultPage';

export default function PromotionPurchasedSuccessfullyScreen() {
  const navigation = useNavigation();
  const handleGoToPromotions = () => navigation.navigate('Promotions');
  const handleGoToHome = () => navigation.navigate('RiVuzur');
  return (
    <ResultPage
      picture={<Drawing name="SuccessRoundedIcon" width={64} height={64} />}
      title="Promoción comprada"
      text="Tu promoción se compró exitosamente. ¡Nos vemos pronto!"
      buttons={
        <>
          <HalboButton text="Ir a mis promociones" handleButtonClick={handleGoToPromotions} />
          <HalboButton
            text="Volver al inicio"
            buttonType={HalboButtonType.TERCIARY}
            handleButtonClick={handleGoToHome}
          />
        </>
      }
    >
      <View style={{ alignItems: 'center' }}>
        <Drawing name="ConfirmPromotion" height={illustrationHeight} />
      </View>
    </ResultPage>
  );
}
