import Rocket from 'lucide-react-native/icons/rocket';
import { StyleSheet, View } from 'react-native';

import { useInsets } from '@/hooks/useInsets';
import { endlessMotion } from '@/platform/endlessMotion';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { CustomText } from '../base/CustomText';
import { Touch } from '../base/Touch';
import { AppModal } from './AppModal';

interface UpdateAppComponentProps {
  visible?: boolean;
  /** "Cancel" and the back key. */
  onClose?: () => void;
  onUpdate?: () => void;
  isForceUpdate?: boolean;
}

const heading = 'We have a new update!';
const text =
  'We are excited to introduce the latest update for orvanta.This release brings several new features, improvements, and bug fixes to enhance your experience';

export function UpdateAppComponent({ visible, onClose, onUpdate, isForceUpdate }: UpdateAppComponentProps) {
  const { bottom } = useInsets();
  if (!visible) return null;
  return (
    <AppModal animationType="slide" onRequestClose={onClose}>
      <View style={styles.backdrop}>
        <View style={[styles.sheet, { paddingBottom: 20 + bottom }]}>
          <FlyingRocket />
          <CustomText role="heading" size={14} weight="SemiBold" color={colors.white} style={styles.title}>
            {heading}
          </CustomText>
          <CustomText size={12} weight="Medium" color={colors.white} style={styles.text}>
            {text}
          </CustomText>
          <View style={styles.line} />
          <View style={styles.buttons}>
            {!isForceUpdate && <Action title="Cancel" onPress={onClose} />}
            <Action title="Update App" onPress={onUpdate} />
          </View>
        </View>
      </View>
    </AppModal>
  );
}

const Action = ({ title, onPress }: { title: string; onPress?: () => void }) => (
  <Touch activeOpacity={1} style={styles.action} onPress={onPress}>
    <CustomText size={14} weight="Bold" color={tones.updateAction}>
      {title}
    </CustomText>
  </Touch>
);

const Flying = endlessMotion({
  property: 'translateY',
  from: 4,
  steps: [
    [-4, 900],
    [4, 900],
  ],
  isEased: true,
});

const FlyingRocket = () => (
  <View aria-hidden style={styles.badge}>
    <Flying>
      <Rocket size={widthPixels(38)} strokeWidth={1.6} color={colors.white} />
    </Flying>
  </View>
);

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: `${colors.black}4d` },
  sheet: { paddingTop: 50, backgroundColor: tones.updateSheet },
  badge: {
    position: 'absolute',
    top: -widthPixels(40),
    alignSelf: 'center',
    width: widthPixels(80),
    height: widthPixels(80),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 4,
    borderColor: tones.updateSheet,
    borderRadius: widthPixels(40),
    backgroundColor: tones.updateAction,
  },
  title: { textAlign: 'center' },
  text: { marginTop: heightPixels(10), marginHorizontal: commonLayouts.sideMargin, textAlign: 'center' },
  line: { height: 1, marginTop: heightPixels(10), backgroundColor: colors.black },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly' },
  action: { minWidth: 88, minHeight: 44, alignItems: 'center', justifyContent: 'center', marginTop: heightPixels(10) },
});
