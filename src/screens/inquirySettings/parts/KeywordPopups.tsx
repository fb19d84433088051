import { PopupCard } from '@/components/overlays/PopupCard';
import { images } from '@/constants/images';
import { ManageKeywordstyles as styles } from '../styles/ManageKeyword';

interface Cancellable {
  onCancel: () => void;
}

const wording = {
  deactivate: {
    picture: images.OffImage,
    title: 'Deactivate Keyword',
    text: 'Are you sure you want to deactivate this keyword?',
    note: 'Note:- If you de-activate this keyword then you will not receive inquiries based on this keyword',
    yes: 'Yes, Deactivate',
  },
  activate: {
    picture: images.ActiveKeywordImage,
    title: 'Activate Keyword',
    text: 'Are you sure you want to activate this keyword?',
    note: 'Note:- If you activate this keyword then you will receive inquiries based on this keyword',
    yes: 'Yes, Activate',
  },
};

type KeywordPopupProps = Cancellable & typeof wording.activate & { onConfirm: () => void };

const KeywordPopup = ({ yes, onConfirm, onCancel, ...content }: KeywordPopupProps) => (
  <PopupCard
    {...content}
    buttons={[
      { title: 'No', onPress: onCancel, textStyle: styles.popupButton },
      { title: yes, onPress: onConfirm, textStyle: styles.popupButton },
    ]}
  />
);

export const KeywordDeActivateModalPopup = ({ onDeactive, onCancel }: Cancellable & { onDeactive: () => void }) => (
  <KeywordPopup {...wording.deactivate} onConfirm={onDeactive} onCancel={onCancel} />
);

export const KeywordActivateModalPopup = ({ onActive, onCancel }: Cancellable & { onActive: () => void }) => (
  <KeywordPopup {...wording.activate} onConfirm={onActive} onCancel={onCancel} />
);
