/*
 * Draws the page on which the user links Garmin or Google Fit, and the dialog that asks for
 * consent first. It keeps no state: what is on, what is asked and whether a task runs arrive as
 * props, and every press goes back out through a handler.
 */
import { StyleSheet, View } from 'react-native';
import { TaskStatus } from '@/session/TaskStatus';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { Notice } from '@/ui/cards/labels';
import { Dialog, dark, wide } from '@/ui/dialogs/Dialog';
import { PolicyLink } from '@/ui/dialogs/PolicyLink';
import { Page } from '@/ui/frames/Page';
import { Column, Row } from '@/ui/frames/Row';
import { HalboSwitch } from '@/ui/inputs/HalboSwitch';
import { Bold, Txt } from '@/ui/text/Txt';
import type { Source, UsagePermissionsProps } from './useUsagePermissionsAction';

/**
 * The order here is the order of the cards.
 */
const sources: Source[] = ['Garmin', 'Google Fit'];

/**
 * The handlers are gathered under one name by the rest pattern. At most one switch is on, because
 * a single value names the source that is switched on. Google Fit's switch is disabled while its
 * data are unavailable, except when it is on, so that it can still be turned off. The value that
 * asks for consent does two jobs: its presence opens the dialog, and its text names the source in
 * the second need. The download button shows only when there is a handler for it.
 */
export const UsagePermissions = ({ task, switchedOn, asksConsent, fitAvailable, ...on }: UsagePermissionsProps) => (
  <Page
    title="¡Nos importa tu salud!"
    subtitle="Por eso queremos sincronizar nuestra aplicación con Google Fit o Garmin, así podremos brindarte consejos personalizados para que mejores tu estilo de vida."
    footer={on.downloadFit && <HalboButton text="Descarga Google Fit" handleButtonClick={on.downloadFit} />}
  >
    {sources.map((source) => (
      <Card key={source}>
        <Row gap={12} style={styles.source}>
          <Column>
            <Txt bold>Permitir sincronizar con {source}</Txt>
          </Column>
          <HalboSwitch
            label={`Permitir sincronizar con ${source}`}
            value={source === switchedOn}
            disabled={source === 'Google Fit' && !fitAvailable && source !== switchedOn}
            onValueChange={() => on.toggle(source)}
          />
        </Row>
      </Card>
    ))}
    <Notice>
      Para utilizar esta opción debes tener instalada la aplicación <Bold>Google Fit</Bold>
    </Notice>
    <Dialog
      isVisible={!!asksConsent}
      title="Halbo necesita:"
      backdropStyle={dark}
      onBack={on.decline}
      buttons={<HalboButton {...wide} text="Entiendo" handleButtonClick={on.handleSyncro} />}
    >
      <Need
        title="Acceso a tu cuenta de Google"
        text="Para asesorarte durante tus atenciones médicas y ayudarte a mejorar tu salud."
      />
      <Need
        title={`Acceso a tu datos de ${asksConsent} y Actividad física`}
        text="Accederemos a los datos de los sensores corporales para llevar el registro de tu actividad física de pasos y sueño y controlar tu plan de bienestar."
      />
      <View style={styles.need}>
        <Txt variant="small" center>
          Para más información
        </Txt>
        <PolicyLink />
      </View>
    </Dialog>
    <TaskStatus task={task} />
  </Page>
);

/**
 * One heading with its explanation in the consent dialog. It shares its spacing with the block
 * around the policy link, so the three stay evenly apart.
 */
const Need = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.need}>
    <Txt bold center>
      {title}
    </Txt>
    <Txt variant="small" tone="neutral" center>
      {text}
    </Txt>
  </View>
);

/**
 * The need style stretches over the dialog's width, so that the centred texts are centred in the
 * dialog and not in a box of their own size.
 */
const styles = StyleSheet.create({ source: { minHeight: 44 }, need: { alignSelf: 'stretch', gap: 4, marginTop: 16 } });
