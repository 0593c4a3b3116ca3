import { cityKey } from '../../cities';
import { CentreCard } from '../../parts/CentreCard';
import { PickerSheet } from '../../parts/PickerSheet';
import { withCentre, withCity, withConvention, withSpecialty } from './form';
import type { AppointmentDataProps } from './useAppointmentDataAction';

/** The lists behind the fields, of which one is open at most. */
export const Pickers = ({ form, opened, choose, close }: AppointmentDataProps) => (
  <>
    <PickerSheet
      isVisible={opened === 'conventions'}
      title="Convenio:"
      items={form.conventions ?? []}
      nameOf={(one) => one.nombreConvenio}
      chosen={form.convention?.nombreConvenio}
      onChoose={(one) => choose(withConvention(form, one))}
      onClose={close}
    />
    <PickerSheet
      isVisible={opened === 'cities'}
      title="Elige tu ciudad:"
      items={form.cities ?? []}
      nameOf={(one) => one.nombreCiudad}
      keyOf={cityKey}
      chosen={form.city && cityKey(form.city)}
      onChoose={(one) => choose(withCity(form, one))}
      onClose={close}
    />
    <PickerSheet
      isVisible={opened === 'specialties'}
      title="Elige especialidad"
      search="Buscar especialidad"
      items={form.specialties ?? []}
      nameOf={(one) => one.nombreEspecialidad}
      chosen={form.specialty?.nombreEspecialidad}
      imageOf={(one) => one.imagen}
      onChoose={(one) => choose(withSpecialty(form, one))}
      onClose={close}
    />
    <PickerSheet
      isVisible={opened === 'centres'}
      title="Elige centro médico"
      items={form.centres ?? []}
      nameOf={(one) => one.nombreSucursal}
      renderItem={(one, onPress) => (
        <CentreCard
          centre={one}
          selected={one.nombreSucursal === form.centre?.nombreSucursal}
          disabled={!!one.sucursalSinAgenda}
          onPress={onPress}
        />
      )}
      empty="Lo sentimos no se encontraron centros médicos disponibles para la especialidad seleccionada."
      onChoose={(one) => choose(withCentre(form, one))}
      onClose={close}
    />
  </>
);
