import { useState } from 'react';
import { View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Touch } from '@/components/base/Touch';
import { HeaderWithSearchandFilter } from '@/components/inbox/HeaderWithSearchandFilter';
import { open, targets } from '@/navigation';
import { colors } from '@/theme/colors';
import { ReciveEnquierystaticNumber as numbers, ReciveEnquierystyles as styles } from '../styles';
import { sampleCards } from './sampleData';

/** A mock-up of inquiries grouped by product. */
export function ReciveEnquieryScreen() {
  const [search, setSearch] = useState('');
  return (
    <ScreenFrame>
      <View>
        <HeaderWithSearchandFilter headerName="Message" searchMethod={search} setSearchValue={setSearch} />
        <Touch label="My Products" style={styles.headerButton} onPress={() => open(targets.myProducts)} />
      </View>
      <ReciverInquieryService onPress={() => open(targets.receivedInquiries)} />
    </ScreenFrame>
  );
}

const ReciverInquieryService = ({ onPress }: { onPress: () => void }) => (
  <CustomScrollView>
    {sampleCards.map((card, index) => (
      <ReciverInquiery key={index} card={card} onPress={onPress} />
    ))}
  </CustomScrollView>
);

const ReciverInquiery = ({ card, onPress }: { card: (typeof sampleCards)[number]; onPress: () => void }) => (
  <Touch style={styles.card} onPress={onPress}>
    <Picture source={card.reciveInquiryImage} style={styles.picture} />
    <View style={styles.texts}>
      <View style={styles.row}>
        <CustomText
          size={14}
          weight="Medium"
          color={colors.darkBlue}
          numberOfLines={numbers.numberLineTwo}
          style={styles.description}
        >
          {card.reciveInquiryDescription}
        </CustomText>
        <CustomText size={10} weight="Regular" color={colors.lightGreen} style={styles.unread}>
          {card.reciveInquiryUnderChat}
        </CustomText>
      </View>
      <View style={styles.row}>
        <CustomText size={12} weight="SemiBold" color={colors.inputBorderColor}>
          {card.reciveInquiryNumber}
        </CustomText>
        <CustomText size={10} weight="Medium" color={colors.darkBlue}>
          {card.reciveInquiryDays}
        </CustomText>
      </View>
    </View>
  </Touch>
);
