import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import type { Action } from 'redux';

import { type StackName, stacks } from '@/constants/routes';
import { useFocus } from '@/hooks/useFocus';
import { type AppState, useAppStore } from '@/state';
import { screenFrame } from './lazyScreen';
import { screens } from './screens';

type Reset = Action | ((state: AppState) => Action | undefined);

/** Store resets to dispatch at each point of the stack's life cycle. */
interface StackOptions {
  onOpen?: Reset[];
  /** On opening, and on every navigation within the stack. */
  onStateChange?: Reset[];
  onFocus?: Reset[];
  onBlur?: Reset[];
}

export function makeStack(name: StackName, options: StackOptions = {}) {
  const Stack = createNativeStackNavigator();
  const { onOpen = [], onStateChange = [], onFocus = [], onBlur = [] } = options;

  return function StackNavigator() {
    const store = useAppStore();
    const run = (resets: Reset[]) => {
      for (const reset of resets) {
        const action = typeof reset === 'function' ? reset(store.getState()) : reset;
        if (action) store.dispatch(action);
      }
    };
    const open = useEffectEvent(() => run(onOpen));
    useEffect(() => open(), []);
    useFocus(
      () => run(onFocus),
      () => run(onBlur),
    );

    return (
      <Stack.Navigator
        screenOptions={{ headerShown: false }}
        screenLayout={screenFrame}
        screenListeners={{ state: () => run(onStateChange) }}
      >
        {stacks[name].map(screen => (
          <Stack.Screen key={screen} name={screen} component={screens[screen]} />
        ))}
      </Stack.Navigator>
    );
  };
}
