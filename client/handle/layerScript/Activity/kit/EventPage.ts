import type { PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { SwitchBaseLayerComponent } from '@game/client/util/Components/tabs/SwitchBaseLayerComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { type Course, playTurn } from '@game/client/util/Components/turn/playTurn';
import type { Request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { IN_THE_EVENT } from '@game/common/data/jumps';
import { clock } from '@game/engine';

/**
 * A page of an event, filled from the reply of one command. As a tab it is fed by its hub; opened as a view, it asks
 * and listens by itself. An edition states what it asks for again, and when, as lists of commands without a body.
 */
export abstract class EventPage<Data> extends ActivitySubContentBaseComponent<Data> {
  protected abstract readonly page: PageReply<Data>;
  /** After a claim or a draw. Without a list, the page alone. */
  protected afterTurn?: number[];
  protected afterClose: number[] = [];
  /** Off for a page that the room's server fills. */
  protected isLoginMsg = true;

  /** On for a page that neither a hub feeds nor is opened as a view, as in the activity centre. */
  protected asksByItself = false;

  /** The hub's tab on which those tasks are done that lead into the event itself. */
  protected playTab = 0;

  /** Hands out the awards of every turn, in the place of the usual pop-up. */
  protected present?: Course<unknown>['present'];

  /** The last reply. A view has none until its first one has come. */
  protected data?: Data;
  private cameAt = 0;

  protected abstract initView(data: Data): void;

  override onLoad(): void {
    if (!this.asksByItself && !this.node.getComponent(PopDataLayer)) return;
    this.listen(this.page.cmdCode, this.page.resp ?? null, this.setData);
    this.refresh();
  }

  override onDestroy(): void {
    this.askFor(this.afterClose);
  }

  /** Whole seconds since the last reply, by which everything that it counts down has come nearer. */
  protected get age(): number {
    return Math.floor((clock.elapsed() - this.cameAt) / 1000);
  }

  setData(data: Data): void {
    this.data = data;
    this.cameAt = clock.elapsed();
    this.initView(data);
  }

  /** Closes the view that the page is, or is part of. */
  onClose(): void {
    PopDataLayer.of(this).close();
  }

  protected refresh(): void {
    this.askFor([this.page.cmdCode]);
  }

  /** Leads to where a task is done. */
  protected goTo(jumpCode: number): void {
    if (jumpCode === IN_THE_EVENT) this.goToPlay();
    else GameUtil.gotoRoom(jumpCode);
  }

  /** To a tab of the hub, or to the view beneath one of its own. */
  protected goToPlay(): void {
    const hub = this.node.getComponentInParents(SwitchBaseLayerComponent);
    if (hub) hub.changeView(this.playTab);
    else this.onClose();
  }

  /** Plays a turn, after which the page asks for `afterTurn`. */
  protected play<Reply>(request: Request<Reply>, course: Course<NoInfer<Reply>> = {}): Promise<Reply | null> {
    return playTurn(this, request, {
      present: this.present,
      refresh: () => this.askFor(this.afterTurn ?? [this.page.cmdCode]),
      ...course,
    });
  }

  /** As `play`, but asks while the show runs, so that what was spent is gone at once. */
  protected playAndAsk<Reply>(request: Request<Reply>, course: Course<NoInfer<Reply>> = {}): Promise<Reply | null> {
    const ask = () => this.askFor(this.afterTurn ?? [this.page.cmdCode]);
    let isAsked = false;
    return this.play(request, {
      ...course,
      show(reply) {
        ask();
        isAsked = true;
        return course.show?.(reply);
      },
      // The show has asked already. When the line has broken, this is called once more, and then must ask again.
      refresh() {
        if (!isAsked) ask();
        isAsked = false;
      },
    });
  }

  /** Shows the seconds at once and as they pass, and by default asks for the page when they have run out. */
  protected countDown(seconds: number, show: (secondsLeft: number) => void, onEnd = () => this.refresh()): void {
    const timer = this.node.getOrAddComponent(TimerUtile);
    timer.stopTimer();
    timer.secondCallBack = show;
    // If a count runs out behind a hidden page, the timer tells nothing but its end.
    timer.timeOverCallBack = () => {
      show(0);
      onEnd();
    };
    show(seconds);
    if (seconds > 0) timer.startTimer(seconds);
  }

  /** For several waits, of which 0 is none: shows them with each second, and ends with the first. */
  protected countWaits(waits: readonly number[], show: () => void, onEnd?: () => void): void {
    const running = waits.filter(seconds => seconds > 0);
    this.countDown(running.length > 0 ? Math.min(...running) : 0, show, onEnd);
  }

  protected askFor(commands: readonly number[]): void {
    for (const command of commands) {
      if (!this.node.active && command === this.page.cmdCode) continue;
      if (this.isLoginMsg) this.sendLoginMsg(command);
      else this.sendGameMsg(command);
    }
  }
}
