import { View } from 'react-native';
import { today } from '@/core/dates';
import { CardButton, IconButton } from '@/ui/buttons/CardButton';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { Badge, Notice, PriceRow, Status } from '@/ui/cards/labels';
import { MenuCard } from '@/ui/cards/MenuCard';
import { BottomSheet } from '@/ui/dialogs/BottomSheet';
import { EmptyState } from '@/ui/frames/EmptyState';
import { Page } from '@/ui/frames/Page';
import { ResultPage } from '@/ui/frames/ResultPage';
import { Divider, Row } from '@/ui/frames/Row';
import { Gradient } from '@/ui/images/Gradient';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Carousel } from '@/ui/lists/Carousel';
import { List } from '@/ui/lists/List';
import { Tabs } from '@/ui/lists/Tabs';
import { SlotTile } from '@/ui/schedule/SlotTile';
import { WeekStrip } from '@/ui/schedule/WeekStrip';
import { PageTitle, SectionHead } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { type Tone, tones } from '@/ui/theme/tones';
import { type TextVariant, typeScale } from '@/ui/theme/typography';
import { type Exhibits, withOpenButton, withState } from './exhibits';

const long = 'Otorrinolaringología pediátrica';
const allTones = Object.keys(tones) as Tone[];
const numbers = (length: number) => Array.from({ length }, (_, index) => index + 1);
const noop = () => {};
const order = (number: number) => (
  <Card>
    <Txt>Orden {number}</Txt>
  </Card>
);
const tabs = [
  { key: 'pending', title: 'Pendientes' },
  { key: 'done', title: 'Realizados' },
];

export const layout: Exhibits = {
  Txt: Object.fromEntries(
    (Object.keys(typeScale) as TextVariant[]).map((variant) => [
      variant,
      <Txt key={variant} variant={variant}>
        {long}
      </Txt>,
    ]),
  ),
  PageTitle: { 'title, subtitle': <PageTitle title="Resultados" subtitle={long} /> },
  SectionHead: {
    'with a link': (
      <SectionHead title="Mis citas">
        <CardButton kind="link" text="Ver todas" />
      </SectionHead>
    ),
  },
  Card: {
    plain: (
      <Card>
        <Txt bold>{long}</Txt>
        <Status tone="warning" text="Pago pendiente" />
        <Row justify="flex-end">
          <IconButton icon="DeleteIcon" label="Eliminar" onPress={noop} />
          <CardButton kind="secondary" text="Reagendar" />
          <CardButton text="Pagar" />
        </Row>
      </Card>
    ),
    selected: (
      <Card selected onPress={noop}>
        <Txt>{long}</Txt>
      </Card>
    ),
    greyed: (
      <Card greyed>
        <CardButton disabled text="Agendar" />
        <HalboButton greyed text="Continuar" />
      </Card>
    ),
  },
  MenuCard: { plain: <MenuCard drawing="Microscopio" title="Laboratorio" text={long} onPress={noop} /> },
  Status: {
    tones: (
      <Row wrap>
        {allTones.map((tone) => (
          <Status key={tone} tone={tone} text={tone} />
        ))}
      </Row>
    ),
  },
  Badge: {
    tones: (
      <Row wrap>
        {allTones.map((tone) => (
          <Badge key={tone} tone={tone} text={tone} />
        ))}
      </Row>
    ),
  },
  Notice: { warning: <Notice tone="warning">Llega 15 minutos antes de tu cita.</Notice> },
  PriceRow: {
    bill: (
      <Card>
        <PriceRow label={long} amount={30} struck />
        <PriceRow label="Descuento" amount="-$4.50" tone="offer" />
        <Divider />
        <PriceRow label="Total" amount={25.5} total />
      </Card>
    ),
  },
  Page: {
    footer: (
      <View style={{ height: 220 }}>
        <Page title="Resultados" footer={<HalboButton text="Continuar" />}>
          {order(1)}
        </Page>
      </View>
    ),
  },
  EmptyState: {
    plain: <EmptyState drawing="NoRecipe" title="No tienes recetas" text="Aquí verás las que te envíen." />,
  },
  ResultPage: {
    plain: (
      <View style={{ height: 420 }}>
        <ResultPage
          picture="SuccessPresential"
          title="Cita agendada"
          text={long}
          buttons={<HalboButton text="Volver al inicio" />}
        />
      </View>
    ),
  },
  'Tabs, List': {
    '1,000 rows, and none': withState('pending', (selected, select) => (
      <View style={{ height: 360 }}>
        <Tabs
          tabs={tabs}
          selected={selected}
          onSelect={select}
          renderPage={(key) => (
            <List
              items={numbers(key === 'pending' ? 1000 : 0)}
              keyOf={String}
              renderItem={order}
              empty={<EmptyState drawing="EmptyLab" title="No tienes órdenes" />}
            />
          )}
        />
      </View>
    )),
  },
  Carousel: { dots: <Carousel dots label="Órdenes" items={numbers(3)} keyOf={String} renderItem={order} /> },
  Gradient: {
    '90°': <Gradient angle={90} colors={[Colors.HalboCeleste, Colors.HalboPurple]} style={{ height: 60 }} />,
  },
  RemoteImage: { 'without a picture': <RemoteImage uri={null} width={72} height={72} /> },
  BottomSheet: {
    plain: withOpenButton((open, close) => <BottomSheet isVisible={open} title={long} onClose={close} />),
  },
  SlotTile: {
    discount: (
      <SlotTile wide slot={{ horaInicio: '09:00', horaFin: '09:30', textoPorcentaje: '-10%' }} onPress={noop} />
    ),
  },
  WeekStrip: { plain: withState(today(), (day, choose) => <WeekStrip today={today()} day={day} onChoose={choose} />) },
};
