import { capitalizeFirstWord } from '@/core/texts';
import { Card } from '@/ui/cards/Card';
import { Column, Row } from '@/ui/frames/Row';
import { Txt } from '@/ui/text/Txt';
import type { PackageItem } from '../../data/records';
import { PackagePicture } from '../../parts/PackagePicture';
import { PackagePrice } from '../../parts/PackagePrice';

type Props = { packageItem: PackageItem; handleSeePromotion: (packageItem: PackageItem, isSuggested: boolean) => void };

export const PromotionAvailableCard = ({ packageItem, handleSeePromotion }: Props) => (
  <Card onPress={() => handleSeePromotion(packageItem, false)}>
    <Row gap={12}>
      <PackagePicture uri={packageItem.urlImagen} discount={packageItem.porcentajeDescuento} width="40%" height={96} />
      <Column gap={4}>
        <Txt bold numberOfLines={2}>
          {capitalizeFirstWord(packageItem.nombrePaquete)}
        </Txt>
        <PackagePrice packageItem={packageItem} />
      </Column>
    </Row>
  </Card>
);
