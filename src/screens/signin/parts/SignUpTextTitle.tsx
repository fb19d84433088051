import { AuthTitle } from '@/components/auth/AuthFrame';

export const SignUpTextTitle = ({ isMobile }: { isMobile?: boolean }) => (
  <AuthTitle
    title="Sign In"
    text={`We will send one time password on this ${isMobile ? 'mobile number' : 'email id'}`}
  />
);
