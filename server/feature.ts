import type { Draft, MessageType } from '@game/common/proto';
import type { Player } from './accounts/Player';
import type { Period } from './calendar/Calendar';
import type { Activity, ActivityPlan, Occasion, Season, SeasonPlan } from './calendar/Occasion';
import type { Hook, HookName, HookOptions } from './core/Hooks';
import type { Session } from './core/Session';
import type { WebHandler } from './core/WebApi';
import type { World } from './core/World';
import type { Drop } from './families/Drops';
import type { Pack } from './families/Mall';
import type { Seat } from './room/Seat';
import type { Cue, Scenario } from './scenarios/Scenario';

export { Refusal } from './core/Refusal';

/** The messages of a command. One without a body is left out. */
export interface Messages<Request, Reply> {
  request?: MessageType<Request>;
  reply?: MessageType<Reply>;
  /** Takes only some requests of a command that several features share. */
  only?(request: NoInfer<Request>): boolean;
}

export interface Call<Request, Reply> {
  request: Request;
  /** The request's channel: `LOGINCODE` or `GAMECODE`. */
  channel: number;
  /** Answers with the request's command. If a handler doesn't call this, there is no answer. */
  reply(...body: [Reply] extends [undefined] ? [] : [body: Draft<Reply>]): void;
}

/**
 * Declares the handler of a command. The handler throws a `Refusal` to say no. If it returns a promise, the socket's
 * later requests wait for it.
 */
export type Declare<Caller> = <Request = undefined, Reply = undefined>(
  command: number,
  messages: Messages<Request, Reply>,
  handler: (call: Caller & Call<Request, Reply>) => unknown,
) => void;

export interface StateOptions {
  /** Tells several states of one feature apart. */
  key?: string;
  /** The state starts afresh with each such period. Unless said: never, or in an occasion's kit with each run. */
  per?: Period;
}

/** What a feature is built with. */
export interface Kit {
  /** The feature's name. */
  name: string;
  world: World;
  /** The occasion of a kit that was made by `during`. */
  occasion?: Occasion;
  /** A command that needs no login. */
  onSession: Declare<{ session: Session }>;
  /** A command of a player who is logged in. */
  onPlayer: Declare<{ session: Session; player: Player }>;
  /** A command of a player who sits in a room. Requests of all others are dropped. */
  onSeat: Declare<{ session: Session; player: Player; seat: Seat }>;
  /** Declares commands whose right answer is an empty reply, until a feature declares them. */
  answerEmpty(...commands: number[]): void;
  /** Declares commands that need no reply, until a feature declares them. */
  ignore(...commands: number[]): void;
  when<Name extends HookName>(name: Name, hook: Hook<Name>, options?: HookOptions): void;
  web(path: string, handler: WebHandler): void;
  /** What the feature remembers of each player. It is saved with the account, so it must be plain JSON. */
  state<State extends object>(initial: () => State, options?: StateOptions): (player: Player) => State;
  /** Like `state`, for what belongs to no account, such as a club or a pool. */
  shared<State extends object>(initial: () => State, options?: StateOptions): () => State;
  /** Puts an activity on the calendar, with a scenario that is named by its type. */
  activity(plan: ActivityPlan): Activity;
  /** Puts a season on the calendar, with a scenario that is named "season" and its id. */
  season(plan: SeasonPlan): Season;
  /** A kit for an occasion. Its commands, packs and drops end with the occasion, and its states belong to the run. */
  during(occasion: Occasion): Kit;
  /** A table that clients ask for by its name. */
  systemConfig(name: string, table: object): void;
  offer(...packs: Pack[]): void;
  drop(...drops: Drop[]): void;
  scenario(name: string, scenario: Scenario): void;
  /** Declares a cue. If it takes a number, `asks` says what the number means. */
  cue(name: string, cue: Cue, asks?: string): void;
}

/** A part of the game that the server plays. Exporting one from a file in one of the folders of `features/` is all it takes. */
export class Feature {
  constructor(
    readonly name: string,
    readonly setUp: (kit: Kit) => void,
  ) {}
}

/** `setUp` runs once for each server, so what it keeps in its own variables belongs to that server alone. */
export const feature = (name: string, setUp: (kit: Kit) => void): Feature => new Feature(name, setUp);
