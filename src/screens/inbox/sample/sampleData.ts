import { images } from '@/constants/images';

const numbered = <Row extends object>(rows: Row[]) => rows.map((row, index) => ({ _id: String(index + 1), ...row }));

export const sampleCards = Array.from({ length: 8 }, () => ({
  reciveInquiryImage: undefined,
  reciveInquiryDescription: 'Photoframe for interior decoration',
  reciveInquiryUnderChat: ' 2 Unread chats',
  reciveInquiryDays: '2 days ago',
  reciveInquiryNumber: '4 Inquiries',
}));

export const sampleRows = numbered(
  Array.from({ length: 5 }, () => ({
    productImage: images.MsgListImage,
    userName: 'Rohan Malhotra',
    location: 'Jaipur, India',
    productTitle: 'Galvanised Steel Pipes',
    productSubTitle: 'I am interested in your product and wou',
    productCount: '2',
    productDate: '14-10',
  })),
);

export const tabs = numbered(['All', 'BuyLeads', 'Calls', 'Orders'].map(msgType => ({ msgType })));

export const categories = numbered([
  { msgType: 'Location', msgImage: images.MsgLocation },
  { msgType: 'Order Value', msgImage: images.MsgOrder },
  { msgType: 'Unread', msgImage: images.MsgRead },
  { msgType: 'More', msgImage: images.MsgFilter },
]);

export const places = [
  { name: 'All', image: images.AllImage },
  { name: 'My City', image: images.MyCities },
  { name: 'Domestic', image: images.Domestic },
  { name: 'Foreign', image: images.Foreign },
];

export const cities = numbered(
  ['Delhi', 'New Delhi', 'Mumbai', 'Patna', 'Vishakhapatanm', 'Ahmedabad', 'Hyderabad', 'Vishakhapatanm', 'India'].map(
    citiType => ({ citiType }),
  ),
);

export const orderValues = numbered(
  ['Above 10,000', 'Above 50,000', 'Above 1 Lakh', 'Above 10 Lakh', 'Above 50 Lakh'].map(orderValue => ({
    orderValue,
  })),
);

export const leadTypes = numbered(['Bulk', 'Business', 'Quantity'].map(orderValue => ({ orderValue })));

const [shareLink, askForTime] = ['Share catalog link', 'Ask for time to talk'];
export const quickReplies = numbered(
  [shareLink, askForTime, shareLink, askForTime, askForTime].map(replyname => ({ replyname })),
);

const options = (...names: string[]) => numbered(names.map(name => ({ name })));
export const dateKinds = options('Lead Date', 'Activity Date');
export const labels = options('Contacted', 'Less Quantity', 'Less Quantity', 'Less Quantity');
export const businessTypes = options('Manufacturer', 'Supplier', 'Exporter', 'Trader');
