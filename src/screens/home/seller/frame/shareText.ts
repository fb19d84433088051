import type { ProfileRecord } from '@/services/auth';

export const profileWording = {
  intro: 'Discover my business profile to learn more about our products and services.',
  links: '📋 View my profile : ',
  closing: 'Let’s connect!',
};

export type ShareWording = typeof profileWording;

export const catalogWording: ShareWording = {
  intro: 'Check out my catalog to explore a wide range of products.',
  links: '📋 View our catalog : ',
  closing: 'Feel free to reach out for any inquiries or orders!',
};

type Profile = Pick<ProfileRecord, 'co_name' | 'city' | 'default_mobile' | 'url'> | null;

export const storeUrls = (profile: Profile) => (profile?.url ?? []).flatMap(({ url }) => url?.trim() || []);

export const shareText = ({ intro, links, closing }: ShareWording, profile: Profile) =>
  [
    'Hi Buyer,',
    intro,
    `🏢 Company name : ${profile?.co_name ?? ''}`,
    `📍 Location : ${profile?.city ?? ''}`,
    `${links}\n${storeUrls(profile).join('\n')}`,
    `☎️ Call us at : ${profile?.default_mobile ?? ''}`,
    closing,
  ].join('\n\n');
