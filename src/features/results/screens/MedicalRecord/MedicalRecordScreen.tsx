import { useNavigation } from '@react-navigation/native';
import { capitalizeFirstWord, capitalizeSentence } from '@/core/texts';
import { useFilteredPatient } from '@/features/family';
import { withOwnFilter } from '@/features/family/parts/withOwnFilter';
import { QueryStatus } from '@/session/QueryStatus';
import { useScreenTracking } from '@/session/tracking';
import { useQuery } from '@/session/useQuery';
import { filterOf } from '@/store/family/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import { request } from '@/store/request';
import {
  InitiateDoctorsAviable,
  KeepSpeciatySelected,
  MedicalRecordGetSpeciality,
} from '@/store/results/medicalRecord';
import { Card } from '@/ui/cards/Card';
import { Drawing } from '@/ui/drawings/Drawing';
import { EmptyState } from '@/ui/frames/EmptyState';
import { HalboFilter } from '@/ui/frames/HalboFilter';
import { Page } from '@/ui/frames/Page';
import { Column, Row } from '@/ui/frames/Row';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { List } from '@/ui/lists/List';
import { SectionHead } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import type { MedicalRecordSpeciality } from '../../data/records';

function MedicalRecordScreen() {
  useScreenTracking('Historia clínica /selección fecha');
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { numeroIdentificacion, tipoIdentificacion } = useFilteredPatient();
  const name = useSelector(({ filterPacience, signIn }) => filterPacience.paciente || filterOf(signIn).paciente);

  const params = { codigoUsuario: numeroIdentificacion, numeroIdentificacion, tipoIdentificacion };
  const query = useQuery(
    [params],
    async () => (await request(MedicalRecordGetSpeciality(params))).SpecialityList ?? [],
  );

  const keepSpecialityChoose = ({ codigoEspecialidad, esOnline }: MedicalRecordSpeciality) => {
    dispatch(KeepSpeciatySelected({ speciality: codigoEspecialidad, online: esOnline === 'N' ? 'N' : 'S' }));
    dispatch(InitiateDoctorsAviable());
    navigation.navigate('DoctorsAviable');
  };

  return (
    <Page title="Historia clínica" scroll={false}>
      <HalboFilter
        text={capitalizeFirstWord(name)}
        onPress={() => navigation.navigate('FilterPacience', { screen: 'MedicalRecord' })}
      />
      <List
        items={query.data}
        keyOf={({ codigoEspecialidad, esOnline }) => `${codigoEspecialidad} ${esOnline}`}
        header={!!query.data?.length && <SectionHead title="Seleccione especialidad" />}
        renderItem={(speciality) => (
          <SpecialtyCard speciality={speciality} onPress={() => keepSpecialityChoose(speciality)} />
        )}
        empty={
          <EmptyState
            drawing="NoSpecialityMedical"
            title="El paciente seleccionado no tiene especialidades disponibles"
          />
        }
        footer={<QueryStatus query={query} />}
      />
    </Page>
  );
}
export default withOwnFilter(MedicalRecordScreen);

const SpecialtyCard = ({ speciality, onPress }: { speciality: MedicalRecordSpeciality; onPress: () => void }) => (
  <Card onPress={onPress}>
    <Row gap={12}>
      <RemoteImage uri={speciality.imagen} width={50} height={50} />
      <Column>
        <Txt bold>{capitalizeSentence(speciality.nombre)}</Txt>
      </Column>
      <Drawing name="RightArrowIcon" width={24} height={24} color={Colors.HalboCeleste} />
    </Row>
  </Card>
);
