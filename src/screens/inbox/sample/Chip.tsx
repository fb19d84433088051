import { StyleSheet } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Touch, type TouchProps } from '@/components/base/Touch';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';

const looks = {
  plain: { text: colors.black, borderColor: colors.black, backgroundColor: colors.white },
  chosen: { text: colors.white, borderColor: colors.tagOrange, backgroundColor: colors.tagOrange },
  reply: { text: colors.tagOrange, borderColor: colors.transparent, backgroundColor: colors.backGroundOrange },
};

interface ChipProps extends TouchProps {
  title: string;
  look?: keyof typeof looks;
}

export function Chip({ title, look = 'plain', ...rest }: ChipProps) {
  const { text, ...paint } = looks[look];
  return (
    <Touch {...rest} style={[styles.chip, paint]}>
      <CustomText size={12} weight="Regular" color={text}>
        {title}
      </CustomText>
    </Touch>
  );
}

const styles = StyleSheet.create({
  chip: {
    justifyContent: 'center',
    height: heightPixels(32),
    paddingHorizontal: widthPixels(12),
    borderWidth: 1,
    borderRadius: heightPixels(16),
  },
});
