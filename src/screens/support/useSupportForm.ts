import { type Form, useForm } from '@/hooks/useForm';
import { useRequest } from '@/hooks/useRequest';
import { alert } from '@/platform/dialogs';
import { useAppStore } from '@/state';
import { clearNewOvAssistance, requestNewOvAssistance } from '@/state/account/slice';
import { validateDescription, validateTypeDropDown } from '@/utils/validation';

export const titles = { issueType: 'Issue Type', description: 'Description(Min 75 and max 400 character)' };

export const issueTypes = [
  'Mobile App',
  'Service',
  'Website',
  'Listing',
  'Inquiry',
  'Profile Update',
  'Buyer/Seller Dispute',
];

const emptyForm = { issueType: '', description: '' };

export type SupportForm = Form<typeof emptyForm>;

export function useSupportForm(close: () => void) {
  const { dispatch, getState } = useAppStore();
  const form = useForm(emptyForm);
  const { send, isPending } = useRequest();

  const leave = () => {
    dispatch(clearNewOvAssistance());
    close();
  };

  const onHandleValidation = async () => {
    const { issueType, description } = form.getValues();
    const failure = form.check(
      [titles.issueType, validateTypeDropDown(issueType)],
      [titles.description, validateDescription(description)],
    );
    if (failure) return;

    const profile = getState().authReducer.profileData;
    const { status, response } = await send(
      requestNewOvAssistance({
        profile_id: profile?.profile_id ?? 0,
        name: profile?.name ?? '',
        mobile: profile?.default_mobile ?? '',
        email: profile?.default_email ?? '',
        co_name: profile?.co_name ?? '',
        message: description,
        issue_type: issueType,
      }),
    );
    if (status === 'success') alert('Alert', response.msg, [{ text: 'Ok', onPress: leave, cancel: true }]);
  };

  return { form, isPending, leave, onHandleValidation };
}
