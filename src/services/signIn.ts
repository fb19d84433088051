import { storeData } from '@/utils/storage';
import { authServices, type ProfileRecord, type SignIn, type SignInTokenRecord } from './auth';
import { type ApiEnvelope, hasFailed, isRefused, isSuccess, isYes } from './envelope';

/** Writes both at once, so that a sign-out can't come in between. */
export const storeTokens = ({ access_token, refresh_token }: SignInTokenRecord) =>
  Promise.all([storeData('@access_token', access_token), storeData('@refresh_token', refresh_token)]);

/** Asks again while the service fails: nearly every screen needs the profile. */
export async function readProfile(isFinal: (answer: ApiEnvelope) => boolean = () => false) {
  for (const pause of [1000, 3000]) {
    const answer = await authServices.getProfileData();
    if (!answer || isSuccess(answer) || isRefused(answer) || isFinal(answer)) return answer;
    await new Promise(resolve => setTimeout(resolve, pause));
  }
  return authServices.getProfileData();
}

/** How a sign-in ended. Nothing is set when no answer came. */
export interface SignInResult {
  /** The account is new and has no profile yet. */
  isNew?: boolean;
  profile?: ProfileRecord;
  /** The profile can be read once the tokens are renewed. */
  isRefused?: boolean;
  error?: string;
}

/**
 * Keeps the tokens of an accepted check, then reads the profile with them: `signInWith(authServices.verifyOtp(…))`.
 * `onRepeat` hears that the profile has to be asked for again.
 */
export async function signInWith(check: SignIn, onRepeat?: () => void): Promise<SignInResult> {
  const answer = await check;
  if (!isSuccess(answer)) return { error: answer?.msg };
  if (!answer.data?.access_token) return {};
  await storeTokens(answer.data);
  if (isYes(answer.data.is_new_regis)) {
    await storeData('@isRegis', true);
    return { isNew: true };
  }
  const profile = await readProfile(failure => {
    if (hasFailed(failure)) return true;
    onRepeat?.();
    return false;
  });
  if (isRefused(profile)) return { isRefused: true };
  if (!isSuccess(profile)) return { error: profile?.msg };
  if (!profile.data?.userid) return {};
  await storeData('@isLogin', true);
  return { profile: profile.data };
}
