/*
 * Shows the week quiz's wheel and spins it to the lot that the server has drawn. The page asked
 * for in `onLoad` fills the sectors and is kept, because a drawn id is later turned into a sector
 * by its place in the same list. Until that page has come, a press on the button does nothing.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ask, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type WeekQuizLot, type WeekQuizLotteryPageResp } from '@game/common/proto';
import { act, bind, ease, Label, Node, Sprite } from '@game/engine';

const SECTOR_DEGREES = 45;
const SPIN_SECONDS = 3;
const FULL_TURNS = 4;

/** The sectors lie clockwise from the pointer. */
const angleOf = (sector: number) => -SECTOR_DEGREES * (sector + 0.5);

/** The quiz's wheel. */
export class FishTestLottly extends WebsocketComponent {
  mask = bind(Node);
  table = bind(Node);
  lottlyTimes = bind(Label);
  bgEff = bind(Node);

  private _pageData?: WeekQuizLotteryPageResp;

  /** The lots' ids, by sector. */
  private get _awardIdArray(): number[] {
    return this._pageData?.lots.map(({ id }) => id) ?? [];
  }

  override onLoad(): void {
    this.listen(CmdCode.WEEK_QUIZ_LOTTERY_PAGE, buildProto.WeekQuizLotteryPageResp, this.initView);
    ask(CmdCode.WEEK_QUIZ_LOTTERY_PAGE);
    this.schedule(this.showBgEFF, 0.2);
  }

  clickStartLottly(): void {
    if (!this._pageData) return;
    if (this._pageData.count <= 0) return tell('抽奖次数不足');
    // The server picks the lot and the spin merely shows it. Both pages are asked for anew, since
    // the quiz view also depends on the number of turns left.
    void playTurn(this, request(CmdCode.WEEK_QUIZ_LOTTERY, buildProto.WeekQuizLotteryResp), {
      shield: this.mask,
      show: ({ id }) => this.spinTo(id),
      refresh: () => ask(CmdCode.WEEK_QUIZ_LOTTERY_PAGE, CmdCode.WEEK_QUIZ_MAIN_PAGE),
    });
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  private showBgEFF(): void {
    this.bgEff.active = !this.bgEff.active;
  }

  private initView(page: WeekQuizLotteryPageResp): void {
    this._pageData = page;
    this.lottlyTimes.string = `${page.count}`;
    this.table.children.forEach((sector, index) => {
      sector.angle = angleOf(index);
      this.showLot(sector, page.lots.at(index));
    });
  }

  /**
   * A sector beyond the end of the lots is emptied: no text, and its icons switched off.
   */
  private showLot(sector: Node, lot?: WeekQuizLot): void {
    sector.get('cnt', Label).string = lot?.name ?? '';
    sector.get('iconlayout').children.forEach((icon, index) => {
      const prop = lot?.show.at(index);
      icon.active = prop !== undefined;
      if (prop) void this.loadSpriteFrame(BackpackManager.getIconPathForItemId(prop.id), icon.component(Sprite));
    });
  }

  private async spinTo(lotId: number): Promise<void> {
    const sector = this._awardIdArray.indexOf(lotId);
    // A lot that isn't on the kept page has no sector, so the wheel stays where it is.
    if (sector < 0) return;
    // Drops the full turns of earlier spins without a visible jump; otherwise a second win of the
    // same sector would leave no way to turn. Sector 2 lies at -112.5, so the wheel ends at -1440
    // + 112.5 = -1327.5, which brings that sector under the pointer.
    this.table.angle %= 360;
    await this.table.perform(act.rotateTo(SPIN_SECONDS, -360 * FULL_TURNS - angleOf(sector), ease.cubicInOut));
  }
}
