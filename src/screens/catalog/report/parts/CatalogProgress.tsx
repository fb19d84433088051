import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Tag } from '@/components/base/Tag';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import { matterSheetCatalogUrl } from '@/services/endpoints';
import { colors } from '@/theme/colors';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { openBrowserWithLink } from '@/utils/handOff';
import type { Stage } from '../stages';

/** The stages as a timeline. */
export const CatalogProgress = ({ stages }: { stages: Stage[] }) => (
  <View>
    {stages.map((stage, index) => (
      <ProgressItem key={stage.name} stage={stage} statusPrevData={stages[index - 1]} />
    ))}
  </View>
);

function tagOf({ name, isCompleted }: Stage, previous?: Stage) {
  if (isCompleted) return { title: 'Completed', tagColor: colors.tagHexGreen };
  if (previous?.isCompleted) return { title: `${name} in Progress`, tagColor: colors.tagHexBlueColor };
  return { title: `${name} Pending`, tagColor: colors.tagOrange };
}

function ProgressItem({ stage, statusPrevData }: { stage: Stage; statusPrevData?: Stage }) {
  const { name, date, isCompleted } = stage;
  return (
    <View role="group" aria-label={name} style={styles.item}>
      {name !== 'Live' && (
        <View style={styles.connector}>
          <Svg width={2} height="100%">
            <Line x1={1} x2={1} y1={0} y2="100%" stroke={colors.inputBorderColor} strokeWidth={1} strokeDasharray="5" />
          </Svg>
        </View>
      )}
      <Picture source={isCompleted ? images.GreenOval : images.ProgressOval} size={dotSize} style={styles.dot} />
      <View style={styles.details}>
        <View style={styles.titleRow}>
          <CustomText size={14} weight="SemiBold" color={colors.darkBlue} style={styles.title}>
            {name === 'Invoice' ? 'Invoice Created' : name}
          </CustomText>
          {name === 'Matter Sheet' && <CreateLink isEnabled={isCompleted} />}
        </View>
        {!!date && (
          <CustomText size={12} weight="Regular" color={colors.cyanBlue}>
            {date}
          </CustomText>
        )}
        <Tag {...tagOf(stage, statusPrevData)} tagStyle={styles.tagText} tagContainerStyle={styles.tag} />
      </View>
    </View>
  );
}

const CreateLink = ({ isEnabled }: { isEnabled: boolean }) => (
  <Touch role="link" disabled={!isEnabled} hitSlop={12} onPress={() => void openBrowserWithLink(matterSheetCatalogUrl)}>
    <CustomText
      size={13}
      weight="Medium"
      color={isEnabled ? colors.tagHexBlueColor : colors.cyanBlue}
      style={styles.link}
    >
      Create
    </CustomText>
  </Touch>
);

const dotSize = widthPixels(12);
const titleHeight = scaledFont(22);
const dotTop = (titleHeight - dotSize) / 2;

const styles = StyleSheet.create({
  item: { flexDirection: 'row', gap: widthPixels(14), paddingBottom: heightPixels(24) },
  connector: { position: 'absolute', top: dotTop + dotSize, bottom: -dotTop, left: dotSize / 2 - 1 },
  dot: { marginTop: dotTop },
  details: { flex: 1, alignItems: 'flex-start' },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(12) },
  title: { lineHeight: titleHeight },
  link: { textDecorationLine: 'underline' },
  tag: { marginLeft: 0 },
  tagText: { fontSize: scaledFont(11), lineHeight: scaledFont(20) },
});
