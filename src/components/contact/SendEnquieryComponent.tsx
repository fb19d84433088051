import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import { units } from '@/constants/units';
import { useCitySearch } from '@/hooks/useCitySearch';
import type { CityRecord, InquiryRequest } from '@/services/product';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, screenHeight, widthPixels } from '@/theme/scaling';
import { analyticsTracker } from '@/utils/analytics';
import { errorFor, noFieldError } from '@/utils/validation';
import { CustomScrollView } from '../base/containers';
import { Picture } from '../base/Picture';
import { CustomGradientButton } from '../buttons/CustomGradientButton';
import type { ProductCardRecord } from '../cards/records';
import { CityRow } from '../inputs/CityList';
import { ErrorText } from '../inputs/CustomTextInput';
import { CustomTextInputWithTitle } from '../inputs/CustomTextInputWithTitle';
import { DropDown } from '../inputs/DropDown';
import { Sheet, type SheetHandle } from '../overlays/Sheet';
import { inquiryError, type InquiryInput, inquiryTitles, readMoq } from './inquiryForm';

interface InquiryFormProps {
  /** The seller's minimum order. */
  unit?: ProductCardRecord['mText'];
  /** The request that the form's values are merged into. */
  enquiryDetail: InquiryRequest;
  setEnquiryDetail: (request: InquiryRequest) => void;
}

interface SendEnquieryComponentProps extends InquiryFormProps {
  title: string;
  refRBSheet: RefObject<SheetHandle | null>;
  onClosed?: () => void;
}

/** The inquiry sheet: quantity, unit and delivery city. */
export const SendEnquieryComponent = ({ title, refRBSheet, onClosed, ...form }: SendEnquieryComponentProps) => (
  <Sheet ref={refRBSheet} title={title} onClosed={onClosed} style={styles.sheet}>
    <InquiryForm {...form} onDone={() => refRBSheet.current?.close()} />
  </Sheet>
);

/** Mounted only while the sheet is open, so its state resets each time. */
function InquiryForm(props: InquiryFormProps & { onDone: () => void }) {
  const moq = readMoq(props.unit);
  const home = {
    optionLabel: useAppSelector(state => state.authReducer.profileData?.city) ?? '',
    city_id: useAppSelector(state => state.authReducer.profileData?.city_id),
  };
  const { cities, search, clear } = useCitySearch();
  const [input, setInput] = useState<InquiryInput>({ ...moq, cityText: home.optionLabel, city: home });
  const [error, setError] = useState(noFieldError);
  // Blocks a second submit while the sheet is closing.
  const [isDone, setIsDone] = useState(false);
  const leave = useEffectEvent(clear);
  useEffect(() => () => leave(), []);

  const change = (title: string, changed: Partial<InquiryInput>) => {
    setInput({ ...input, ...changed });
    if (errorFor(error, title)) setError(noFieldError);
  };

  const onSearchInput = (cityText: string) => {
    change(inquiryTitles.city, { cityText });
    search(cityText);
  };

  const selectCity = (city: CityRecord) => {
    change(inquiryTitles.city, { city, cityText: city.optionLabel });
    clear();
  };

  const onSubmitInquiry = () => {
    if (isDone) return;
    const found = inquiryError(input, moq.quantity);
    if (found) return setError(found);
    setIsDone(true);
    props.setEnquiryDetail({
      ...props.enquiryDetail,
      city_id: String(input.city.city_id),
      Quantity: input.quantity,
      Quantity_unit: input.unit,
    });
    analyticsTracker('Send Inquiry Page', { page_name: 'Send Inquiry Page' });
    props.onDone();
  };

  const unitError = errorFor(error, inquiryTitles.unit);
  return (
    <CustomScrollView contentContainerStyle={styles.form}>
      <View style={styles.row}>
        <View style={styles.half}>
          <CustomTextInputWithTitle
            title={inquiryTitles.quantity}
            keyboardType="numeric"
            multiline={false}
            value={input.quantity}
            error={error}
            onChangeText={quantity => change(inquiryTitles.quantity, { quantity })}
          />
        </View>
        <View style={styles.half}>
          {moq.unit ? (
            <CustomTextInputWithTitle title="Unit*" readOnly multiline={false} value={moq.unit.trim()} />
          ) : (
            <DropDown
              data={units}
              value={input.unit}
              placeholder={inquiryTitles.unit}
              search="Search unit"
              maxHeight={heightPixels(180)}
              isInvalid={!!unitError}
              boxStyles={styles.unit}
              onChange={({ value }) => change(inquiryTitles.unit, { unit: value })}
            />
          )}
          {unitError && <ErrorText>{unitError.errorDesc}</ErrorText>}
        </View>
      </View>
      <View>
        <CustomTextInputWithTitle
          title={inquiryTitles.city}
          returnKeyType="done"
          multiline={false}
          value={input.cityText}
          error={error}
          onChangeText={onSearchInput}
        />
        {cities.length > 0 && (
          <View style={styles.cities}>
            {cities.map(city => (
              <CityRow key={city.city_id} city={city} onPress={() => selectCity(city)} />
            ))}
          </View>
        )}
      </View>
      <CustomGradientButton
        title="Submit Requirement"
        style={styles.submit}
        textStyle={styles.submitText}
        RightImage={<Picture source={images.LeftArrowWhite} size={widthPixels(14)} />}
        onPress={onSubmitInquiry}
      />
    </CustomScrollView>
  );
}

const styles = StyleSheet.create({
  sheet: { minHeight: screenHeight * 0.4 - heightPixels(54) },
  form: { flexGrow: 1, gap: heightPixels(16), paddingHorizontal: widthPixels(16), paddingBottom: heightPixels(16) },
  row: { flexDirection: 'row', gap: widthPixels(12) },
  half: { flex: 1 },
  unit: { minHeight: heightPixels(66) },
  cities: {
    marginTop: heightPixels(4),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderGrey,
  },
  submit: { width: '100%', marginTop: 'auto' },
  submitText: { letterSpacing: 0, fontFamily: fonts.Medium },
});
