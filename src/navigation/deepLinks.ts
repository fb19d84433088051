import { productList, type Target, targets } from './targets';

interface LinkPlan {
  /** Narrows the search that is opened. */
  city?: string;
  target: Target;
}

/** Only the order of the pairs in a search link counts: the second holds the text, the third the city. */
function searchPlan(link: string): LinkPlan | undefined {
  const [text, city] = link
    .split('&')
    .slice(1, 3)
    .map(pair => pair.split('=')[1]?.replaceAll('+', ' '));
  const isBroken = text === undefined || (link.split('&').length > 2 && city === undefined);
  return isBroken ? undefined : { city, target: productList(text) };
}

/** The first row with a text that stands in the link counts. */
const DeepLinkRouteTable: [texts: string[], target: Target | typeof searchPlan][] = [
  [['myreq', 'my_req'], targets.myRequirements],
  [['RFQ', 'rfqform'], targets.postRequirement],
  [['search'], searchPlan],
  [['seller_profile'], targets.profile],
  [['buylead'], targets.buyLeads],
  [['inquiry'], targets.receivedInquiries],
  [['enquirySetting'], targets.inquirySettings],
  [['freetrial', 'addfeatureproduct'], targets.addProduct],
  [['product_list'], targets.myProducts],
];

/** What the link that started the app opens. */
export function linkPlan(link: string | null): LinkPlan | undefined {
  const target = DeepLinkRouteTable.find(([texts]) => texts.some(text => link?.includes(text)))?.[1];
  return typeof target === 'function' ? target(link!) : target && { target };
}
