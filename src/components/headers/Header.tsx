import type { StyleProp, ViewStyle } from 'react-native';

import { images } from '@/constants/images';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { base64Image, capitalize } from '@/utils/text';
import { CustomText } from '../base/CustomText';
import { Line } from '../base/Line';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { View } from '../base/View';
import { BackButton } from '../buttons/BackButton';
import { headerActions, type HeaderActions } from './Header.actions';
import { HeaderstaticNumber as numbers, Headerstyles as styles } from './Header.styles';

export interface HeaderProps extends HeaderActions {
  title?: string;
  /** 1 by default. */
  titleLines?: number;
  subtitle?: string;
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Over dark artwork: transparent, with a white title and arrow and no line. */
  isOverArtwork?: boolean;
  /** Without it, the user's avatar replaces the back button. */
  onBackPress?: () => void;
  onAvatarPress?: () => void;
  onHomeTabSearchPress?: () => void;
}

export function Header(props: HeaderProps) {
  const { title, subtitle, containerStyle, onBackPress, onAvatarPress, isHomeTab, isOverArtwork } = props;
  const backgroundColor = props.backgroundColor || (isOverArtwork ? colors.transparent : colors.white);
  const tint = isOverArtwork ? colors.white : undefined;

  return (
    <View style={styles.whole}>
      <View style={[styles.container, { backgroundColor }, containerStyle]}>
        {onBackPress ? (
          <BackButton size={numbers.backArrowSize} tintColor={tint} onPress={onBackPress} />
        ) : (
          <Avatar onPress={onAvatarPress} />
        )}
        <View style={styles.titleContainer}>
          {!!title && (
            <CustomText
              role="heading"
              numberOfLines={props.titleLines ?? 1}
              style={[styles.titleStyle, isHomeTab && styles.homeTitle, tint && { color: tint }]}
            >
              {title === 'Manage MOQs' ? title : capitalize(title)}
            </CustomText>
          )}
          {!!subtitle && <CustomText style={styles.subtitle}>{subtitle}</CustomText>}
        </View>
        {headerActions.map(
          ({ on, label, style, content }) =>
            props[on] && (
              <Touch
                key={on}
                label={label}
                hitSlop={numbers.iconGap / 2}
                style={style ?? styles.headerOptionContainer}
                onPress={props[on]}
              >
                {content(props)}
              </Touch>
            ),
        )}
      </View>
      {isHomeTab ? <HomeSearch onPress={props.onHomeTabSearchPress} /> : !isOverArtwork && <Line />}
    </View>
  );
}

function Avatar({ onPress }: { onPress?: () => void }) {
  const photo = useAppSelector(state => state.authReducer.profileData?.user_image);

  return (
    <Touch label="Profile" style={styles.avatarContainer} onPress={onPress}>
      <Picture source={base64Image(photo)} fallback={images.UserBlankCircle} style={styles.userImageStyle} />
    </Touch>
  );
}

const HomeSearch = ({ onPress }: { onPress?: () => void }) => (
  <View style={styles.searchInputView}>
    <Touch style={styles.searchPlaceholderContainer} onPress={onPress}>
      <Picture source={images.NewSearch} style={styles.magGlass} />
      <CustomText numberOfLines={1} style={styles.placeholderText}>
        Search Products & Suppliers
      </CustomText>
      <View style={styles.separator} />
      <Picture source={images.BoldMic} style={styles.mic} />
    </Touch>
  </View>
);
