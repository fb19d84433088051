import { chatInquirystyles } from '../styles/ChatInquiry';
import { BlueGradient, Markup } from './Bubble';

export const FullRequirementWithinChat = ({ message }: { message?: string }) =>
  !!message && (
    <BlueGradient style={chatInquirystyles.requirementCard}>
      <Markup text={message} isOnBlue />
    </BlueGradient>
  );
