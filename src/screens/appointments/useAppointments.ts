import { useState } from 'react';

import { useBlur } from '@/hooks/useFocus';
import { useLoad } from '@/hooks/useLoad';
import { useRequest } from '@/hooks/useRequest';
import type { AppointmentRecord } from '@/services/appointment';
import { useAppDispatch, useAppSelector } from '@/state';
import * as appointment from '@/state/appointment/slice';
import { showToast } from '@/utils/handOff';
import { Status } from './constants';

export function useAppointments() {
  const dispatch = useAppDispatch();
  const records = useAppSelector(state => state.otherReducer.appointmentListingData);
  const upcoming = records?.filter(({ status }) => status === Status.Pending) ?? [];
  const completed = records?.filter(({ status }) => status === Status.Done) ?? [];
  // The load's key, so that each deletion clears the list and fetches it again.
  const [deletions, setDeletions] = useState(0);
  const load = useLoad({
    request: appointment.requestAppointmentListing,
    clear: appointment.clearAppointmentListing,
    key: deletions,
    isEmpty: upcoming.length + completed.length === 0,
  });
  useBlur(() => dispatch(appointment.noDataAppointmentListing('')));
  const { send, isPending } = useRequest();

  const onDeleteSlot = async ({ sno, user_id }: AppointmentRecord) => {
    if (!Number(sno)) return;
    const { status, response } = await send(
      appointment.requestDeleteMyAppointment({
        slot_booking_comments: 'Deleting this appointment from app.',
        slot_booking_sno: Number(sno),
        slot_booking_status: Status.Delete,
        user_id,
      }),
    );
    if (status !== 'success') return;
    if (response.msg) showToast(response.msg);
    setDeletions(count => count + 1);
    dispatch(appointment.clearDeleteMyAppointment());
  };

  return { load, upcoming, completed, isDeleting: isPending, onDeleteSlot };
}
