/*
 * Draws the event's main page and sends its requests. `initView` takes the page data and sets the
 * countdown, the pool's score, the sign-in row and the buttons, then fills the pool list of the
 * open tab. `clickBtnCb` sends each button to its action by its custom data, and `clickToggleCb`
 * changes the tab. Both lists share `listCall`, which reads whichever pool
 * `_currentChoosePageIndex` points to. An offering is made in `putInfo`, which is shown once its
 * slots have arrived.
 */
import { showOnly } from '@game/client/util/Components/showOnly';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { AwardPool } from '@game/client/util/Components/awards/AwardPool';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { waitText } from '@game/client/util/math/time';
import { MathUtil } from '@game/client/util/MathUtil';
import { open, tell } from '@game/client/util/shorthands';
import { AiShenSignAwardEnum } from '@game/common/data/worship';
import { type AiShenPageResp, type AiShenSignAward, type Award, buildProto, CmdCode } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, List, Node, ProgressBar, Sprite, SpriteFrame } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import type { Edition } from './Edition';
import { WorshipTribute } from './WorshipTribute';

/**
 * The custom data of tomorrow's tab. Another number counts as yesterday's.
 */
const TOMORROW = 1;
/**
 * Two values of `qyyState`. The first lights the red point, and the second changes the join
 * button's face.
 */
const [NOTHING_OFFERED, ALL_OFFERED] = [2, 3];
const CAN_SHARE = 0;

/** The buttons' custom data. */
export const WorshipButton = { join: '1', share: '2', close: '3', bag: '4', rule: '5' } as const;

/** The love god's own page: a sign-in, the pools of tomorrow and of yesterday, and the way to an offering. */
export abstract class WorshipMainView extends EventPage<AiShenPageResp> {
  pool = bind(AwardPool);
  actCountTimeAry = bindAll(Label);
  loginDay = bind(Label);
  loginProgress = bind(ProgressBar);
  /** A row for each day with awards: cells with "award", "choose", "LightAnimation" and "get". */
  loginAwardNode = bind(Node);
  /** A mark on the bar and a label for each of those days. */
  lines = bind(Node);
  days = bind(Node);
  tomoList = bind(List);
  yestList = bind(List);
  /** A row's ground where the player takes part, and where he doesn't; then the same of what lies on it. */
  itemBgArray = bindAll(SpriteFrame);
  redPoint = bind(Node);
  btns1 = bind(Node);
  btns2 = bind(Node);
  putInfo = bind(WorshipTribute);

  protected abstract readonly edition: Edition;
  protected readonly page = { cmdCode: CmdCode.AISHEN_PAGE, resp: buildProto.AiShenPageResp };

  /**
   * Outlives a refresh of the page, so that `initView` fills the tab that was open.
   */
  private _currentChoosePageIndex = TOMORROW;

  /**
   * Empty until the page data has come, which gives a list of no rows.
   */
  private get poolAwards() {
    return (this._currentChoosePageIndex === TOMORROW ? this.data?.tomorrowAward : this.data?.yesterdayAward) ?? [];
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    const { config, smallGiftView, ruleView } = this.edition;
    if (button === WorshipButton.join) void this.getYyInfo();
    else if (button === WorshipButton.share) this.getWorshipAward();
    else if (button === WorshipButton.close) this.onClose();
    else if (button === WorshipButton.rule) open(ruleView, this.data?.playRule ?? '');
    else if (button === WorshipButton.bag) {
      // Set before opening, since `WorshipSmallGift` reads the shared config in its `start`. A
      // refused offering may have left it at 0.
      config.AiShenFuDaiType = 1;
      open(smallGiftView!);
    }
  }

  clickToggleCb(_event: unknown, tab: string): void {
    this.updateAwardListByIndex(Number(tab));
  }

  getLoginAward({ target }: ClickEvent): void {
    // The button carries no day, so its row is found by the node that contains it. Rows and
    // `signAwards` share their order.
    const row = this.loginAwardNode.children.findIndex(node => target.isInside(node));
    // The server is told the day's own `index` and not the row's place: a first row for day 3
    // sends 3.
    const body = { index: this.data?.signAwards[row].index };
    void this.play(
      request(CmdCode.AISHEN_SIGN_AWARD, buildProto.SignAwardResp, buildProto.SignAwardReq, body, {
        awardsOf: reply => reply.award,
      }),
    );
  }

  listCall(row: Node, index: number): void {
    const { award, status } = this.poolAwards.at(index) ?? {};
    if (!award) return;
    // The face for a row where the player takes part depends on the tab. In other rows no face is
    // named.
    const face = this._currentChoosePageIndex === TOMORROW ? 'take' : 'award';
    // Positions in `itemBgArray`: 0 and 2 where the player takes part, 1 and 3 where he doesn't.
    const [ground, strip] = status ? [0, 2] : [1, 3];
    row.component(Sprite).spriteFrame = this.itemBgArray[ground];
    row.get('bg', Sprite).spriteFrame = this.itemBgArray[strip];
    row.get('award', AwardIconComponent).setIconCustomCount(award.id, '');
    // An edition may override `shownCount`, and a result below zero shows as 0.
    row.get('value', Label).string = MathUtil.addComma(Math.max(0, this.shownCount(award)));
    showOnly(row.get('state'), status ? face : undefined);
  }

  protected shownCount({ count }: Award): number {
    return count;
  }

  protected initView(page: AiShenPageResp): void {
    this.countDown(page.leftSeconds, seconds => this.showTime(seconds));
    // The score is asked for at the length of the pool's child count, one digit to a child.
    this.pool.setPoolScore(MathUtil.getNumberStrByLength(page.qyynNum, this.pool.node.children.length));
    this.showSignIn(page);
    this.redPoint.active = page.qyyState === NOTHING_OFFERED;
    showOnly(this.btns1, page.qyyState === ALL_OFFERED ? 'take' : 'qyy');
    showOnly(this.btns2, page.shareState === CAN_SHARE ? 'takeAward' : 'countdown');
    this.updateAwardListByIndex(this._currentChoosePageIndex);
  }

  private showTime(seconds: number): void {
    const time = waitText(Math.max(0, seconds));
    const [first, ...others] = this.actCountTimeAry;
    // The first label has words around the time, and says that the pool is being shared out once
    // no seconds are left. The others show the bare time, which stops at zero.
    first.string = seconds > 0 ? `每日活动倒计时: ${time}` : '爱神奖励瓜分中';
    for (const label of others) label.string = time;
  }

  private showSignIn({ continueDays, signAwards }: AiShenPageResp): void {
    // The last day sets the scale of the bar. With no days, or a last index of 0, it is 1, so that
    // the divisions below stay finite.
    const lastDay = signAwards.at(-1)?.index || 1;
    this.loginDay.string = `${continueDays}`;
    this.loginProgress.progress = continueDays / lastDay;
    this.loginAwardNode.children.forEach((row, place, rows) => {
      const [day, line, label] = [signAwards.at(place), this.lines.children[place], this.days.children[place]];
      // Row, mark and label of one place appear and vanish together.
      row.active = line.active = label.active = day !== undefined;
      if (!day) return;
      // A mark stands at its day's share of the bar: on a bar 700 wide with day 7 last, day 3
      // stands at 300.
      line.x = (day.index * this.loginProgress.node.width) / lastDay;
      // The outer rows are moved inwards, the first by 10 to the right and the last by 20 to the
      // left, while their marks stay put. Last means the last child node, even if fewer days have
      // awards.
      row.x = label.x = line.x + (place === 0 ? 10 : place === rows.length - 1 ? -20 : 0);
      label.component(Label).string = `${day.index}天`;
      this.showSignRow(row, day);
    });
  }

  private showSignRow(row: Node, { awards, status }: AiShenSignAward): void {
    row.children.forEach((cell, index) => {
      // Cells without an award are hidden, though the lines below still run for them.
      cell.active = index < awards.length;
      cell.get('award', AwardIconComponent).setIconCustomCount(awards.at(index)?.id, '');
      cell.get('choose').active = status === AiShenSignAwardEnum.ALREADY_TAKE;
      cell.get('LightAnimation').active = cell.get('get').active = status === AiShenSignAwardEnum.TAKE;
    });
  }

  private updateAwardListByIndex(tab: number): void {
    // Stored first, because `poolAwards` and `listCall` read it when the list is filled.
    this._currentChoosePageIndex = tab;
    this.tomoList.node.active = tab === TOMORROW;
    this.yestList.node.active = tab !== TOMORROW;
    (tab === TOMORROW ? this.tomoList : this.yestList).numItems = this.poolAwards.length;
  }

  private getWorshipAward(): void {
    void this.play(request(CmdCode.AISHEN_SHARE_AWARD, buildProto.ShareAwardResp), {
      present: (_, { tips }) => tell(tips),
    });
  }

  private async getYyInfo(): Promise<void> {
    const slots = await this.askLoginData(CmdCode.AISHEN_QYY_INFO, buildProto.QyyInfoResp);
    // Without slots the panel stays closed.
    if (!slots) return;
    this.putInfo.node.active = true;
    this.putInfo.initView(slots);
  }
}
