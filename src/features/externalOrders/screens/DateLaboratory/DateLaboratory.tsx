import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { capitalizeSentence } from '@/core/texts';
import { QueryStatus } from '@/session/QueryStatus';
import { IconButton } from '@/ui/buttons/CardButton';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { Notice } from '@/ui/cards/labels';
import { BottomSheet } from '@/ui/dialogs/BottomSheet';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { Drawing } from '@/ui/drawings/Drawing';
import { PageScroll } from '@/ui/frames/PageScroll';
import { Row } from '@/ui/frames/Row';
import { CheckedHalbo } from '@/ui/pickers/CheckedHalbo';
import { SectionHead } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { gap, gutter } from '@/ui/theme/styles';
import { ExamsCard } from '../../parts/ExamsCard';
import { Calendary } from './Calendary';
import type { DateLaboratoryProps } from './useDateLaboratoryAction';

const consentText = 'Estoy de acuerdo con la preparación previa';

export function DateLaboratory({ day, slots, preparations, ...props }: DateLaboratoryProps) {
  const [consent, setConsent] = useState(false);
  const [dialog, setDialog] = useState<'slots' | 'preparations' | 'consent' | null>(null);
  const { top } = useSafeAreaInsets();
  const focused = useIsFocused();
  const close = () => setDialog(null);
  const dayText = capitalizeSentence(day.format('dddd D [de] MMMM'));

  return (
    <View style={[styles.frame, { paddingTop: top }]}>
      {focused && <StatusBar barStyle="light-content" />}
      <PageScroll style={styles.page}>
        <View style={styles.band}>
          <IconButton icon="Cerrar" label="Cerrar" color={Colors.HalboBlanco} onPress={props.close} />
          <Calendary key={props.range.first.valueOf()} range={props.range} day={day} onDayPress={props.setDay} />
        </View>
        <View style={styles.panel}>
          <SectionHead title="Exámenes" />
          <ExamsCard order={props.order} />
          <QueryStatus query={slots} />
          {slots.data?.length === 0 && <Notice>No hay horarios disponibles para este día. Escoge otra fecha.</Notice>}
          {!!slots.data?.length && (
            <Card>
              <View>
                <Txt bold>Disponibilidad</Txt>
                <Txt variant="small" tone="neutral">
                  {dayText}
                </Txt>
              </View>
              <HalboButton text="Agendar servicio" handleButtonClick={() => setDialog(consent ? 'slots' : 'consent')} />
            </Card>
          )}
          <Card
            onPress={() => {
              if (preparations.error) preparations.refetch();
              setDialog('preparations');
            }}
          >
            <Row justify="space-between" style={styles.recommendations}>
              <Txt>Recomendaciones para el examen</Txt>
              <Drawing name="FlechaDerecha" width={20} height={20} color={Colors.HalboCeleste} />
            </Row>
          </Card>
          <View style={styles.consent}>
            <CheckedHalbo type="checked" label={consentText} checked={consent} onPress={() => setConsent(!consent)}>
              <Txt>{consentText}</Txt>
            </CheckedHalbo>
          </View>
        </View>

        <ModalActions
          type="info"
          isVisible={dialog === 'consent'}
          message="Debes aceptar las recomendaciones para los exámenes"
          onPressFunction={close}
        />
        {preparations.data === undefined ? (
          <BottomSheet isVisible={dialog === 'preparations'} title="Preparación previa:" cancels onClose={close}>
            <QueryStatus query={preparations} />
          </BottomSheet>
        ) : (
          <ModalActions
            type="previousPreparation"
            isVisible={dialog === 'preparations'}
            data={preparations.data}
            nameButtom="Ok"
            onPressFunction={close}
          />
        )}
        <BottomSheet isVisible={dialog === 'slots'} title="Horarios:" cancels onClose={close}>
          <Txt tone="neutral">{dayText}</Txt>
          <View style={styles.slots}>
            {slots.data?.map((slot) => (
              <HalboButton
                key={[slot.codigoProfesional, slot.codigoPlanificacion, slot.lineaDetalle].join()}
                text={slot.rangoAtencion}
                buttonType={HalboButtonType.SECONDARY}
                handleButtonClick={() => {
                  close();
                  props.selectedHorary(slot);
                }}
              />
            ))}
          </View>
        </BottomSheet>
      </PageScroll>
    </View>
  );
}

const corner = 20;
const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: Colors.HalboBackgroundCalendar },
  page: { backgroundColor: Colors.HalboBackground },
  band: { paddingHorizontal: 6, paddingBottom: corner, backgroundColor: Colors.HalboBackgroundCalendar },
  panel: {
    gap,
    marginTop: -corner,
    padding: gutter,
    borderTopLeftRadius: corner,
    borderTopRightRadius: corner,
    backgroundColor: Colors.HalboBackground,
  },
  recommendations: { minHeight: 28 },
  consent: { paddingVertical: 10 },
  slots: { alignSelf: 'stretch', gap: 10, marginTop: gap },
});
