import { StyleSheet } from 'react-native';
import { Colors } from './colors';
import { Fonts } from './fonts';
import { H, W } from './window';

export const rounded = 8;
export const roundedtwo = 4;
/** The margin of a page, and the room between its cards. */
export const gutter = 16;
export const gap = 12;

const page = { paddingVertical: 5, backgroundColor: Colors.HalboBackground } as const;
const centred = { justifyContent: 'center', alignItems: 'center' } as const;
const card = {
  borderWidth: 1,
  borderColor: Colors.HalboShadow,
  backgroundColor: Colors.HalboBlanco,
  boxShadow: '0 3px 8px rgba(10, 34, 64, 0.08)',
} as const;

/** Page bodies, cards and modals. */
export const sharedStyles = StyleSheet.create({
  containerInformation: { ...page, flex: 1, paddingHorizontal: 20 },
  containerInformationAuth: { ...page, flex: 1, paddingHorizontal: 16 },
  containerWithoutFlexInformationAuth: { ...page, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 0 },
  modalOpacity: {
    ...centred,
    flex: 1,
    paddingHorizontal: 15,
    paddingVertical: 10,
    backgroundColor: Colors.DisabledIntroDot,
  },
  modalContainer: {
    ...centred,
    width: '100%',
    padding: 16,
    borderRadius: rounded,
    backgroundColor: Colors.HalboBlanco,
  },
  shadow: card,
  shadowWithoutBorder: { borderRadius: rounded, boxShadow: '0 2px 6px rgba(58, 80, 104, 0.18)' },
  rounded: { borderRadius: rounded },
  roundedtwo: { borderRadius: roundedtwo },
  text: { color: Colors.HalboAzul, fontSize: 14 },
  textInterline: { color: Colors.HalboAzul, fontSize: 14, lineHeight: 18 },
});

/** The same, with a few blocks that follow the size of the window. */
export const style = {
  ...sharedStyles,
  ...StyleSheet.create({
    container: { justifyContent: 'center', alignItems: 'flex-start', width: 0.15 * W, paddingVertical: 0.012 * H },
    container3: {
      ...centred,
      width: '100%',
      marginVertical: 0.04 * H,
      paddingVertical: 0.02 * H,
      borderWidth: 1,
      borderColor: Colors.HalboGrey2,
      borderRadius: rounded,
    },
    iconContainer: { paddingHorizontal: 0.05 * W },
    iconText: { fontFamily: Fonts.MEDIUM },
    detailsInfo: {
      paddingTop: 0,
      paddingBottom: 16,
      borderRadius: 0,
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
    },
  }),
};

export const styles = StyleSheet.create({
  rounded8: { borderRadius: rounded },
  rounded4: { borderRadius: roundedtwo },
  shadow: card,
  ShadowAndroid: { backgroundColor: Colors.HalboBlanco, boxShadow: '0 4px 10px rgba(10, 34, 64, 0.14)' },
});

/** For a list in a dialog: where room is short, the list gives way and the heading stays whole. */
export const givesWay = { flexShrink: 99 } as const;

/** For a page or a dialog that takes the focus as a whole. A browser ignores the width of its own kind of outline. */
export const noOutline = { outlineWidth: 0, outlineStyle: 'solid' } as const;
