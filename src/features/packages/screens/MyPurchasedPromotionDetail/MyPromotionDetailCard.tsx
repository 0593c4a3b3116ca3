import { capitalizeFirstWord } from '@/core/texts';
import { Card } from '@/ui/cards/Card';
import { Status } from '@/ui/cards/labels';
import { Column, Row } from '@/ui/frames/Row';
import { Txt } from '@/ui/text/Txt';
import type { PatientPackage, PatientPackageDetail } from '../../data/records';
import { ServiceFooter } from '../../parts/ServiceFooter';
import { groupButton } from '../../services';

type Props = {
  group: PatientPackage;
  done: boolean;
  handleViewDetail: (group: PatientPackage) => void;
  handleScheduleService: (group: PatientPackage, item: PatientPackageDetail) => void;
};

export function MyPromotionDetailCard({ group, done, handleViewDetail, handleScheduleService }: Props) {
  const name = capitalizeFirstWord(group.nombreServicio);
  const button = groupButton(group);
  return (
    <Card label={name}>
      <Row>
        <Column>
          <Txt bold>{name}</Txt>
          {!done && (
            <Txt variant="small">
              Realizado:{' '}
              <Txt variant="small" bold tone="success">
                {group.cantidad}
              </Txt>
            </Txt>
          )}
        </Column>
        {done && <Status text="Atendida" tone="success" icon="GreenCheck" />}
      </Row>
      <ServiceFooter
        picture={group.urlImagenTipoServicio}
        button={button?.text}
        onPress={() => (button?.books ? handleScheduleService(group, button.books) : handleViewDetail(group))}
      />
    </Card>
  );
}
