import { Colors } from './colors';

/** Colours by meaning: `text` is readable on white and on `fill`; `accent` is for dots, icons and bars. */
export const tones = {
  neutral: { text: Colors.HalboPlomoTexto, fill: Colors.HalboLightGray, accent: Colors.HalboGray },
  info: { text: Colors.HalboCelesteAlto, fill: Colors.HalboCelesteButton, accent: Colors.HalboCeleste },
  success: { text: Colors.HalboVerdeMuyOscuro, fill: '#E6F8EC', accent: Colors.HalboVerde },
  warning: { text: '#7A5200', fill: Colors.HalboAmarilloLow, accent: Colors.HalboAmarillo },
  danger: { text: '#A93F26', fill: Colors.HalboBackgroundFlashDangerMessage, accent: Colors.HalboDanger },
  offer: { text: '#B3124F', fill: Colors.HalboRosaClaro, accent: Colors.HalboRojoInfo },
  assistant: { text: Colors.HalboPurpleInfoText, fill: Colors.HalboPurpleLight, accent: Colors.HalboPurpleDark },
} as const;
export type Tone = keyof typeof tones;

/** The one look of whatever can't be used now. It stays readable: a greyed button may still say why when pressed. */
export const greyed = { text: '#566274', fill: Colors.HalboGrey2, border: Colors.HalboBorderDisabled } as const;
