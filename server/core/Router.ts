import { CLOSEGAMECODE, decodeFrame, type ReceivedFrame } from '@game/common/frame';
import { CmdCode } from '@game/common/proto';
import type { Fault } from './Faults';
import { Refusal } from './Refusal';
import type { Session } from './Session';
import type { World } from './World';

/** A request on its way to its handler. */
export interface Incoming {
  session: Session;
  frame: ReceivedFrame;
  /** Answers under the request's command and on its channel. */
  respond(body: Uint8Array | null): void;
}

/** Handles a request. While a promise that it returns is pending, the socket's later requests wait. */
export type Route = (incoming: Incoming) => unknown;

/** No client has so many requests under way during its login. */
const MOST_WAITING = 100;

const COMMAND_NAMES = new Map<unknown, string>(Object.entries(CmdCode).map(([name, cmd]) => [cmd, name]));
COMMAND_NAMES.set(CLOSEGAMECODE, 'CLOSEGAMECODE');

export const commandName = (cmd: number): string => COMMAND_NAMES.get(cmd) ?? `command ${cmd}`;

/** For these commands, clients would take an empty reply for a success that leaves a score of 0. */
const CHANGES_THE_WALLET = /_(AWARD|PRIZE|EXCHANGE|BUY|SELL|DRAW|RAFFLE|USE|TAKE|OPT)$|^TAKE_/;

/** Takes each frame to the feature that declared its command. No frame and no failing handler can stop it. */
export class Router {
  private readonly routes = new Map<number, { owner: string; route: Route }>();
  private readonly shares: { cmd: number; takes(incoming: Incoming): boolean; route: Route }[] = [];
  private readonly fallbacks = new Map<number, Route>();
  private readonly waiting = new Map<Session, Incoming[]>();
  private readonly warnedOf = new Set<number>();

  constructor(private readonly world: World) {}

  add(cmd: number, owner: string, route: Route): void {
    const taken = this.routes.get(cmd);
    if (taken) throw new Error(`${commandName(cmd)} is declared by both "${taken.owner}" and "${owner}"`);
    this.routes.set(cmd, { owner, route });
  }

  /** Serves only some requests of a command, before any route for the whole command. */
  addShare(cmd: number, takes: (incoming: Incoming) => boolean, route: Route): void {
    this.shares.push({ cmd, takes, route });
  }

  /** Serves the command until a feature declares it. */
  addFallback(cmd: number, route: Route): void {
    this.fallbacks.set(cmd, route);
  }

  receive(session: Session, bytes: Uint8Array): void {
    const frame = decodeFrame(bytes);
    if (!frame) return this.world.log.warn(`Dropped a frame of ${bytes.length} bytes: too short for a header`);
    session.noteLife(frame.cmd);
    const incoming: Incoming = { session, frame, respond: body => session.send(frame.mainCode, frame.cmd, body) };
    const fault = this.world.faults.strike(frame.cmd, session.player?.record.account);
    if (fault) this.misbehave(fault, incoming);
    else this.dispatch(incoming);
  }

  private misbehave({ kind, ms = 1000, message = '服务器繁忙，请稍后再试', code }: Fault, incoming: Incoming): void {
    const { session, frame, respond } = incoming;
    const faults: Record<Fault['kind'], () => void> = {
      drop: () => session.drop(),
      swallow: () => {},
      mute: () => this.dispatch({ session, frame, respond: () => {} }),
      delay: () => this.world.timers.after(ms, () => this.dispatch(incoming)),
      refuse: () => session.refuse(frame.cmd, new Refusal(message, code)),
      duplicate: () => this.dispatch({ session, frame, respond: body => [body, body].forEach(respond) }),
    };
    faults[kind]();
  }

  private dispatch(incoming: Incoming): void {
    const { session, frame } = incoming;
    if (!session.isOpen) return;
    const waiting = this.waiting.get(session);
    if (waiting) return waiting.push(incoming) > MOST_WAITING ? session.drop() : undefined;
    try {
      const share = this.shares.find(({ cmd, takes }) => cmd === frame.cmd && takes(incoming));
      const route = (share ?? this.routes.get(frame.cmd))?.route ?? this.fallbacks.get(frame.cmd);
      const outcome = route ? route(incoming) : this.answerUndeclared(incoming);
      if (outcome instanceof Promise) void this.waitFor(outcome, incoming);
    } catch (error) {
      this.fail(incoming, error);
    }
  }

  private async waitFor(outcome: Promise<unknown>, incoming: Incoming): Promise<void> {
    const later: Incoming[] = [];
    this.waiting.set(incoming.session, later);
    await outcome.catch(error => this.fail(incoming, error));
    this.waiting.delete(incoming.session);
    for (const next of later) this.dispatch(next);
  }

  private fail({ session, frame }: Incoming, error: unknown): void {
    if (error instanceof Refusal) return session.refuse(frame.cmd, error);
    this.world.log.error(`${commandName(frame.cmd)} failed`, error);
    session.refuse(frame.cmd, new Refusal('服务器开小差了，请稍后再试'));
  }

  /** Answers a command that no feature has declared. Views wait for a reply, so an empty one is better than none. */
  private answerUndeclared({ session, frame: { cmd }, respond }: Incoming): void {
    if (!this.warnedOf.has(cmd)) this.world.log.warn(`No feature answers ${commandName(cmd)}`);
    this.warnedOf.add(cmd);
    if (!session.player || !COMMAND_NAMES.has(cmd)) return;
    if (CHANGES_THE_WALLET.test(commandName(cmd))) throw new Refusal('该功能暂未开放');
    respond(null);
  }
}
