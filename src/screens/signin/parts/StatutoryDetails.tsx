import { useState } from 'react';
import { View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { CustomGradientButton } from '@/components/buttons/CustomGradientButton';
import { CheckBox } from '@/components/inputs/CheckBox';
import { CustomSwitch } from '@/components/inputs/CustomSwitch';
import { CustomTextInput } from '@/components/inputs/CustomTextInput';
import { alert } from '@/platform/dialogs';
import { colors } from '@/theme/colors';
import { SegregationAddGstinstyles as styles } from '../styles';

export interface StatutoryNumbers {
  cin_no: string;
  gst_no: string;
  /** Only for a business without a GST number. */
  pan_no?: string;
}

interface StatutoryDetailsProps {
  handleSellerRegistration: (numbers: StatutoryNumbers) => void;
}

/** A new seller's second step: statutory numbers and the terms. */
export function StatutoryDetails({ handleSellerRegistration }: StatutoryDetailsProps) {
  const [cin, setCin] = useState('');
  const [gst, setGst] = useState('');
  const [pan, setPan] = useState('');
  const [hasNoGst, setHasNoGst] = useState(false);
  const [isAccepted, setIsAccepted] = useState(false);

  const submit = () => {
    if (!isAccepted) return alert('Please accept the Terms and Conditions before proceeding.');
    handleSellerRegistration({ cin_no: cin, gst_no: gst, ...(hasNoGst && { pan_no: pan }) });
  };

  return (
    <View style={styles.panel}>
      <CustomScrollView contentContainerStyle={styles.form}>
        <Heading style={styles.heading}>
          Add your Statutory Details- Get Verified Buyers Prefer Verified Sellers
        </Heading>
        <Field
          label="Enter your CIN Number"
          isRequired={!hasNoGst}
          placeholder="CIN Number"
          value={cin}
          onChange={setCin}
        />
        <Field
          label="Enter your GST Details"
          isRequired={!hasNoGst}
          placeholder="GST Number"
          value={gst}
          onChange={setGst}
        />
        <View style={styles.row}>
          <CustomSwitch isOutlined label="I don’t have it" value={hasNoGst} onValueChange={setHasNoGst} />
          <CustomText size={14} weight="Regular" color={colors.cyanBlue} style={styles.rowText}>
            I don’t have it
          </CustomText>
        </View>
        {hasNoGst && (
          <Field
            label="Enter your PAN number"
            isRequired
            placeholder="Enter PAN number"
            value={pan}
            onChange={setPan}
          />
        )}
        <View style={styles.row}>
          <CheckBox label="I accept all the Terms & Conditions" checked={isAccepted} onChange={setIsAccepted} />
          <CustomText size={14} weight="Regular" color={colors.cyanBlue} style={styles.rowText}>
            I accept all the{' '}
            <CustomText weight="Regular" color={colors.cyanBlue} style={styles.terms}>
              Terms & Conditions
            </CustomText>
          </CustomText>
        </View>
        <CustomGradientButton
          title="Start Selling Now"
          style={styles.button}
          textStyle={styles.buttonText}
          onPress={submit}
        />
      </CustomScrollView>
    </View>
  );
}

interface FieldProps {
  label: string;
  isRequired: boolean;
  placeholder: string;
  value: string;
  onChange: (text: string) => void;
}

const Field = ({ label, isRequired, placeholder, value, onChange }: FieldProps) => (
  <>
    <CustomText size={14} weight="Medium" color={colors.darkBlue} style={styles.label}>
      {label}
      {isRequired && (
        <CustomText weight="Medium" color={colors.textError}>
          {' *'}
        </CustomText>
      )}
    </CustomText>
    <CustomTextInput
      aria-label={label}
      placeholder={placeholder}
      autoCapitalize="characters"
      autoCorrect={false}
      value={value}
      onChangeText={onChange}
      style={styles.field}
    />
  </>
);
