import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { CancelledError, dataOf, errorMessage } from '@/core/answer';
import { Constant } from '@/core/settings';
import { capitalizeFirstWord } from '@/core/texts';
import type { Familiar } from '@/features/family/data/records';
import type { MapTarget } from '@/platform/map';
import { currentPosition, type Point } from '@/platform/position';
import { useScreenTracking } from '@/session/tracking';
import { useLocationPermission } from '@/session/useLocationPermission';
import { useQuery } from '@/session/useQuery';
import { useTask } from '@/session/useTask';
import { setFamiliarExternal, setLocationRef } from '@/store/externalOrders/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { useChecks } from '@/ui/inputs/checks';
import { closeTo, defaultPoint } from '@/ui/maps/regions';
import { geocode, getAvailableCoverageLAboratoryNew, getCityLaboratoryNew } from '../../data/calls';
import { addressProblems } from '../../formRules';
import { patientName } from '../../patient';

export type ExternalLaboratoryProps = ReturnType<typeof useExternalOrderAction>;

const moveTheMap = 'Mueve el mapa, al inicio de esta pantalla, hasta dejar el marcador en tu domicilio.';
const notFound = 'No encontramos esa dirección. Mueve el mapa hasta dejar el marcador en tu domicilio.';

const isStartingPoint = ({ latitude, longitude }: Point) =>
  latitude === defaultPoint.latitude && longitude === defaultPoint.longitude;

/** The point under the map's pin. A late answer never moves it from where the patient has put it since. */
function usePin() {
  const [point, setPoint] = useState(defaultPoint);
  const [target, setTarget] = useState<MapTarget | null>(null);
  const [userPosition, setUserPosition] = useState<Point | null>(null);
  const latest = useRef<object>(null);

  const moveTo = (finding: Promise<Point | null>, failure?: string) => {
    latest.current = finding;
    finding.then(
      (found) => {
        if (latest.current !== finding) return;
        if (!found) return failure && showDangerMsg(failure);
        setPoint(found);
        setTarget(closeTo(found, 1000));
      },
      (error) => {
        if (failure && latest.current === finding && !(error instanceof CancelledError))
          showDangerMsg(errorMessage(error));
      },
    );
  };
  const readPosition = async () => {
    const position = await currentPosition();
    setUserPosition(position);
    return position;
  };

  const start = useEffectEvent(() => moveTo(geocode('')));
  useEffect(() => {
    start();
    return () => {
      latest.current = null;
    };
  }, []);
  const permission = useLocationPermission({
    onGranted: readPosition,
    onRefused: () => showDangerMsg(Constant.messageUbicationError),
  });

  return {
    point,
    permissionNotice: permission.notice,
    getDirection: (text: string) => text.trim() && moveTo(geocode(text), notFound),
    map: {
      target,
      userPosition,
      onLocate: permission.granted ? () => moveTo(readPosition(), Constant.messageUbicationError) : undefined,
      onMoved: (centre: Point, onlyZoomed: boolean) => {
        if (onlyZoomed && isStartingPoint(point)) return;
        latest.current = null;
        setPoint(centre);
      },
    },
  };
}

export function useExternalOrderAction(patient: Familiar) {
  useScreenTracking('Mis ordenes externas / datos de paciente');
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const convention = useSelector((state) => state.externalOrder.convention);
  const { point, ...pin } = usePin();
  const task = useTask();
  const [problems, setProblems] = useState<string[]>([]);
  const [entered, setEntered] = useState({
    city: null as number | null,
    address: patient.direccion ?? '',
    mail: patient.correo ?? '',
    phone: patient.telefono ?? '',
    references: '',
  });

  const cities = useQuery([], async () =>
    (dataOf(await getCityLaboratoryNew()) ?? []).map((city) => ({
      label: city.nombreCiudad ?? '',
      value: city.secuencialCiudad,
    })),
  );
  const values = { ...entered, city: entered.city ?? cities.data?.[0]?.value ?? null };

  const { pass, invalid } = useChecks(addressProblems(values), setProblems);
  const nextStep = () => {
    if (!pass()) return;
    if (isStartingPoint(point)) return task.fail(moveTheMap);
    task.run(async () => {
      const { latitude: latitud, longitude: longitud } = point;
      const { tieneCobertura, mensaje } = dataOf(await getAvailableCoverageLAboratoryNew({ latitud, longitud }));
      if (tieneCobertura !== 'S') return task.fail(mensaje || 'No tenemos cobertura en el punto marcado en el mapa.');
      dispatch(
        setFamiliarExternal({ ...patient, direccion: values.address, correo: values.mail, telefono: values.phone }),
      );
      dispatch(setLocationRef(values.references, values.city, latitud, longitud));
      navigation.navigate('RegisterExternalOrder');
    });
  };

  return {
    ...pin,
    name: patientName(patient),
    agreement: convention && capitalizeFirstWord(convention.nombreConvenioUsuarioFinal),
    cities,
    values,
    change: (changes: Partial<typeof entered>) => setEntered((now) => ({ ...now, ...changes })),
    invalid,
    problems,
    closeProblems: () => setProblems([]),
    task,
    nextStep,
  };
}
