import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import { homeServices, type MeetingKey } from '@/services/home';
import { useAppDispatch } from '@/state';
import { setError } from '@/state/api/slice';
import { showGenericError } from '@/state/worker';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { raised } from '@/theme/shadows';
import { tones } from '@/theme/tones';

interface MeetingRequest extends MeetingKey {
  photo_url?: string;
  employee_name?: string;
  /** The question. */
  body?: string;
}

interface MeetingPromptProps {
  data: MeetingRequest;
  /** Called once the service has accepted the user's answer. */
  onApprovePress: () => void;
  onDeclinePress: () => void;
}

/** Asks the user to confirm a field sales visit. Render it inside `ModalPopupColor`. */
export function ModalPopupPushNotification({ data, onApprovePress, onDeclinePress }: MeetingPromptProps) {
  const [isSending, setIsSending] = useState(false);
  const dispatch = useAppDispatch();

  const sfaApprove = async (approval: 0 | 1) => {
    if (isSending) return;
    setIsSending(true);
    const { isAccepted, msg } = await homeServices.sfaApprove(data, approval);
    setIsSending(false);
    if (!isAccepted) dispatch(msg ? setError(msg) : showGenericError());
    else if (approval === 1) onApprovePress();
    else onDeclinePress();
  };

  return (
    <View style={styles.place}>
      <View style={styles.card}>
        <Picture source={images.Popup_yellow_design} contentFit="fill" style={styles.decoration} />
        <Picture
          source={{ uri: data.photo_url }}
          fallback={images.UserBlankCircle}
          contentFit="cover"
          style={styles.photo}
        />
        <CustomText numberOfLines={1} size={18} weight="SemiBold" color={colors.tagBlue} style={styles.name}>
          {data.employee_name}
        </CustomText>
        <CustomText size={14} weight="SemiBold" color={colors.darkBlue} style={styles.question}>
          {data.body}
        </CustomText>
        <View style={styles.buttons}>
          <Touch activeOpacity={1} style={[styles.button, styles.yes]} onPress={() => sfaApprove(1)}>
            <Picture source={images.ApproveImage} size={widthPixels(16)} />
            <CustomText size={14} weight="SemiBold" color={colors.white}>
              Yes
            </CustomText>
          </Touch>
          <Touch activeOpacity={1} style={[styles.button, styles.no]} onPress={() => sfaApprove(0)}>
            <Picture source={images.DeclineImage} size={widthPixels(16)} />
            <CustomText size={14} weight="SemiBold" color={tones.declineText}>
              No
            </CustomText>
          </Touch>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'flex-end', paddingBottom: heightPixels(30) },
  card: {
    width: widthPixels(320),
    minHeight: heightPixels(250),
    alignItems: 'center',
    padding: widthPixels(21),
    overflow: 'hidden',
    borderRadius: widthPixels(24),
    backgroundColor: colors.white,
    ...raised(),
  },
  decoration: { position: 'absolute', top: 0, left: 0, width: widthPixels(352), height: widthPixels(187) },
  photo: { width: widthPixels(88), height: widthPixels(88), borderRadius: widthPixels(44) },
  name: { width: widthPixels(140), marginTop: heightPixels(10), textAlign: 'center' },
  question: { marginTop: heightPixels(40), textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: widthPixels(25), marginTop: heightPixels(20) },
  button: {
    flexDirection: 'row',
    width: widthPixels(130),
    height: heightPixels(40),
    alignItems: 'center',
    justifyContent: 'center',
    gap: widthPixels(8),
    borderWidth: 1,
    borderRadius: 8,
  },
  yes: { borderColor: tones.approveEdge, backgroundColor: tones.approve },
  no: { borderColor: tones.declineEdge, backgroundColor: tones.decline },
});
