import { images } from '@/constants/images';
import { useAppSelector } from '@/state';
import { PopupCard } from './PopupCard';

interface ModalPopupInfoProps {
  onOkPress?: () => void;
  onCancel?: () => void;
}

/** Asks the user to complete the profile. */
export function ModalPopupInfo({ onOkPress, onCancel }: ModalPopupInfoProps) {
  const hasEmail = useAppSelector(state => !!state.authReducer.profileData?.default_email);
  const hasCompany = useAppSelector(state => !!state.authReducer.profileData?.co_name);

  return (
    <PopupCard
      picture={images.InfoImage}
      title={messageFor(hasEmail, hasCompany)}
      text="We want you to update your profile before we proceed with this request. This will help us serve you much better and faster."
      buttons={[
        { title: 'Cancel', onPress: onCancel },
        { title: 'OK', onPress: onOkPress },
      ]}
    />
  );
}

function messageFor(hasEmail: boolean, hasCompany: boolean) {
  if (hasEmail) return hasCompany ? '' : 'Please update your company name to proceed.';
  return hasCompany
    ? 'Please update your email Id to proceed'
    : 'Please update your email Id and company name to proceed.';
}
