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
  /** Before the login reply. A feature adds or replaces values of the client's configuration. Objects become JSON. */
  configure: [config: Record<string, string | number | object>, player: Player];
  /** All values are set. A feature adds what depends on other values, such as on whether tickets are offered. */
  configured: [config: Record<string, string | number | object>, player: Player];
  /** The login screen or the hall asks for the notices. A feature adds its own. */
  listNotices: [notices: { theme: string; content: string }[]];
  /** An account was made. */
  register: [player: Player];
  /** The player has logged in anew, and not just reconnected after a lost line. He has been told nothing yet. */
  newVisit: [player: Player];
  /** After the login reply. */
  login: [player: Player];
  /** A feature adds to the reply of a login. The tally hasn't counted this login yet. */
  describeLogin: [description: Draft<LoginServerLoginResp>, player: Player];
  /** Like `login`, but not when the player's line had only broken: the time to announce him. */
  comesOnline: [player: Player];
  /** The player's hall has loaded, or asks again where he could fish. Pushes from now on aren't lost with a scene. */
  enterHall: [player: Player];
  /**
   * The player's socket is gone, or another one took over. That may show long after he has last played, so whatever
   * runs out for him in a room has stopped at his seat's `playedAt`.
   */
  logout: [player: Player];
  /** A lasting call missed the player, who was offline, on a dead line, or in a room while only the hall tells it. */
  unheard: [player: Player, cmd: number, body: Uint8Array, msAgo: number];
  /** A command of the player was carried out, except those of a seat. */
  served: [player: Player];
  /** The client asks for red dots, after a tap for one activity, or else -1 for all. A feature sets its dots by key. */
  redPoints: [dots: Record<string, boolean>, player: Player, activityType: number];
  /** A season's rooms and centre ask for red dots. A feature sets its own, named in `common/data/seasons.ts`. */
  seasonDots: [dots: Record<string, boolean>, player: Player];
  /** The season's pass sets the player's level on it. */
  seasonLevel: [answer: { level: number }, player: Player];
  experience: [player: Player, amount: number];
  levelUp: [player: Player, level: number];
  /** Each feature adds the player's combat power from one of these sources. */
  combatPower: [sources: Record<'wing' | 'shenQi' | 'cannon' | 'task' | 'title', number>, player: Player];
  /** The feature that keeps the cannon or wing with this id sets the combat power that it adds. */
  equipmentPower: [answer: { powerValue: number }, id: string, player: Player];
  /** A feature may add to the chance, from 0 to 1, that a cannon gains its next star. */
  starChance: [odds: { addup: number }, player: Player];
  /** A feature adds to the share by which the beans of a pack, or of a source such as the online award, become more. */
  beanGain: [gain: { share: number }, player: Player, source: string];
  /** Asked both for the list of the online award and for its payment. An event may multiply the beans. */
  onlineAward: [terms: { times: number }, player: Player];
  describePower: [description: Draft<PowerValuePageResp>, player: Player];
  /** A feature has changed one of the player's sources of combat power. */
  powerChanged: [player: Player];
  /** The player has put on a wing, or taken it off. */
  wingChanged: [player: Player];
  /** The player has gained or lost something. Moves to and from the bank don't count. */
  walletChanged: [player: Player, way: WalletChange, award: Award];
  /** The tally has counted something, so a task may have come further. */
  tallied: [player: Player, measure: Measure];
  /**
   * The player has paid for a pack, but not got it yet. A feature adds to its awards. Its bonus is a share of what the
   * pack itself holds, as pages promise it, since others may have raised the awards before.
   */
  buying: [player: Player, purchase: Purchase];
  /** The player has got the pack, but the client has not been told yet. */
  bought: [player: Player, purchase: Purchase];
  /** A player who has run out of beans is about to be shown an offer. A feature adds to its description. */
  describeRelief: [description: Draft<TakeGoldUserInfoResp>, player: Player];
  /**
   * Could the player use one more of this prop? A feature that knows why not sets the `obstacle`: he owns for good what
   * the prop gives, holds another one that will give it, has raised everything that it raises to the top, or can't get
   * to where it serves. `isOver` says that this is final, and then all of these props that he has are useless, too.
   */
  oneMore: [answer: { obstacle?: string; isOver?: boolean }, player: Player, propId: number];
  /** The player has exchanged something for more than a prop: phone credit, a card or a parcel. */
  exchanged: [player: Player, good: string];
  /** The player has paid money. His VIP level is raised, and the client knows of the payment. */
  paid: [player: Player, money: number, pack: Pack];
  /**
   * A period ends. A feature adds what the player has earned in it and not claimed, which he gets by mail. This comes
   * first, so that it counts in rankings. `handedOver` lists what went from his letters into his backpack instead.
   */
  unclaimed: [awards: Award[], player: Player, ended: readonly Period[], handedOver: Award[]];
  /** After `unclaimed`. A feature adds what paid turns are worth whose goal the player can't reach any more. */
  unfinished: [awards: Award[], player: Player, ended: readonly Period[]];
  /**
   * The last moment of a period, also if the server was down then. `world.today()`, the states and the tally are still
   * those of the period's last day.
   */
  dayEnds: [];
  weekEnds: [];
  monthEnds: [];
  /** A new day begins. It comes once, after all days that have passed are settled. */
  dayBegins: [];
  /** An occasion ends for an account that did anything in it, whether the player is online or not. */
  runEnds: [player: Player, occasion: Occasion];
  /** A seat is about to be shown to a client. A feature amends its description. */
  describeSeat: [description: Draft<GameServerEnterRoomResp>, seat: Seat];
  /** The player has sat down, or is back at a seat that was kept for him. The client knows the seat already. */
  enterRoom: [seat: Seat];
  /** Like `enterRoom`, but not when the player's line had only broken: the time to announce him. */
  comesIn: [seat: Seat];
  /**
   * The player is back on the same line, at a page that was hidden since his seat's `playedAt`. Whatever waits for a
   * player with a lost line has waited for him, too.
   */
  pageShows: [seat: Seat];
  /**
   * The player leaves his seat, perhaps against his will: his line was lost, or another room turns him away and he
   * comes back to a new seat. So a feature pays out what he has paid for, or keeps it with the player.
   */
  leaveRoom: [seat: Seat];
  /** The player asks for a shot, which may yet come to nothing. A feature may amend its price and power only. */
  loading: [seat: Seat, shot: Shot];
  /** The shot is paid for, but not answered yet. A feature amends its `reply` and `relay`. */
  firing: [seat: Seat, shot: Shot];
  /** The shot was paid for and answered. */
  fire: [seat: Seat, shot: Shot];
  /** A paid bullet has touched a fish. A feature amends its luck. */
  hitting: [seat: Seat, hit: Hit];
  /**
   * What must a shot or skill at this multiple be worth to catch a fish of this kind? A feature adds, in fish worth,
   * what else each catch brings.
   */
  pricing: [seat: Seat, cost: { worth: number }, kind: number, multiple: number];
  /** The bullet has not caught the fish that it touched. */
  missed: [seat: Seat, hit: Hit];
  /** Fish are caught, but neither paid nor announced yet. A feature amends the haul. */
  catching: [seat: Seat, haul: Haul];
  /** The result of a catch was sent. */
  caught: [seat: Seat, haul: Haul];
  /** A feature has the system send the seat a lucky bag with beans or diamonds in it. */
  bagFalls: [seat: Seat, contents: readonly Award[], onOpened: () => void];
  /** A player has not opened such a bag in time. The feature that draws from bags adds what he wins by it. */
  bagIsLeft: [contents: readonly Award[], prizes: Award[]];
  /** A caught fish has left the player a prop, whichever feature has declared the drop. */
  dropped: [seat: Seat, award: Award];
  /** The fish that was hit has left no prop, so the clients still know its place. A drop that can wait comes now. */
  droppedNothing: [seat: Seat, fish: Fish];
  /** The drops of a caught fish, if any, were shown. What comes with every such fish comes now. */
  dropsShown: [seat: Seat, fish: Fish];
  /**
   * The sea is about to be swept, as by the end of a scene. A feature may have that wait. `bossesReturn` says that the
   * bosses that swim will come back, as after a pirate ship.
   */
  sceneEnding: [room: Room, ending: { waits: boolean; readonly bossesReturn: boolean }];
  /** The game has offered to take the player to another of the hall's rooms. */
  roomRecommended: [player: Player, kind: RoomKind];
  /** The player has reported another step of the new-player guide. */
  guideStep: [player: Player];
  /** A robot is about to sit down. A feature gives it what it wears and owns. */
  robotArrives: [player: Player, room: Room];
  /** The robot has fired a burst, and may use a skill now. */
  robotRests: [robot: Robot];
}

export type HookName = keyof HookArguments;
export type Hook<Name extends HookName> = (...args: HookArguments[Name]) => void;

export interface HookOptions {
  /** Calls the hook for a robot's seat, too, so that a lone player sees the other seat's shows. */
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
