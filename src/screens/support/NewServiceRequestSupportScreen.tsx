import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Line } from '@/components/base/Line';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Touch } from '@/components/base/Touch';
import { Header } from '@/components/headers/Header';
import { images } from '@/constants/images';
import { open, type ScreenProps, targets } from '@/navigation';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';

const entries = [
  { label: 'Report an Issue', image: images.IssueImage, target: targets.assistance },
  { label: 'Book an Appointment', image: images.MeetingImage, target: targets.bookAppointment, sellersOnly: true },
  { label: 'My Appointment', image: images.AppoentmentCalender, target: targets.myAppointments, sellersOnly: true },
];

export function NewServiceRequestSupportScreen({ navigation }: ScreenProps<'NewServiceRequestSupportScreen'>) {
  const isSeller = useAppSelector(state => !!state.authReducer.profileData?.is_seller);

  return (
    <ScreenFrame header={<Header title="Service Request & Support" onBackPress={() => navigation.goBack()} />}>
      <Line />
      {entries
        .filter(({ sellersOnly }) => isSeller || !sellersOnly)
        .map(({ label, image, target }) => (
          <Fragment key={label}>
            <Touch style={styles.row} onPress={() => open(target)}>
              <CustomText size={14} weight="Medium" color={colors.darkBlue}>
                {label}
              </CustomText>
              <Picture source={image} size={widthPixels(24)} />
            </Touch>
            <Line />
          </Fragment>
        ))}
      {/* Buyers keep the line above the sellers' entries. */}
      {!isSeller && <Line />}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: heightPixels(60),
    paddingHorizontal: commonLayouts.sideMargin,
  },
});
