import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { act, bind, Label, Layout, type Node, type Point } from '@game/engine';

const COUNT_DOWN_SECONDS = 3;
const CONFIRMS_AFTER_SECONDS = 2.9;
const HOPS = [20, -20, 20, -20, 20].map(y => act.moveBy(0.3, { x: 0, y }));

const flightTo = (home: Point) =>
  act.sequence(act.scaleTo(0.2, 1.1), ...HOPS, act.parallel(act.scaleTo(1, 0), act.moveTo(1, home)));

/** Shows a day's award for a moment. Then the award hops and flies away, and the view closes. */
export abstract class DailyGreeting extends WebsocketComponent {
  row = bind(Layout);
  daysLab = bind(Label);
  timeLab = bind(Label);

  private isConfirmed = false;

  /** Takes what is to fly out of the row, and tells where it goes. */
  protected abstract takeOff(): { flyers: Node[]; home: Point };

  protected get shownCells(): Node[] {
    return this.row.node.children.filter(cell => cell.active);
  }

  override onDestroy(): void {
    // Other awards may have come since the greeting was queued, or this one may have been refused.
    GameUtil.sendQueryThinPackInfo();
    GameUtil.queryUserScore();
  }

  async onClickSure(): Promise<void> {
    if (this.isConfirmed) return;
    this.isConfirmed = true;
    this.node.getOrAddComponent(TimerUtile).stopTimer();
    this.row.enabled = false;
    const { flyers, home } = this.takeOff();
    for (const flyer of flyers) {
      const place = this.node.fromWorld(flyer.worldPosition);
      flyer.removeFromParent();
      this.node.addChild(flyer).position = place;
    }
    await Promise.all(flyers.map(flyer => flyer.perform(flightTo(home))));
    this.close();
  }

  protected startCountDown(): void {
    const timer = this.node.getOrAddComponent(TimerUtile);
    timer.secondCallBack = seconds => (this.timeLab.string = `(${seconds}s)`);
    timer.startTimerAndRunCall(COUNT_DOWN_SECONDS);
    this.scheduleOnce(() => void this.onClickSure(), CONFIRMS_AFTER_SECONDS);
  }

  protected close(): void {
    PopDataLayer.of(this).close();
  }
}
