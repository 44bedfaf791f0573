import { wholeAmountText } from '@game/client/util/amountText';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { request } from '@game/client/util/Components/turn/request';
import { roundFun } from '@game/client/util/math/amounts';
import { open } from '@game/client/util/shorthands';
import { Option } from '@game/common/data/activity453';
import { type AoBingPanPage, buildProto, CmdCode } from '@game/common/proto';
import { act, bind, ease, Label, Node } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity453Config } from './Activity453Data';

const { SIGN, CHALLENGE, GIFT, SCORE } = Activity453Config.SubView;
const SIDE_VIEWS = [SIGN, CHALLENGE, GIFT, SCORE];

const TURN_SECONDS = 5;
const FULL_TURNS = 5;
const SECTORS = 12;
/** Where the wheel heads for until the reply comes. */
const SECTOR_MEANWHILE = 5;

/** A wheel whose sectors share out one pool of coins. */
export class Activity453MainView extends EventPage<AoBingPanPage> {
  actTime = bind(Label);
  actTagList = bind(TagList);
  lotteryTurn = bind(Node);
  /** Its children are the shadows of the sectors. */
  turnState = bind(Node);
  totalCoin = bind(Label);
  mineCoin = bind(Label);
  percent = bind(Label);
  mask = bind(Node);
  assets = bind(Node);
  turnCost = bind(AwardIconComponent);
  /** Its children are the labels of the sectors. */
  awardPercent = bind(Node);

  private turns = 0;

  protected page = { cmdCode: CmdCode.AOBING_PAN_PAGE, resp: buildProto.AoBingPanPage };

  override onLoad(): void {
    super.onLoad();
    this.actTagList.setTagSelectEvent((_tag, index) => open(SIDE_VIEWS[index]), -1);
  }

  async clickBtnCb(): Promise<void> {
    const body = { optType: Option.TURN, p1: -1, p2: -1 };
    const isOwn = ({ type }: { type: number }) => type === Option.TURN;
    const reply = this.play(
      request(CmdCode.AOBING_OPT, buildProto.CmTwoIntAwards, buildProto.AoBingParamOptReq, body, { isOwn }),
      { show: ({ i1 }) => this.playZpAnimation(i1) },
    );
    void this.playZpAnimation(SECTOR_MEANWHILE);
    if (!(await reply)) this.stopWheel();
  }

  clickCloseCb(): void {
    this.onClose();
  }

  protected initView({ page, total, got, itemId, cost, have, info }: AoBingPanPage): void {
    this.actTime.string = `剩余时间:${page?.actTime ?? ''}`;
    this.totalCoin.string = wholeAmountText(total);
    // A share such as 0.29 is a trifle less in binary, and would lose a whole coin.
    this.mineCoin.string = wholeAmountText(Math.floor(roundFun(total * got, 4)));
    this.percent.string = String(got);
    this.turnCost.setIconNoLimit({ id: itemId, count: cost });
    for (const cell of this.assets.getComponentsInChildren(AwardIconComponent)) cell.setIcon(itemId, have);
    this.awardPercent.children.forEach((label, sector) => {
      const { rate = '', state = 0 } = info.at(sector) ?? {};
      label.component(Label).string = rate;
      this.turnState.children[sector].active = state === 1;
    });
  }

  /** No sector was won, so the wheel mustn't come to rest on one as if it were. */
  private stopWheel(): void {
    this.turns++;
    this.lotteryTurn.stopAllActions();
    this.mask.active = false;
  }

  /** Turns the wheel until that sector stands at the pointer. A later turn takes the wheel over. */
  private async playZpAnimation(sector: number): Promise<void> {
    if (sector < 0) return;
    const turn = ++this.turns;
    const sectorsLeft = FULL_TURNS * SECTORS + SECTORS - sector;
    this.mask.active = true;
    this.lotteryTurn.angle %= 360;
    this.lotteryTurn.stopAllActions();
    this.lotteryTurn.run(act.rotateTo(TURN_SECONDS, (-360 / SECTORS) * sectorsLeft, ease.cubicInOut));
    await this.wait(TURN_SECONDS);
    // A press before the last turn's end would turn the wheel away from what was won.
    if (turn === this.turns) this.mask.active = false;
  }
}
