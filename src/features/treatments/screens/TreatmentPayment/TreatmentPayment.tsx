import { useState } from 'react';
import { capitalizeSentence, safeText } from '@/core/texts';
import { QueryStatus } from '@/session/QueryStatus';
import { TaskStatus } from '@/session/TaskStatus';
import { CardButton } from '@/ui/buttons/CardButton';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { PriceRow } from '@/ui/cards/labels';
import { infoDialog } from '@/ui/dialogs/infoDialog';
import { Drawing } from '@/ui/drawings/Drawing';
import { illustrationHeight } from '@/ui/frames/EmptyState';
import { Page } from '@/ui/frames/Page';
import { ResultPage } from '@/ui/frames/ResultPage';
import { Column, Row } from '@/ui/frames/Row';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { SectionHead } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { H } from '@/ui/theme/window';
import type { ServicesNotIncludedPurchase, ServiceValuation } from '../../data/records';
import { hasAgreement, PromotionBanner } from '../../parts/PromotionBanner';
import { totalsOf } from './purchase';
import { TreatmentNoPaymentCard, TreatmentPaymentCard } from './ServiceRows';
import type { TreatmentPaymentProps } from './useTreatmentPaymentAction';

export function TreatmentPayment(props: TreatmentPaymentProps) {
  const { query, task, valuation, notice, closeNotice, goBack } = props;
  return (
    <>
      {!valuation ? (
        <Page title="Tu Tratamiento">
          <QueryStatus query={query} />
        </Page>
      ) : valuation.aplicaPromocion === 'S' ? (
        <Promotion {...props} valuation={valuation} />
      ) : (
        <ResultPage
          picture={<Drawing name="InfoIcon" width={44} height={44} />}
          title="Información"
          text={valuation.mensajeAplicaPromocion || 'Sin Promoción'}
          buttons={<HalboButton text="Volver al inicio" handleButtonClick={goBack} />}
        >
          <Row justify="center">
            <Drawing name="NoPromotions" height={illustrationHeight} />
          </Row>
        </ResultPage>
      )}
      <TaskStatus task={task} dialog={infoDialog} />
      {!!notice && infoDialog(notice, closeNotice)}
      {props.reportStatus}
    </>
  );
}

/** On a small phone a pinned "Comprar" would stand over all that it buys: there it follows the lines. */
const pinned = H >= 700;

function Promotion({ treatment, valuation, rows, ...props }: TreatmentPaymentProps & { valuation: ServiceValuation }) {
  const withAgreement = hasAgreement(treatment.datosConvenio);
  const totals = totalsOf(rows);
  const nothingToPay = totals.promotion <= 0;
  const purchase = (
    <>
      <Row gap={12}>
        {withAgreement ? (
          <RemoteImage uri={treatment.datosConvenio?.rutaImagenConvenio} width={44} height={44} />
        ) : (
          <Drawing name="GiftOpen" width={44} height={44} />
        )}
        <Column gap={0}>
          <PriceRow label="Precio normal" amount={totals.normal} tone="neutral" struck />
          <PriceRow label="Total" amount={totals.promotion} total />
        </Column>
      </Row>
      <Row>
        <Column>
          <CardButton text="Ahora no" kind="secondary" onPress={props.goBack} />
        </Column>
        <Column>
          <CardButton text="Comprar" disabled={nothingToPay} onPress={props.savePromotion} />
        </Column>
      </Row>
    </>
  );
  return (
    <Page title="Tu Tratamiento" footer={pinned && purchase}>
      <PromotionBanner
        withAgreement={withAgreement}
        picture="GiftSingle"
        offer={`Halbo te regala un\n*${valuation.porcentajeDescuentoPromocion ?? 0}% de descuento*\npor pagar en app`}
      />
      <Card onPress={props.handleDownloadPdf}>
        <Row gap={12}>
          {!!treatment.urlImagenEspecialidad && (
            <RemoteImage uri={treatment.urlImagenEspecialidad} width={44} height={44} />
          )}
          <Column>
            <Txt bold>{capitalizeSentence(safeText(treatment.nombreEspecialidad))}</Txt>
            <Txt variant="small" tone="info">
              {'Ver tratamiento en PDF  >'}
            </Txt>
          </Column>
        </Row>
      </Card>

      <SectionHead title="Selecciona tus servicios" />
      <Row justify="space-between">
        <Txt variant="small" tone="neutral">
          Servicio
        </Txt>
        <Txt variant="small" tone="neutral">
          Cantidad
        </Txt>
      </Row>
      {rows.map((row) => (
        <TreatmentPaymentCard
          key={row.place}
          row={row}
          hasAgreement={withAgreement}
          onQuantityChange={(quantity) => props.updateValuesTotals(row, quantity)}
        />
      ))}
      {!!valuation.serviciosNoIncluyeCompra?.length && <NotIncluded services={valuation.serviciosNoIncluyeCompra} />}
      {!pinned && <Card>{purchase}</Card>}
    </Page>
  );
}

function NotIncluded({ services }: { services: ServicesNotIncludedPurchase[] }) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <Card tone="info" aria-expanded={open} onPress={() => setOpen(!open)}>
        <Row>
          <Column>
            <Txt variant="small" bold>
              Servicios que no estan incluidos en tu compra
            </Txt>
          </Column>
          <Drawing name={open ? 'ArrowUp' : 'ArrowDown'} width={22} height={22} color={Colors.HalboCeleste} />
        </Row>
      </Card>
      {open &&
        services.map((service, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a service need have no codes
          <TreatmentNoPaymentCard key={place} servicesNotIncludes={service} />
        ))}
    </>
  );
}
