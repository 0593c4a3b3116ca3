import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstWord, upperCaseWord } from '@/core/texts';
import { useScreenTracking } from '@/session/tracking';
import { ButtonCustomHalbo } from '@/ui/buttons/ButtonCustomHalbo';
import { IconButton } from '@/ui/buttons/CardButton';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { Dialog, wide } from '@/ui/dialogs/Dialog';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { Drawing, type DrawingName } from '@/ui/drawings/Drawing';
import { Page } from '@/ui/frames/Page';
import { Column, Row } from '@/ui/frames/Row';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { failed, useChecks } from '@/ui/inputs/checks';
import { HalboInputFormat } from '@/ui/inputs/HalboInputFormat';
import { CheckedHalbo } from '@/ui/pickers/CheckedHalbo';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { gap } from '@/ui/theme/styles';
import type { SavedCard } from '../../data/records';
import type { GatewayContext } from '../../gateway';
import { useCardsNuveiAction } from './useCardsNuveiAction';

export function CardsNuvei({ payment }: { payment: GatewayContext }) {
  useScreenTracking('Selecciona tarjeta');
  const { task, cards, marked, ...action } = useCardsNuveiAction(payment);
  return (
    <Page
      title="Selecciona tu tarjeta"
      footer={
        <ButtonCustomHalbo
          type="buttonValue"
          textButton="Pagar"
          total={`$${payment.price}`}
          disabled={task.busy}
          onPress={action.selectTypeCard}
        />
      }
    >
      <View role="radiogroup" aria-label="Tarjetas guardadas" style={styles.list}>
        {cards.map((card, place) => (
          <CardRow
            key={card.codigoTarjetaSuscrita ?? `at ${place}`}
            card={card}
            selected={card === marked}
            onSelect={action.select}
            onDelete={action.askToDelete}
          />
        ))}
      </View>
      {action.asksCvv && (
        <CvvDialog onPay={action.payCiteButtom} onMissing={task.setMissing} onClose={action.closeCvv} />
      )}
      <ModalActions
        type="delete"
        isVisible={action.asksToDelete}
        message="¿ Esta seguro(a) de eliminar esta tarjeta ?"
        onPressFunctionCancel={action.cancelDelete}
        onPressFunctionSuccess={action.onPressDelete}
      />
      {task.status}
    </Page>
  );
}

const logos: Record<string, DrawingName> = {
  VISA: 'Visa',
  MASTERCARD: 'Mastercard',
  ALIA: 'Alia',
  AMERICAN: 'American',
};

type RowProps = {
  card: SavedCard;
  selected: boolean;
  onSelect: (card: SavedCard) => void;
  onDelete: (card: SavedCard) => void;
};

function CardRow({ card, selected, onSelect, onDelete }: RowProps) {
  const expired = !!card.tarjetaVencida;
  const logo = logos[upperCaseWord(card.marca)];
  const digits = card.cuatroUltimosDigitos ?? '';
  const name = `${capitalizeFirstWord(card.marca)} ****${digits}`.trim();
  return (
    <Card selected={selected} greyed={expired}>
      <Row gap={16}>
        <Column>
          <CheckedHalbo
            type="radio"
            label={expired ? `${name}, Tarjeta vencida` : name}
            checked={selected}
            disabled={expired}
            backgroundColor={Colors.HalboCeleste}
            backgroundDisabled={expired ? Colors.HalboBorderDisabled : undefined}
            onPress={() => onSelect(card)}
          >
            <View style={styles.logo}>
              {card.urlIconoMarca ? (
                <RemoteImage vector uri={card.urlIconoMarca} width={48} height={32} fallback="CircleCard" />
              ) : (
                logo && <Drawing name={logo} width={48} height={32} />
              )}
            </View>
            <Column>
              <Txt bold>****{digits}</Txt>
              {expired && (
                <Txt variant="small" tone="danger">
                  Tarjeta vencida
                </Txt>
              )}
            </Column>
          </CheckedHalbo>
        </Column>
        {!!card.codigoTarjetaSuscrita && (
          <IconButton
            icon="EliminarNegro"
            label={`Eliminar ${name}`}
            color={Colors.HalboDanger}
            onPress={() => onDelete(card)}
          />
        )}
      </Row>
    </Card>
  );
}

const cvvMask = [/\d/, /\d/, /\d/, /\d/];

type CvvProps = { onPay: (cvv: string) => void; onMissing: (messages: string[]) => void; onClose: () => void };

/** The code lives only as long as this dialog. */
function CvvDialog({ onPay, onMissing, onClose }: CvvProps) {
  const [cvv, setCvv] = useState('');
  const { pass, invalid } = useChecks(failed([['cvv', !cvv.trim() && 'Campo cvv es requerido']]), onMissing);
  const pay = () => pass() && onPay(cvv);
  return (
    <Dialog
      isVisible
      title="Ingrese el código CVV"
      onBack={onClose}
      buttons={
        <>
          <HalboButton {...wide} text="Pagar" disabled={!cvv} greyed={!cvv} handleButtonClick={pay} />
          <HalboButton
            {...wide}
            style={styles.cancel}
            text="Cancelar"
            buttonType={HalboButtonType.TERCIARY}
            handleButtonClick={onClose}
          />
        </>
      }
    >
      <HalboInputFormat
        hasNoLabel
        placeholder="Código de seguridad (CVV)"
        keyboardType="numeric"
        autoComplete="off"
        secureTextEntry
        maxLength={4}
        mask={cvvMask}
        value={cvv}
        invalid={invalid('cvv')}
        onChangeText={setCvv}
        onSubmitEditing={pay}
        styleContainer={styles.cvv}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  list: { gap },
  logo: { width: 48, height: 32, marginHorizontal: 4 },
  cvv: { alignSelf: 'stretch', marginTop: 8 },
  cancel: { alignSelf: 'stretch', marginTop: 8 },
});
