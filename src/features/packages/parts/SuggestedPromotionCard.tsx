import { capitalizeFirstWord } from '@/core/texts';
import { Card } from '@/ui/cards/Card';
import { Badge } from '@/ui/cards/labels';
import { Txt } from '@/ui/text/Txt';
import type { PackageItem } from '../data/records';
import { PackagePicture } from './PackagePicture';
import { PackagePrice } from './PackagePrice';

type Props = { packageItem: PackageItem; handleSeePromotion: (packageItem: PackageItem, isSuggested: boolean) => void };

export const SuggestedPromotionCard = ({ packageItem, handleSeePromotion }: Props) => (
  <Card onPress={() => handleSeePromotion(packageItem, true)} style={{ flexGrow: 1 }}>
    <PackagePicture uri={packageItem.urlImagen} discount={packageItem.porcentajeDescuento} />
    <Txt bold>{capitalizeFirstWord(packageItem.nombrePaquete)}</Txt>
    <Badge text={`Ideal para: ${capitalizeFirstWord(packageItem.nombrePaciente)}`} />
    <PackagePrice packageItem={packageItem} />
  </Card>
);
