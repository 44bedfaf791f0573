import type { Check, FBMessage } from '@game/client/mesgutil/FBMessage';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { MessageUtil } from '@game/client/mesgutil/MessageUtil';
import type { FrameCallback } from '@game/client/mesgutil/RegPack';
import { isAnswerOutdated, isUnanswered, QUESTION_ASKED } from '@game/client/net/questions';
import { sameBytes } from '@game/client/net/sameBytes';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { giveUp } from '@game/client/util/lostAnswers';
import { playerAsked } from '@game/client/util/playerAsked';
import { isDialogUp } from '@game/client/util/tips/ModalTip';
import { GAMECODE } from '@game/common/frame';
import { buildProto, CmdCode, ErrorCode, type ErrorMsg } from '@game/common/proto';
import { Component, events, type Node, PageView, ScrollView, touch } from '@game/engine';
import { isHeardIn } from './heardAnswers';
import { isMasked } from './isMasked';
import { PopDataLayer } from './PopDataLayer';
import { isTurnIn } from './turns';
import { type OpenView, topView } from './viewStack';
import { whenInDoubt } from './whenInDoubt';

/** The pause between two questions, since an answer may lead to the next question by itself. */
const PAUSE_SECONDS = 0.3;
/** How often a view asks for what other players change. */
const OTHERS_SECONDS = 15;
interface Question {
  frame: FBMessage;
  /** Something has happened since that may have changed the answer. */
  isDoubtful?: boolean;
  /** The player was refused what the view had offered him, so even the same answer is news. */
  isDisputed?: boolean;
  /** The view may have drawn what a turn of its own has brought, so even the same answer is news. */
  isOverdrawn?: boolean;
  /** A part of the view listens for the answer, or has done so. */
  isAwaited: boolean;
  /** Nobody hears the answer any more, but after midnight it tells whether the view's event goes on. */
  isLast?: boolean;
}

/** Those on all open views, the lowest first. */
const keepers = new Set<KeepTrue>();

/** The view that a question belongs to: the topmost of those that hear the answer. An award may lie above it. */
function ownerOf(cmd: number): KeepTrue | undefined {
  const views = [...keepers];
  const hears = ({ node }: KeepTrue) => isHeardIn(node)(cmd);
  return views.findLast(it => it.listenersOf(cmd).length > 0) ?? views.findLast(hears) ?? views.at(-1);
}

/** Closes the view that the node is part of, and what lies on it. */
export function endView(node: Node): void {
  const views = [...keepers];
  const first = views.findIndex(view => node.isInside(view.node));
  if (first >= 0) for (const view of views.slice(first)) view.node.getComponentInChildren(PopDataLayer)?.close();
}

/**
 * Stands on every open view, and keeps true what it shows. After anything that may have changed the answers to the
 * view's questions, each is asked once more when the view lies on top and rests. An answer with nothing new isn't drawn
 * again.
 *
 * A pop-up that asks for nothing shows what the view beneath it knows, so that view is asked as if it lay on top.
 */
export class KeepTrue extends Component {
  view!: OpenView;

  /** The view's own questions, the latest of each command. */
  private readonly questions = new Map<number, Question>();

  override onLoad(): void {
    keepers.add(this);
    this.whenDestroyed(() => keepers.delete(this));
    // A view that loads may ask before it listens.
    events.on(QUESTION_ASKED, question => void Promise.resolve().then(() => this.note(question)), this);
    // A view asks by itself after its own turns, or draws their replies.
    whenInDoubt(this, by => (by?.isValid && by.node?.isInside(this.node) ? this.noteTurn() : this.doubt()));
    events.on(ConstantVals.TODAYEND, this.doubtEvent, this);
    this.hearRefusals();
    this.schedule(() => this.showsOthers && this.doubt(), OTHERS_SECONDS);
    this.schedule(() => this.askNext(), PAUSE_SECONDS);
  }

  private get showsOthers(): boolean {
    const parts = this.node.getComponentsInChildren(WebsocketComponent);
    return parts.some(it => it.showsOthers && it.node?.activeInHierarchy);
  }

  /** The view's shown components that hear the command. */
  listenersOf(cmd: number): WebsocketComponent[] {
    return HandleMsgPack.getHandleMsgPack()
      .listenersOf(cmd)
      .filter(it => it instanceof WebsocketComponent)
      .filter(({ node }) => node?.isInside(this.node) && node.activeInHierarchy);
  }

  /** A press on the view waits for whatever the view's components hear, so none of them may listen here. */
  private hearRefusals(): void {
    const dispatcher = HandleMsgPack.getHandleMsgPack();
    const ear = {};
    const hear: FrameCallback = (_cmd, bytes) => this.hearRefusal(buildProto.ErrorMsg.decode(bytes));
    // This hears a refusal before the views do, since some close by themselves and say nothing.
    dispatcher.regCmd(ear, CmdCode.SERVER_ERROR, hear, true);
    this.whenDestroyed(() => dispatcher.popRegCmdForTarget(ear));
  }

  private note(frame: FBMessage): void {
    const known = this.questions.get(frame.code);
    const isAwaited = known?.isAwaited || isHeardIn(this.node)(frame.code);
    if (ownerOf(frame.code) === this) this.questions.set(frame.code, { frame, isAwaited });
    // This view may hear the answer to another view's question, too.
    else if (known && !sameBytes(known.frame.bytes, frame.bytes)) known.isDoubtful = true;
  }

  /** After its own turn, a view asks by itself for most of what has changed. That isn't asked a second time. */
  private noteTurn(): void {
    for (const question of this.questions.values()) question.isDoubtful = question.isOverdrawn = true;
  }

  private doubt(isDisputed = false): void {
    for (const question of this.questions.values()) {
      question.isDoubtful = true;
      question.isDisputed ||= isDisputed;
    }
  }

  private doubtEvent(): void {
    for (const [cmd, question] of this.questions) question.isLast = question.isAwaited && !isHeardIn(this.node)(cmd);
  }

  /** A question that was refused is not asked again by itself. */
  private hearRefusal({ cmd, errorcode, msg }: ErrorMsg): void {
    if (isAnswerOutdated()) return;
    const question = this.questions.get(cmd);
    if (!question && playerAsked()) this.doubt(true);
    this.questions.delete(cmd);
    const isOver = errorcode === ErrorCode.ACTIVITY_ICONS_STALE;
    if (question?.isAwaited && isOver) this.closeAtEnd(question.isDisputed ? '' : msg);
  }

  /** Closes the view, since its event is over. The player is told of the end unless it was he who asked. */
  private closeAtEnd(reason: string): void {
    if (reason && HandleMsgPack.getHandleMsgPack().isChecking) void ResourceLoadUtil.openTips({ str: reason });
    endView(this.node);
  }

  private askNext(): void {
    // A view's own question comes first: its answer may open something, while the answer to a check doesn't.
    const next = [...this.questions.values()].find(
      it => it.isDoubtful && !isUnanswered(it.frame) && this.isReadyFor(it.frame, it.isLast),
    );
    if (next) this.ask(next);
  }

  private get hasAsked(): boolean {
    return [...this.questions].some(([cmd, { isLast }]) => isLast || this.listenersOf(cmd).length > 0);
  }

  /** The topmost view that has asked for anything, and what lies on it. None while another loads. */
  private inFront(): Node[] {
    const views = [...keepers].filter(({ view }) => view.state === 'shown' && !view.isBanner && !view.isMinimised);
    if (!views.some(({ view }) => view === topView())) return [];
    return views.slice(views.findLastIndex(it => it.hasAsked)).map(({ node }) => node);
  }

  private isReadyFor({ mainCode, code }: FBMessage, isLast = false): boolean {
    const socket = WebSocketUtil.getWebSocketUil();
    if (!socket.isLoggedIn || (mainCode === GAMECODE && !socket.hasStay)) return false;
    const front = this.inFront();
    if (front[0] !== this.node || front.some(isTurnIn) || isDialogUp() || !touch.isFree) return false;
    const listeners = this.listenersOf(code);
    return (isLast || listeners.length > 0) && listeners.every(it => it.wants(code)) && !front.some(isMasked);
  }

  private ask(question: Question): void {
    const { frame, isDisputed, isOverdrawn } = question;
    question.isLast = false;
    const again = MessageUtil.buildPbMessage(frame.mainCode, frame.code, frame.userId, frame.bytes);
    again.ext = { check: this.checkOf(again, isDisputed || isOverdrawn) };
    WebSocketUtil.getWebSocketUil().sendMesg(again);
  }

  private checkOf(frame: FBMessage, isNews = false): Check {
    let isWelcome: boolean | undefined;
    return {
      concerns: (listener, isKnown) => {
        // Listeners outside the view keep the session's state, which changes by itself: the same answer may be news.
        if (!listener.node?.isInside(this.node)) return true;
        isWelcome ??= this.receive(frame, isNews);
        return isWelcome && (isNews || !isKnown);
      },
    };
  }

  /** Whether the answer may be drawn. The player may have begun a turn since, or turned to another page. */
  private receive(frame: FBMessage, isNews: boolean): boolean {
    const isWelcome = this.isReadyFor(frame);
    const question = this.questions.get(frame.code);
    if (isWelcome) this.holdPlaces();
    else {
      giveUp([frame.code]);
      if (question) Object.assign(question, { isDoubtful: true, isOverdrawn: isNews || question.isOverdrawn });
    }
    return isWelcome;
  }

  /** A page that is drawn anew, lists and all, stays where the player has scrolled it. */
  private holdPlaces(): void {
    const places = this.inFront()
      .flatMap(node => node.getComponentsInChildren(ScrollView))
      .filter(scroll => !scroll.isScrolling)
      .map(scroll => ({ scroll, offset: scroll.offset, page: scroll instanceof PageView ? scroll.currentPage : 0 }));
    const putBack = () => {
      if (!touch.isFree) return;
      for (const { scroll, offset, page } of places.filter(it => it.scroll.isValid))
        if (scroll instanceof PageView) scroll.scrollToPage(page, 0);
        else scroll.scrollToOffset(offset);
    };
    void Promise.resolve().then(putBack);
    this.scheduleOnce(putBack);
  }
}
