import { PopupCard, type PopupCardProps } from '@/components/overlays/PopupCard';
import { images } from '@/constants/images';

interface ConfirmationProps {
  onOkPress: () => void;
  onCancel: () => void;
}

type Wording = Pick<PopupCardProps, 'picture' | 'title' | 'text'> & { confirm: string };

const Confirmation = ({ confirm, onOkPress, onCancel, ...card }: ConfirmationProps & Wording) => (
  <PopupCard
    {...card}
    buttons={[
      { title: 'No', onPress: onCancel },
      { title: confirm, onPress: onOkPress },
    ]}
  />
);

export const ModalPopupFulfiled = (props: ConfirmationProps) => (
  <Confirmation
    {...props}
    picture={images.GreenTick}
    title="Mark as Fulfilled"
    text="Are you sure your buy requirement is fulfilled?"
    confirm="Yes,Fulfilled"
  />
);

export const ModalPopupDelete = (props: ConfirmationProps) => (
  <Confirmation
    {...props}
    picture={images.DeleteBox}
    title="Delete your Requirement"
    text="Are you sure you want to delete this requirement?"
    confirm="Yes,Delete"
  />
);
