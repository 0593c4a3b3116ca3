import { loadAsync } from 'expo-font';
import { Fonts } from './fonts';

/** Settles once texts can be drawn; without the files the phone's own letters serve. */
export const loadFonts = () =>
  loadAsync({
    [Fonts.BOOK]: require('@expo-google-fonts/nunito/400Regular/Nunito_400Regular.ttf'),
    [Fonts.MEDIUM]: require('@expo-google-fonts/nunito/700Bold/Nunito_700Bold.ttf'),
    [Fonts.LIGHT]: require('@expo-google-fonts/nunito/300Light/Nunito_300Light.ttf'),
  }).catch(() => {});
