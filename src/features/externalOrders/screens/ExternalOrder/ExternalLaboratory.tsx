import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { QueryStatus } from '@/session/QueryStatus';
import { TaskStatus } from '@/session/TaskStatus';
import { IconButton } from '@/ui/buttons/CardButton';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { infoDialog } from '@/ui/dialogs/infoDialog';
import { FormPage } from '@/ui/frames/FormPage';
import { HalboInput } from '@/ui/inputs/HalboInput';
import { MapPanel } from '@/ui/maps/MapPanel';
import { HalboPicker } from '@/ui/pickers/HalboPicker';
import { PageTitle } from '@/ui/text/headings';
import { Colors } from '@/ui/theme/colors';
import { gutter } from '@/ui/theme/styles';
import { H } from '@/ui/theme/window';
import { Field, MailField, PhoneField } from '../../parts/fields';
import type { ExternalLaboratoryProps } from './useExternalOrderAction';

export function ExternalLaboratory({ values, change, cities, agreement, invalid, ...props }: ExternalLaboratoryProps) {
  return (
    <FormPage
      missing={props.problems}
      onMissingSeen={props.closeProblems}
      status={<TaskStatus task={props.task} dialog={infoDialog} />}
    >
      <PageTitle title="Laboratorio a domicilio" subtitle="Mueve el mapa hasta dejar el marcador en tu domicilio." />
      <MapPanel {...props.map} centrePin style={styles.map} control={<Search onSubmit={props.getDirection} />} />
      <QueryStatus query={cities} />
      <View>
        <HalboPicker
          title="Ciudades"
          labelText="Seleccione tu ciudad *"
          placeholder="Seleccione tu ciudad"
          disabled={!cities.data?.length}
          items={cities.data}
          invalid={invalid('city')}
          item={cities.data?.find(({ value }) => value === values.city)}
          onItemChange={({ value }) => change({ city: value })}
        />
        <Field
          labelText="Dirección *"
          placeholder="Dirección"
          multiline
          maxLength={400}
          styles={styles.lines}
          value={values.address}
          invalid={invalid('address')}
          onChangeText={(address) => change({ address })}
        />
        <Field labelText="Nombre del paciente" placeholder="Paciente" value={props.name} />
        <PhoneField value={values.phone} invalid={invalid('phone')} onChange={(phone) => change({ phone })} />
        <MailField value={values.mail} invalid={invalid('mail')} onChange={(mail) => change({ mail })} />
        {agreement !== null && <Field labelText="Convenio *" placeholder="Convenio" value={agreement} />}
        <Field
          labelText="Referencias *"
          placeholder="Referencias"
          multiline
          styles={styles.lines}
          value={values.references}
          invalid={invalid('references')}
          onChangeText={(references) => change({ references })}
        />
      </View>
      <HalboButton text="Siguiente" handleButtonClick={props.nextStep} />
      {props.permissionNotice}
    </FormPage>
  );
}

function Search({ onSubmit }: { onSubmit: (text: string) => void }) {
  const [text, setText] = useState('');
  return (
    <HalboInput
      placeholder="Buscar en el mapa"
      autoCorrect={false}
      autoCapitalize="none"
      returnKeyType="search"
      value={text}
      onChangeText={setText}
      onSubmitEditing={() => onSubmit(text)}
      hasIcon
      renderIcon={<IconButton icon="Search" label="Buscar" onPress={() => onSubmit(text)} />}
      styleContainer={styles.search}
      styleContainerInput={styles.searchRow}
    />
  );
}

const styles = StyleSheet.create({
  map: { height: Math.max(250, 0.4 * H), marginHorizontal: -gutter },
  search: { alignSelf: 'stretch' },
  searchRow: { marginVertical: 0, paddingRight: 4, backgroundColor: Colors.HalboBlanco },
  lines: { minHeight: 84 },
});
