import { useState } from 'react';
import { Animated, Easing, Pressable } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import { IconButton } from '@/components/buttons/IconButton';
import { type ImageKey, images } from '@/constants/images';
import { settings } from '@/constants/settings';
import { open, type Target, targets } from '@/navigation';
import { deviceBrand } from '@/platform/device';
import { openUrl } from '@/platform/otherApps';
import { HelpDesk } from '@/resources/HelpDesk';
import { commonLayouts, widthPixels } from '@/theme/scaling';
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
  seller: [
    {
      icon: 'NewBookAppointIcon',
      label: 'Book an appointment',
      screen: { navigator: 'OtherStackNavigations', screen: 'BookAnAppointmentScreen' },
    },
    ...support,
  ],
};

const step = 55;

/** The button "Need Help" over a home, and the entries that rise from it. */
export function HelpMenu({ items }: { items: HelpMenuItem[] }) {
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
      <Touch aria-expanded={isOpen} style={[styles.fab, { bottom }]} onPress={toggleMenu}>
        <HelpDesk size={30} />
        <CustomText style={styles.fabText}>Need Help</CustomText>
      </Touch>
      {isOpen && (
        <Animated.View style={[styles.overlayNew, { opacity: progress }]}>
          <Pressable aria-hidden style={styles.fill} onPress={toggleMenu} />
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
            <CustomText aria-hidden style={styles.labelnew}>
              {item.label}
            </CustomText>
            <IconButton
              label={item.label || 'Close'}
              source={images[item.icon]}
              size={widthPixels(40)}
              style={styles.subButton}
              onPress={() => handleNavigate(item)}
            />
          </Animated.View>
        ))}
    </>
  );
}

// On wide phones the bar of tabs is higher.
const bottom = Math.max(deviceBrand.toLowerCase() === 'motorola' ? 90 : 70, commonLayouts.tabBarHeight + 5);
