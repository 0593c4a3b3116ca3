import { get, post, put } from '@/core/calls';
import { getTypeAppPOST, getTypeAppPOSTV3 } from '@/core/requests';

// The treatments' requests outside the store. They are of the older layer, so none fails: see `Reply`.

const device = true;
const body = getTypeAppPOST;

export const getValuesTreatmentePromotion = post('/tratamientos/{idTratamiento}/valorizacion_servicio', '', { body });
export const editServicesPromotion = put('/tratamientos/{idTratamiento}/actualizar_servicio', '', { body });
export const editTreatments = put('/tratamientos/detalle_tratamiento_realizado', 'origenTransaccion==APP_QTA', {
  body: getTypeAppPOSTV3,
});
export const getConfigurationPromotion = get('/tratamientos/notificaciones', 'tipoFiltro valorFiltro virusu');
export const getDeatilsConsultTreatements = get(
  '/tratamientos/consultaDetalleSesion',
  'secuenciaPlanTto numeroSesion idPaciente codigoReserva',
);
export const getDetaisTreatment = get('/tratamientos/{idTreatment}');
export const getDetaisTreatmentExams = get('/examenes/detalleexamen', 'numeroOrden');
export const getFilterDataTreatments = get(
  '/tratamientos/detallesPorServicio',
  'idPaciente estadoTratamiento fechaInicio fechaFin page perPage codigoEmpresa idPacienteFiltrar esDetalleRealizado esResumen cantidadDetalles tipoServicio aplicaNuevoControl',
  { device },
);
export const getTreatments = get(
  '/tratamientos',
  'idPaciente estadoTratamiento fechaInicio fechaFin page perPage idPacienteFiltrar aplicaNuevoControl',
  { device },
);
