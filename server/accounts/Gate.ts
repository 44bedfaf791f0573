import { Allowance, type Limit } from '../core/Allowance';
import { andThen, type Eventually } from '../core/eventually';
import { Refusal } from '../core/Refusal';
import type { Session } from '../core/Session';
import type { World } from '../core/World';
import type { Profile } from './Accounts';
import { matches, seal } from './password';
import type { Player } from './Player';
import { passwordFor } from './PlayerRecord';
import { PHONE_NUMBER } from './VerificationCodes';

/** The guesses for each account from each address. A guesser elsewhere can't lock the owner out. */
export const GUESSES = { atOnce: 10, perSecond: 1 / 30 };
/** The registrations from each address. */
const REGISTRATIONS = { atOnce: 60, perSecond: 1 / 2 };

/** Registration and password check for everybody with a socket: limited in number, and hashed off the main thread. */
export class Gate {
  private readonly allowances = new Map<string, Allowance>();

  constructor(private readonly world: World) {}

  /** Guests register before every login, so an account that exists is left as it is. */
  register({ address }: Session, account: string, digest: string, profile: Profile): Eventually<unknown> {
    const { accounts, options } = this.world;
    if (accounts.find(account)) return undefined;
    if (!digest) throw new Refusal('账号或密码格式有误');
    if (PHONE_NUMBER.test(account)) throw new Refusal('手机号请通过短信验证注册');
    this.count(address, REGISTRATIONS);
    return andThen(
      seal(digest, options.hasher),
      sealed => accounts.find(account) ?? accounts.register(account, sealed, profile),
    );
  }

  authenticate({ address }: Session, account: string, digest: string): Eventually<Player> {
    const { accounts } = this.world;
    const player = accounts.named(account);
    const wrong = new Refusal('账号或密码错误');
    const passwordNow = () => player?.record[passwordFor(account, player.record)];
    const password = passwordNow();
    if (!player || !password) throw wrong;
    const guesser = `${address} ${account}`;
    this.count(guesser, GUESSES);
    return andThen(matches(password, digest, this.world.options.hasher), isRight => {
      // The password may have changed meanwhile.
      if (!isRight || password !== passwordNow()) throw wrong;
      this.allowances.delete(guesser);
      return player;
    });
  }

  private count(key: string, limit: Limit): void {
    const allowance = this.allowances.get(key) ?? new Allowance(this.world.clock, limit);
    this.allowances.set(key, allowance);
    if (!allowance.take()) throw new Refusal('尝试过于频繁，请稍后再试');
  }
}
