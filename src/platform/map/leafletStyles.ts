/** What Leaflet needs of its style sheet. Imported as a file, all of it would load with the first screen. */
export const leafletStyles = `
.leaflet-container { overflow: hidden; touch-action: none; background: #F1F3F4; cursor: grab; outline-offset: -2px; }
.leaflet-pane, .leaflet-tile, .leaflet-marker-icon, .leaflet-tile-container, .leaflet-layer { position: absolute; left: 0; top: 0; }
.leaflet-tile, .leaflet-marker-icon { user-select: none; -webkit-user-drag: none; }
.leaflet-tile { visibility: hidden; pointer-events: none; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-tile-pane { z-index: 200; }
.leaflet-pane.leaflet-map-pane { z-index: 400; }
.leaflet-marker-pane { z-index: 600; }
.leaflet-popup-pane { z-index: 700; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.leaflet-interactive { cursor: pointer; }
.leaflet-bottom { position: absolute; bottom: 12px; z-index: 1000; }
.leaflet-left { left: 12px; }
.leaflet-bar { overflow: hidden; border-radius: 22px; background: #FFF; box-shadow: 0 1px 4px #0004; }
.leaflet-bar a { display: block; width: 44px; height: 44px; font: 24px/44px sans-serif; text-align: center; text-decoration: none; color: #13243F; }
.leaflet-popup { position: absolute; margin-bottom: 8px; }
.leaflet-popup-content-wrapper { padding: 8px 12px; border-radius: 10px; background: #FFF; box-shadow: 0 1px 6px #0005; }
.leaflet-popup-content { font: 14px/1.3 sans-serif; text-align: center; color: #13243F; }
.map-user { box-sizing: border-box; border: 3px solid #FFF; border-radius: 50%; background: #1A73E8; box-shadow: 0 0 0 6px #1A73E833; }
`;
