import { noteAnswered } from '@game/client/util/lostAnswers';
import { noteDelivery } from '@game/client/util/playerAsked';
import { clock, log, type TimerHandle } from '@game/engine';
import { commandAnswered } from './commandAnswered';
import type { FBMessage } from './FBMessage';
import { MessageUtil } from './MessageUtil';
import { type FrameCallback, RegPack } from './RegPack';

const TICK_MS = 5;

/** Hands each frame to the listeners of its command, one queued frame per tick so that a burst doesn't stall the game. */
export class HandleMsgPack {
  private static instance?: HandleMsgPack;

  /** The lists are replaced, never changed, so a delivery goes on over the list that it began with. */
  private readonly regPackMap = new Map<number, readonly RegPack[]>();
  private readonly targetUuidCmdMap = new WeakMap<object, Set<number>>();
  private readonly msgPacks: FBMessage[] = [];
  private timer: TimerHandle | null = null;
  private delivered: FBMessage | null = null;

  static getHandleMsgPack(): HandleMsgPack {
    return (HandleMsgPack.instance ??= new HandleMsgPack());
  }

  /** No frame waits in the queue. */
  get isIdle(): boolean {
    return this.msgPacks.length === 0;
  }

  /** The frame being delivered answers a mere check. What follows from it is nothing that the player has asked for. */
  get isChecking(): boolean {
    return Boolean(this.delivered?.ext?.check);
  }

  /** The question that is answered by the frame being delivered, if there is one. */
  get question(): FBMessage | null {
    return this.delivered?.question ?? null;
  }

  get listenerCount(): number {
    return [...this.regPackMap.values()].flat().length;
  }

  hasListener(cmd: number): boolean {
    return this.regPackMap.has(cmd);
  }

  /** The targets that would hear a frame of the command now. */
  listenersOf(cmd: number): object[] {
    return (this.regPackMap.get(cmd) ?? []).map(({ target }) => target);
  }

  /** The targets that listen for the command but have not heard it yet. */
  newListenersOf(cmd: number): object[] {
    return (this.regPackMap.get(cmd) ?? []).filter(({ hasHeard }) => !hasHeard).map(({ target }) => target);
  }

  /** A target that registers twice is called twice. One that goes first hears a frame before all that listen already. */
  regCmd<Target extends object>(target: Target, cmd: number, callBack: FrameCallback<Target>, goesFirst = false): void {
    const pack = new RegPack(cmd, target, callBack as FrameCallback);
    const others = this.regPackMap.get(cmd) ?? [];
    this.regPackMap.set(cmd, goesFirst ? [pack, ...others] : [...others, pack]);
    this.targetUuidCmdMap.set(target, (this.targetUuidCmdMap.get(target) ?? new Set<number>()).add(cmd));
  }

  popRegCmdForTarget(target: object): void {
    for (const cmd of this.targetUuidCmdMap.get(target) ?? []) this.popRegCmdForTargetAndCmd(target, cmd);
  }

  popRegCmdForCmd(cmd: number): void {
    for (const { target } of this.regPackMap.get(cmd) ?? []) this.popRegCmdForTargetAndCmd(target, cmd);
  }

  popRegCmdForTargetAndCmd(target: object, cmd: number): void {
    this.targetUuidCmdMap.get(target)?.delete(cmd);
    const others = this.regPackMap.get(cmd)?.filter(pack => pack.target !== target);
    if (others?.length) this.regPackMap.set(cmd, others);
    else this.regPackMap.delete(cmd);
  }

  /** Queued frames leave only by delivery, so none is ever removed. */
  popCmdForCmd(_cmd: number): boolean {
    return false;
  }

  pushMsg(frame: FBMessage): void {
    this.msgPacks.push(frame);
    this.timer ??= clock.setInterval(() => this.tick(), TICK_MS);
  }

  /** Delivers the given frame now, or else the oldest of the queue. A listener that throws ends that frame's delivery. */
  fire(frame = this.msgPacks.shift()): void {
    if (!frame) return;
    const { code, bytes, ext } = frame;
    this.delivered = frame;
    try {
      const answered = commandAnswered(frame);
      noteDelivery(answered, frame.question);
      // A refusal has brought nothing that somebody would have to hear.
      noteAnswered(answered, code !== answered || this.hasListener(code));
      for (const pack of this.regPackMap.get(code) ?? []) {
        pack.hasHeard = true;
        pack.callBack.call(pack.target, code, bytes, pack.target, ext);
      }
    } catch (error) {
      log.error(`Command ${code} (${MessageUtil.nameOf(code) ?? 'internal'}) could not be handled:`, error);
    } finally {
      this.delivered = null;
    }
  }

  private tick(): void {
    this.fire();
    if (!this.isIdle) return;
    this.timer?.cancel();
    this.timer = null;
  }
}
