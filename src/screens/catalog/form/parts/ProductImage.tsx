import Camera from 'lucide-react-native/icons/camera';
import Images from 'lucide-react-native/icons/images';
import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { ErrorText } from '@/components/inputs/CustomTextInput';
import { images } from '@/constants/images';
import { type Form, useFieldError, useFormValue } from '@/hooks/useForm';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { type PhotoSource, pickPhoto } from '@/utils/photo';
import { Addnewprductstyles, AddnewproductstaticNumbers as numbers } from '../../styles/AddNewProduct';
import { type BasicDetails, titles } from '../basicDetails';
import { DetailsHeading } from './DetailsHeading';

const sources = [
  { source: 'Camera', title: 'CAMERA', Icon: Camera },
  { source: 'Gallery', title: 'GALLERY', Icon: Images },
] as const;

export function ProductImage({ details }: { details: Form<BasicDetails> }) {
  const storedUrl = useFormValue(details, 'storedImageUrl');
  const uri = useFormValue(details, 'photo')?.uri ?? storedUrl;
  const error = useFieldError(details, titles.image);

  const pick = async (source: PhotoSource) => {
    const photo = await pickPhoto(source, { size: numbers.photoSize, okOpensSettings: true });
    if (!photo) return;
    if (error) details.clearError();
    details.set({ photo });
  };

  return (
    <View style={Addnewprductstyles.field}>
      <DetailsHeading isField heading={titles.image} />
      <View style={styles.buttons}>
        {sources.map(({ source, title, Icon }) => (
          <Touch key={source} style={styles.button} onPress={() => void pick(source)}>
            <Icon size={20} color={colors.containsBlue} />
            <CustomText size={13} weight="Medium" color={colors.containsBlue}>
              {title}
            </CustomText>
          </Touch>
        ))}
      </View>
      {error && <ErrorText>{error.errorDesc}</ErrorText>}
      {!!uri && (
        <Picture
          source={{ uri }}
          fallback={images.DefaultProductImage}
          size={widthPixels(200)}
          style={styles.preview}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: widthPixels(12) },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: widthPixels(8),
    height: heightPixels(50),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: colors.containsBlue,
    backgroundColor: colors.backgraundColorCateogry,
  },
  preview: { alignSelf: 'center', marginTop: heightPixels(8), borderRadius: 8 },
});
