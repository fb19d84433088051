import { PopupCard } from '@/components/overlays/PopupCard';
import { images } from '@/constants/images';
import { ManageKeywordstyles as styles } from '../styles/ManageKeyword';

interface Cancellable {
  onCancel: () => void;
}

export const KeywordDeActivateModalPopup = ({ onDeactive, onCancel }: Cancellable & { onDeactive: () => void }) => (
  <PopupCard
    picture={images.OffImage}
    title="Deactivate Keyword"
    text="Are you sure you want to deactivate this keyword?"
    note="Note:- If you de-activate this keyword then you will not receive inquiries based on this keyword"
    buttons={[
      { title: 'No', onPress: onCancel, textStyle: styles.popupButton },
      { title: 'Yes, Deactivate', onPress: onDeactive, textStyle: styles.popupButton },
    ]}
  />
);

export const KeywordActivateModalPopup = ({ onActive, onCancel }: Cancellable & { onActive: () => void }) => (
  <PopupCard
    picture={images.ActiveKeywordImage}
    title="Activate Keyword"
    text="Are you sure you want to activate this keyword?"
    note="Note:- If you activate this keyword then you will receive inquiries based on this keyword"
    buttons={[
      { title: 'No', onPress: onCancel, textStyle: styles.popupButton },
      { title: 'Yes, Activate', onPress: onActive, textStyle: styles.popupButton },
    ]}
  />
);
