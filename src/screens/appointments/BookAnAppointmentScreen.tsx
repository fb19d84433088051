import { View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Line } from '@/components/base/Line';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { SubmitButton } from '@/components/buttons/SubmitButton';
import { FormField } from '@/components/forms/FormField';
import { Header } from '@/components/headers/Header';
import { Loader } from '@/components/placeholders/Loader';
import { LoadView } from '@/components/placeholders/LoadView';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { Shimmer } from '@/components/placeholders/Shimmer';
import { SuccessScreenFromTitle } from '@/constants/options';
import type { ScreenProps } from '@/navigation';
import { colors } from '@/theme/colors';
import type { Team } from './constants';
import { BookScheduleTime, CalendarWeek } from './parts/Schedule';
import { FreeUserBanner, TeamCards } from './parts/TeamCards';
import { BookAnAppointmentstyles as styles } from './styles/BookAnAppointment';
import { useBooking } from './useBooking';

export function BookAnAppointmentScreen({ navigation }: ScreenProps<'BookAnAppointmentScreen'>) {
  const booking = useBooking(dateAndTimeSlot =>
    navigation.replace('SuccessScreen', { from: SuccessScreenFromTitle.BookMeeting, dateAndTimeSlot }),
  );
  const { day, slot, choose } = booking;
  const onHandleSelectTeam = (team: Team) => choose({ team });

  return (
    <ScreenFrame header={<Header title="Book an Appointment" onBackPress={() => navigation.goBack()} />}>
      <LoadView
        load={booking.load}
        placeholder={<Placeholder />}
        empty={<NoDataFoundComponent screenName="BookAnAppointmentScreen" />}
      >
        <CustomScrollView contentContainerStyle={styles.content}>
          <Heading style={styles.heading}>{booking.isPaid ? 'Why you need a meeting' : 'To know more'}</Heading>
          {booking.isPaid ? (
            <TeamCards manager={booking.manager} selected={booking.team} onSelect={onHandleSelectTeam} />
          ) : (
            <FreeUserBanner />
          )}
          <Heading style={styles.heading}>When best time for appointment?</Heading>
          <View style={styles.panel}>
            <Caption text="Today’s Schedule" />
            <CalendarWeek weekData={booking.days} selectedDate={day?.dates} onPressDate={date => choose({ date })} />
            <Line style={styles.divider} />
            {day && (
              <>
                <Caption text="Select Schedule Time" />
                <BookScheduleTime
                  day={day}
                  now={booking.now}
                  selectedSlot={slot}
                  onPressTime={picked => choose({ slot: picked })}
                />
                <FormField
                  form={booking.form}
                  name="description"
                  title="Add more description"
                  hidesLabel
                  multiline
                  textAlignVertical="top"
                  style={styles.description}
                />
              </>
            )}
          </View>
        </CustomScrollView>
        {slot && <SubmitButton title="Book an Appointment" onPress={() => void booking.onBookAppointmentPress()} />}
      </LoadView>
      <Loader loading={booking.isPending} />
    </ScreenFrame>
  );
}

const Caption = ({ text }: { text: string }) => (
  <CustomText size={14} weight="Medium" color={colors.cyanBlue}>
    {text}
  </CustomText>
);

const Placeholder = () => (
  <View role="progressbar" aria-label="Loading" style={styles.placeholder}>
    <View style={styles.squares}>
      <Shimmer style={styles.square} />
      <Shimmer style={styles.square} />
    </View>
    <Shimmer />
    <Shimmer style={styles.strip} />
    {[0, 1, 2, 3].map(index => (
      <Shimmer key={index} style={styles.block} />
    ))}
  </View>
);
