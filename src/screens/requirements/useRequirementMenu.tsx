import { useState } from 'react';
import type { View } from 'react-native';

import { CoachMark } from '@/components/coachMarks/CoachMark';
import { useCoachMark } from '@/components/coachMarks/useCoachMark';
import { ModalPopup } from '@/components/overlays/ModalPopup';
import { ModalPopupItemOne } from '@/components/overlays/ModalPopupItemOne';
import { Loader } from '@/components/placeholders/Loader';
import { useRequest } from '@/hooks/useRequest';
import type { RequirementRecord } from '@/services/account';
import { useAppDispatch } from '@/state';
import { clearmarkFulfillOrDeleteResponse, markFulfillOrDelete } from '@/state/account/slice';
import { ModalPopupDelete, ModalPopupFulfiled } from './parts/confirmations';
import { type RequirementChange, RequirementMenu } from './parts/RequirementMenu';

const confirmations = { fulfil: ModalPopupFulfiled, delete: ModalPopupDelete };

/** The flow from a row's menu through its confirmation to the service's message. Render `overlays` once. */
export function useRequirementMenu(onChanged: () => void) {
  const dispatch = useAppDispatch();
  const { introduce, coachMark } = useCoachMark();
  const { send, isPending } = useRequest();
  /** Without a `change`, the menu is open. */
  const [chosen, setChosen] = useState<{ requirement: RequirementRecord; change?: RequirementChange }>();
  const [menuTop, setMenuTop] = useState(0);
  const [message, setMessage] = useState('');
  const close = () => setChosen(undefined);

  const confirm = async ({ quick_inq_id, rfi_id }: RequirementRecord, change?: RequirementChange) => {
    close();
    const { status, response } = await send(
      markFulfillOrDelete({
        inquiry_id: quick_inq_id ?? rfi_id ?? '',
        delete: change === 'delete',
        fulfilled: change === 'fulfil',
        type: quick_inq_id === undefined ? 'rfi' : 'inq',
      }),
    );
    if (status !== 'success') return;
    setMessage(response.msg);
    dispatch(clearmarkFulfillOrDeleteResponse());
    onChanged();
  };

  const Confirmation = chosen?.change && confirmations[chosen.change];
  return {
    openMenu: (requirement: RequirementRecord, trigger: View | null) => {
      // Not measureInWindow: on Android that is off by the status bar.
      trigger?.measure((_x, _y, _width, height, _left, top) => setMenuTop(top + height));
      void introduce('LearningMyRequirementsThreeDotPopup', () => setChosen({ requirement }));
    },
    overlays: (
      <>
        <CoachMark {...coachMark} />
        {chosen && !Confirmation && (
          <RequirementMenu top={menuTop} onChoose={change => setChosen({ ...chosen, change })} onClose={close} />
        )}
        {chosen && Confirmation && (
          <ModalPopup visible onRequestClose={close}>
            <Confirmation onOkPress={() => void confirm(chosen.requirement, chosen.change)} onCancel={close} />
          </ModalPopup>
        )}
        <ModalPopup visible={!!message}>
          <ModalPopupItemOne desc={message} onOkPress={() => setMessage('')} />
        </ModalPopup>
        <Loader loading={isPending} />
      </>
    ),
  };
}
