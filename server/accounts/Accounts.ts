import { CmdCode, ErrorCode } from '@game/common/proto';
import type { Hooks } from '../core/Hooks';
import { Refusal } from '../core/Refusal';
import type { Session } from '../core/Session';
import { madeUpProfile } from './madeUpProfile';
import { seal, type SealedPassword } from './password';
import { Player } from './Player';
import { newRecord, passwordFor, type PlayerRecord } from './PlayerRecord';

const FIRST_ID = 10_001;
const LONGEST_ACCOUNT = 64;
const LONGEST_NICKNAME = 12;
/** Guests ask for their channel's tag, such as "NQ", as their name. */
const NO_NAME = /^[A-Z]*$/;

export type Profile = Partial<Pick<PlayerRecord, 'nickname' | 'faceId' | 'gender' | 'phone'>>;

const elsewhere = () => new Refusal('您的账号正在其他设备或窗口使用，重新登录即可在此继续', ErrorCode.USER_LOGIN_OTHER);

/** So many accounts are saved in turn each time, without a reason. */
const SAVED_IN_TURN = 50;

/** Every account, and which socket each is logged in on. */
export class Accounts {
  private readonly byName = new Map<string, Player>();
  private readonly byId = new Map<number, Player>();
  /** The offline players whose account may have changed since it was saved. */
  private readonly unsaved = new Set<Player>();
  private nextInTurn = 0;
  private nextId = FIRST_ID;

  constructor(
    private readonly hooks: Hooks,
    records: PlayerRecord[],
  ) {
    for (const record of records) this.adopt(newRecord(record));
    // The end of a day may change every account.
    hooks.on('dayBegins', () => this.players.forEach(player => this.unsaved.add(player)));
  }

  get players(): Player[] {
    return [...this.byName.values()];
  }

  get online(): Player[] {
    return this.players.filter(player => player.session);
  }

  find(account: string): Player | undefined {
    return this.handOut(this.byName.get(account));
  }

  /** The player whom that name logs in: by his account's name, or by the phone that is bound to it. */
  named(name: string): Player | undefined {
    return this.find(name) ?? this.handOut(this.withPhone(name));
  }

  withPhone(phone: string): Player | undefined {
    return phone ? this.players.find(({ record }) => record.phone === phone) : undefined;
  }

  /** Whether an account is named after the phone or bound to it. */
  hasPhone(phone: string): boolean {
    return this.byName.has(phone) || this.withPhone(phone) !== undefined;
  }

  withId(id: number): Player | undefined {
    return this.handOut(this.byId.get(id));
  }

  /**
   * The players to save now: those who were online, were asked for, or have gained or spent something since the last
   * time. A few others follow in turn, since a feature may change any player whom it knows.
   */
  takeUnsaved(): Player[] {
    const { players } = this;
    const inTurn = players.slice(this.nextInTurn, this.nextInTurn + SAVED_IN_TURN);
    this.nextInTurn = inTurn.length < SAVED_IN_TURN ? 0 : this.nextInTurn + SAVED_IN_TURN;
    const taken = new Set([...this.online, ...this.unsaved, ...inTurn]);
    this.unsaved.clear();
    return [...taken];
  }

  /** `digest` is the password's MD5, as clients send it, or sealed already. The id makes a chosen nickname unique. */
  register(account: string, digest: string | SealedPassword, { nickname = '', ...profile }: Profile = {}): Player {
    if (!account || !digest || account.length > LONGEST_ACCOUNT) throw new Refusal('账号或密码格式有误');
    if (this.byName.has(account)) throw new Refusal('该账号已注册');
    const id = this.nextId;
    const looks = NO_NAME.test(nickname)
      ? madeUpProfile(id - FIRST_ID)
      : { nickname: nickname.slice(0, LONGEST_NICKNAME) + id };
    const password = typeof digest === 'string' ? seal(digest) : digest;
    const player = this.adopt(newRecord({ ...profile, ...looks, id, account, password }));
    this.unsaved.add(player);
    this.hooks.emit('register', player);
    return player;
  }

  /** Changes the password that belongs to this name, and logs the player out. */
  changePassword(player: Player, name: string, digest: string): void {
    player.record[passwordFor(name, player.record)] = seal(digest);
    this.evict(player, new Refusal('密码已修改，请重新登录', ErrorCode.SYS_SESSION_EXPIRY));
  }

  /** Refuses a client that logs in by itself while another window is visible. The player's own press may take over. */
  checkReturn({ session }: Player, deviceId: string): void {
    if (session?.isInSight && session.deviceId !== deviceId) throw elsewhere();
  }

  logIn(session: Session, player: Player): void {
    // On a slow line a client asks twice, and the second request mustn't take the player's seat away.
    if (session.player === player) return;
    this.logOut(session);
    this.evict(player, elsewhere());
    session.player = player;
    player.session = session;
  }

  logOut(session: Session): void {
    const { player } = session;
    if (!player) return;
    session.player = session.stay = player.session = undefined;
    this.unsaved.add(player);
    this.hooks.emit('logout', player);
    session.makeUpForLost();
    // The hook may have saved the player, and he may have got letters since.
    this.unsaved.add(player);
  }

  /** Logs a player out. The socket stays open: a client that lost it before reading the reason would log in again. */
  private evict({ session }: Player, reason: Refusal): void {
    if (!session) return;
    session.refuse(CmdCode.LOGINSERVER_LOGIN_BYPHONE, reason);
    this.logOut(session);
  }

  private adopt(record: PlayerRecord): Player {
    const player = new Player(record, this.hooks);
    player.wallet.onChange = (way, award) => {
      this.unsaved.add(player);
      this.hooks.emit('walletChanged', player, way, award);
    };
    this.byName.set(record.account, player);
    this.byId.set(record.id, player);
    this.nextId = Math.max(this.nextId, record.id + 1);
    return player;
  }

  /** Notes that the player must be saved, since the caller may change him. */
  private handOut(player: Player | undefined): Player | undefined {
    if (player) this.unsaved.add(player);
    return player;
  }
}
