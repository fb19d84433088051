import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import { type Form, type TextFieldName, useFormValue } from '@/hooks/useForm';
import { GroupPen } from '@/resources/icons';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import type { PhotoOptions } from '@/utils/photo';
import { base64Image } from '@/utils/text';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { PictureSheet } from '../overlays/PictureSheet';

interface PhotoFieldProps<Values extends object> extends PhotoOptions {
  form: Form<Values>;
  /** The value that holds the image as base64. */
  name: TextFieldName<Values>;
  /** The button's accessible name. */
  label: string;
  look?: 'avatar' | 'logo';
  /** Shown until the form holds an image. */
  placeholder?: string;
  readOnly?: boolean;
  libraryTitle?: string;
}

/** A photo or logo with its badge. Pressing it offers the camera and the gallery. */
export function PhotoField<Values extends object>(props: PhotoFieldProps<Values>) {
  const { form, name, label, look = 'avatar', placeholder, readOnly, ...picking } = props;
  const photo = useFormValue(form, name) as string;
  const [isPicking, setIsPicking] = useState(false);
  const isAvatar = look === 'avatar';

  const picture = (
    <Picture
      source={base64Image(photo || placeholder)}
      fallback={isAvatar ? images.UserBlankCircle : images.AddCompanyLogo}
      style={styles[look]}
    />
  );
  if (readOnly) return picture;

  return (
    <>
      <Touch label={label} style={styles.button} onPress={() => setIsPicking(true)}>
        {picture}
        {isAvatar ? (
          <View style={styles.pen}>
            <GroupPen width={widthPixels(28)} height={widthPixels(28)} />
          </View>
        ) : (
          <Picture source={images.Camera} size={widthPixels(40)} style={styles.camera} />
        )}
      </Touch>
      <PictureSheet
        {...picking}
        visible={isPicking}
        onClose={() => setIsPicking(false)}
        onPick={({ base64 }) => form.set({ [name]: base64 } as Partial<Values>)}
      />
    </>
  );
}

const avatarSize = heightPixels(108);

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start' },
  avatar: { width: avatarSize, height: avatarSize, borderRadius: avatarSize / 2, backgroundColor: colors.white },
  logo: {
    width: widthPixels(70),
    height: widthPixels(70),
    marginRight: widthPixels(28),
    marginBottom: widthPixels(12),
    borderRadius: 8,
  },
  pen: { position: 'absolute', right: 0, bottom: 0 },
  camera: { position: 'absolute', right: 0, bottom: 0, borderRadius: widthPixels(20), backgroundColor: colors.white },
});
