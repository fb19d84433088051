import { images } from '@/constants/images';
import {
  AboutUsCoreValueImage,
  AboutUsFocused,
  AboutUsIntegrity,
  AboutUsPortraitFirst,
  AboutUsPortraitSecond,
  AboutUsPortraitThird,
} from '@/resources/about';

// Sample content: the figures and the people are made up.

export const opening = {
  hashtag: '#TradeOn',
  tagline: 'Where business',
  accentWords: ['finds', 'business'],
  paragraphs: [
    'Orvanta is a marketplace for wholesale trade. Manufacturers, exporters and traders show what they make and stock, and buyers from every corner of the country find them, compare them and get in touch.',
    'Most of our members are small and family-run firms. We give them the reach of a large sales team, from a phone.',
  ],
};

export const figures = [
  { picture: images.AboutUsMessage, figure: '40 Mn+', caption: 'Inquiries per year' },
  { picture: images.AboutUsUser, figure: '8 Mn+', caption: 'Registered users' },
  { picture: images.AboutUsProduct, figure: '60,000+', caption: 'Product categories' },
  { picture: images.AboutUsRank, figure: 'Top 3', caption: 'Rank in our category' },
];

export const vision = {
  statement: 'Every good product should find its buyer, however small the workshop that makes it.',
  paragraphs: [
    'For too long, a firm could only sell as far as its owner could travel. We want an honest catalogue and a quick reply to count for more than an address in a big city.',
    'So we keep the tools simple, check who is trading, and measure ourselves by the deals that our members close.',
  ],
};

export const meetOurFaceData = [
  {
    _id: '1',
    profileName: 'Devraj Sample',
    profilePosition: 'Founder',
    profileAboutText:
      'Devraj began by printing a directory of the workshops in his home town and carrying it from one trade fair to the next. He still calls a few new sellers every week to hear what gets in their way.',
    Portrait: AboutUsPortraitFirst,
  },
  {
    _id: '2',
    profileName: 'Ishaan Example',
    profilePosition: 'Chief Executive',
    profileAboutText:
      'Ishaan ran a family export business before he joined us, and knows what a late reply costs. He leads the teams that bring buyers to the marketplace and help sellers to make the most of them.',
    Portrait: AboutUsPortraitSecond,
  },
  {
    _id: '3',
    profileName: 'Kiran Placeholder',
    profilePosition: 'Head of Product',
    profileAboutText:
      'Kiran took the marketplace from the desktop to the pocket. Every new feature has to pass the same test: can a busy owner use it with one hand, on the shop floor, on a slow connection?',
    Portrait: AboutUsPortraitThird,
  },
];

export const coreValues = [
  {
    Artwork: AboutUsCoreValueImage,
    title: 'Members First',
    text: 'We grow only when the businesses on our marketplace do. We listen to them before we build, and we stay with a problem until it is solved.',
  },
  {
    Artwork: AboutUsFocused,
    title: 'Focus',
    text: 'We do one thing: bring buyers and sellers together. Whatever doesn’t make that quicker, safer or cheaper can wait.',
  },
  {
    Artwork: AboutUsIntegrity,
    title: 'Integrity',
    text: 'Trade runs on trust. We say what a plan includes, mark what has been paid for, and own up when we get something wrong.',
  },
];

export const voices = [
  { picture: images.AboutUsVoiceSurgedImage, title: 'Helping small firms meet rising demand online' },
  { picture: images.AboutUsVoicePayment, title: 'Making payments between businesses simple' },
  { picture: images.AboutUsVoiceDefault, title: 'Protecting sellers from late and unpaid bills' },
  { picture: images.AboutUsVoiceForthImage, title: 'Taking local makers to buyers abroad' },
];
