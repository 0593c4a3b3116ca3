import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { getConventionV2 } from '@/core/calls';
import { dataOfReply } from '@/core/schema';
import { getFamily } from '@/features/family';
import type { Familiar } from '@/features/family/data/records';
import { NoFamily } from '@/features/family/parts/NoFamily';
import { PatientGrid } from '@/features/family/parts/PatientGrid';
import { TaskStatus } from '@/session/TaskStatus';
import { TrackEventUxCamWithUser, useScreenTracking } from '@/session/tracking';
import { useQuery } from '@/session/useQuery';
import { useTask } from '@/session/useTask';
import { reduxState } from '@/store/access';
import { selectUserId } from '@/store/account/selectors';
import { saveConvenio, setFamiliarExternal } from '@/store/externalOrders/actions';
import { useSelector } from '@/store/hooks';
import { infoDialog } from '@/ui/dialogs/infoDialog';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { Page } from '@/ui/frames/Page';
import { AgreementsSchema, type OrderAgreement } from '../../data/records';

const title = 'Escoge el paciente';

const agreementsOf = async ({ numeroIdentificacion, tipoIdentificacion }: Familiar) => {
  const query = { codigoEmpresa: '1', tipoCredito: 'CREDITO_SERVICIOS', esOnline: 'N' };
  return dataOfReply(AgreementsSchema, await getConventionV2({ numeroIdentificacion, tipoIdentificacion, ...query }));
};

const storeChoice = (patient: Familiar, agreement: OrderAgreement | null) => {
  reduxState.dispatch(setFamiliarExternal(patient));
  reduxState.dispatch(
    saveConvenio(
      agreement?.codigoEmpresa ?? '',
      agreement?.codigoConvenio ?? '',
      agreement,
      agreement?.aplicaPagoDigitalObligatorio ?? 'S',
      agreement?.secuenciaAfiliado ?? 0,
      agreement?.aplicaVerificacionConvenio ?? 'N',
      agreement?.idCliente || patient.numeroPaciente,
    ),
  );
};

export default function ExternalChoosePatientScreen() {
  useScreenTracking('Escoge paciente');
  const navigation = useNavigation();
  const codigoUsuario = useSelector(selectUserId);
  const atHome = useSelector((state) => state.externalOrder.isDomicio);
  const [offer, setOffer] = useState<{ patient: Familiar; agreements: OrderAgreement[] } | null>(null);
  const task = useTask();
  const query = useQuery([codigoUsuario], () => getFamily(codigoUsuario), { refetchOnFocus: true });

  const goToNextScreen = (patient: Familiar, agreement: OrderAgreement | null) => {
    storeChoice(patient, agreement);
    navigation.navigate(atHome ? 'ExternalOrder' : 'RegisterExternalOrder');
  };
  const selectedPacient = (patient: Familiar) =>
    task.run(async () => {
      TrackEventUxCamWithUser('Escoge convenio');
      const agreements = await agreementsOf(patient);
      if (agreements?.length) setOffer({ patient, agreements });
      else goToNextScreen(patient, null);
    });
  const chooseAgreement = (agreement: OrderAgreement) => {
    setOffer(null);
    if (agreement.permiteReserva === 'N') task.fail(agreement.mensajeBloqueoReserva || 'No puedes usar este convenio.');
    else if (offer) goToNextScreen(offer.patient, agreement);
  };

  if (query.data?.length === 0) {
    return (
      <Page title={title}>
        <NoFamily title="Lo sentimos en este momento no existen citas disponibles" />
      </Page>
    );
  }
  return (
    <Page scroll={false}>
      <PatientGrid title={title} people={query.data ?? []} query={query} onChoose={selectedPacient} />
      <ModalActions
        type="convention"
        isVisible={!!offer}
        convention={offer?.agreements}
        onSelectConvention={chooseAgreement}
        nameButtom="Cancelar"
        onPressFunction={() => setOffer(null)}
      />
      <TaskStatus task={task} dialog={infoDialog} />
    </Page>
  );
}
