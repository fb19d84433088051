import { View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { SubmitButton } from '@/components/buttons/SubmitButton';
import { FormField } from '@/components/forms/FormField';
import { Header } from '@/components/headers/Header';
import { ErrorText } from '@/components/inputs/CustomTextInput';
import { DropDown } from '@/components/inputs/DropDown';
import { Loader } from '@/components/placeholders/Loader';
import { useFieldError, useFormValue } from '@/hooks/useForm';
import { closeScreen, type ScreenProps } from '@/navigation';
import { colors } from '@/theme/colors';
import { OvAssistancestaticNumber as numbers, OvAssistancestyles as styles } from './styles/OvAssistance';
import { issueTypes, type SupportForm, titles, useSupportForm } from './useSupportForm';

export function OvAssistanceScreen({ navigation, route }: ScreenProps<'OvAssistanceScreen'>) {
  const { form, isPending, leave, onHandleValidation } = useSupportForm(() => closeScreen(navigation, route));

  return (
    <ScreenFrame header={<Header title="Service Request & Support" onBackPress={leave} />}>
      <CustomScrollView contentContainerStyle={styles.content}>
        <IssueType form={form} />
        <View style={styles.field}>
          <FormField
            form={form}
            name="description"
            title={titles.description}
            hidesLabel
            multiline
            numberOfLines={numbers.numberLineFive}
            maxLength={numbers.customItexInputMaxLenght}
            textAlignVertical="top"
            style={styles.description}
          />
          <Counter form={form} />
        </View>
      </CustomScrollView>
      <SubmitButton title="Submit" onPress={() => void onHandleValidation()} />
      <Loader loading={isPending} />
    </ScreenFrame>
  );
}

function IssueType({ form }: { form: SupportForm }) {
  const value = useFormValue(form, 'issueType');
  const error = useFieldError(form, titles.issueType);
  const choose = (issueType: string) => {
    form.clearError();
    form.set({ issueType });
  };

  return (
    <View style={styles.field}>
      <DropDown
        data={issueTypes}
        value={value}
        placeholder={titles.issueType}
        isInvalid={!!error}
        maxHeight={numbers.dropDownMaxHeight}
        boxStyles={styles.issueType}
        onChange={choose}
      />
      {error && <ErrorText>{error.errorDesc}</ErrorText>}
    </View>
  );
}

function Counter({ form }: { form: SupportForm }) {
  const { length } = useFormValue(form, 'description');
  return (
    <CustomText size={12} weight="Regular" color={colors.cyanBlue} style={styles.counter}>
      {`${length}/${numbers.customItexInputMaxLenght}`}
    </CustomText>
  );
}
