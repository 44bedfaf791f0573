import type { Award } from '@game/common/data/props';
import type { RoomKind } from '@game/common/data/rooms';
import type {
  Draft,
  GameServerEnterRoomResp,
  LoginServerLoginResp,
  PowerValuePageResp,
  TakeGoldUserInfoResp,
} from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { WalletChange } from '../accounts/Wallet';
import type { Period } from '../calendar/Calendar';
import type { Occasion } from '../calendar/Occasion';
import type { Measure } from '../calendar/Tally';
import type { Pack, Purchase } from '../families/Mall';
import type { Haul, Hit } from '../room/Haul';
import type { Shot } from '../room/Magazine';
import type { Robot } from '../room/Robot';
import type { Room } from '../room/Room';
import type { Fish } from '../room/Sea';
import type { Seat } from '../room/Seat';
import type { Log } from './environment';

/** The moments at which a feature can join in, with what it is told. */
export interface HookArguments {
  /** Before the login reply: add or replace values of the client's configuration. Objects travel as JSON. */
  configure: [config: Record<string, string | number | object>, player: Player];
  /** All values are set: the time for what depends on another, such as on whether tickets are offered. */
  configured: [config: Record<string, string | number | object>, player: Player];
  /** The login screen and the hall ask for the notices: add one. */
  listNotices: [notices: { theme: string; content: string }[]];
  /** An account was made. */
  register: [player: Player];
  /** He has logged in anew, and not come back by himself after a lost line. He has been told nothing yet. */
  newVisit: [player: Player];
  /** After the login reply. */
  login: [player: Player];
  /** A feature may add to the reply of a login. The tally hasn't counted this login yet. */
  describeLogin: [description: Draft<LoginServerLoginResp>, player: Player];
  /** The same, unless his line had only broken: the time to announce him. */
  comesOnline: [player: Player];
  /** His hall has loaded, or asks again where he could fish: what is pushed from now on isn't lost with a scene. */
  enterHall: [player: Player];
  /**
   * The player's socket is gone, or another one took over. That may show long after he has played for the last time: what
   * runs out for him in a room has stopped at his seat's `playedAt`.
   */
  logout: [player: Player];
  /** He was offline when a lasting call was to be pushed, on a line that had died, or in a room while only the hall tells it. */
  unheard: [player: Player, cmd: number, body: Uint8Array, msAgo: number];
  /** A command of his was carried out, other than those of a seat. */
  served: [player: Player];
  /** The client asks which red dots to show, about one activity after a tap on its icon or else -1: set them by key. */
  redPoints: [dots: Record<string, boolean>, player: Player, activityType: number];
  /** Asked for a season's rooms and its centre: set a play's or a tab's red dot by its name in `common/data/seasons.ts`. */
  seasonDots: [dots: Record<string, boolean>, player: Player];
  /** The season's pass tells a player's level on it. */
  seasonLevel: [answer: { level: number }, player: Player];
  experience: [player: Player, amount: number];
  levelUp: [player: Player, level: number];
  /** Each feature adds what the player has of it to its source of combat power. */
  combatPower: [sources: Record<'wing' | 'shenQi' | 'cannon' | 'task' | 'title', number>, player: Player];
  /** The owner of a cannon or a wing tells what it adds. */
  equipmentPower: [answer: { powerValue: number }, id: string, player: Player];
  /** A feature may add to the chance, from 0 to 1, that a cannon gains its next star. */
  starChance: [odds: { addup: number }, player: Player];
  /** By what share the beans of a pack, or of a source such as the online award, become more. */
  beanGain: [gain: { share: number }, player: Player, source: string];
  /** Asked for the online award, as it is listed and as it is paid: an event may multiply its beans. */
  onlineAward: [terms: { times: number }, player: Player];
  describePower: [description: Draft<PowerValuePageResp>, player: Player];
  /** Raised by the feature that has changed a source. */
  powerChanged: [player: Player];
  /** He has put on a wing, or taken his off. */
  wingChanged: [player: Player];
  /** Moves to and from the bank don't count. */
  walletChanged: [player: Player, way: WalletChange, award: Award];
  /** The tally has counted something: a task may have come further. */
  tallied: [player: Player, measure: Measure];
  /**
   * A pack is paid for, with tickets or money, but not yet delivered: add to its awards. A bonus is a share of what the
   * pack itself holds, as pages promise it, since others may have raised the awards before.
   */
  buying: [player: Player, purchase: Purchase];
  /** It is delivered; the client has not been told yet. */
  bought: [player: Player, purchase: Purchase];
  /** Asked by a player who has run out of beans, and is about to be shown an offer: add to what he is told. */
  describeRelief: [description: Draft<TakeGoldUserInfoResp>, player: Player];
  /**
   * Could he do anything with one more of a prop? Tell what stands against it: he has for good what it gives, holds one
   * that will give it, all of his that it raises is at its top, or what it serves for is closed to him. If that is over
   * for good, so is the use of all that he has.
   */
  oneMore: [answer: { obstacle?: string; isOver?: boolean }, player: Player, propId: number];
  /** He has exchanged something for more than a prop: phone credit, a card or a parcel. */
  exchanged: [player: Player, good: string];
  /** After a payment of money, with the VIP level raised and the client told. */
  paid: [player: Player, money: number, pack: Pack];
  /**
   * Before all that follows, so that it counts in a rank: add what a player has earned in a period that ends and hasn't
   * claimed. He gets it by mail, and `handedOver` tells what went from his letters into his backpack instead.
   */
  unclaimed: [awards: Award[], player: Player, ended: readonly Period[], handedOver: Award[]];
  /** Once all of that is claimed: add what the turns are worth that no more will follow. */
  unfinished: [awards: Award[], player: Player, ended: readonly Period[]];
  /**
   * The last moment of a period, even if the server was down then: `world.today()`, states and the tally are still
   * those of its last day.
   */
  dayEnds: [];
  weekEnds: [];
  monthEnds: [];
  /** Once, after all days that have passed are settled. */
  dayBegins: [];
  /** The same for each account that an occasion ran for, online or not. */
  runEnds: [player: Player, occasion: Occasion];
  /** A seat is about to be shown to a client: amend its description. */
  describeSeat: [description: Draft<GameServerEnterRoomResp>, seat: Seat];
  /** After the seat reply, also when a player returns to a seat that was kept for him. */
  enterRoom: [seat: Seat];
  /** The same, unless his line had only broken: the time to announce him. */
  comesIn: [seat: Seat];
  /**
   * On the same line, he is back at a page that was hidden since his seat's `playedAt`. Whatever waits for a lost line has
   * waited for this, too.
   */
  pageShows: [seat: Seat];
  /**
   * He may not have wished to: his line was lost, or another room turns him away and he gets a new seat here. Pay out now
   * what he has paid for, or keep it with the player.
   */
  leaveRoom: [seat: Seat];
  /** A shot is asked for, and may yet come to nothing: amend its price and power, and change nothing else. */
  loading: [seat: Seat, shot: Shot];
  /** It is paid for but not yet answered: amend its `reply` and `relay`. */
  firing: [seat: Seat, shot: Shot];
  /** It was paid for and answered. */
  fire: [seat: Seat, shot: Shot];
  /** A paid bullet has touched a fish: amend its luck. */
  hitting: [seat: Seat, hit: Hit];
  /**
   * Asked what a fish of this kind costs, for a shot or a skill of this multiple: add what else each catch of it brings,
   * in worth.
   */
  pricing: [seat: Seat, cost: { worth: number }, kind: number, multiple: number];
  /** The dice were against it. */
  missed: [seat: Seat, hit: Hit];
  /** Fish are caught but not yet paid or announced: amend the haul. */
  catching: [seat: Seat, haul: Haul];
  /** After the catch result went out. */
  caught: [seat: Seat, haul: Haul];
  /** Raised by a feature that has the system send a seat a lucky bag, with beans or diamonds in it. */
  bagFalls: [seat: Seat, contents: readonly Award[], onOpened: () => void];
  /** The same for one that he has not opened in time: add what he has won. */
  bagIsLeft: [contents: readonly Award[], prizes: Award[]];
  /** A caught fish has left him a prop, whichever feature has declared it. */
  dropped: [seat: Seat, award: Award];
  /** The fish that was hit has left no prop, so the clients still know its place: the time for a drop that can wait. */
  droppedNothing: [seat: Seat, fish: Fish];
  /** What a caught fish has left is shown, if anything: the time for what comes with every such fish. */
  dropsShown: [seat: Seat, fish: Fish];
  /**
   * The sea is about to be taken from its players, as by the end of a scene: a feature may have that wait. After a pirate
   * ship the bosses that swim return.
   */
  sceneEnding: [room: Room, ending: { waits: boolean; readonly bossesReturn: boolean }];
  /** The game has offered to take the player to another of the hall's rooms. */
  roomRecommended: [player: Player, kind: RoomKind];
  /** The player has reported another step of the new-player guide. */
  guideStep: [player: Player];
  /** A robot is about to sit down: give it what it wears and owns. */
  robotArrives: [player: Player, room: Room];
  /** It has fired a burst: the time for it to use a skill. */
  robotRests: [robot: Robot];
}

export type HookName = keyof HookArguments;
export type Hook<Name extends HookName> = (...args: HookArguments[Name]) => void;

export interface HookOptions {
  /** Also for a robot's seat, so that a lone player sees the other seat's shows. */
  robots?: boolean;
}

type Joined<Name extends HookName> = HookOptions & { hook: Hook<Name> };

const isRobotsSeat = (argument: unknown) => (argument as Partial<Seat> | undefined)?.isRobot === true;

/** Calls the features that joined a moment. One that throws doesn't keep the others from running. */
export class Hooks {
  private readonly hooks: { [Name in HookName]?: Joined<Name>[] } = {};

  constructor(private readonly log: Log) {}

  on<Name extends HookName>(name: Name, hook: Hook<Name>, options?: HookOptions): void {
    const hooks: { [Key in Name]?: Joined<Key>[] } = this.hooks;
    (hooks[name] ??= []).push({ ...options, hook });
  }

  emit<Name extends HookName>(name: Name, ...args: HookArguments[Name]): void {
    const isRobots = args.some(isRobotsSeat);
    for (const { hook, robots } of this.hooks[name] ?? []) {
      if (isRobots && !robots) continue;
      try {
        hook(...args);
      } catch (error) {
        this.log.error(`A hook on "${name}" failed`, error);
      }
    }
  }
}
