import CaretRight from 'lucide-react-native/icons/chevron-right';
import { View } from 'react-native';

import { ScreenFrame } from '@/components/base/ScreenFrame';
import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Header } from '@/components/headers/Header';
import { colors } from '@/theme/colors';
import { HomeBuyerAddProductstyles as styles } from './styles';

const counters = ['Buy Trade Leads', 'Inquiries', 'My Products', 'Invoices', 'Amount due', 'Orders'];

const noop = () => {};

/** A static sample page that invites a new seller to add a product. No route leads to it. */
export const HomeBuyerAddProductScreen = () => (
  <ScreenFrame
    header={<Header title="Hi! Asha" onSearchPress={noop} onNotificationPress={noop} />}
    background={colors.creamColor}
  >
    <View style={styles.profile}>
      <View style={styles.row}>
        <CustomText weight="Regular" color={colors.darkBlue} style={styles.text}>
          Complete your profile and get more visibility
        </CustomText>
        <CaretRight size={14} color={colors.darkBlue} />
      </View>
      <CustomText weight="Regular" color={colors.darkBlue} style={styles.text}>
        Profile Completion 25%
      </CustomText>
    </View>
    <CustomScrollView>
      <View style={styles.counters}>
        {counters.map(title => (
          <View key={title} style={styles.counter}>
            <CustomText weight="Bold" color={colors.darkBlue} style={styles.count}>
              0
            </CustomText>
            <CustomText weight="Regular" color={colors.darkBlue} style={styles.text}>
              {title}
            </CustomText>
          </View>
        ))}
      </View>
      <View style={styles.panel}>
        <CustomText weight="SemiBold" color={colors.darkBlue} style={styles.heading}>
          Add Your First Product
        </CustomText>
        <View style={styles.label}>
          <CustomText weight="Medium" color={colors.darkBlue} style={styles.labelText}>
            ADD PRODUCT
          </CustomText>
        </View>
      </View>
    </CustomScrollView>
  </ScreenFrame>
);
