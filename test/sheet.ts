import { act } from '@testing-library/react-native';
import { createRef } from 'react';

import type { SheetHandle } from '../src/components/overlays/Sheet';
import { pass } from './render';

/** The ref for the sheet under test. */
export const sheet = createRef<SheetHandle>();

/** Needs fake timers, to get past the slide. */
export function openSheet() {
  act(() => sheet.current!.open());
  pass(400);
}
