import { StyleSheet } from 'react-native';
import { QueryStatus } from '@/session/QueryStatus';
import { TaskStatus } from '@/session/TaskStatus';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { Badge } from '@/ui/cards/labels';
import { HalboModalError } from '@/ui/dialogs/HalboModalError';
import { EmptyState } from '@/ui/frames/EmptyState';
import { Page } from '@/ui/frames/Page';
import { Row } from '@/ui/frames/Row';
import { List } from '@/ui/lists/List';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { greyed as greyedLook } from '@/ui/theme/tones';
import type { InboxNotification } from '../../data/records';
import { categoryOf } from './categories';
import type { NotificationsProps } from './useNotificationsAction';

const information = (message: string, dismiss: () => void) => (
  <HalboModalError isVisible title="Halbo" subtitle={message} buttonName="Aceptar" onButtonClick={dismiss} />
);

export function Notifications({ query, task, isRead, actionNotification, goBack }: NotificationsProps) {
  return (
    <Page title="Notificaciones" scroll={false}>
      <List
        items={query.data}
        keyOf={({ codigoNotificacion }, index) => `${codigoNotificacion} ${index}`}
        renderItem={(one) => <Entry notification={one} read={isRead(one)} onPress={() => actionNotification(one)} />}
        empty={
          <EmptyState
            drawing="ImgNotificacion"
            title="No tienes notificaciones"
            text="En esta sección podrás revisar tus notificaciones"
          >
            <HalboButton text="Volver al inicio" handleButtonClick={goBack} />
          </EmptyState>
        }
        footer={<QueryStatus query={query} />}
        refreshing={query.refreshing}
        onRefresh={query.refresh}
      />
      <TaskStatus task={task} dialog={information} />
    </Page>
  );
}

type EntryProps = { notification: InboxNotification; read: boolean; onPress: () => void };

function Entry({ notification, read, onPress }: EntryProps) {
  const { title, button, greyed } = categoryOf(notification);
  return (
    <Card onPress={onPress} style={!read && styles.unread}>
      <Row justify="space-between">
        <Txt bold tone="info">
          {title}
        </Txt>
        <Txt variant="caption" tone="neutral" style={styles.time}>
          {notification.valorTiempo}
        </Txt>
      </Row>
      <Txt variant="small">{notification.mensajeNotificacion}</Txt>
      <Row>
        {!read && <Badge text="Sin leer" />}
        <Txt
          variant="small"
          bold
          tone="info"
          style={[styles.action, greyed?.(notification.datosNotificacion) && styles.greyed]}
        >
          {button}
        </Txt>
      </Row>
    </Card>
  );
}

const styles = StyleSheet.create({
  unread: { backgroundColor: Colors.HalboAzulClaroTransparente },
  time: { flexShrink: 0 },
  action: { marginLeft: 'auto' },
  greyed: { color: greyedLook.text },
});
