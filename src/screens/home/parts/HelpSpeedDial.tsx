import { useState } from 'react';
import { Animated, Easing, Pressable } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { type ImageKey, images } from '@/constants/images';
import { settings } from '@/constants/settings';
import { open, type Target, targets } from '@/navigation';
import { deviceBrand } from '@/platform/device';
import { openUrl } from '@/platform/otherApps';
import { HelpDesk } from '@/resources/HelpDesk';
import { commonLayouts } from '@/theme/scaling';
import { HomeScreenstyles as styles } from '../styles';

export interface HelpMenuItem {
  icon: ImageKey;
  label: string;
  screen: Target | (() => void);
}

const openOutside = (url: string, failure: string) => () => {
  openUrl(url).catch(() => console.log(failure));
};

const support: HelpMenuItem[] = [
  { icon: 'NewReportIssueIcon', label: 'Report an Issue', screen: targets.assistance },
  {
    icon: 'NewGmailIcon',
    label: 'Get in Touch',
    screen: openOutside(`mailto:${settings.careEmail}`, 'Error opening mail client'),
  },
  {
    icon: 'NewCallIcon',
    label: 'Call Now',
    screen: openOutside(`tel:${settings.carePhone}`, 'Error opening dialer'),
  },
];

/** From the bottom up. */
export const helpItems: Record<'buyer' | 'seller', HelpMenuItem[]> = {
  buyer: support,
  seller: [{ icon: 'NewBookAppointIcon', label: 'Book an appointment', screen: targets.bookAppointment }, ...support],
};

const step = 55;

const defaultBottom = deviceBrand.toLowerCase() === 'motorola' ? 90 : 70;
// The tab bar is taller on wide phones.
const minBottom = commonLayouts.tabBarHeight + 5;

/** The floating "Need Help" button and its speed dial. */
export function HelpSpeedDial({ items, bottom = defaultBottom }: { items: HelpMenuItem[]; bottom?: number }) {
  const [isOpen, setIsOpen] = useState(false);
  const [progress] = useState(() => new Animated.Value(0));

  const toggleMenu = () => {
    setIsOpen(!isOpen);
    if (isOpen) return progress.setValue(0);
    Animated.timing(progress, {
      toValue: 1,
      duration: 500,
      easing: Easing.out(Easing.exp),
      useNativeDriver: false,
    }).start();
  };

  const handleNavigate = ({ screen }: HelpMenuItem) => {
    toggleMenu();
    if (typeof screen === 'function') screen();
    else open(screen);
  };

  const rows: HelpMenuItem[] = [{ icon: 'NewCrossIcon', label: '', screen: () => {} }, ...items];

  return (
    <>
      <Touch aria-expanded={isOpen} style={[styles.fab, { bottom: Math.max(bottom, minBottom) }]} onPress={toggleMenu}>
        <HelpDesk size={30} />
        <CustomText style={styles.fabText}>Need Help</CustomText>
      </Touch>
      {isOpen && (
        <Animated.View style={[styles.overlayNew, { opacity: progress }]}>
          <Pressable aria-hidden style={styles.container} onPress={toggleMenu} />
        </Animated.View>
      )}
      {isOpen &&
        rows.map((item, index) => (
          <Animated.View
            key={item.icon}
            style={[
              styles.actionButton,
              { opacity: progress, transform: [{ translateY: Animated.multiply(progress, -index * step) }] },
            ]}
          >
            <Touch
              label={item.label || 'Close'}
              hitSlop={4}
              style={styles.actionRow}
              onPress={() => handleNavigate(item)}
            >
              <CustomText style={styles.labelnew}>{item.label}</CustomText>
              <Picture source={images[item.icon]} style={styles.subButton} />
            </Touch>
          </Animated.View>
        ))}
    </>
  );
}
