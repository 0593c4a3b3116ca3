import type { ReactNode } from 'react';
import { capitalizeFirstWord } from '@/core/texts';
import type { PackageType } from '@/store/packages/actions';
import { Card } from '@/ui/cards/Card';
import { Drawing } from '@/ui/drawings/Drawing';
import { Column, Row } from '@/ui/frames/Row';
import { Bold, Txt } from '@/ui/text/Txt';
import type { PackageItem } from '../data/records';
import { PackagePicture } from './PackagePicture';

type Props = {
  packageItem: PackageItem;
  packageType: PackageType;
  /** Its buttons. */
  children?: ReactNode;
};

export function MyPurchasedPromotionsCard({ packageItem, packageType, children }: Props) {
  const { nombrePaquete, nombrePaciente, urlImagen, fechaCaducidad, esCaducada } = packageItem;
  const name = capitalizeFirstWord(nombrePaquete);
  const completed = packageType === 'COMPLETED';
  return (
    <Card label={name}>
      <PackagePicture uri={urlImagen} />
      <Row>
        <Column>
          <Txt variant="subtitle">{name}</Txt>
          <Txt>{capitalizeFirstWord(nombrePaciente)}</Txt>
          {!completed && !!fechaCaducidad && (
            <Txt variant="small" tone={esCaducada ? 'danger' : 'info'}>
              Válida hasta <Bold>{`${fechaCaducidad}${esCaducada ? ' | Caducado' : ''}`}</Bold>
            </Txt>
          )}
        </Column>
        {completed && <Drawing name="PromotionMedal" width={48} height={48} />}
      </Row>
      {!!children && (
        <Row gap={12} justify="flex-end" wrap>
          {children}
        </Row>
      )}
    </Card>
  );
}
