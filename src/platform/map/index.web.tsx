import * as L from 'leaflet';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Constant } from '@/core/settings';
import type { Point } from '../position';
import type { MapMarker, MapProps, Region } from './';
import { leafletStyles } from './leafletStyles';

const maxZoom = 18;
const at = ({ latitude, longitude }: Point) => L.latLng(latitude, longitude);
/** The closest zoom that shows the whole span. */
const zoomOf = (map: L.Map, { longitudeDelta }: Region) => {
  const { x, y } = map.getSize();
  return Math.floor(Math.log2(((Math.min(x, y) || 256) / 256) * (360 / longitudeDelta)));
};

const pin = L.divIcon({
  className: '',
  iconSize: [44, 44],
  iconAnchor: [22, 44],
  popupAnchor: [0, -44],
  html: '<svg viewBox="-7 -4 44 44" aria-hidden="true"><path d="M15 39S2 24 2 14a13 13 0 0 1 26 0c0 10-13 25-13 25z" fill="#0071CE" stroke="#fff" stroke-width="2"/><path d="M15 9v10M10 14h10" stroke="#fff" stroke-width="3" stroke-linecap="round"/></svg>',
});
const dot = L.divIcon({ className: 'map-user', iconSize: [18, 18] });

// As nodes: Leaflet would read a text as HTML.
const callout = ({ title, description }: MapMarker) => {
  const content = document.createElement('div');
  const name = document.createElement('strong');
  name.textContent = title;
  content.append(name, document.createElement('br'), description);
  return content;
};

type MapState = { centre: L.LatLng; zoom: number };
const viewOf = (map: L.Map): MapState => ({ centre: map.getCenter(), zoom: map.getZoom() });

/** Zooming alone rounds the centre to a pixel, which on the whole country is a kilometre. That is no move. */
const hasShifted = (map: L.Map, from: MapState, to: MapState) => {
  const zoom = Math.min(from.zoom, to.zoom);
  return map.project(from.centre, zoom).distanceTo(map.project(to.centre, zoom)) >= 1;
};

export function MapView({ initialRegion, target, markers, userPosition, onMoved }: MapProps) {
  const host = useRef<HTMLElement>(null);
  const ownMove = useRef(false);
  const lastView = useRef<MapState>(null);
  const [map, setMap] = useState<L.Map>();

  const moveEnded = useEffectEvent((moved: L.Map) => {
    const view = viewOf(moved);
    const { lat, lng } = view.centre.wrap();
    const shifted = !lastView.current || hasShifted(moved, lastView.current, view);
    lastView.current = view;
    if (!ownMove.current) onMoved?.({ latitude: lat, longitude: lng }, !shifted);
    ownMove.current = false;
  });
  const create = useEffectEvent((element: HTMLElement) => {
    const created = L.map(element, {
      attributionControl: false,
      zoomControl: false,
      trackResize: false,
      // Its timer would outlive a map that is closed while it zooms.
      zoomAnimation: false,
      // The centre is what a fixed pin marks: zooming must not move it.
      ...(onMoved && { scrollWheelZoom: 'center', doubleClickZoom: 'center', touchZoom: 'center' }),
      // It stops where the finger leaves it.
      inertia: false,
      minZoom: 4,
      maxZoom,
    });
    created.setView(at(initialRegion), zoomOf(created, initialRegion));
    L.tileLayer(Constant.mapTiles, { maxZoom }).addTo(created);
    L.control.zoom({ position: 'bottomleft', zoomInTitle: 'Acercar', zoomOutTitle: 'Alejar' }).addTo(created);
    return created;
  });

  useEffect(() => {
    const element = host.current!;
    const created = create(element);
    lastView.current = viewOf(created);
    created.on('moveend', () => moveEnded(created));
    // Whoever touches the map takes over a move that is under way.
    const takeOver = () => {
      ownMove.current = false;
    };
    for (const type of ['pointerdown', 'wheel', 'keydown'])
      element.addEventListener(type, takeOver, { capture: true, passive: true });
    const resizes = new ResizeObserver(() => {
      // A screen below another one has no size.
      if (!element.clientWidth) return;
      const before = ownMove.current;
      ownMove.current = true;
      created.invalidateSize({ animate: false });
      ownMove.current = before;
    });
    resizes.observe(element);
    setMap(created);
    return () => {
      resizes.disconnect();
      created.off('moveend').remove();
    };
  }, []);

  useEffect(() => {
    if (!map || !target) return;
    const animate = !matchMedia('(prefers-reduced-motion: reduce)').matches && !!map.getContainer().clientWidth;
    ownMove.current = true;
    map.stop(); // ends an earlier move, and reports it
    ownMove.current = true;
    if ('region' in target) {
      map.flyTo(at(target.region), zoomOf(map, target.region), { animate, duration: target.duration / 1000 });
    } else {
      const paddingTopLeft = L.point(target.padding, target.top);
      const paddingBottomRight = L.point(target.padding, target.padding);
      map.flyToBounds(L.latLngBounds(target.points.map(at)), {
        animate,
        paddingTopLeft,
        paddingBottomRight,
        maxZoom: 16,
        duration: 1,
      });
    }
  }, [map, target]);

  useEffect(() => {
    if (!map || !markers) return;
    const pins = markers.map((marker) =>
      L.marker(at(marker), { icon: pin, title: marker.title })
        .bindPopup(() => callout(marker), {
          closeButton: false,
          maxWidth: 220,
          minWidth: 140,
          autoPanPaddingTopLeft: [8, 64],
        })
        .addTo(map),
    );
    return () => {
      for (const one of pins) one.remove();
    };
  }, [map, markers]);

  useEffect(() => {
    if (!map || !userPosition) return;
    const marker = L.marker(at(userPosition), { icon: dot, interactive: false, keyboard: false }).addTo(map);
    return () => void marker.remove();
  }, [map, userPosition]);

  return (
    <>
      <style>{leafletStyles}</style>
      <section ref={host} aria-label="Mapa" style={{ position: 'absolute', inset: 0, zIndex: 0 }} />
    </>
  );
}
