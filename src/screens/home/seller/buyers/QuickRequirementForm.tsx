import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Picture } from '@/components/base/Picture';
import { CustomGradientButton } from '@/components/buttons/CustomGradientButton';
import { NameSuggestionList } from '@/components/forms/NameSuggestionList';
import { CustomTextInput, ErrorText } from '@/components/inputs/CustomTextInput';
import { DropDown } from '@/components/inputs/DropDown';
import { images } from '@/constants/images';
import { units } from '@/constants/units';
import { useRequirementForm } from '@/hooks/useRequirementForm';
import { open } from '@/navigation';
import { LinearGradient } from '@/platform/gradient';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { sellerHomeStyles as shared } from '../styles';

const caption = { size: 12, weight: 'Medium', color: colors.darkBlue } as const;

export function QuickRequirementForm() {
  const form = useRequirementForm({
    onPosted: params => open({ navigator: 'OtherStackNavigations', screen: 'NewPbrSuccessScreen', params }),
  });
  const { values, errors, submit: onGetVerifySellerPress } = form;

  return (
    <LinearGradient
      role="form"
      aria-label="Post Buy Requirement"
      colors={[colors.lightPink, colors.recentBackground]}
      style={[shared.block, shared.card, styles.card]}
    >
      <View>
        <Heading>Post Buy Requirement</Heading>
        <CustomText size={12} weight="Regular" color={colors.darkBlue}>
          What is the required quantity
        </CustomText>
      </View>
      <View>
        <CustomTextInput
          placeholder="Enter a Product Name"
          returnKeyType="search"
          value={values.productName}
          onChangeText={form.getProduct}
          style={styles.field}
        />
        <ErrorText style={styles.error}>{errors.productName}</ErrorText>
        <NameSuggestionList entries={form.suggestions} height={heightPixels(350)} onPick={form.pickSuggestion} />
      </View>
      <View style={styles.pair}>
        <View style={shared.fill}>
          <CustomText {...caption}>Quantity</CustomText>
          <CustomTextInput
            aria-label="Quantity"
            keyboardType="numeric"
            value={values.quantity}
            onChangeText={form.setQuantity}
            style={[styles.field, styles.captioned]}
          />
          <ErrorText style={styles.error}>{errors.quantity}</ErrorText>
        </View>
        <View style={shared.fill}>
          <CustomText {...caption}>Select Unit</CustomText>
          <DropDown
            label="Select Unit"
            placeholder="Select"
            openPlaceholder="..."
            data={units}
            value={values.unit}
            maxHeight={300}
            onChange={({ value }) => form.setUnit(value)}
            boxStyles={[styles.field, styles.captioned]}
          />
          <ErrorText style={styles.error}>{errors.unit}</ErrorText>
        </View>
      </View>
      <CustomGradientButton
        title="Get Verified Sellers"
        RightImage={<Picture source={images.LeftArrowWhite} size={widthPixels(18)} />}
        disabled={form.isPending}
        style={styles.button}
        textStyle={shared.buttonText}
        onPress={onGetVerifySellerPress}
      />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: { gap: heightPixels(12), padding: widthPixels(16) },
  field: { minHeight: heightPixels(46), backgroundColor: colors.white },
  captioned: { marginTop: heightPixels(4) },
  pair: { flexDirection: 'row', gap: widthPixels(12) },
  error: { marginTop: heightPixels(2), color: colors.starRed },
  button: { width: '100%', height: heightPixels(46), marginTop: heightPixels(4) },
});
