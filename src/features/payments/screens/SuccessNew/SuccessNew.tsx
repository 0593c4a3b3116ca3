import { StyleSheet } from 'react-native';
import { QueryStatus } from '@/session/QueryStatus';
import { TaskStatus } from '@/session/TaskStatus';
import { useScreenTracking } from '@/session/tracking';
import { CardButton } from '@/ui/buttons/CardButton';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { HalboPermision } from '@/ui/dialogs/HalboPermision';
import { infoDialog } from '@/ui/dialogs/infoDialog';
import { Drawing } from '@/ui/drawings/Drawing';
import { ResultPage } from '@/ui/frames/ResultPage';
import { Column, Divider, Row } from '@/ui/frames/Row';
import { HalboSwitch } from '@/ui/inputs/HalboSwitch';
import { getsubtitleConfig } from '@/ui/text/starred';
import { Bold, Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { useSuccessNewAction } from './useSuccessNewAction';

export function SuccessNew({ reservationCode }: { reservationCode: number }) {
  useScreenTracking('Pantalla de éxito / Cita agendada');
  const { query, task, online, goLinkMap, ...action } = useSuccessNewAction(reservationCode);
  const detail = query.data;
  const booked = detail?.datosReserva;
  return (
    <ResultPage
      picture={<Drawing name={online ? 'SuccessOnline' : 'SuccessPresential'} height={130} />}
      title="Cita agendada"
      text={
        <>
          {getsubtitleConfig(detail?.mensajeInformacion1 ?? 'Tu cita se agendó exitosamente. ¡Nos vemos pronto!')}
          {!!detail && '\n'}
          {!!detail &&
            getsubtitleConfig(detail.mensajeInformacion2 ?? 'Recuerda llegar 20 minutos antes a la central médica.')}
        </>
      }
      buttons={<HalboButton text="Ir al inicio" handleButtonClick={action.saveCiteCalendar} />}
    >
      <QueryStatus query={query} />
      {!!detail && (
        <Card label="Tu cita">
          <Fact label="Especialidad: " value={booked?.nombreEspecialidad} />
          <Fact label="Doctor(a): " value={booked?.nombreProfesional} />
          {!online && <Fact label="Central: " value={booked?.nombreSucursal} />}
          <Fact label="Fecha: " value={booked?.fecha} />
          <Fact label="Hora:  " value={booked?.hora} />
          <Divider />
          <Row style={styles.calendar}>
            <Drawing name="Calendar" width={22} height={22} color={Colors.HalboCeleste} />
            <Column>
              <Txt>Agregar a mi calendario</Txt>
            </Column>
            <HalboSwitch
              label="Agregar a mi calendario"
              value={action.addToCalendar}
              onValueChange={action.setAddToCalendar}
            />
          </Row>
          <Row wrap>
            <CardButton
              text="¿Cómo llegar?"
              icon="Pin"
              kind="secondary"
              disabled={!goLinkMap}
              onPress={goLinkMap}
              style={styles.button}
            />
            <CardButton
              text="Compartir"
              icon="ShareImg"
              kind="secondary"
              onPress={action.getImagenCite}
              style={styles.button}
            />
          </Row>
        </Card>
      )}
      <HalboPermision
        isVisible={action.askingPermission}
        title="Halbo necesita acceso a tu calendario"
        subtitle="Para recordarte la fecha y hora de tu cita médica"
        onConfirm={action.allowPermissions}
      />
      <TaskStatus task={task} dialog={infoDialog} />
    </ResultPage>
  );
}

const Fact = ({ label, value }: { label: string; value?: string | null }) => (
  <Txt>
    <Bold>{label}</Bold>
    {value}
  </Txt>
);

const styles = StyleSheet.create({ calendar: { minHeight: 44 }, button: { flexGrow: 1 } });
