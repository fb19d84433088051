import { ModalPopup } from '@/components/overlays/ModalPopup';
import { PopupCard } from '@/components/overlays/PopupCard';
import { images } from '@/constants/images';
import { MarkIrrelevantModalImage } from '@/resources/artwork';
import { widthPixels } from '@/theme/scaling';
import { LocationIssueComponent } from './LocationIssueComponent';
import { MoqMismatchComponent } from './MoqMismatchComponent';
import { confirmText, type FeedbackForm, reasonOptions, skipText } from './reasons';
import { IrrelevantComponent, NewIrrelevantComponent } from './ReasonSheet';
import type { MarkIrrelevant } from './useMarkIrrelevant';
import { WrongProductComponent } from './WrongProductComponent';

/** The flow's sheets and popups. It stays mounted with the screen, so that the forms keep their entries. */
export function MarkIrrelevantFlow({ flow }: { flow: MarkIrrelevant }) {
  const { step, form, productName } = flow;
  const ReasonSheet = flow.hostName === 'newer' ? NewIrrelevantComponent : IrrelevantComponent;
  const sheetOf = (name: FeedbackForm) => ({ visible: step === 'form' && form === name, onDismiss: flow.dismiss });

  return (
    <>
      <ReasonSheet
        visible={step === 'reasons'}
        options={reasonOptions(productName, flow.otherUserLocation)}
        onSubmit={flow.onMarkIrrelevantSubmit}
        onClose={flow.dismiss}
      />
      <WrongProductComponent
        {...sheetOf('keyword')}
        onSubmitWrongKeyword={flow.onSubmitWrongKeyword}
        onCloseWrongKeywordReason={flow.onCloseForm}
      />
      <LocationIssueComponent
        {...sheetOf('location')}
        onSubmitLocationIssue={flow.onSubmitLocationIssue}
        onCloseLocationIssue={flow.onCloseForm}
      />
      <MoqMismatchComponent
        {...sheetOf('moq')}
        keyword={productName}
        onSubmitMoqMismatch={flow.onSubmitMoqMismatch}
        onRecordMissing={flow.onMoqRecordMissing}
        onCloseMoqMismatch={flow.onCloseMoqMismatch}
      />
      <ModalPopup visible={step === 'confirm'}>
        <ModalPopupMarkIrrelevantConfirmation
          desc={confirmText(form, productName)}
          onNoPress={flow.onIrrelevantConfirmationDeclined}
          onYesPress={flow.onIrrelevantConfirmationGranted}
        />
      </ModalPopup>
      <ModalPopup visible={step === 'skip'}>
        <ModalPopupMarkIrrelevantConfirmation
          desc={skipText(form, productName)}
          onNoPress={flow.onSkipDeclined}
          onYesPress={flow.onSkipGranted}
        />
      </ModalPopup>
      <ModalPopup visible={step === 'success'} onRequestClose={flow.onSuccessPopupOkPress}>
        <NewPopupSuccessMarkIrrelevent onOkPress={flow.onSuccessPopupOkPress} />
      </ModalPopup>
    </>
  );
}

const ModalPopupMarkIrrelevantConfirmation = (props: {
  desc: string;
  onNoPress: () => void;
  onYesPress: () => void;
}) => (
  <PopupCard
    drawing={<MarkIrrelevantModalImage width={widthPixels(72)} height={widthPixels(72)} />}
    title="Mark Inquiry as Irrelevant?"
    text={props.desc}
    buttons={[
      { title: 'No', onPress: props.onNoPress },
      { title: 'Yes', onPress: props.onYesPress },
    ]}
  />
);

const NewPopupSuccessMarkIrrelevent = ({ onOkPress }: { onOkPress: () => void }) => (
  <PopupCard
    picture={images.NewSuccessImage}
    pictureSize={97}
    title="Inquiries has been successfully Marked as Irrelevant"
    buttons={[{ title: 'OK', onPress: onOkPress }]}
  />
);
