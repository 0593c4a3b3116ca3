import { StyleSheet, View } from 'react-native';
import { capitalizeFirstWord } from '@/core/texts';
import { QueryStatus } from '@/session/QueryStatus';
import { TaskStatus } from '@/session/TaskStatus';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { infoDialog } from '@/ui/dialogs/infoDialog';
import { Drawing } from '@/ui/drawings/Drawing';
import { Page } from '@/ui/frames/Page';
import { SectionHead } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';
import { PackagePrice } from '../../parts/PackagePrice';
import type { BuyPromotionDetailProps } from './useBuyPromotionDetailAction';

export const BuyPromotionDetail = ({ packageItem, query, task, handleContinueButton }: BuyPromotionDetailProps) => (
  <Page title="Promoción" footer={<HalboButton text="Continuar" handleButtonClick={handleContinueButton} />}>
    <View style={styles.summary}>
      <Drawing name="LogoHorizontal" height={36} />
      <Txt variant="heading" center>
        {capitalizeFirstWord(packageItem.nombrePaquete)}
      </Txt>
      <PackagePrice packageItem={packageItem} large />
    </View>
    <Card>
      {!!packageItem.descripcionPaquete && <Txt>{packageItem.descripcionPaquete}</Txt>}
      <SectionHead title="Detalles de la promoción" />
      <QueryStatus query={query} />
      {query.data?.detallePromocion?.map(({ nombreServicio, detalles }) => (
        <View key={nombreServicio}>
          <Txt variant="small" bold>
            {nombreServicio}
          </Txt>
          {!!detalles?.length && (
            <Txt variant="small" tone="neutral">
              {detalles.map(({ nombreComercial }) => `• ${nombreComercial}`).join('\n')}
            </Txt>
          )}
        </View>
      ))}
    </Card>
    <TaskStatus task={task} dialog={infoDialog} />
  </Page>
);

const styles = StyleSheet.create({ summary: { alignItems: 'center', gap: 8, paddingVertical: 8 } });
