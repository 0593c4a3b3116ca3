import { capitalizeFirstLetter, capitalizeWordsWithDash, TextFormat } from '@/core/texts';
import { QueryStatus } from '@/session/QueryStatus';
import { CardButton } from '@/ui/buttons/CardButton';
import { Card } from '@/ui/cards/Card';
import { Drawing } from '@/ui/drawings/Drawing';
import { Page } from '@/ui/frames/Page';
import { Column, Row } from '@/ui/frames/Row';
import { List } from '@/ui/lists/List';
import { PageTitle, SectionHead } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';
import type { TreatmentHeader } from '../../data/records';
import { lineViews, type ShownLine, sectionsOf } from '../../lineViews';
import { LineCard } from '../../parts/LineCard';
import { ProgressRing } from '../../parts/ProgressRing';
import { hasAgreement, PromotionBanner } from '../../parts/PromotionBanner';
import type { MyTreatmentContentProps } from './useMyTreatmentContentAction';

export function MyTreatmentContent({ query, header, onLineAction, ...props }: MyTreatmentContentProps) {
  const treatment = query.data;
  const rows =
    treatment && sectionsOf(treatment).flatMap(({ title, lines }): (string | ShownLine)[] => [title, ...lines]);
  const finished = treatment?.porcentajeAvanceTratamiento === 100;
  const withAgreement = hasAgreement(treatment?.datosConvenio);
  return (
    <Page scroll={false}>
      <List
        items={rows}
        keyOf={(_, index) => index}
        header={
          <>
            <PageTitle title="Tratamiento" />
            <Card>
              {header && <Summary header={header} />}
              <Row justify={finished ? 'space-between' : 'flex-end'}>
                {finished && <Drawing name="Medal" width={44} height={44} />}
                <CardButton text="Ver PDF" kind="secondary" disabled={!treatment} onPress={props.handleDownloadPdf} />
              </Row>
            </Card>
            {treatment?.aplicaPromocion === 'S' && (
              <PromotionBanner withAgreement={withAgreement} offer={offer} picture="Gitfs">
                <Row>
                  <CardButton
                    kind="secondary"
                    text={withAgreement ? 'Ver tratamiento' : 'Ver promoción'}
                    onPress={props.handleNavigateToPayment}
                  />
                </Row>
              </PromotionBanner>
            )}
          </>
        }
        renderItem={(row) =>
          typeof row === 'string' ? (
            <SectionHead title={row} />
          ) : (
            <LineCard view={lineViews[row.card](row.line)} onAction={(action) => onLineAction(row, action)} />
          )
        }
        footer={<QueryStatus query={query} />}
        onRefresh={query.refresh}
        refreshing={query.refreshing}
      />
      {props.lineStatus}
      {props.reportStatus}
    </Page>
  );
}

const offer = 'Descubre la *promoción*\nque la app *Mi Halbo*\ntiene *para ti*';

function Summary({ header }: { header: TreatmentHeader }) {
  const { nombreEspecialidad, nombrePaciente, nombreMedico, fechaTratamiento, nombreConvenio } = header;
  return (
    <Row>
      <Column>
        <Txt variant="subtitle" tone="info">
          {capitalizeFirstLetter(nombreEspecialidad ?? '')}
        </Txt>
        <Txt variant="small" bold>
          {capitalizeWordsWithDash(nombrePaciente)}
        </Txt>
        <Txt variant="small">{`Dr(a) ${capitalizeWordsWithDash(nombreMedico ?? '')}`}</Txt>
        <Txt variant="small" tone="neutral">{`Tratamiento enviado: ${fechaTratamiento ?? ''}`}</Txt>
        {hasAgreement({ nombreConvenio }) && (
          <Txt variant="small" tone="neutral" numberOfLines={2}>
            {TextFormat(nombreConvenio ?? '')}
          </Txt>
        )}
      </Column>
      <ProgressRing treatment={header} />
    </Row>
  );
}
