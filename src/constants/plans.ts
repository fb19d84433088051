import type { ImageKey } from './images';

export interface PlanOption {
  /** The product id of the lead package. */
  _id: number;
  planName: string;
  planMonth: string;
  /** The price in whole rupees. */
  planRupess: string;
  /** The list price, shown struck through. */
  planOff: string;
  planDiscount?: string;
  planBuyLead: string;
  purchesdYear: string;
  autoAlertText?: string;
  autoAlertImage?: ImageKey;
  bestSellingLogo?: ImageKey;
  proposalId: string;
}

export const plans: PlanOption[] = [
  {
    _id: 334,
    planName: 'BASIC',
    planMonth: '1 Year',
    planRupess: '199',
    planOff: '₹500',
    planBuyLead: '2 Buy Trade Leads',
    purchesdYear: '530 Purchased this year',
    proposalId: '99',
  },
  {
    _id: 334,
    planName: 'KASTIR',
    planMonth: '1 Year',
    planRupess: '499',
    planOff: '₹1250',
    planDiscount: '20% Off',
    planBuyLead: '5 Buy Trade Leads',
    purchesdYear: '195 Purchased this year',
    proposalId: '100',
  },
  {
    _id: 334,
    planName: 'MIRELT',
    planMonth: '1 Year',
    planRupess: '999',
    planOff: '₹3000',
    planDiscount: '33.33% Off',
    planBuyLead: '12 Buy Trade Leads',
    purchesdYear: '790 Purchased this year',
    autoAlertText: 'Auto Buy Trade Leads Alerts',
    autoAlertImage: 'Alert',
    bestSellingLogo: 'BestSelling',
    proposalId: '101',
  },
  {
    _id: 334,
    planName: 'ZOBRANE',
    planMonth: '1 Years',
    planRupess: '3999',
    planOff: '₹15000',
    planDiscount: '36.01% Off',
    planBuyLead: '60 Buy Trade Leads',
    purchesdYear: '264 Purchased this year',
    bestSellingLogo: 'RecondedLogo',
    proposalId: '102',
  },
];
