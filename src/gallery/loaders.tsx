import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { HalboCircleProgressBar } from '@/ui/loaders/HalboCircleProgressBar';
import { HalboSpinner } from '@/ui/loaders/HalboSpinner';
import { Loader } from '@/ui/loaders/Loader';
import { LoadingState } from '@/ui/loaders/LoadingState';
import { Colors } from '@/ui/theme/colors';
import { W } from '@/ui/theme/window';
import { type Exhibits, withOpenButton, withState } from './exhibits';

const empty = (props: ComponentProps<typeof Loader>) => (
  <View style={{ height: 'isFamily' in props || !props.noFounData ? 400 : 240 }}>
    <Loader {...props} />
  </View>
);

const ring = { size: 76, strokeWidth: 8, duration: 3, backgroundColor: Colors.HalboHeader };

export const loaders: Exhibits = {
  HalboSpinner: { visible: withOpenButton((open) => <HalboSpinner visible={open} />, true) },
  Loader: {
    isVisible: withOpenButton((open) => <Loader isVisible={open} size="large" />, true),
    loaderData: <Loader loaderData size="large" style={{}} />,
    noFounData: empty({
      noFounData: true,
      title: 'No tienes órdenes pendientes',
      subTitle: 'Aquí verás tus próximas órdenes.',
    }),
    'noFounData, isFamily': empty({ noFounData: true, isFamily: true, title: 'Aún no tienes familiares' }),
    'noFounData, isMedicament': empty({ noFounData: true, isMedicament: true, title: 'No tienes recetas' }),
    noMedicsToday: empty({ noMedicsToday: true, title: 'No hay médicos disponibles este día.' }),
    'noMedicsToday, isDiscount': empty({
      noMedicsToday: true,
      isDiscount: true,
      title: 'Lo sentimos, no hay horarios con descuento disponibles para este día.',
    }),
    favoriteDoctor: empty({ favoriteDoctor: true, title: 'No tienes médicos favoritos' }),
    'favoriteDoctor, search': empty({ favoriteDoctor: true, search: true, title: 'Busca a tu médico' }),
    'favoriteDoctor, noFound': empty({ favoriteDoctor: true, noFound: true, title: 'No encontramos a tu médico' }),
    noCites: empty({ noCites: true, title: 'No tienes citas pasadas' }),
    'noCites, historyCites': empty({ noCites: true, historyCites: true, title: 'No tienes citas' }),
    ordenExterna: empty({ ordenExterna: true, title: 'No tienes órdenes externas' }),
  },
  LoadingState: {
    loading: <LoadingState loading />,
    error: (
      <LoadingState error="No se ha podido conectar con el servidor, revisa tu conexión a internet" retry={() => {}} />
    ),
  },
  HalboCircleProgressBar: {
    '0 %': <HalboCircleProgressBar {...ring} progress={0} text="0/3" />,
    '40 %, no text': <HalboCircleProgressBar {...ring} progress={40} text="" />,
    '100 %': <HalboCircleProgressBar {...ring} progress={100} text="12/12" />,
    'disc 0.75': (
      <HalboCircleProgressBar {...ring} progress={40} disc={0.75} size={0.19 * W} strokeWidth={0.023 * W} text="2/5" />
    ),
    'from 40 % on to 70 %': withState(40, (progress, change) => (
      <View style={{ gap: 8 }}>
        <HalboCircleProgressBar {...ring} progress={progress} duration={600} text="2/5" />
        <HalboButton text="70 %" customWidth={76} customHeight={44} handleButtonClick={() => change(70)} />
      </View>
    )),
  },
};
