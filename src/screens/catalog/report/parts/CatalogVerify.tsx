import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import type { Stage } from '../stages';

/** The stages as a compact row of marks. */
export const CatalogVerify = ({ stages }: { stages: Stage[] }) => (
  <View style={styles.row}>
    <Picture source={images.CatalogLine} contentFit="fill" style={styles.line} />
    {stages.map(stage => (
      <CatalogDoneMarkedItem key={stage.name} stage={stage} />
    ))}
  </View>
);

const CatalogDoneMarkedItem = ({ stage: { name, isCompleted } }: { stage: Stage }) => (
  <View style={styles.item}>
    <View style={styles.mark}>
      <Picture
        source={isCompleted ? images.CatalogCircleImage : images.GreyOval}
        size={isCompleted ? markSize : widthPixels(5)}
      />
    </View>
    <CustomText size={8} weight="Regular" color={colors.darkBlue}>
      {name}
    </CustomText>
  </View>
);

const markSize = widthPixels(21);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  line: { position: 'absolute', top: markSize / 2 - 1, left: widthPixels(15), width: widthPixels(302), height: 2 },
  item: { alignItems: 'center', gap: heightPixels(4), minWidth: markSize },
  mark: { height: markSize, justifyContent: 'center' },
});
