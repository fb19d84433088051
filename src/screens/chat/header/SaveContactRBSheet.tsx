import { type RefObject, useState } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { CustomTextInput } from '@/components/inputs/CustomTextInput';
import { ModalPopup } from '@/components/overlays/ModalPopup';
import { PopupCard } from '@/components/overlays/PopupCard';
import { Sheet, type SheetHandle } from '@/components/overlays/Sheet';
import { images } from '@/constants/images';
import { useSingleFlight } from '@/hooks/useRequest';
import { addContact, type NewContact } from '@/platform/contacts';
import type { ChatPartyRecord } from '@/services/inquiry';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, screenHeight } from '@/theme/scaling';
import { showToast } from '@/utils/handOff';
import { onHandleDeniedPermission } from '../onHandleDeniedPermission';
import { SheetButtons } from '../parts/SheetButtons';

const fields: { name: keyof NewContact; label: string; input?: TextInputProps }[] = [
  { name: 'name', label: 'Name' },
  { name: 'phone', label: 'Phone Number', input: { keyboardType: 'phone-pad' } },
  { name: 'email', label: 'Email', input: { keyboardType: 'email-address', autoCapitalize: 'none' } },
  { name: 'company', label: 'Company Name' },
  { name: 'city', label: 'City' },
];

const contactOf = (party?: ChatPartyRecord): Required<NewContact> => ({
  name: party?.username ?? '',
  phone: party?.mobile ?? '',
  email: party?.email ?? '',
  company: party?.company_name ?? '',
  city: party?.location ?? '',
});

/** On a failure, the user has been told why. */
async function saveContact(contact: NewContact): Promise<{ status: 'success' | 'failure' }> {
  try {
    if ((await addContact(contact)) === 'saved') return { status: 'success' };
    onHandleDeniedPermission('Contact');
  } catch (error) {
    showToast(`Error saving contact: ${error instanceof Error ? error.message : String(error)}`);
  }
  return { status: 'failure' };
}

interface SaveContactRBSheetProps {
  sheetRef: RefObject<SheetHandle | null>;
  headerData?: ChatPartyRecord;
}

export function SaveContactRBSheet({ sheetRef, headerData }: SaveContactRBSheetProps) {
  const [edits, setEdits] = useState<Partial<NewContact>>({});
  const [isSaved, setIsSaved] = useState(false);
  const saving = useSingleFlight();
  const contact = { ...contactOf(headerData), ...edits };

  const requestContactPermission = async () => {
    const { status } = await saving.run([JSON.stringify(contact)], () => saveContact(contact));
    if (status !== 'success') return;
    sheetRef.current?.close();
    setIsSaved(true);
  };

  return (
    <>
      <Sheet ref={sheetRef} title="Save Contact" height={screenHeight / 1.5} duration={300}>
        <CustomScrollView contentContainerStyle={styles.fields}>
          {fields.map(({ name, label, input }) => (
            <View key={name} style={styles.field}>
              <CustomText size={12} weight="Regular" color={colors.cyanBlue}>
                {label}
              </CustomText>
              <CustomTextInput
                {...input}
                aria-label={label}
                value={contact[name]}
                onChangeText={text => setEdits(current => ({ ...current, [name]: text }))}
                style={styles.input}
              />
            </View>
          ))}
        </CustomScrollView>
        <SheetButtons buttons={[{ title: 'SAVE CONTACT', onPress: () => void requestContactPermission() }]} />
      </Sheet>
      <ModalPopup visible={isSaved} backdrop={`${colors.black}80`} onRequestClose={() => setIsSaved(false)}>
        <ModalPopupPaymentSuccesful
          title="Success"
          desc="Successfully saved your contact"
          onOkPress={() => setIsSaved(false)}
        />
      </ModalPopup>
    </>
  );
}

const ModalPopupPaymentSuccesful = (props: { title: string; desc: string; onOkPress: () => void }) => (
  <PopupCard
    picture={images.SuccessImage}
    title={props.title}
    text={props.desc}
    buttons={[{ title: 'OK', onPress: props.onOkPress }]}
  />
);

const styles = StyleSheet.create({
  fields: { gap: heightPixels(12), paddingHorizontal: commonLayouts.sideMargin },
  field: { gap: heightPixels(4) },
  input: { minHeight: heightPixels(44) },
});
