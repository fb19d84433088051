/*
 * Signs users in and out with one-time codes, passwords and token pairs. Each sign-in ends in a
 * pair of random tokens stored in the world: the access token leads to the user, the refresh token
 * to the user and the access token issued with it. A forgotten password takes three requests in
 * order, which ask for a code, verify it and set the new password; the verified state is kept in
 * `world.passwordResets` between the last two.
 */
import { randomUUID } from 'node:crypto';

import type { SignInTokenRecord } from '../../src/services/auth';
import { type Account, demoCode, newAccount } from '../data/accounts';
import type { World } from '../model/world';
import { done, ok, openRoutes, refuse, routes } from './route';

/**
 * Nothing is stored per user: the code is the same constant for everybody, and the message itself
 * carries it.
 */
export const codeSent = () => done(`Your one-time password is ${demoCode}`);
export const wrongCode = () => refuse('Please enter a valid OTP');

/** The last ten digits, since some callers send the dial code and some don't. */
const digits = (mobile: unknown) => String(mobile).replace(/\D/g, '').slice(-10);

/**
 * A mobile number, when given, decides alone and the email address is ignored. "+91 90000 00200"
 * and "9000000200" both reduce to "9000000200" and find the same account.
 */
export const findAccount = ({ accounts }: World, { mobile, email }: { mobile?: unknown; email?: unknown }) =>
  accounts.find(account =>
    mobile ? digits(account.default_mobile) === digits(mobile) : account.default_email === String(email).toLowerCase(),
  );

function tokensFor(world: World, { userid }: Account): SignInTokenRecord {
  const [access_token, refresh_token] = [randomUUID(), randomUUID()];
  world.tokens.set(access_token, userid);
  // Keeping the access token here lets signing out find the refresh token that belongs to it.
  world.refreshTokens.set(refresh_token, { userid, access_token });
  return { access_token, refresh_token };
}

/** Signs in; an unknown number or email creates an account. */
function signIn(world: World, { mobile, email }: { mobile?: string; email?: string }) {
  let account = findAccount(world, { mobile, email });
  // Has to be noted before the account is created, since `account` is set either way afterwards.
  const isNew = !account;
  if (!account) {
    account = newAccount(
      world.accounts.length + 1,
      mobile ? { default_mobile: mobile, whatsapp_number: mobile } : { default_email: String(email).toLowerCase() },
    );
    world.accounts.push(account);
  }
  return ok({ ...tokensFor(world, account), is_new_regis: isNew }, { register: isNew });
}

export const authRoutes = [
  openRoutes({
    'POST app_login_api/login_app': codeSent,
    'POST app_login_api/login_from_email': codeSent,
    'POST app_login_api/resend_otp': codeSent,

    'POST app_login_api/verify_otp': ({ body }, world) =>
      String(body.otp) === demoCode ? signIn(world, { mobile: body.mobile }) : wrongCode(),

    // One path for three requests: more details of a new user, a password, or a code.
    'POST app_login_api/verify_from_email': ({ body, user }, world) => {
      if (body.update) {
        // This path is open to visitors, whose `userid` is 0, so the check for a signed-in user
        // has to be made here.
        if (!user.userid) return refuse('Invalid token', 401);
        user.name = body.name;
        if (body.mobile) user.default_mobile = user.whatsapp_number = body.mobile;
        if (body.email) user.default_email = body.email;
        return done('Details saved');
      }
      // The code may create an account, as in `signIn`; a password cannot, because the account
      // must be found first.
      if (!body.password) return String(body.otp) === demoCode ? signIn(world, { email: body.email }) : wrongCode();
      const account = findAccount(world, { email: body.email });
      // An account without a stored password yields undefined here, which never equals the
      // non-empty password of the request.
      return account && world.passwords.get(account.userid) === body.password
        ? signIn(world, { email: body.email })
        : refuse('Wrong e-mail address or password');
    },

    'POST app_login_api/refresh_token': ({ body, headers }, world) => {
      const account = world.accounts.find(
        ({ userid }) => userid === world.refreshTokens.get(body.refresh_token)?.userid,
      );
      // An unknown refresh token gives an undefined `userid` that matches no account.
      // `refreshRefused` makes even a known token fail, and in both cases the stored tokens stay
      // as they were.
      if (!account || world.refreshRefused) return refuse('Invalid token', 401);
      // A refresh token works once: it and the access token in the header go before the new pair
      // is made.
      world.refreshTokens.delete(body.refresh_token);
      world.tokens.delete(String(headers['x-authorization']));
      return ok(tokensFor(world, account));
    },

    'POST app_login_api/otp_for_change_password': ({ body }, world) =>
      findAccount(world, body) ? codeSent() : refuse('No account has this e-mail address'),

    'POST app_login_api/change_password_verify_otp': ({ body }, world) => {
      const account = findAccount(world, body);
      if (!account || String(body.otp) !== demoCode) return wrongCode();
      world.passwordResets.add(account.userid);
      return ok({ otp_verified: true, userid: account.userid });
    },

    'POST app_login_api/reset_password_action': ({ body }, world) => {
      if (body.new_password !== body.confirm_new_password) return refuse('The passwords differ');
      // `delete` returns true only if the entry was there, so one call both checks the permission
      // and uses it up. Passwords that differ are refused earlier and leave it in place for
      // another try.
      if (!world.passwordResets.delete(body.userid)) return refuse('Please ask for a new code');
      world.passwords.set(body.userid, body.new_password);
      return done('Your password has been changed');
    },
  }),

  routes({
    'GET app_login_api/get_profile': ({ user }) => ok(user),
    'GET app_login_api/logout': ({ headers }, { tokens, refreshTokens }) => {
      const token = String(headers['x-authorization']);
      tokens.delete(token);
      // The refresh tokens are keyed by themselves, so the one of this session is found by its
      // access token. Other sessions of the user go on.
      for (const [refreshToken, { access_token }] of refreshTokens) {
        if (access_token === token) refreshTokens.delete(refreshToken);
      }
      return done('You have been signed out');
    },
  }),
].flat();
