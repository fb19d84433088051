import type { LucideIcon } from 'lucide-react-native';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import HeartHandshake from 'lucide-react-native/icons/heart-handshake';
import Mail from 'lucide-react-native/icons/mail';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import User from 'lucide-react-native/icons/user';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Heading } from '@/components/base/Heading';
import { Picture } from '@/components/base/Picture';
import { IconButton } from '@/components/buttons/IconButton';
import { CustomTextInput, type CustomTextInputProps } from '@/components/inputs/CustomTextInput';
import { defaultCountry } from '@/constants/countries';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { LeadButton } from '../parts/LeadButton';
import { LeadText } from '../parts/LeadText';
import { LeadPopup, ThanksPopup } from './LeadPopup';

const generateRandomNumber = () => Math.floor(Math.random() * 100);

interface ReportFormProps {
  onCrossPress: () => void;
  onSendInquiryNowPress: () => void;
}

/** No endpoint takes a report yet, so the fields are neither read nor checked and nothing opens this form. */
export function BuyLeadReportContactModalPopup({ onCrossPress, onSendInquiryNowPress }: ReportFormProps) {
  const [captcha, setCaptcha] = useState(generateRandomNumber);
  const [typedCaptcha, setTypedCaptcha] = useState('');

  const refreshCaptcha = () => {
    setTypedCaptcha('');
    setCaptcha(generateRandomNumber());
  };

  return (
    <LeadPopup onCrossPress={onCrossPress}>
      <Heading size={18}>Report Incorrect Contact</Heading>
      <Field title="Full name" Icon={User} placeholder="Enter name" multiline />
      <Field title="Email Address" Icon={Mail} placeholder="Enter Email" multiline />
      <View style={styles.phone}>
        <View style={[styles.row, styles.country]}>
          <Picture source={defaultCountry.flagImage} size={widthPixels(20)} />
          <LeadText size={14} color={colors.darkBlue}>
            {defaultCountry.code}
          </LeadText>
          <ChevronDown size={16} color={colors.darkBlue} />
        </View>
        <View style={styles.fill}>
          <Field title="Mobile number" placeholder="Enter NUmber" keyboardType="number-pad" maxLength={10} />
        </View>
      </View>
      <CustomTextInput multiline placeholder="Complaint" style={styles.complaint} />
      <View style={styles.row}>
        <LeadText size={24} weight="Bold" color={colors.darkBlue}>
          {captcha}
        </LeadText>
        <IconButton label="Show another number" size={20} onPress={refreshCaptcha}>
          <RefreshCw size={20} color={colors.cyanBlue} />
        </IconButton>
      </View>
      <CustomTextInput
        placeholder="Enter the number"
        keyboardType="numeric"
        value={typedCaptcha}
        onChangeText={setTypedCaptcha}
        style={styles.input}
      />
      <LeadButton title="SUBMIT" onPress={onSendInquiryNowPress} />
    </LeadPopup>
  );
}

const Field = ({ title, Icon, ...input }: CustomTextInputProps & { title: string; Icon?: LucideIcon }) => (
  <View style={styles.field}>
    <View style={styles.row}>
      {Icon && <Icon size={14} color={colors.cyanBlue} />}
      <LeadText>{title}</LeadText>
    </View>
    <CustomTextInput aria-label={title} {...input} style={styles.input} />
  </View>
);

export const BuyLeadReportContactSuccessModalPopup = ({ onCrossPress }: { onCrossPress: () => void }) => (
  <ThanksPopup
    image={<HeartHandshake size={widthPixels(64)} color={colors.tagOrange} />}
    text="Your complaint has recorded successfully.We will contact soon."
    onCrossPress={onCrossPress}
  />
);

const inputHeight = heightPixels(42);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(6) },
  fill: { flex: 1 },
  field: { gap: heightPixels(4) },
  input: { minHeight: inputHeight, maxHeight: inputHeight, paddingVertical: heightPixels(10) },
  phone: { flexDirection: 'row', alignItems: 'flex-end', gap: widthPixels(8) },
  country: {
    height: inputHeight,
    paddingHorizontal: widthPixels(8),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.inputBorderGrey,
  },
  complaint: { minHeight: heightPixels(97), paddingVertical: heightPixels(10), textAlignVertical: 'top' },
});
