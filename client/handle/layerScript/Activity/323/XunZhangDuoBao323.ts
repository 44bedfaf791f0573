/*
 * Runs a medal draw from the tap to the awards. A tap emits the request, the hub passes the reply
 * back, and the highlight visits each drawn prize in turn under a cover that takes the touches.
 * recvAwardData marks the running show: it holds back further requests and tells each wait whether
 * its show is still on. At the end the cover goes, fresh page data is asked for and the awards are
 * handed over.
 */
import { awardText } from '@game/client/handle/layerScript/Activity/awardText';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { showLateAwards, whileInSight } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { delayTime } from '@game/client/util/math/time';
import type { HuaDanDuoBaoPageResp, HuaDanDuoBaoResp } from '@game/common/proto';
import {
  Animation,
  bind,
  bindAll,
  Button,
  type ClickEvent,
  escapeMarkup,
  events,
  Label,
  Node,
  RichText,
  scenes,
  ScrollView,
  Sprite,
} from '@game/engine';
import { ActType, GuoQingView323 } from './GuoQingDefine323';
import { GuoQingPage323 } from './GuoQingPage323';
import { wheelCourse } from './wheelCourse';

const { ActEvent } = GuoQingView323;
/**
 * The stay on each cell of the course, so the highlight passes 20 cells in a second.
 */
const STEP_MS = 50;
/**
 * The rest on a prize before the next draw begins; ten draws spend 5 seconds on it.
 */
const FLASH_MS = 500;

/** The wheel on which medals win prizes. */
export class XunZhangDuoBao323 extends GuoQingPage323<HuaDanDuoBaoPageResp> {
  /** By cell. */
  spr_icon_list = bindAll(Sprite);
  lb_count_list = bindAll(Label);
  node_bg_list = bindAll(Node);
  /** The highlight's head, and its trail. */
  node_select_list = bindAll(Node);
  /** Flashes where the highlight stops. */
  node_light = bind(Animation);
  /** Takes all touches while the wheel runs. */
  node_zhezhao = bind(Node);
  /** The medals held, and what draws cost. */
  lb_jifen = bind(Label);
  lb_one_use = bind(Label);
  lb_ten_use = bind(Label);
  /** Wherever the medal's icon stands. */
  spr_jifen_list = bindAll(Sprite);
  richlb_record = bind(RichText);
  scrollview_record = bind(ScrollView);
  /** The odds, in two columns. */
  node_tips = bind(Node);
  spr_tips_bg = bind(Sprite);
  richlb_left = bind(RichText);
  richlb_right = bind(RichText);
  btn_list = bindAll(Button);

  protected readonly actType = ActType.XUN_ZHANG_DUO_BAO;

  /** The draws that the wheel shows. */
  private recvAwardData: HuaDanDuoBaoResp | null = null;
  /** Where the highlight stands. */
  private currIndex = 0;

  /**
   * The base class listens for the page's data in its own onLoad, without which the page would
   * never be filled.
   */
  override onLoad(): void {
    super.onLoad();
    events.on(ActEvent.RECV_XUNZHANG_DUOBAO_323, this.duobaoData, this);
  }

  clickBtnDuoBao(_event: ClickEvent, draws: string): void {
    for (const button of this.btn_list) void GameUtil.onDealBtnStatus(button);
    // The stored reply stands for a show that is still running, and no new draw is asked for until
    // it has been cleared.
    if (!this.recvAwardData) events.emit(ActEvent.REQ_XUNZHANG_DUOBAO_323, Number(draws));
  }

  /** The awards come also when the page is left before the wheel has stopped. */
  async duobaoData(reply: HuaDanDuoBaoResp): Promise<void> {
    // Stored before the run starts, because each wait in runDraw compares it with the reply that
    // it was started for.
    this.recvAwardData = reply;
    this.node_zhezhao.active = true;
    await whileInSight(this, () => this.runDraw(reply));
    // Reached after a full run as well as after one cut short. Clearing the stored reply makes an
    // abandoned run stop at its next wait, so it cannot move the lights of a later show.
    this.dealWithPlayEnd(reply);
  }

  clickBtnGongShi(): void {
    this.node_tips.active = !this.node_tips.active;
  }

  clickBtnPropItem(_event: ClickEvent, cell: string): void {
    // Before the first data, or on a cell without a prize, there is nothing to show.
    const prize = this.data?.awardList[Number(cell)];
    if (prize && scenes.current) void GameUtil.addPropInfoPanel(this, scenes.current, prize.itemId);
  }

  protected refreshUI(data: HuaDanDuoBaoPageResp): void {
    // Prizes beyond the number of icons are left out, as they have no cell.
    data.awardList.slice(0, this.spr_icon_list.length).forEach(({ itemId, itemCount }, cell) => {
      void BackpackManager.setSpriteFrameForItemId(this, itemId, this.spr_icon_list[cell]);
      this.lb_count_list[cell].string = GameUtil.addStrSpace(`x${awardCountText(itemId, itemCount)}`);
    });
    for (const sprite of this.spr_jifen_list)
      void BackpackManager.setSpriteFrameForItemId(this, data.xunZhangId, sprite);
    this.lb_one_use.string = `x${data.duoBao1Cost}`;
    this.lb_ten_use.string = `x${data.duoBaoo10Cost}`;
    this.lb_jifen.string = GameUtil.addStrSpace(GameUtil.formatNumberThousands(data.myPropCount));
    this.refreshTips(data.probDesc);
    this.refreshRecord(data.recordList);
  }

  /**
   * Pieces are dealt to the columns in turn: "a_b_c" puts a and c on the left and b on the right.
   */
  private refreshTips(odds: string): void {
    const pieces = odds.split('_');
    [this.richlb_left, this.richlb_right].forEach((column, side) => {
      const lines = pieces.filter((_, index) => index % 2 === side).map(piece => `${piece}\n`);
      column.string = GameUtil.addStrSpace(GameUtil.onGetRichText(lines.join('')));
    });
    // The left column gets as many pieces as the right or one more, so it is the one measured. Its
    // text has to be set first.
    this.spr_tips_bg.node.height = this.richlb_left.node.height;
  }

  private refreshRecord(records: HuaDanDuoBaoPageResp['recordList']): void {
    // The last record of the reply comes first, where the view is scrolled to afterwards. Names
    // are escaped because a character of the markup in them would break the tags around them.
    const lines = records.toReversed().map(({ nickname, itemId, itemCount }) => {
      const prize = awardText({ id: itemId, count: itemCount });
      return (
        // The column is narrow: a line for the name and one for the prize.
        `<div fontcolor=#FFFAE2>恭喜玩家<div fontcolor=#FFF000> ${escapeMarkup(nickname)} </div>\n` +
        `获得了<div fontcolor=#30FF00>${prize} </div>\n\n</div>`
      );
    });
    this.richlb_record.string = GameUtil.onGetRichText(lines.join(''));
    this.scrollview_record.scrollToTop();
  }

  /**
   * Shows the draws of one reply one after the other, each starting from the cell where the one
   * before stopped. The first is marked for wheelCourse.
   */
  private async runDraw(reply: HuaDanDuoBaoResp): Promise<void> {
    /** Like the engine's own waits it never ends once what waits is over. */
    const wait = async (milliseconds: number) => {
      await delayTime(milliseconds);
      // This promise never settles, so nothing after the wait runs: no light is moved on a page
      // that is gone or for a show that has ended.
      if (!this.isValid || this.recvAwardData !== reply) await new Promise<never>(() => {});
    };
    for (const [draw, id] of reply.idList.entries()) {
      // Ids count from 1 and cells from 0: id 5 stops on cell 4.
      const target = id - 1;
      await this.runHighlight(wheelCourse(this.currIndex, target, draw === 0), () => wait(STEP_MS));
      // Moved only when the course has been run, so after a show cut short the next one starts
      // from the last prize that was reached.
      this.currIndex = target;
      this.putOnCell(this.node_light.node, target);
      this.node_light.play();
      await wait(FLASH_MS);
    }
  }

  /** The trail grows behind the head, and goes when that has arrived. */
  private async runHighlight(course: readonly number[], wait: () => Promise<void>): Promise<void> {
    // For the course 3, 4, 5 the first step puts the head on 3. The second moves it to 4 and
    // lights the next one on 3; the third has them on 5, 4 and 3. Lights further behind than the
    // steps taken have no cell yet and are skipped.
    for (const step of course.keys()) {
      this.node_select_list.forEach((light, behind) => {
        if (behind <= step) this.putOnCell(light, course[step - behind]);
      });
      await wait();
    }
    this.hideTrail();
  }

  /**
   * Places the light before it is turned on, so it does not appear at its old cell.
   */
  private putOnCell(light: Node, cell: number): void {
    const { x, y } = this.node_bg_list[cell];
    light.setPosition(x, y);
    light.active = true;
  }

  /**
   * Index 0 is the head, which stays lit on the cell where it stopped.
   */
  private hideTrail(): void {
    for (const light of this.node_select_list.slice(1)) light.active = false;
  }

  private dealWithPlayEnd({ awards }: HuaDanDuoBaoResp): void {
    this.recvAwardData = null;
    if (this.isValid) {
      this.hideTrail();
      this.node_zhezhao.active = false;
      // The hub asks for no page data after an answered draw, so the medal count and the records
      // are fetched now.
      this.askAgain();
    }
    showLateAwards(awards);
  }
}
