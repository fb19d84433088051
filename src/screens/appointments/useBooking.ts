import { useEffect, useState } from 'react';

import { useBlur } from '@/hooks/useFocus';
import { useForm } from '@/hooks/useForm';
import { useLoad } from '@/hooks/useLoad';
import { useRequest } from '@/hooks/useRequest';
import type { SlotDayRecord, SlotKey } from '@/services/appointment';
import { useAppSelector, useAppStore } from '@/state';
import * as appointment from '@/state/appointment/slice';
import { showToast } from '@/utils/handOff';
import { AppointmentTeams, CallMedium, type Team } from './constants';
import { formatDay, hoursOf, slotLabel, slotState } from './slots';

interface Choice {
  team: Team;
  date?: string;
  slot?: SlotKey;
}

const noChoice: Choice = { team: AppointmentTeams.CustomerSupportTeam };

/** Paid users can book their own account manager, who is refetched whenever the days are. */
function useAccountManager(days: SlotDayRecord[] | null, isPaid: boolean) {
  const { dispatch } = useAppStore();
  useEffect(() => {
    if (!days || !isPaid) return;
    dispatch(appointment.requestGetAccountManagerDetails(appointment.ownManager));
    return () => void dispatch(appointment.clearGetAccountManagerDetails());
  }, [days, isPaid, dispatch]);
  return useAppSelector(state => state.otherReducer.accountManagerDetailResponse?.[0]);
}

export function useBooking(onBooked: (dateAndTimeSlot: string) => void) {
  const { dispatch, getState } = useAppStore();
  const isPaid = useAppSelector(state => !!state.authReducer.profileData?.ifpaid);
  const offered = useAppSelector(state => state.otherReducer.getSlotBookResponseData);
  const days = offered?.filter(({ dates }) => formatDay(dates, 'DD')) ?? [];
  const load = useLoad({
    request: () => appointment.requestGetSlotBookAvailability({}),
    clear: appointment.clearGetSlotBookAvailability,
    isEmpty: days.length === 0,
  });
  const manager = useAccountManager(offered, isPaid);
  const { send, isPending } = useRequest();
  const form = useForm({ description: '' });
  const [choice, setChoice] = useState(noChoice);
  const [now, setNow] = useState(() => new Date());

  useBlur(() => {
    setChoice(noChoice);
    form.set({ description: '' });
  });

  const day = days.find(({ dates }) => dates === choice.date);
  // The slot stays selected across a change of day or a reload, as long as it is free.
  const slot = day && choice.slot && slotState(day, choice.slot, now) === 'free' ? choice.slot : undefined;

  const choose = (change: Partial<Choice>) => {
    setNow(new Date());
    setChoice({ ...choice, slot, ...change });
  };

  const onBookAppointmentPress = async () => {
    const profile_id = getState().authReducer.profileData?.profile_id;
    if (!profile_id || !day || !slot) return;
    const [start_time_slot, end_time_slot] = hoursOf(slot);
    if (!start_time_slot || !end_time_slot) return;
    if (slotState(day, slot, new Date()) !== 'free') {
      choose({ slot: undefined });
      return showToast('This time has passed. Please choose another');
    }
    const { description } = form.getValues();
    if (!description) return showToast('Please add description');

    const { status, response } = await send(
      appointment.requestPostBookAppointment({
        profile_id,
        start_time_slot,
        end_time_slot,
        call_purpose: description,
        call_medium: CallMedium.Call,
        meeting_date: formatDay(day.dates, 'YYYY-MM-DD'),
        ...(isPaid && {
          appointment_for: choice.team === AppointmentTeams.SalesTeam ? 'SALES' : 'CRM',
          user_id: manager?.user_id,
        }),
      }),
    );
    if (status !== 'success') return;
    if (response.msg) showToast(response.msg);
    dispatch(appointment.clearPostBookAppointment());
    onBooked(`${formatDay(day.dates, 'MMMM DD, YYYY')} at ${slotLabel(slot)}`);
  };

  return {
    load,
    days,
    isPaid,
    manager,
    team: choice.team,
    day,
    slot,
    now,
    choose,
    form,
    isPending,
    onBookAppointmentPress,
  };
}
