import { Dimensions } from 'react-native';

/** The size of the window, read once at start-up. In a wide browser window it is that of the phone-sized frame. */
export const { width: W, height: H } = Dimensions.get('window');
