import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomFlatList } from '@/components/base/containers';
import { Heading } from '@/components/base/Heading';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Header } from '@/components/headers/Header';
import { ModalPopup } from '@/components/overlays/ModalPopup';
import { PopupCard } from '@/components/overlays/PopupCard';
import { Loader } from '@/components/placeholders/Loader';
import { LoadView } from '@/components/placeholders/LoadView';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { Shimmer } from '@/components/placeholders/Shimmer';
import { AppointmentDeletestyles } from '@/components/styles/AppointmentDelete.styles';
import { images } from '@/constants/images';
import { open, type ScreenProps, targets } from '@/navigation';
import type { AppointmentRecord } from '@/services/appointment';
import { commonLayouts, heightPixels } from '@/theme/scaling';
import { Status } from './constants';
import { CompletedAppointmentItem, UpcomingAppointmentItem } from './parts/AppointmentCard';
import { useAppointments } from './useAppointments';

const section = (heading: string, records: AppointmentRecord[]) => (records.length ? [heading, ...records] : []);

const bookButton = { title: 'Book an Appointment', onPress: () => open(targets.bookAppointment) };

export function MyAppointmentScreen({ navigation }: ScreenProps<'MyAppointmentScreen'>) {
  const { load, upcoming, completed, isDeleting, onDeleteSlot } = useAppointments();
  const [toDelete, setToDelete] = useState<AppointmentRecord>();

  const onDelete = () => {
    setToDelete(undefined);
    if (toDelete) void onDeleteSlot(toDelete);
  };

  const renderItem = ({ item }: { item: AppointmentRecord | string }) => {
    if (typeof item === 'string') return <Heading>{item}</Heading>;
    if (item.status === Status.Done) return <CompletedAppointmentItem item={item} onDeletePress={setToDelete} />;
    return <UpcomingAppointmentItem item={item} />;
  };

  return (
    <ScreenFrame header={<Header title="My Appointment" onBackPress={() => navigation.goBack()} />}>
      <View style={styles.body}>
        <LoadView
          load={load}
          placeholder={<Placeholder />}
          empty={<NoDataFoundComponent screenName="MyAppointmentScreen" noDataButton={bookButton} />}
        >
          <CustomFlatList
            data={[...section('Upcoming', upcoming), ...section('Completed', completed)]}
            contentContainerStyle={styles.list}
            renderItem={renderItem}
          />
        </LoadView>
        {/* A deletion has no timeout, so the loader leaves the header usable. */}
        <Loader loading={isDeleting} />
      </View>
      <ModalPopup visible={!!toDelete}>
        <AppointmentDeleteModalPopup onCancel={() => setToDelete(undefined)} onDelete={onDelete} />
      </ModalPopup>
    </ScreenFrame>
  );
}

const AppointmentDeleteModalPopup = ({ onCancel, onDelete }: Record<'onCancel' | 'onDelete', () => void>) => (
  <PopupCard
    picture={images.DeleteBox}
    title="Delete Appointment"
    text="Are you sure you want to delete this appointment?"
    style={AppointmentDeletestyles.modalReturnStyle}
    textStyle={AppointmentDeletestyles.registrationSucessText}
    buttons={[
      { title: 'No', onPress: onCancel, style: AppointmentDeletestyles.gradiantTouchableMainStyle },
      { title: 'Yes,Delete', onPress: onDelete, style: AppointmentDeletestyles.gradiantTouchableMainStyle },
    ]}
  />
);

const Placeholder = () => (
  <View role="progressbar" aria-label="Loading" style={styles.list}>
    {Array.from({ length: 11 }, (_, index) => (
      <Shimmer key={index} style={styles.bar} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  body: { flex: 1, overflow: 'hidden' },
  list: { gap: heightPixels(16), padding: commonLayouts.sideMargin },
  bar: { width: '100%', height: heightPixels(70) },
});
