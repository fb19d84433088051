import Camera from 'lucide-react-native/icons/camera';
import Mic from 'lucide-react-native/icons/mic';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type BlurEvent, type TextInput, type View } from 'react-native';

import { Picture } from '@/components/base/Picture';
import { IconButton } from '@/components/buttons/IconButton';
import { images } from '@/constants/images';
import { onKeyboard } from '@/platform/keyboard';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';
import { showToast } from '@/utils/handOff';
import { SendButton } from '../parts/SendButton';
import { InputBox } from './InputBox';

interface MessageInputProps {
  dispatchMessage: (text: string) => Promise<boolean>;
  isUploading: boolean;
  /** Editing has started or ended. */
  onEditingChange: () => void;
  onCameraPress: () => void;
  onMicrophonePress: () => void;
}

/** The text field, followed by the send arrow while editing and by camera and microphone otherwise. */
export function MessageInput(props: MessageInputProps) {
  const { dispatchMessage, isUploading, onEditingChange, onCameraPress, onMicrophonePress } = props;
  const input = useRef<TextInput>(null);
  const sendButton = useRef<View>(null);
  const [text, setText] = useState('');
  const [isEditing, setIsEditing] = useState(false);

  const setEditing = (next: boolean) => {
    setIsEditing(next);
    onEditingChange();
  };

  // In a browser, Tab moves the focus on to the send arrow, which has to stay for that.
  const onInputBlur = ({ nativeEvent }: BlurEvent) => {
    const next = 'relatedTarget' in nativeEvent && nativeEvent.relatedTarget;
    if (!next || next !== sendButton.current) setEditing(false);
  };

  // Android's back key hides the keyboard but leaves the focus in the field.
  const blurIfHidden = useEffectEvent((isUp: boolean) => !isUp && input.current?.blur());
  useEffect(() => (isEditing ? onKeyboard(blurIfHidden) : undefined), [isEditing]);

  const onSendPressed = async () => {
    if (text === '') return showToast('Please enter message');
    setText('');
    if (!(await dispatchMessage(text))) setText(typedSince => (typedSince ? `${text} ${typedSince}` : text));
  };

  const mediaButtons = isUploading ? (
    <ActivityIndicator aria-label="Uploading" color={colors.activityIndicator} />
  ) : (
    <>
      <IconButton label="Take a photo" source={images.ChatCameraImage} FallbackIcon={Camera} onPress={onCameraPress} />
      <IconButton
        label="Record a voice note"
        source={images.NewMicImage}
        FallbackIcon={Mic}
        onPress={onMicrophonePress}
      />
    </>
  );

  return (
    <>
      <InputBox
        ref={input}
        multiline
        // Browsers know only this older prop, and need a submit handler to keep the line break out.
        blurOnSubmit
        onSubmitEditing={() => input.current?.blur()}
        returnKeyType="done"
        placeholder={isEditing ? 'Hi, please send the quotation' : 'Type your message here...'}
        value={text}
        onChangeText={setText}
        onFocus={() => setEditing(true)}
        onBlur={onInputBlur}
        icon={<Picture source={images.MsgImage} size={widthPixels(16)} />}
      />
      {isEditing ? (
        <SendButton ref={sendButton} onPress={() => void onSendPressed()} onBlur={() => setEditing(false)} />
      ) : (
        mediaButtons
      )}
    </>
  );
}
