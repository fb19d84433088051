import { productList, type Target, targets } from './targets';

interface LinkPlan {
  /** City filter for the search. */
  city?: string;
  target: Target;
}

/** Search links are positional: the second parameter is the query, the third the city. */
function searchPlan(link: string): LinkPlan | undefined {
  const [text, city] = link
    .split('&')
    .slice(1, 3)
    .map(pair => pair.split('=')[1]?.replaceAll('+', ' '));
  const isBroken = text === undefined || (link.split('&').length > 2 && city === undefined);
  return isBroken ? undefined : { city, target: productList(text) };
}

/** The first row with a substring found in the link wins. */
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

/** Resolves a launch link to its target. */
export function linkPlan(link: string | null): LinkPlan | undefined {
  const target = DeepLinkRouteTable.find(([texts]) => texts.some(text => link?.includes(text)))?.[1];
  return typeof target === 'function' ? target(link!) : target && { target };
}
