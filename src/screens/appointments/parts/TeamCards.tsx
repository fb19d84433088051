import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import type { ManagerDetailRecord } from '@/services/appointment';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { AppointmentTeams, type Team } from '../constants';

interface TeamCardsProps {
  /** Takes the place of the support team on its card. */
  manager?: ManagerDetailRecord;
  selected: Team;
  onSelect: (team: Team) => void;
}

export function TeamCards({ manager, selected, onSelect }: TeamCardsProps) {
  const cards = [
    { team: AppointmentTeams.CustomerSupportTeam, image: images.CustomerSupportImage, person: manager },
    { team: AppointmentTeams.SalesTeam, image: images.SalesTeamImage },
  ];

  return (
    <View role="radiogroup" style={styles.cards}>
      {cards.map(({ team, image, person }) => (
        <Touch
          key={team}
          role="radio"
          aria-checked={team === selected}
          style={[styles.card, team === selected && styles.selected]}
          onPress={() => onSelect(team)}
        >
          <Picture source={{ uri: person?.am_Image }} fallback={image} style={[styles.image, person && styles.round]} />
          <CustomText size={14} weight="Medium" numberOfLines={person ? 1 : 2} style={styles.name}>
            {person?.am_name || team}
          </CustomText>
          {!!person?.designation && (
            <CustomText size={12} weight="Regular" color={colors.cyanBlue} numberOfLines={1}>
              {person.designation}
            </CustomText>
          )}
        </Touch>
      ))}
    </View>
  );
}

export const FreeUserBanner = () => (
  <View style={styles.banner}>
    <View style={styles.band}>
      <Picture source={images.FreeBuyerImage} style={styles.bannerImage} />
    </View>
    <CustomText size={14} weight="Regular" style={[styles.name, styles.bannerText]}>
      Book an appointment to contact us if you need any further information
    </CustomText>
  </View>
);

const imageSize = heightPixels(96);

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: commonLayouts.sideMargin },
  card: {
    width: widthPixels(158),
    height: heightPixels(182),
    alignItems: 'center',
    paddingTop: heightPixels(16),
    paddingHorizontal: widthPixels(8),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderGrey,
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors.lightNessBlue, backgroundColor: tones.centreButton },
  image: { width: imageSize, height: imageSize, marginBottom: heightPixels(12) },
  round: { borderRadius: imageSize / 2 },
  name: { textAlign: 'center', color: colors.darkBlue },
  banner: {
    marginHorizontal: commonLayouts.sideMargin,
    borderRadius: 8,
    backgroundColor: colors.white,
    boxShadow: `0 1px 4px ${colors.black}26`,
  },
  band: {
    alignItems: 'center',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: `${colors.pinkRed}1a`,
  },
  bannerImage: { width: widthPixels(160), height: heightPixels(110) },
  bannerText: { padding: widthPixels(14) },
});
