import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import type { Action } from 'redux';

import { words } from '@/constants/words';
import { useFocus } from '@/hooks/useFocus';
import { type StackName, stacks } from '@/navigation/routes';
import { type AppState, useAppStore } from '@/state';
import { type ScreenComponent, screenFrame } from './lazyScreen';
import { screens } from './screens';

type Reset = Action | ((state: AppState) => Action | undefined);

interface StackOptions {
  /** What is emptied in the store: when the stack is opened, … */
  onOpen?: Reset[];
  /** … with each move inside it as well, … */
  onStateChange?: Reset[];
  /** … when it comes to the top, and when it is covered or closed. */
  onFocus?: Reset[];
  onBlur?: Reset[];
  /** Where another stack has a different screen under the same name. */
  ownScreens?: Record<string, ScreenComponent>;
}

export function makeStack(name: StackName, options: StackOptions = {}) {
  const Stack = createNativeStackNavigator();
  const { onOpen = [], onStateChange = [], onFocus = [], onBlur = [], ownScreens } = options;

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
        {words(stacks[name]).map(screen => (
          <Stack.Screen key={screen} name={screen} component={ownScreens?.[screen] ?? screens[screen]} />
        ))}
      </Stack.Navigator>
    );
  };
}
