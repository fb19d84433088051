import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { Action } from 'redux';

import { words } from '../../constants/words';
import { useFocus } from '../../hooks/useFocus';
import type { AppState } from '../../state';
import { type ScreenOf, type StackName, stacks } from '../open/routes';
import { screenFrame, type ScreenComponent } from './lazyScreen';
import { screens } from './screens';

type Reset = Action | ((state: AppState) => Action | undefined);

interface StackOptions<Name extends StackName> {
  /** Screens of its own under names that other stacks use as well. */
  own?: { [Screen in ScreenOf<Name>]?: ScreenComponent };
  /** What is emptied in the store: when the stack is opened, … */
  onOpen?: Reset[];
  /** … with each move inside it as well, … */
  onDraw?: Reset[];
  /** … when it comes to the top, and when it is covered or closed. */
  onFocus?: Reset[];
  onBlur?: Reset[];
}

export function makeStack<Name extends StackName>(name: Name, options: StackOptions<Name> = {}) {
  const Stack = createNativeStackNavigator();
  const { own, onOpen = [], onDraw = [], onFocus = [], onBlur = [] } = options;
  const rows = Object.entries({ ...Object.fromEntries(words(stacks[name]).map(row => [row, screens[row]])), ...own });

  return function StackNavigator() {
    const store = useStore<AppState>();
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
        screenListeners={{ state: () => run(onDraw) }}
      >
        {rows.map(([screen, component]) => (
          <Stack.Screen key={screen} name={screen} component={component as ScreenComponent} />
        ))}
      </Stack.Navigator>
    );
  };
}
