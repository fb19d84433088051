import { type Dispatch, type SetStateAction, useRef } from 'react';
import { Platform, TextInput, View } from 'react-native';

import { useFocus } from '@/hooks/useFocus';
import { webFocus } from '../base/browserStyles';
import { codeKey } from './codeKey';
import { NewOtpstaticNumbers, NewOtpstyles as styles } from './NewOtp.styles';

interface CodeCellsProps {
  code: string;
  setCode: Dispatch<SetStateAction<string>>;
  /** Called when the keyboard's "done" key is pressed in the last cell. */
  onDone: () => void;
}

const cells = Array.from({ length: NewOtpstaticNumbers.codeLength }, (_, index) => index);
const last = cells.length - 1;

/** Only key presses change the code, so the digits always fill the cells from the left. */
export function CodeCells({ code, setCode, onDone }: CodeCellsProps) {
  const inputs = useRef<(TextInput | null)[]>([]);
  /** Some keyboards of Android browsers don't name their keys: the change of the cell's text has to tell. */
  const isUnnamed = useRef(false);
  useFocus(() => inputs.current[0]?.focus());

  const press = (cell: number, key: string) => {
    // The next key may come before this one is rendered.
    setCode(latest => codeKey(latest, cell, key).code);
    const { focus } = codeKey(code, cell, key);
    if (focus < 0) inputs.current[cell]?.blur();
    else if (focus !== cell) inputs.current[focus]?.focus();
  };

  const handleKey = (cell: number, key: string) => {
    isUnnamed.current = key === 'Unidentified';
    press(cell, key);
  };

  const handleText = (cell: number, text: string) => {
    if (isUnnamed.current) press(cell, text.replace(code[cell] ?? '', '') || 'Backspace');
  };

  const submit = (cell: number) => {
    if (code.length <= cell) return;
    if (cell < last) inputs.current[cell + 1]?.focus();
    else onDone();
  };

  return (
    <View style={styles.cells}>
      {cells.map(cell => (
        <View key={cell} style={styles.cell}>
          <TextInput
            allowFontScaling={false}
            ref={input => void (inputs.current[cell] = input)}
            aria-label={`Digit ${cell + 1}`}
            keyboardType="number-pad"
            returnKeyType="done"
            // An unnamed key must be able to change a filled cell's text.
            maxLength={Platform.OS === 'web' ? 2 : 1}
            submitBehavior={cell < last ? 'submit' : 'blurAndSubmit'}
            value={code[cell] ?? ''}
            onKeyPress={({ nativeEvent }) => handleKey(cell, nativeEvent.key)}
            onChangeText={text => handleText(cell, text)}
            onSubmitEditing={() => submit(cell)}
            style={[styles.digit, webFocus, cell < code.length && styles.filled]}
          />
          {cell < last && cell < code.length && <View style={styles.cover} />}
        </View>
      ))}
    </View>
  );
}
