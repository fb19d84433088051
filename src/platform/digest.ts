import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

export const digest = (text: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
