import { StyleSheet, View } from 'react-native';

import { type ImageKey, images } from '@/constants/images';
import { repeatFailedLoads } from '@/hooks/useLoad';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';
import { Heading } from '../base/Heading';
import { Picture } from '../base/Picture';
import { CustomGradientButton } from '../buttons/CustomGradientButton';

type EmptyState = [image: ImageKey, title: string, message?: string];

/** Empty states by screen. */
const emptyStates = {
  ProductListingScreen: [
    'ErrorNewImage',
    'No Products/Supplier Found',
    'Sorry, we couldn’t find exactly what you were looking for.\n\nTry your search again with a more specific keyword.',
  ],
  ProductDetailsScreen: ['ErrorNewImage', 'No Products/Supplier Found'],
  MessageScreen: [
    'NoChatImage',
    'No Chat History Found',
    'Post your buy requirement to quickly start a chat with the seller ',
  ],
  BuyLeadScreen: [
    'NoBuyLeadImage',
    'No Buy Trade Leads Found',
    'It seems there is no buy trade leads in this category in last 30 days.',
  ],
  NewBuyLeadSearchScreen: [
    'NoBuyLeadImage',
    'No Buy Trade Leads Found',
    'Sorry, we couldn’t find exactly what you were looking for.Try your search again with a more specific keyword and location',
  ],
  AccountEnquireScreen: [
    'BuyRequirementImage',
    'No Buy Requirements Available',
    'It seems like you haven’t posted any buy requirement yet?Post your buy requirement now to start a conversation with the seller.',
  ],
  CallLogsScreen: [
    'CalllogImage',
    'No Call Logs Found',
    'Your call logs history is empty \n\nCall logs will appear on the screen once you make or receive a call',
  ],
  ContactBookScreen: [
    'ContactBookImage',
    'Your Contact List is Empty ',
    'Create your contact list by saving your call log numbers',
  ],
  ReciveEnquieryScreen: [
    'NoEnquieryReciveImage',
    'No Inquiries Received',
    'Add your product now to receive inquiries from potential buyers',
  ],
  MaskingInquiriesScreen: ['NoEnquieryReciveImage', 'No Results Found'],
  SuccessStoryScreen: ['NoEnquieryReciveImage', 'No Results Found'],
  ViewAllScreen: ['ErrorNewImage', 'No Products Found', 'Add your first product and make it visible to your buyers'],
  MyWishlistScreen: [
    'WhislistDataImage',
    '  Your Wishlist is Empty ',
    'Tap the ♥ on the product details page to start saving your favorite items.',
  ],
  PbrBySellerScreen: [
    'NoSellerImage',
    'No Match Found',
    "Sorry we couldn't find any supplier in your city for your product at the moment\n\n Try searching again with a different keyword or city",
  ],
  NotificationScreen: ['NotificationImage', 'No Notifications Found', 'Please check back later.'],
  MyProductScreen: [
    'NoProductImage',
    'No Products Found',
    'Add your first product and make it visible to your buyers.',
  ],
  MyProductCollectionScreen: [
    'NoCollectionImage',
    'No Collection/Products Found ',
    'Collections are a great way to organize your products.Add products to create your collections.',
  ],
  OrderhistoryScreen: ['NoCollectionImage', 'No Order History Found ', 'No Order History Found '],
  BookAnAppointmentScreen: ['NoAppointmentImage', 'No Slots Available', 'Please try again later.'],
  OrdersUnavailable: ['NoCollectionImage', 'Order history is not available.'],
  InvoicesUnavailable: ['NoCollectionImage', 'Invoices are not available.'],
  MyAppointmentScreen: [
    'NoAppointmentImage',
    'No Appointment Available',
    "you haven't booked any appointment yet? Book an Appointment now and start a conversation with the support team.",
  ],
  ManageMoqScreen: ['NoEnquieryReciveImage', 'No Products Found'],
  ProductListingSuplierScreen: [
    'NoSellerImage',
    'Supplier Not Found Nearby',
    "Sorry we couldn't find any supplier in your city for your product at the moment.Try searching again with a different keyword or city.",
  ],
  /** For a call that can't tell an HTTP error from no response. */
  Failed: ['ErrorNewImage', 'Something went wrong!'],
  NoConnection: ['NoInternetImage', 'Something went wrong!', 'Please check your internet connection and try again.'],
} satisfies Record<string, EmptyState>;

interface NoDataFoundProps {
  screenName: keyof typeof emptyStates;
  noDataButton?: { title?: string; onPress?: () => void };
  /** Without the top margin, for a block below other content. */
  compact?: boolean;
}

export function NoDataFoundComponent({ screenName, noDataButton, compact }: NoDataFoundProps) {
  const [image, title, message]: EmptyState = emptyStates[screenName];
  return (
    <View style={[styles.block, compact && styles.compact]}>
      <Picture source={images[image]} style={styles.picture} />
      <Heading size={20} style={styles.title}>
        {title}
      </Heading>
      <CustomText size={14} weight="Regular" color={colors.cyanBlue} style={styles.message}>
        {message}
      </CustomText>
      {!!noDataButton?.title && (
        <CustomGradientButton
          title={noDataButton.title}
          onPress={noDataButton.onPress}
          style={styles.button}
          textStyle={styles.buttonText}
        />
      )}
    </View>
  );
}

interface LoadFailedProps extends Pick<NoDataFoundProps, 'compact'> {
  screenName?: NoDataFoundProps['screenName'];
  onRetry: () => void;
}

/** Replaces the content of a load that failed. */
export function LoadFailed({ screenName = 'NoConnection', onRetry, compact }: LoadFailedProps) {
  const onPress = () => {
    onRetry();
    repeatFailedLoads();
  };
  return <NoDataFoundComponent screenName={screenName} compact={compact} noDataButton={{ title: 'Retry', onPress }} />;
}

const styles = StyleSheet.create({
  block: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: heightPixels(85),
    paddingVertical: widthPixels(20),
  },
  compact: { marginTop: 0 },
  picture: { width: widthPixels(171), height: heightPixels(154) },
  title: { marginTop: heightPixels(50), marginHorizontal: commonLayouts.sideMargin, textAlign: 'center' },
  message: {
    width: widthPixels(284),
    marginTop: heightPixels(21),
    marginHorizontal: commonLayouts.sideMargin,
    textAlign: 'center',
  },
  button: { width: 'auto', minWidth: widthPixels(156), marginTop: heightPixels(57) },
  buttonText: { letterSpacing: 0, paddingHorizontal: widthPixels(16) },
});
