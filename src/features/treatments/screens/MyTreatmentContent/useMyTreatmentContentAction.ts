import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { writeNow } from '@/core/dates';
import { canalOrigen } from '@/core/http';
import { leaveBooking } from '@/features/booking';
import { choosePatient } from '@/features/family';
import { getTreatmentPdf } from '@/platform/documents';
import { useReservationsKey } from '@/session/reservations';
import { useDocument } from '@/session/useDocument';
import { useQuery } from '@/session/useQuery';
import { selectSignInState } from '@/store/account/selectors';
import { useDispatch, useSelector } from '@/store/hooks';
import { saveTreatment } from '@/store/payments/actions';
import { request } from '@/store/request';
import {
  CurrentTreatmentDetails,
  MyTreatmentDetailsAsPerformed,
  MyTreatmentDetailsById,
} from '@/store/treatments/actions';
import type { TreatmentDetails } from '../../data/records';
import { withPatientOf } from '../../linePatient';
import { type LineAction, laboratoryMessage, type ShownLine } from '../../lineViews';
import { useLineActions } from '../../useLineActions';
import { headerOf } from './header';

export type MyTreatmentContentProps = ReturnType<typeof useMyTreatmentContentAction>;

const clearBooking = () => {
  leaveBooking();
  choosePatient();
};

const asText = (code: number | null) => (code ? String(code) : null);

export function useMyTreatmentContentAction() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const usuario = useSelector(selectSignInState).numeroPaciente;
  const id = useSelector((state) => state.myTreatments.currentTreatmentId);
  const storedHeader = useSelector((state) => state.myTreatments.currentTreatmentHeader);
  const reservations = useReservationsKey();
  const query = useQuery([id, reservations], () => request(MyTreatmentDetailsById(id)), { refetchOnFocus: true });
  const treatment = query.data;
  const datosConvenio = treatment?.datosConvenio ?? null;
  const owner = treatment?.idPaciente ? treatment : (storedHeader ?? {});
  const lines = useLineActions(datosConvenio, treatment?.idPaciente);
  const report = useDocument('Error');
  useFocusEffect(clearBooking);

  const markAsBought = ({ codigoTratamiento, lineaDetalleTratamiento, secuenciaReceta }: TreatmentDetails) =>
    lines.task.run(async () => {
      const body = {
        codigoTratamiento,
        lineaDetalleTratamiento,
        ordenes: null,
        recetas: [{ secuenciaReceta, esCompraExterna: true, fechaRealizado: null }],
        generarSolicitud: null,
        datosSolicitud: null,
        usuario,
        fechaRealizado: writeNow(),
      };
      await request(MyTreatmentDetailsAsPerformed(canalOrigen, body)).catch((error) => {
        // The line may have been marked all the same.
        query.refetch();
        return Promise.reject(error);
      });
      await query.refetch();
    });

  const actions: Record<LineAction, (line: TreatmentDetails, previousTreatmentState?: string) => unknown> = {
    ...lines.actions,
    askIfBought: (line) =>
      lines.show({
        title: 'Receta médica',
        message: '¿Compraste esta receta en otra farmacia distinta a la de Halbo y/o tomaste el medicamento?',
        buttonText1: 'Sí lo hice',
        buttonText2: 'No lo he hecho',
        onAccept: () => markAsBought(line),
      }),
    prescriptionDetail: ({ secuenciaReceta, secuenciaAtencion, modalidad }) =>
      navigation.navigate('DescriptionPrescription', {
        data: { secuenciaReceta: asText(secuenciaReceta), secuenciaAtencion: asText(secuenciaAtencion), modalidad },
      }),
    pharmacyDelivery: (line) => navigation.navigate('PharmacyTreatement', { numeroPaciente: line.pacPacNumero }),
    homeLaboratory: (line) => navigation.navigate('LaboratoryTreatement', { numeroPaciente: line.pacPacNumero }),
    laboratoryInformation: (line) =>
      lines.show({ title: 'Informacíon', message: laboratoryMessage(line), buttonText1: 'Entiendo' }),
    payLaboratory: (line) => {
      dispatch(saveTreatment(line, datosConvenio));
      navigation.navigate('DetailsLaboratoryTreatement');
    },
    session: (treatmentDetails, previousTreatmentState) => {
      dispatch(CurrentTreatmentDetails(treatmentDetails));
      navigation.navigate('DentalTreatmentDetailScreen', { treatmentDetails, previousTreatmentState, datosConvenio });
    },
  };

  return {
    query,
    header: headerOf(storedHeader, treatment),
    onLineAction: ({ line, previousTreatmentState }: ShownLine, action: LineAction) =>
      actions[action](withPatientOf(line, owner), previousTreatmentState),
    handleDownloadPdf: () => report.open(() => getTreatmentPdf(treatment?.secuenciaAtenciones ?? 0)),
    handleNavigateToPayment: () => navigation.navigate('TreatmentPaymentScreen'),
    lineStatus: lines.status,
    reportStatus: report.status,
  };
}
