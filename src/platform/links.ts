import { Linking } from 'react-native';

/** The link that started the app. */
export const launchLink = (): Promise<string | null> => Linking.getInitialURL();
