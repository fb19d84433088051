import { genericError } from '@/constants/responses';
import { fromOtherTab } from '@/platform/otherTabs';
import { getData, storeData } from '@/utils/storage';
import { authServices, type ProfileRecord, type SignIn, type SignInTokenRecord } from './auth';
import { type ApiEnvelope, type ApiResponse, hasFailed, isRefused, isSuccess, isYes } from './envelope';

/** Writes both at once, so that a sign-out can't come in between. False if the device can't store anything. */
export async function storeTokens({ access_token, refresh_token }: SignInTokenRecord) {
  await Promise.all([storeData('@access_token', access_token), storeData('@refresh_token', refresh_token)]);
  return (await getData('@access_token')) === access_token;
}

const dropTokens = () => Promise.all([storeData('@access_token', null), storeData('@refresh_token', null)]);

/**
 * A refresh token works only once. If it is refused because another tab has used it, the tokens stored by that tab count
 * as the response.
 */
export async function refreshTokens(): ApiResponse<SignInTokenRecord> {
  const used = await getData('@refresh_token');
  const response = await authServices.refreshToken();
  if (!response || isSuccess(response)) return response;
  const data = await fromOtherTab(async () => {
    const [access_token, refresh_token] = [await getData('@access_token'), await getData('@refresh_token')];
    return access_token && refresh_token && refresh_token !== used ? { access_token, refresh_token } : undefined;
  });
  return data ? { ...response, status_code: 200, data } : response;
}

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
  if (!tokens?.access_token || !(await storeTokens(tokens))) return { error: genericError };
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
    if (!(await storeTokens(tokens))) return { error: genericError };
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
