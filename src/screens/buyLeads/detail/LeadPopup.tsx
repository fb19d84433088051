import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { Heading } from '@/components/base/Heading';
import { IconButton } from '@/components/buttons/IconButton';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { LeadText } from '../parts/LeadText';

interface LeadPopupProps {
  onCrossPress: () => void;
  children?: ReactNode;
}

/** A popup card with a close icon. It scrolls when the keyboard leaves too little room. */
export function LeadPopup({ onCrossPress, children }: LeadPopupProps) {
  return (
    <View style={styles.card}>
      <IconButton label="Close" size={20} style={styles.close} onPress={onCrossPress}>
        <X size={20} color={colors.darkBlue} />
      </IconButton>
      <CustomScrollView contentContainerStyle={styles.content}>{children}</CustomScrollView>
    </View>
  );
}

interface ThanksProps extends LeadPopupProps {
  image: ReactNode;
  text: string;
}

export const ThanksPopup = ({ onCrossPress, image, text, children }: ThanksProps) => (
  <LeadPopup onCrossPress={onCrossPress}>
    <View style={styles.thanks}>
      {image}
      <Heading size={20}>Thank You!</Heading>
      <LeadText size={14} style={styles.centred}>
        {text}
      </LeadText>
    </View>
    {children}
  </LeadPopup>
);

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    width: widthPixels(328),
    marginVertical: heightPixels(40),
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  close: { alignSelf: 'flex-end', marginTop: widthPixels(12), marginRight: widthPixels(12) },
  content: { gap: heightPixels(12), paddingHorizontal: widthPixels(18), paddingBottom: widthPixels(20) },
  thanks: { alignItems: 'center', gap: heightPixels(10), marginBottom: heightPixels(8) },
  centred: { textAlign: 'center' },
});
