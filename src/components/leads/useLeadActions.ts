import { open } from '@/navigation';
import { leadChat } from '@/navigation/targets';
import type { BuyLeadListItem } from '@/services/buyLead';
import { alertNoWhatsapp, openWhatsapp } from '@/utils/handOff';
import { useLeadAccess } from './useLeadAccess';

interface LeadActionsOptions {
  /** Logs the plan prompt's buttons under this screen name. */
  screenTag?: string;
  /** Called when a chat needs the access check first. */
  onChatCheck?: () => void;
}

/** A listed lead, or a conversation that may be about one. */
type LeadRef = Partial<Pick<BuyLeadListItem, 'lead_id' | 'contacted_sender_id' | 'name'>>;

/** The two ways to respond to a listed lead, each behind the access check. */
export function useLeadActions({ screenTag, onChatCheck }: LeadActionsOptions = {}) {
  const { checkBuylead, isPending, closeBuyLeadModal } = useLeadAccess({ screenTag });

  const chat = async ({ lead_id, contacted_sender_id, name }: LeadRef) => {
    if (lead_id && contacted_sender_id) return open(leadChat(lead_id, contacted_sender_id, name));
    onChatCheck?.();
    if ((await checkBuylead(lead_id)) === 'purchased' && lead_id) open(leadChat(lead_id, null));
  };

  const reply = async ({ lead_id, whatsapp_number, whatsapp_message }: BuyLeadListItem) => {
    if (!whatsapp_number) return alertNoWhatsapp('seller');
    if ((await checkBuylead(lead_id, true)) === 'purchased' && lead_id) openWhatsapp(whatsapp_number, whatsapp_message);
  };

  return {
    onLeadPress: (lead: LeadRef) => void chat(lead),
    onWhatappReply: (lead: BuyLeadListItem) => void reply(lead),
    isPending,
    closeBuyLeadModal,
  };
}
