import Search from 'lucide-react-native/icons/search';
import { Keyboard, View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { CustomGradientButton } from '@/components/buttons/CustomGradientButton';
import { ProfileGate } from '@/components/contact/ProfileGate';
import { NameSuggestionList } from '@/components/forms/NameSuggestionList';
import { Header } from '@/components/headers/Header';
import { ErrorText } from '@/components/inputs/CustomTextInput';
import { DropDown } from '@/components/inputs/DropDown';
import { Loader } from '@/components/placeholders/Loader';
import { images } from '@/constants/images';
import { quantityChips } from '@/constants/units';
import { useRequirementForm } from '@/hooks/useRequirementForm';
import { open, type ScreenProps } from '@/navigation';
import { WallImage } from '@/resources/artwork';
import { colors } from '@/theme/colors';
import { analyticsTracker } from '@/utils/analytics';
import { requirementUnits, texts } from './formTexts';
import { InputComponentPbr, PriceTag, TitleComponentPbr } from './parts/formParts';
import { PostbyreqstaticNumbers as numbers, Postbyreqstyles as styles } from './styles';

const campaignEvent = 'christmas_pbr_submit';

/** The form for a buy requirement. Its stack clears the suggestions and the response when it is left. */
export function PostbyreqScreens({ navigation, route }: ScreenProps<'PostbyreqScreen'>) {
  const backHandle = () => navigation.goBack();
  const form = useRequirementForm({
    onSubmit: () => {
      Keyboard.dismiss(); // the loader doesn't block typing, and the form closes once it is posted
      if (route.params?.from === 'diwali') analyticsTracker(campaignEvent, { [campaignEvent]: campaignEvent });
    },
    onPosted: params => {
      backHandle();
      open({ navigator: 'OtherStackNavigations', screen: 'SuccessScreen', params });
    },
  });
  const { values, errors, setQuantity, submit: handleOnExplore } = form;

  return (
    <ScreenFrame header={<Header title={texts.headerTitle} onBackPress={backHandle} />}>
      <CustomScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.wall}>
          <WallImage width={numbers.wallImagewidth} height={numbers.wallImageHeight} />
        </View>
        <Picture source={images.PbrNewImage} style={styles.topImage} />

        <TitleComponentPbr title={texts.firstDropdownTitle} />
        <View>
          <InputComponentPbr
            aria-label="Product Name"
            placeholder="Product Name"
            returnKeyType="search"
            value={values.productName}
            onChangeText={form.getProduct}
            style={styles.productInput}
          />
          <View style={styles.searchIcon}>
            <Search size={numbers.sizeTwenty} color={colors.pbrGrey} />
          </View>
        </View>
        <ErrorText style={styles.error}>{errors.productName}</ErrorText>
        <NameSuggestionList entries={form.suggestions} onPick={form.pickSuggestion} height={numbers.searchDataHeight} />

        <TitleComponentPbr title={texts.Quantity} />
        <InputComponentPbr
          aria-label={texts.Quantity}
          placeholder={texts.howManyOfficeChairPlaceholder}
          keyboardType="numeric"
          value={values.quantity}
          onChangeText={setQuantity}
        />
        <ErrorText style={styles.error}>{errors.quantity}</ErrorText>
        <View style={styles.chips}>
          {quantityChips.map(quantity => (
            <PriceTag key={quantity} quantity={quantity} onPress={setQuantity} />
          ))}
        </View>

        <TitleComponentPbr title={texts.SelectTheUnitsWhichIsMostApplicable} />
        <DropDown
          data={requirementUnits}
          value={values.unit}
          onChange={form.setUnit}
          placeholder="Unit"
          search="Search"
          maxHeight={numbers.dropDownMaxHeight}
        />
        <ErrorText style={styles.error}>{errors.unit}</ErrorText>

        <CustomGradientButton
          title={texts.SubmitYourRequirement}
          onPress={handleOnExplore}
          style={styles.submit}
          textStyle={styles.submitText}
        />
      </CustomScrollView>
      <Loader loading={form.isPending} />
      <ProfileGate />
    </ScreenFrame>
  );
}
