import { StyleSheet } from 'react-native';
import { useScreenTracking } from '@/session/tracking';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { Dialog, wide } from '@/ui/dialogs/Dialog';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { Drawing } from '@/ui/drawings/Drawing';
import { Page } from '@/ui/frames/Page';
import { Column, Row } from '@/ui/frames/Row';
import { HalboSwitch } from '@/ui/inputs/HalboSwitch';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { SectionHead } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import type { SettingsProps } from './useSettingsAction';

export function Settings({ on, known, disabled, handleSwitch, question, close, disable, openSettings }: SettingsProps) {
  useScreenTracking('Ajustes');
  return (
    <Page title="Ajustes">
      <SectionHead title="Acceso biométrico" />
      {known && (
        <Card>
          <Row gap={12}>
            <Drawing name="BloqueoBiometrico" width={32} height={32} color={Colors.HalboCeleste} />
            <Column>
              <Txt bold>Ingreso biométrico</Txt>
              <Txt variant="small">Podrás ingresar a tu cuenta utilizando el ingreso biométrico de tu teléfono</Txt>
            </Column>
            <HalboSwitch label="Ingreso biométrico" value={on} disabled={disabled} onValueChange={handleSwitch} />
          </Row>
        </Card>
      )}
      <ModalActions
        type="delete"
        isVisible={question === 'disable'}
        title="Desactivar ingreso biométrico"
        message="¿Estás seguro que deseas desactivar el ingreso biométrico para el ingreso a Mi Halbo?"
        nameButtomCancel="CANCELAR"
        onPressFunctionCancel={close}
        nameButtomSuccess="DESACTIVAR"
        onPressFunctionSuccess={disable}
      />
      <Dialog
        isVisible={question === 'permission'}
        title="Mi Halbo necesita acceso a Face ID"
        onBack={close}
        onBackdrop={close}
        buttons={<HalboButton text="Ir a configuración" handleButtonClick={openSettings} {...wide} />}
      >
        <HalboText
          text="Para utilizar Face ID, habilita el permiso. Ve a Configuración > Face ID y código y activa el acceso para Mi Halbo."
          textType={HalboTextType.BOOK}
          textStyle={styles.advice}
        />
      </Dialog>
    </Page>
  );
}

const styles = StyleSheet.create({
  advice: { marginTop: 12, fontSize: 16, lineHeight: 20, textAlign: 'center' },
});
