import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, Pressable, StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import { useInsets } from '@/hooks/useInsets';
import { colors } from '@/theme/colors';
import { heightPixels, screenWidth, widthPixels } from '@/theme/scaling';
import { CustomScrollView } from '../base/containers';
import { Heading } from '../base/Heading';
import { BackButton } from '../buttons/BackButton';
import { AppModal } from './AppModal';

interface SidePanelProps {
  title: string;
  /** Called once the panel has slid out. */
  onClose: () => void;
  children: ReactNode;
}

const width = screenWidth * 0.85;

/** Slides in from the left over the dimmed screen. */
export function SidePanel({ title, onClose, children }: SidePanelProps) {
  const insets = useInsets();
  const paddingTop = Math.max(insets.top + heightPixels(12), heightPixels(Platform.OS === 'ios' ? 60 : 40));
  const paddingBottom = insets.bottom + heightPixels(30);
  const [progress] = useState(() => new Animated.Value(0));
  const slideOut = () =>
    Animated.timing(progress, { toValue: 0, duration: 250, useNativeDriver: Platform.OS !== 'web' }).start(
      ({ finished }) => finished && onClose(),
    );

  useEffect(() => {
    // Not with the native driver: touches would still be measured against the panel's place off screen.
    const slideIn = Animated.timing(progress, { toValue: 1, duration: 600, useNativeDriver: false });
    slideIn.start();
    return () => slideIn.stop();
  }, [progress]);

  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-screenWidth, 0] });

  return (
    <AppModal label={title} onRequestClose={slideOut}>
      <Animated.View style={[styles.backdrop, { opacity: progress }]}>
        <Pressable accessible={false} focusable={false} style={styles.fill} onPress={slideOut} />
      </Animated.View>
      <Animated.View style={[styles.panel, { paddingTop, transform: [{ translateX }] }]}>
        <CustomScrollView
          contentContainerStyle={[styles.content, { paddingBottom }]}
          showsVerticalScrollIndicator={false}
        >
          <View style={styles.titleRow}>
            <BackButton source={images.backArrow} size={widthPixels(24)} onPress={slideOut} />
            <Heading size={18}>{title}</Heading>
          </View>
          {children}
        </CustomScrollView>
      </Animated.View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: `${colors.black}4d` },
  panel: { width, height: '100%', backgroundColor: colors.white },
  content: { paddingHorizontal: widthPixels(16) },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(12) },
});
