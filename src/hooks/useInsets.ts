import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

const none = { top: 0, right: 0, bottom: 0, left: 0 };

/** The safe-area insets. Only modals need them: screens are already inside the safe area. */
export const useInsets = () => useContext(SafeAreaInsetsContext) ?? none;
