import { useState } from 'react';
import { cityKey } from '@/features/booking';
import { CentreCard } from '@/features/booking/parts/CentreCard';
import { MissingFields } from '@/features/booking/parts/Obstacles';
import { PickerSheet } from '@/features/booking/parts/PickerSheet';
import SelectionButton from '@/features/booking/parts/SelectionButton';
import { QueryStatus } from '@/session/QueryStatus';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Page } from '@/ui/frames/Page';
import type { PromotionAppointmentDataProps } from './usePromotionAppointmentDataAction';

export function PromotionAppointmentData(props: PromotionAppointmentDataProps) {
  const { cities, centres, city, centre, missing, invalid } = props;
  const [opened, setOpened] = useState<'cities' | 'centres' | null>(null);
  const close = () => setOpened(null);
  const loading = cities.loading || centres.loading;

  return (
    <Page
      title="Datos para la cita"
      subtitle="Elige los datos de la cita médica"
      footer={
        <HalboButton
          text="Continuar"
          disabled={loading}
          greyed={loading}
          handleButtonClick={props.navigateToChooseDoctor}
        />
      }
    >
      <SelectionButton
        label="Ciudad*"
        placeholder={city?.nombreCiudad ?? 'Selecciona una ciudad'}
        disabled={!cities.data}
        invalid={invalid('city')}
        onPress={() => setOpened('cities')}
      />
      <SelectionButton
        label="Central médica*"
        placeholder={centre?.nombreSucursal ?? 'Selecciona una central médica'}
        disabled={!centres.data}
        invalid={invalid('centre')}
        onPress={() => setOpened('centres')}
      />
      <QueryStatus query={cities} />
      <QueryStatus query={centres} />
      <PickerSheet
        isVisible={opened === 'cities'}
        title="Ciudad:"
        items={cities.data ?? []}
        nameOf={(one) => one.nombreCiudad}
        keyOf={cityKey}
        chosen={city && cityKey(city)}
        onChoose={(one) => {
          close();
          props.updateCurrentCity(one);
        }}
        onClose={close}
      />
      <PickerSheet
        isVisible={opened === 'centres'}
        title="Elige centro médico"
        items={centres.data ?? []}
        nameOf={(one) => one.nombreSucursal}
        renderItem={(one, onPress) => <CentreCard centre={one} disabled={!!one.sucursalSinAgenda} onPress={onPress} />}
        empty="Lo sentimos no se encontraron centros médicos disponibles para la especialidad seleccionada."
        onChoose={(one) => {
          close();
          props.updateCurrentMedicalCenter(one);
        }}
        onClose={close}
      />
      <MissingFields names={missing} onClose={props.hideMissing} />
    </Page>
  );
}
