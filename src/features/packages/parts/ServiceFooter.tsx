import { CardButton } from '@/ui/buttons/CardButton';
import { Row } from '@/ui/frames/Row';
import { RemoteImage } from '@/ui/images/RemoteImage';

type Props = { picture: string | null; button?: string | null; onPress: () => void };

/** The last row of a service's card: the picture of its kind, and its button if it has one. */
export const ServiceFooter = ({ picture, button, onPress }: Props) => (
  <Row justify={picture ? 'space-between' : 'flex-end'}>
    {!!picture && <RemoteImage uri={picture} width={40} height={40} fallback="Calendario" />}
    {!!button && <CardButton text={button} onPress={onPress} />}
  </Row>
);
