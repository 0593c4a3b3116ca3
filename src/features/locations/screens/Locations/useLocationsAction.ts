import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { dataOf } from '@/core/answer';
import { Constant } from '@/core/settings';
import { chooseCentreOnMap, leaveBooking } from '@/features/booking';
import type { MapTarget } from '@/platform/map';
import { currentPosition, type Point } from '@/platform/position';
import { useScreenTracking } from '@/session/tracking';
import { leaveWithoutLocation, useLocationPermission } from '@/session/useLocationPermission';
import { useQuery } from '@/session/useQuery';
import { reduxState } from '@/store/access';
import { getLocations } from '@/store/locations/search';
import { showDangerMsg } from '@/ui/dialogs/flash';
import { around, closeTo, defaultPoint, MAPS_DEFAULT_REGION } from '@/ui/maps/regions';
import { getMapCentres } from '../../data/calls';
import type { MapCentre } from '../../data/records';
import { markersOf, nearestPoints } from './centres';

export type LocationsProps = ReturnType<typeof useLocationsAction>;

const searchCentres = async (near: Point | null) => {
  const { latitude, longitude } = near ?? defaultPoint;
  const params = { cercanos: near ? 'S' : 'N', longitudUbicacion: longitude, latitudUbicacion: latitude };
  reduxState.dispatch(getLocations(params));
  return dataOf(await getMapCentres(params, reduxState.getState().versionControl.codigoRastreo)) ?? [];
};
const resetBooking = () => void leaveBooking();

export function useLocationsAction() {
  useScreenTracking('Halbo cerca de mi');
  useFocusEffect(resetBooking);
  const navigation = useNavigation();
  const [near, setNear] = useState<Point | null>(null);
  const [locating, setLocating] = useState(false);
  const [userPosition, setUserPosition] = useState<Point | null>(null);
  const [target, setTarget] = useState<MapTarget | null>(null);
  const zoomTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Once the patient has moved the map, centres that come late don't take it from him.
  const movedByPatient = useRef(false);
  const keepMapStill = () => {
    movedByPatient.current = true;
    clearTimeout(zoomTimer.current);
  };

  const locate = async () => {
    const position = await currentPosition();
    if (position) {
      setUserPosition(position);
      setTarget(closeTo(position, 2000));
    } else if (navigation.isFocused()) showDangerMsg(Constant.messageUbicationError);
    return position;
  };
  const showNearby = async () => {
    setLocating(true);
    const position = await locate();
    if (position) movedByPatient.current = false;
    setNear(position);
    setLocating(false);
  };
  const showAll = () => {
    movedByPatient.current = false;
    setNear(null);
    setTarget({ region: MAPS_DEFAULT_REGION, duration: 2000 });
  };

  const permission = useLocationPermission({
    onGranted: (asked) => (asked ? showNearby() : currentPosition().then(setUserPosition)),
    onRefused: leaveWithoutLocation,
  });
  const query = useQuery([near], () => searchCentres(near), { enabled: permission.granted && !locating });
  const centres = query.data;

  useEffect(() => {
    const points = !near && centres ? markersOf(centres) : [];
    if (points.length > 1 && !movedByPatient.current) setTarget(around(points, 12));
  }, [near, centres]);

  // First all of the nearest centres, then the very nearest.
  useEffect(() => {
    const points = near && centres ? nearestPoints(centres) : [];
    const [nearest] = points;
    if (!nearest || movedByPatient.current) return;
    setTarget(points.length > 1 ? around(points, 40) : closeTo(nearest, 1000));
    zoomTimer.current = setTimeout(() => setTarget(closeTo(nearest, 1000)), 2500);
    return () => clearTimeout(zoomTimer.current);
  }, [near, centres]);

  return {
    query: { ...query, loading: query.loading || locating },
    nearby: !!near,
    locating,
    toggle: near ? showAll : showNearby,
    target,
    userPosition,
    locate: () => {
      keepMapStill();
      locate();
    },
    keepMapStill,
    permissionNotice: permission.notice,
    book: (centre: MapCentre) => {
      chooseCentreOnMap(centre);
      navigation.navigate('ChoosePatient');
    },
  };
}
