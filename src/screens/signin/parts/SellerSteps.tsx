import Check from 'lucide-react-native/icons/check';
import { useState } from 'react';
import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { CheckBox } from '@/components/inputs/CheckBox';
import { TitleAddress } from '@/components/inputs/TitleAddress';
import { TitleInput } from '@/components/inputs/TitleInput';
import { PictureSheet } from '@/components/overlays/PictureSheet';
import { textPlaceholder, titlePlaceholders } from '@/constants/formTexts';
import { images } from '@/constants/images';
import { alert } from '@/platform/dialogs';
import { colors } from '@/theme/colors';
import { base64Image } from '@/utils/text';
import type { FieldError } from '@/utils/validation';
import { businessTypes, type SellerForm } from '../sellerForm';
import { staticNumber, SelleSignupstyles as styles } from '../styles/SelleSignup';

interface BusinessTypeProps {
  types: string[];
  onCategoryPress: (type: string) => void;
  hasLogistics: boolean;
  setHasLogistics: (hasLogistics: boolean) => void;
}

export const BusinessType = ({ types, onCategoryPress, hasLogistics, setHasLogistics }: BusinessTypeProps) => (
  <>
    <Heading style={styles.heading}>{textPlaceholder.identifytext}</Heading>
    <View style={styles.tiles}>
      {businessTypes.map(type => {
        const isChosen = types.includes(type);
        return (
          <Touch
            key={type}
            role="checkbox"
            aria-checked={isChosen}
            style={[styles.tile, isChosen && styles.chosenTile]}
            onPress={() => onCategoryPress(type)}
          >
            {isChosen && (
              <View style={styles.tick}>
                <Check size={staticNumber.tick} strokeWidth={3} color={colors.tagOrange} />
              </View>
            )}
            <CustomText size={14} weight="Medium" color={colors.darkBlue}>
              {type}
            </CustomText>
          </Touch>
        );
      })}
    </View>
    <View style={styles.logistics}>
      <CheckBox label={textPlaceholder.logisticstext} checked={hasLogistics} onChange={setHasLogistics} />
      <CustomText size={14} weight="Regular" color={colors.cyanBlue} style={styles.text}>
        {textPlaceholder.logisticstext}
      </CustomText>
    </View>
  </>
);

interface FormStepProps {
  form: SellerForm;
  onChange: (changes: Partial<SellerForm>, title?: string) => void;
  error: FieldError | null;
}

export function CompanyDetails({ form, onChange, error }: FormStepProps) {
  const [isChoosingLogo, setIsChoosingLogo] = useState(false);
  const { cName, name, address } = titlePlaceholders;
  const { firstLine, thirdLine, forthLine } = address.subTitle;

  return (
    <>
      <Heading style={styles.heading}>{textPlaceholder.companytext}</Heading>
      <Touch label="Choose a logo" style={styles.logo} onPress={() => setIsChoosingLogo(true)}>
        {form.co_logo ? (
          <>
            <Picture source={base64Image(form.co_logo)} size={staticNumber.logo} />
            <Picture source={images.Camera} size={staticNumber.camera} style={styles.camera} />
          </>
        ) : (
          <Picture source={images.CamerLogo} size={staticNumber.logo} />
        )}
      </Touch>
      <TitleInput
        title={cName}
        value={form.co_name}
        onChangeText={co_name => onChange({ co_name }, cName)}
        error={error}
      />
      <TitleAddress
        titleAndSubTitle={address}
        value1={form.address}
        onChangeText1={text => onChange({ address: text }, firstLine)}
        value2={form.secondLine}
        onChangeText2={secondLine => onChange({ secondLine })}
        value3={form.pincode}
        onChangeText3={pincode => onChange({ pincode }, thirdLine)}
        value4={form.email}
        onChangeText4={email => onChange({ email: email.trim() }, forthLine)}
        error={error}
      />
      <TitleInput title={name} value={form.name} onChangeText={text => onChange({ name: text }, name)} error={error} />
      <PictureSheet
        visible={isChoosingLogo}
        libraryTitle="Gallary"
        onClose={() => setIsChoosingLogo(false)}
        onPick={({ base64 }) => onChange({ co_logo: base64 })}
        onFailure={({ message }) => alert('Alert', message)}
      />
    </>
  );
}

const numberFields = [
  { field: 'gst_no', title: titlePlaceholders.gstN, maxLength: 15 },
  { field: 'cin_no', title: titlePlaceholders.panN },
  { field: 'udyam_no', title: titlePlaceholders.documentN },
] as const;

export const BusinessDetails = ({ form, onChange, error }: FormStepProps) => (
  <>
    <Heading style={styles.heading}>{textPlaceholder.businesstext}</Heading>
    {numberFields.map(({ field, title, ...rest }) => (
      <TitleInput
        key={field}
        {...rest}
        title={title}
        value={form[field]}
        onChangeText={text => onChange({ [field]: text.trim() }, title)}
        error={error}
      />
    ))}
  </>
);
