import { genericError } from '@/constants/responses';
import { storeData } from '@/utils/storage';
import { authServices, type ProfileRecord, type SignIn, type SignInTokenRecord } from './auth';
import { type ApiEnvelope, hasFailed, isRefused, isSuccess, isYes } from './envelope';

/** Writes both at once, so that a sign-out can't come in between. */
export const storeTokens = ({ access_token, refresh_token }: SignInTokenRecord) =>
  Promise.all([storeData('@access_token', access_token), storeData('@refresh_token', refresh_token)]);

const dropTokens = () => Promise.all([storeData('@access_token', null), storeData('@refresh_token', null)]);

/** Retries while the service fails: nearly every screen needs the profile. */
export async function readProfile(isFinal: (response: ApiEnvelope) => boolean = () => false) {
  for (const pause of [1000, 3000]) {
    const response = await authServices.getProfileData();
    if (!response || isSuccess(response) || isRefused(response) || isFinal(response)) return response;
    await new Promise(resolve => setTimeout(resolve, pause));
  }
  return authServices.getProfileData();
}

interface SignInResult {
  /** The account is new and has no profile yet. */
  isNew?: boolean;
  profile?: ProfileRecord;
  /** The profile can be read once the tokens are refreshed. */
  isRefused?: boolean;
  /** The tokens are stored, but the service failed to send the profile. */
  isProfileMissing?: boolean;
  error?: string;
}

/** Turns accepted credentials into a session. The device counts as signed in only with tokens and a user. */
export async function openSession(
  tokens: SignInTokenRecord | undefined,
  getProfile = authServices.getProfileData,
): Promise<SignInResult> {
  if (!tokens?.access_token) return { error: genericError };
  await storeTokens(tokens);
  const response = await getProfile();
  if (isRefused(response)) return { isRefused: true, isProfileMissing: true };
  if (response && !isSuccess(response)) return { error: (response as ApiEnvelope).msg, isProfileMissing: true };
  if (!response?.data.userid) {
    await dropTokens();
    return { error: genericError };
  }
  await storeData('@isLogin', true);
  return { profile: response.data };
}

/** The sign-in by code: `signInWith(authServices.verifyOtp(…))`. Calls `onRetry` before the profile is read again. */
export async function signInWith(check: SignIn, onRetry?: () => void): Promise<SignInResult> {
  const response = await check;
  if (!response) return { error: genericError };
  if (!isSuccess(response)) return { error: (response as ApiEnvelope).msg };
  const tokens = response.data;
  if (tokens?.access_token && isYes(tokens.is_new_regis)) {
    await storeTokens(tokens);
    await storeData('@isRegis', true);
    return { isNew: true };
  }
  return openSession(tokens, () =>
    readProfile(failure => {
      if (hasFailed(failure)) return true;
      onRetry?.();
      return false;
    }),
  );
}
