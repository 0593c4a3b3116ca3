import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { W } from '@/ui/theme/window';
import { HalboCircleProgressBar } from './HalboCircleProgressBar';
import { HalboSpinner } from './HalboSpinner';
import { Loader } from './Loader';

/** What covers the screen shows for three seconds. */
function Cover({ name, cover }: { name: string; cover: (shown: boolean) => ReactNode }) {
  const [shown, setShown] = useState(false);
  useEffect(() => {
    if (!shown) return;
    const timer = setTimeout(() => setShown(false), 3000);
    return () => clearTimeout(timer);
  }, [shown]);
  return (
    <>
      <HalboButton text={name} handleButtonClick={() => setShown(true)} />
      {cover(shown)}
    </>
  );
}

/** Starts at 40 and goes on to 70 with a tap. */
function Growing() {
  const [progress, setProgress] = useState(40);
  return (
    <>
      <HalboCircleProgressBar {...ring} progress={progress} duration={600} text="2/5" />
      <HalboButton text="70 %" handleButtonClick={() => setProgress(70)} />
    </>
  );
}

const ring = { size: 76, strokeWidth: 8, duration: 3, backgroundColor: '#F3F4F5' };
const rings: Record<string, Partial<ComponentProps<typeof HalboCircleProgressBar>>> = {
  '0': { text: '0/3' },
  '40, without text': { progress: 40, text: '' },
  '100': { progress: 100, text: '12/12' },
  'small disc': { progress: 40, disc: 0.75, size: 0.19 * W, strokeWidth: 0.023 * W },
};

const empty: Record<string, ComponentProps<typeof Loader>> = {
  noFounData: { noFounData: true, title: 'No tienes órdenes pendientes', subTitle: 'Aquí verás tus próximas órdenes.' },
  'noFounData isFamily': { noFounData: true, isFamily: true, title: 'Aún no tienes familiares' },
  'noFounData isMedicament': { noFounData: true, isMedicament: true, title: 'No tienes recetas' },
  noMedicsToday: { noMedicsToday: true, title: 'No hay médicos disponibles este día.' },
  'noMedicsToday isDiscount': {
    noMedicsToday: true,
    isDiscount: true,
    title: 'Lo sentimos, no hay horarios con descuento disponibles para este día.',
  },
  favoriteDoctor: { favoriteDoctor: true, title: 'No tienes médicos favoritos' },
  'favoriteDoctor search': { favoriteDoctor: true, search: true, title: 'Busca a tu médico' },
  'favoriteDoctor noFound': { favoriteDoctor: true, noFound: true, title: 'No encontramos a tu médico' },
  noCites: { noCites: true, title: 'No tienes citas pasadas' },
  'noCites historyCites': { noCites: true, historyCites: true, title: 'No tienes citas' },
  ordenExterna: { ordenExterna: true, title: 'No tienes órdenes externas' },
};

export const exhibits: { name: string; show: () => ReactNode }[] = [
  {
    name: 'HalboSpinner',
    show: () => <Cover name="HalboSpinner" cover={(shown) => <HalboSpinner visible={shown} />} />,
  },
  { name: 'Loader', show: () => <Cover name="Loader" cover={(shown) => <Loader isVisible={shown} size="large" />} /> },
  { name: 'Loader loaderData', show: () => <Loader loaderData size="large" style={{}} /> },
  ...Object.entries(empty).map(([name, props]) => ({
    name: `Loader ${name}`,
    show: () => (
      <View style={{ height: 420 }}>
        <Loader {...props} />
      </View>
    ),
  })),
  ...Object.entries(rings).map(([name, props]) => ({
    name: `HalboCircleProgressBar ${name}`,
    show: () => <HalboCircleProgressBar {...ring} progress={0} {...props} />,
  })),
  { name: 'HalboCircleProgressBar growing', show: () => <Growing /> },
];
