import type { Upload } from './body';
import { type Account, demoPassword, seedAccounts } from './data/accounts';

/** Everything the marketplace remembers between calls. A service group adds its own fields here. */
function seed() {
  const accounts = seedAccounts();
  return {
    accounts,
    passwords: new Map(accounts.map(({ userid }) => [userid, demoPassword])),
    /** Users whose code for a new password was right. */
    passwordResets: new Set<number>(),
    /** Who each token belongs to. */
    tokens: new Map<string, number>(),
    refreshTokens: new Map<string, number>(),
    refreshRefused: false,
    uploads: [] as Upload[],
    /** The ids of the products that each user has saved, newest first. */
    wishlists: {} as Record<number, number[] | undefined>,
    /** What each user has searched for, newest first. */
    searches: {} as Record<number, string[] | undefined>,
    /** The ids of the products that each user has opened, newest first. */
    viewed: {} as Record<number, number[] | undefined>,
  };
}

export type World = ReturnType<typeof seed>;

export const createWorld = seed;

/** Back to the first day. */
export const resetWorld = (world: World) => void Object.assign(world, seed());

export const userOfToken = ({ accounts, tokens }: World, token: unknown): Account | undefined =>
  accounts.find(({ userid }) => userid === tokens.get(String(token)));
