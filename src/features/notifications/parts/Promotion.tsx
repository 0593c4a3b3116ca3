import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { dataOf, RequestError } from '@/core/answer';
import { Constant } from '@/core/settings';
import { openTreatmentPayment } from '@/features/treatments';
import { reduxState } from '@/store/access';
import { selectUserId } from '@/store/account/selectors';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { GiftPicture } from '@/ui/drawings/GiftPicture';
import { Page } from '@/ui/frames/Page';
import { Txt } from '@/ui/text/Txt';
import type { getPromotionOfQueue } from '../data/calls';
import type { TreatmentPromotion } from '../data/records';
import { markPushHandled } from '../pushRouting';
import { Message } from './Message';

const signedInUser = () => selectUserId(reduxState.getState());

export const loadPromotion = async (call: typeof getPromotionOfQueue, valorFiltro: string | undefined) => {
  const promotion = dataOf(await call({ valorFiltro, virusu: signedInUser() }));
  if (promotion.aplicaPromocion && !promotion.codigoTratamiento) throw new RequestError(Constant.messageParameterError);
  return promotion;
};

const handOver = (promotion: TreatmentPromotion) => {
  markPushHandled();
  openTreatmentPayment(promotion);
};

type Props = {
  promotion: TreatmentPromotion;
  /** How long the opened gift is shown, in milliseconds. */
  delay: number;
  onLeave: () => void;
};

/** Says why a promotion doesn't apply, or leads to its purchase: a private patient opens a gift first. */
export function Promotion({ promotion, delay, onLeave }: Props) {
  const { aplicaPromocion, esParticular, mensajePromocion } = promotion;
  const [open, setOpen] = useState(false);
  const direct = !!aplicaPromocion && !esParticular;
  const buy = useEffectEvent(() => handOver(promotion));
  useEffect(() => {
    if (direct) buy();
  }, [direct]);

  if (direct) return null;
  if (!aplicaPromocion) {
    return (
      <Message
        icon="InfoModal"
        title="Información"
        text={mensajePromocion}
        picture="EmptyPromotion"
        buttons={<HalboButton text="Entendido" handleButtonClick={onLeave} />}
      />
    );
  }
  const changeImagePromotion = () => {
    const user = signedInUser();
    setOpen(true);
    setTimeout(() => signedInUser() === user && handOver(promotion), delay);
  };
  return (
    <Page title="Promoción">
      <Pressable role="button" disabled={open} onPress={changeImagePromotion} style={styles.gift}>
        <View style={styles.picture}>
          <GiftPicture open={open} />
        </View>
        <Txt variant="subtitle" center>
          Toca para abrir tu regalo
        </Txt>
      </Pressable>
    </Page>
  );
}

const styles = StyleSheet.create({
  gift: { flexGrow: 1, justifyContent: 'center', gap: 16 },
  picture: { width: '100%', aspectRatio: 280 / 220 },
});
