import type { Award } from '@game/common/data/props';
import type { Draft, GameServerEnterRoomResp } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { Occasion } from '../calendar/Occasion';
import type { Measure } from '../calendar/Tally';
import type { Pack, Purchase } from '../families/Mall';
import type { Haul } from '../room/Haul';
import type { Bullet } from '../room/Magazine';
import type { Seat } from '../room/Seat';
import type { Log } from './environment';

/** The moments at which a feature can join in, with what it is told. Robots raise none of them. */
export interface HookArguments {
  /** Before the login reply: add or replace values of the client's configuration. Objects travel as JSON. */
  configure: [config: Record<string, string | number | object>, player: Player];
  /** An account was made. */
  register: [player: Player];
  /** After the login reply. */
  login: [player: Player];
  /** The player's socket is gone, or another one took over. */
  logout: [player: Player];
  /** The client asks which red dots to show, about one activity after a tap on its icon or else -1: set them by key. */
  redPoints: [dots: Record<string, boolean>, player: Player, activityType: number];
  experience: [player: Player, amount: number];
  levelUp: [player: Player, level: number];
  /** Moves to and from the bank don't count. */
  walletChanged: [player: Player, way: 'gained' | 'spent', award: Award];
  /** The tally has counted something: a task may have come further. */
  tallied: [player: Player, measure: Measure];
  /** A pack is paid for, with tickets or money, but not yet delivered: add to its awards. */
  buying: [player: Player, purchase: Purchase];
  /** It is delivered; the client has not been told yet. */
  bought: [player: Player, purchase: Purchase];
  /** After a payment of money, with the VIP level raised and the client told. */
  paid: [player: Player, money: number, pack: Pack];
  /**
   * The last moment of a period, even if the server was down then: `world.today()`, states and the tally are still
   * those of its last day.
   */
  dayEnds: [];
  weekEnds: [];
  monthEnds: [];
  /** The same for each account that an occasion ran for, online or not. */
  runEnds: [player: Player, occasion: Occasion];
  /** A seat is about to be shown to a client: amend its description. */
  describeSeat: [description: Draft<GameServerEnterRoomResp>, seat: Seat];
  /** After the seat reply, also when a player returns to a seat that was kept for him. */
  enterRoom: [seat: Seat];
  leaveRoom: [seat: Seat];
  /** A shot was paid for and answered. */
  fire: [seat: Seat, bullet: Bullet];
  /** Fish are caught but not yet paid or announced: amend the haul. */
  catching: [seat: Seat, haul: Haul];
  /** After the catch result went out. */
  caught: [seat: Seat, haul: Haul];
}

export type HookName = keyof HookArguments;
export type Hook<Name extends HookName> = (...args: HookArguments[Name]) => void;

/** Calls the features that joined a moment. One that throws doesn't keep the others from running. */
export class Hooks {
  private readonly hooks: { [Name in HookName]?: Hook<Name>[] } = {};

  constructor(private readonly log: Log) {}

  on<Name extends HookName>(name: Name, hook: Hook<Name>): void {
    const hooks: { [Key in Name]?: Hook<Key>[] } = this.hooks;
    (hooks[name] ??= []).push(hook);
  }

  emit<Name extends HookName>(name: Name, ...args: HookArguments[Name]): void {
    for (const hook of this.hooks[name] ?? []) {
      try {
        hook(...args);
      } catch (error) {
        this.log.error(`A hook on "${name}" failed`, error);
      }
    }
  }
}
