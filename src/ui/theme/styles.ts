import { StyleSheet, type ViewStyle } from 'react-native';
import { Colors } from './colors';
import { Fonts } from './fonts';
import { H, letters, W } from './window';

export const rounded = 8;
export const roundedtwo = 4;

const raised = '0 3px 8px rgba(10, 34, 64, 0.10)';
const row: ViewStyle = { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' };
const centred: ViewStyle = { justifyContent: 'center', alignItems: 'center' };
const field = { minHeight: 50, color: Colors.InputTextColor, fontSize: 14, lineHeight: 18 } as const;

/** Inputs and cards. */
export const styles = StyleSheet.create({
  mainContainer: { marginBottom: 10 },
  inputContainer: {
    ...row,
    marginVertical: 4,
    borderWidth: 1,
    borderColor: Colors.InputBorderColor,
    borderRadius: rounded,
    backgroundColor: Colors.InputBackground,
  },
  inputContainerSearch: {
    ...row,
    justifyContent: 'flex-start',
    marginVertical: 7,
    paddingLeft: 10,
    borderWidth: 1,
    borderColor: Colors.InputBorderColor,
    borderRadius: rounded,
    backgroundColor: Colors.InputBackground,
  },
  input: { ...field, width: '100%', paddingHorizontal: 20, paddingVertical: 10 },
  input2: { ...field, width: '80%', marginRight: 20, marginVertical: 5, fontFamily: Fonts.MEDIUM },
  focusInputContainer: { backgroundColor: Colors.HalboBlanco, borderColor: Colors.HalboCeleste },
  focusInput: { color: Colors.HalboAzul },
  focusInputContainer2: { color: Colors.PlaceholderColor },
  focusedInput: { borderColor: Colors.HalboAzul },
  rounded8: { borderRadius: rounded },
  rounded4: { borderRadius: roundedtwo },
  shadow: {
    borderWidth: 1,
    borderColor: Colors.HalboShadow,
    backgroundColor: Colors.HalboBlanco,
    boxShadow: raised,
  },
  ShadowIOS: { boxShadow: '0 4px 8px rgba(0, 0, 0, 0.10)' },
  ShadowAndroid: { backgroundColor: Colors.HalboBlanco, boxShadow: '0 4px 10px rgba(10, 34, 64, 0.14)' },
  textInterline: { color: Colors.HalboAzul, fontSize: 14, lineHeight: 18 },
  containerInformationAuth: {
    flex: 1,
    paddingHorizontal: 16,
    paddingVertical: 5,
    backgroundColor: Colors.HalboBackground,
  },
});

/** Page bodies, modals and raised cards, with one measure for both of the sheets below. */
const sheet = (measure: (fixed: number, relative: number) => number) => {
  const page = { paddingTop: measure(5, 0.01 * H), backgroundColor: Colors.HalboBackground } as const;
  const box = {
    paddingHorizontal: measure(10, 0.025 * W),
    borderWidth: 1,
    borderColor: Colors.InputBackground,
    borderRadius: rounded,
    backgroundColor: Colors.InputBackground,
  } as const;
  const card = { borderWidth: 1, backgroundColor: Colors.HalboBlanco, boxShadow: raised } as const;
  const sides = measure(20, 0.05 * W);
  const narrowSides = measure(16, 0.04 * W);
  const text = { color: Colors.HalboAzul, fontSize: measure(14, letters(0.037)) } as const;
  return StyleSheet.create({
    containerInput: { ...row, ...box, marginVertical: measure(7, 0.01 * H) },
    iconInput: { width: '10%', height: measure(25, 0.035 * H) },
    inputWidth: { width: '90%' },
    containerInformation: { ...page, flex: 1, paddingHorizontal: sides, paddingBottom: page.paddingTop },
    containerWithoutFlexInformation: { ...page, paddingHorizontal: sides },
    containerInformationAuth: { ...page, flex: 1, paddingHorizontal: narrowSides, paddingBottom: page.paddingTop },
    containerWithoutFlexInformationAuth: {
      ...page,
      paddingHorizontal: narrowSides,
      paddingTop: measure(8, 0.015 * H),
    },
    containerConvention: {
      ...box,
      flexDirection: 'row',
      minHeight: measure(50, 0.065 * H),
      marginVertical: measure(10, 0.012 * H),
    },
    containerTextArea: {
      marginVertical: measure(7, 0.01 * H),
      paddingHorizontal: measure(10, 0.025 * W),
      borderRadius: 1,
      borderBottomWidth: 1,
      borderBottomColor: Colors.HalboAzul,
      backgroundColor: Colors.HalboBlanco,
    },
    inputMargin: { marginVertical: measure(7, 0.01 * H) },
    modalOpacity: {
      ...centred,
      flex: 1,
      paddingHorizontal: measure(15, 0.04 * W),
      paddingVertical: measure(10, 0.012 * H),
      backgroundColor: Colors.DisabledIntroDot,
    },
    modalContainer: {
      ...centred,
      width: '100%',
      padding: measure(16, 0.04 * W),
      borderRadius: rounded,
      backgroundColor: Colors.HalboBlanco,
    },
    shadow: { ...card, borderColor: Colors.HalboShadow },
    shadowCeleste: { ...card, borderColor: Colors.HalboCeleste },
    shadowWithoutBorder: { borderRadius: rounded, boxShadow: '0 2px 6px rgba(58, 80, 104, 0.18)' },
    rounded: { borderRadius: rounded },
    roundedtwo: { borderRadius: roundedtwo },
    text,
    textInterline: { ...text, lineHeight: measure(18, letters(0.048)) },
    textHeader: {
      marginLeft: -10,
      color: Colors.HalboAzul,
      fontSize: measure(18, letters(0.045)),
      lineHeight: measure(24, letters(0.06)),
      textAlign: 'left',
    },
    textCardBiometricTitle: {
      paddingHorizontal: measure(10, 0.025 * W),
      paddingVertical: 1,
      color: Colors.HalboAzul,
      fontSize: measure(25, letters(0.065)),
      lineHeight: measure(30, letters(0.08)),
      textAlign: 'center',
    },
    textCardBiometricSubtitle: {
      paddingLeft: measure(30, 0.08 * W),
      paddingRight: measure(20, 0.05 * W),
      paddingVertical: measure(20, 0.03 * H),
      color: Colors.HalboAzul,
      fontSize: measure(16, letters(0.04)),
      lineHeight: measure(20, letters(0.05)),
      textAlign: 'center',
    },
  });
};

/** In fixed sizes. */
export const sharedStyles = {
  ...sheet((fixed) => fixed),
  ...StyleSheet.create({ modalBlockOpacity: { ...centred, flex: 1, backgroundColor: Colors.HalboCeleste } }),
};

/** The same in sizes that follow the window, and a few of its own. */
export const style = {
  ...sheet((_, relative) => relative),
  ...StyleSheet.create({
    container: { justifyContent: 'center', alignItems: 'flex-start', width: 0.15 * W, paddingVertical: 0.012 * H },
    container2: { ...centred, width: 0.5 * W, paddingVertical: 0.012 * H },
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
