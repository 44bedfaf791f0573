import { blockUntilReply } from '@game/client/net/blockUntilReply';
import { LONGEST_WAIT_SECONDS } from '@game/client/net/longestWait';
import { onceSettled } from '@game/client/net/unlessAnswered';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { isRepeated, requestsOf } from '@game/client/util/playerAsked';
import { quickenHall } from '@game/client/util/quickenHall';
import { isLastPress } from '@game/client/util/views/earlyPress';
import { isInTurn, noteGain, setInTurn } from '@game/client/util/views/turns';
import { type Award, CmdCode } from '@game/common/proto';
import { clock, Component, events, log, type Node } from '@game/engine';
import { pagesDue, whenPagesAreThere, whenPagesCome } from './pages';
import type { Request } from './request';

export interface Cost extends Award {
  /** What the player has of it, as the page was last told. */
  held: number;
  /** Called in place of showing the usual tip. */
  onShort?(): void;
}

/** What a play adds to the course that all turns share. */
export interface Course<Reply> {
  cost?: Cost;
  /** A node that takes the touches until the turn is over. */
  shield?: Node;
  /** What is seen before the request goes out, if the turn may begin. Nothing is sent once the owner has gone. */
  prelude?(): unknown;
  /** The animation. It is not waited for once the owner is hidden or gone. */
  show?(reply: Reply): unknown;
  /** Credits and shows the awards, in the place of `GameUtil.showAward`. It also runs when the owner is gone. */
  present?(awards: readonly Award[], reply: Reply): void;
  /** Replaces `present` after a show that has told the awards itself, and was seen to its end. */
  credit?(awards: readonly Award[], reply: Reply): void;
  /**
   * Asks again for what the turn has changed, or may have changed. It runs after a refusal, too, since the page then
   * told something untrue, and once more after a cut. It runs only while the owner lives.
   */
  refresh?(wasAnswered: boolean): void;
  /** Comes before `refresh` if nobody knows whether the turn has been played. */
  onLost?(): void;
}

/** The second touch of a double tap can come after a quick reply. */
const SHORTEST_TURN_MS = 500;

/**
 * One claim, draw or throw: checks the cost, blocks input, asks, plays the show, hands out the awards and asks again. A
 * press does nothing during a turn, which ends when the new page is there. A press that comes before its page only
 * waits for the page. It begins the turn then if its button has gone, since the player can't press it again.
 * The awards are handed out exactly once, whatever becomes of the owner.
 *
 * Gives the reply, or null when there was none. It never resolves for a destroyed owner.
 */
export function playTurn<Reply>(
  owner: Component,
  request: Request<Reply>,
  course: Course<NoInfer<Reply>> = {},
): Promise<Reply | null> {
  if (pagesDue(owner).size > 0) return playAfterPages(owner, request, course);
  if (isRepeated() || isInTurn(owner) || !canPay(course.cost)) return Promise.resolve(null);
  const earliestEnd = clock.elapsed() + SHORTEST_TURN_MS;
  const setBusy = (isBusy: boolean) => {
    setInTurn(owner, isBusy ? Infinity : earliestEnd);
    if (course.shield?.isValid) course.shield.active = isBusy;
  };
  const setFree = () => setBusy(false);
  setBusy(true);
  return runCourse(owner, request, course, setFree)
    .catch(error => {
      setFree();
      throw error;
    })
    .then(reply => (owner.isValid ? reply : new Promise<never>(() => {})));
}

/** Plays a turn after its pages have come, if its button can't be pressed again. Else that is left to the player. */
async function playAfterPages<Reply>(
  owner: Component,
  request: Request<Reply>,
  course: Course<Reply>,
): Promise<Reply | null> {
  const areThere = new Promise<void>(resolve => whenPagesAreThere(owner, resolve));
  const mayBegin = await isLastPress();
  await areThere;
  return mayBegin ? playTurn(owner, request, course) : null;
}

/** The page doesn't know of props that have dropped since: auto fire goes on under an open view. */
export const isCovered = ({ id, count, held }: Cost): boolean =>
  Math.max(held, BackpackManager.getUserItemCount(id)) >= count;

function canPay(cost?: Cost): boolean {
  if (!cost || isCovered(cost)) return true;
  if (cost.onShort) cost.onShort();
  else GameUtil.propInsufficientTips(cost.id);
  return false;
}

async function runCourse<Reply>(
  owner: Component,
  request: Request<Reply>,
  course: Course<Reply>,
  setFree: () => void,
): Promise<Reply | null> {
  if (course.prelude) {
    await whileInSight(owner, course.prelude);
    if (!owner.isValid) return null;
  }
  const lineHolds = watchLine();
  const { reply, wasRefused } = await ask(request);
  const isLost = !reply && !wasRefused;
  const beansPaid = reply && course.cost?.id === ConstantVals.PROPDATA_LUCKYSCORE ? course.cost.count : 0;
  // After a lost reply the owner's own page is in doubt, too, whether or not it asks again by itself.
  if (reply || isLost) noteGain(reply ? owner : undefined);
  // In a room, the answer to the query below only raises the seat's score.
  if (beansPaid > 0) BackpackManager.addBackPackCountAndRefresh(ConstantVals.PROPDATA_LUCKYSCORE, -beansPaid);
  let askedInShow: number[] = [];
  if (reply) {
    const wasSeen = await whileInSight(owner, () => {
      let end: unknown;
      askedInShow = requestsOf(() => (end = course.show?.(reply)));
      return end;
    });
    const awards = request.awardsOf?.(reply) ?? (reply as { awards?: Award[] }).awards ?? [];
    if (wasSeen && course.credit) course.credit(awards, reply);
    else if (course.present) course.present(awards, reply);
    else GameUtil.showAward(awards, false, { isClaim: !course.cost && !course.show });
  }
  function catchUp(): void {
    // No reply tells what was spent. These totals must be asked for after the awards are credited, or they count twice.
    // Nor does the score in a reply hold any more after a show, in which the player may have won or paid elsewhere.
    if (!reply || beansPaid > 0 || course.show) GameUtil.queryUserScore();
    GameUtil.sendQueryThinPackInfo();
    if (!owner.isValid) return;
    if (isLost) course.onLost?.();
    course.refresh?.(reply !== null);
  }
  whenPagesCome(owner, catchUp, setFree, askedInShow);
  const hasHeld = lineHolds();
  if ((hasHeld && !isLost) || !owner.isValid) return reply;
  // What is asked while the line is down gets no answer, and a room answers only once its cannons stand again.
  const returns = [
    ConstantVals.LOGINSCUESS,
    ...(request.onGameChannel ? [ConstantVals.NOTIFY_CREATECANNONSUCESS] : []),
  ];
  for (const event of returns) events.once(event, catchUp, owner);
  if (hasHeld) onceLineAnswers(() => returns.forEach(event => events.off(event, catchUp, owner)));
  return reply;
}

/**
 * Acts if the line still answers, and so was only slow. Call it as the backpack is asked for. A player who loses that
 * line much later has nothing to catch up with.
 */
function onceLineAnswers(act: () => void): void {
  const lineHolds = watchLine();
  onceSettled(CmdCode.LOGIN_THIN_PACK_INFO, LONGEST_WAIT_SECONDS, isAnswered => {
    if (lineHolds() && isAnswered) act();
  });
}

/** The result ends the watch, and tells whether the line has held since. */
function watchLine(): () => boolean {
  const watch = { hasHeld: true };
  events.on(ConstantVals.RECONNECT_RUN, () => (watch.hasHeld = false), watch);
  return () => {
    events.targetOff(watch);
    return watch.hasHeld;
  };
}

async function ask<Reply>({ cmd, reply: type, body, isOwn, onGameChannel }: Request<Reply>) {
  // The wait belongs to no view, since a reply that outlives its view still brings awards.
  const waiter = new Component();
  let wasRefused = false;
  const answer = blockUntilReply(waiter, cmd, type, { isOwn, onRefused: () => (wasRefused = true) });
  if (onGameChannel) WebSocketUtil.sendGameMsg(cmd, body);
  else WebSocketUtil.sendLoginMsg(cmd, body);
  const reply = await answer;
  waiter.destroy();
  return { reply, wasRefused };
}

/** For a turn whose awards are handed out later than its end. */
export function showLateAwards(awards: readonly Award[]): void {
  GameUtil.showAward(awards);
  // The totals that the turn has asked for may have had them already.
  GameUtil.sendQueryThinPackInfo();
}

/** Tells when its node is hidden or destroyed, which stops every animation on it. */
class SightWatch extends Component {
  onLost = () => {};

  override onDisable(): void {
    this.onLost();
  }
}

/** The owners' nodes that were hidden in mid-show. The rest of it would go on if they were shown again. */
const cutShort = new WeakSet<Node>();

/** Whether a show in the page has lost its audience. Such a page has to be made anew. */
export const wasCutShort = (page: Node): boolean => page.subtree().some(node => cutShort.has(node));

/** Ends with the show, or as soon as nobody sees it any more. Gives whether it was seen to its end. */
export async function whileInSight(owner: Component, show: () => unknown): Promise<boolean> {
  const { isValid, node } = owner;
  if (!isValid || !node.activeInHierarchy) return false;
  const watch = node.addComponent(SightWatch);
  quickenHall(watch);
  let wasSeen = true;
  const loss = new Promise<void>(resolve => {
    watch.onLost = () => {
      wasSeen = false;
      cutShort.add(node);
      resolve();
    };
  });
  try {
    await Promise.race([loss, show()]);
  } catch (error) {
    wasSeen = false;
    log.error(`The show of ${owner.constructor.name} failed`, error);
  }
  watch.onLost = () => {};
  watch.destroy();
  return wasSeen;
}
