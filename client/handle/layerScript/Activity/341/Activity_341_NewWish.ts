/*
 * Shows the pool of awards and the three fireworks with their costs, and plays a draw from click
 * to prize. A page reply fills both the list and the firework rows. A click sends a draw as a
 * turn: the two smaller fireworks burst inside this page before their awards pop up, while the
 * third skips that show and hands its awards to a notice outside the page.
 */
import { awardCountText } from '@game/client/util/amountText';
import { setOffSuperFirework } from '@game/client/handle/login/manager/setOffSuperFirework';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import {
  type Award,
  buildProto,
  CmdCode,
  type QingXinChunDrawItem,
  type QingXinChunDrawPage,
} from '@game/common/proto';
import { bind, bindAll, Button, type ClickEvent, Label, Node, Skeleton, Sprite, SpriteFrame } from '@game/engine';
import { ListPage } from '../kit/ListPage';
import { BZQXCSubContentIndex, BZQXCSubMsgMap } from './Activity_341_data';

const SUPER_FIREWORK = 3;
const SECONDS_BETWEEN = 0.5;
const BUTTON_REST_MS = 2000;

interface PoolAward {
  award: Award;
  isSuper: boolean;
}

/** Three fireworks, each of which brings awards from one pool. The third bursts over the whole screen, and everybody's. */
export class Activity_341_NewWish extends ListPage<QingXinChunDrawPage, PoolAward> {
  /** Its children are the rows of the fireworks, by type. */
  fireItems = bind(Node);
  /** The grounds of a normal and of a super award. */
  awardSp = bindAll(SpriteFrame);
  /** Holds the groups "yh1" and "yh2", whose children burst one after another. */
  effNode = bind(Node);
  effBg = bind(Node);

  protected page = BZQXCSubMsgMap[BZQXCSubContentIndex.NEW_WISH];
  /**
   * Reads this.page, so it has to stay below that field, because fields are initialised in the
   * order they are written.
   */
  protected override afterTurn = [this.page.cmdCode, CmdCode.QING_XIN_CHUN_MAIN_PAGE];

  clickBtnCb({ target }: ClickEvent, type: string): void {
    // Rests the button for two seconds, apart from whatever the turn itself does.
    void GameUtil.onDealBtnStatus(target.component(Button), BUTTON_REST_MS);
    const draw = request(CmdCode.QING_XIN_CHUN_DRAW, buildProto.QingXinChunDrawAward, buildProto.QingXinChunDrawReq, {
      type: Number(type),
      times: 0,
    });
    void this.play(draw, {
      show: reply => this.playYhEff(reply.type),
      present: (awards, reply) =>
        reply.type === SUPER_FIREWORK ? void this.loadSuperYh(awards) : GameUtil.showAward(awards),
    });
  }

  /**
   * Super awards come first in the list, and the flag goes along so that showRow can pick the
   * ground.
   */
  protected rowsOf({ superAward, normalAward }: QingXinChunDrawPage) {
    return [
      ...superAward.map(award => ({ award, isSuper: true })),
      ...normalAward.map(award => ({ award, isSuper: false })),
    ];
  }

  protected override initView(data: QingXinChunDrawPage): void {
    super.initView(data);
    // Sorts a copy, so the reply keeps its order. Rows and items are then matched by place, and a
    // row without an item is shown empty.
    const items = [...data.drawItem].sort((a, b) => a.type - b.type);
    this.fireItems.children.forEach((row, index) => showFirework(row, items.at(index)));
  }

  protected showRow(cell: Node, { award: { id, count }, isSuper }: PoolAward): void {
    // False becomes 0 and true 1, so the normal ground has to be bound first and the super one
    // second.
    cell.component(Sprite).spriteFrame = this.awardSp[Number(isSuper)];
    cell.component(AwardIconComponent).setIcon(id, count);
  }

  /** The super firework has its show when its awards are handed out. */
  private async playYhEff(type: number): Promise<void> {
    const group = this.effNode.child(`yh${type}`);
    // Type 3 finds no group here, so its show ends at once and its awards go straight on to the
    // notice.
    if (!group) return;
    this.effBg.active = true;
    showOnly(this.effNode, group.name);
    await Promise.all(
      group.children.map(async (firework, index) => {
        // The bursts start 0.5, 1 and 1.5 seconds in, and so on, and may overlap. The dark ground
        // goes when the slowest has finished.
        await this.wait(SECONDS_BETWEEN * (index + 1));
        firework.active = true;
        await firework.component(Skeleton).perform('animation');
        firework.active = false;
      }),
    );
    this.effBg.active = false;
  }

  private async loadSuperYh(awards: readonly Award[]): Promise<void> {
    // If the firework can't be set off, the awards are shown in the usual window instead, so they
    // are not lost from sight.
    if (!(await setOffSuperFirework(GameUtil.userInfo.szNickName, awards))) GameUtil.showAward(awards);
  }
}

function showFirework(row: Node, item?: QingXinChunDrawItem): void {
  const cost = item?.cost;
  row.get('cost/award', AwardIconComponent).setIconNoLimit({ id: cost?.id, count: cost?.myCount }, 'x');
  row.get('desc', Label).string = cost ? `单次消耗 ${awardCountText(cost.id, cost.count)} 个` : '';
  // Holding exactly the cost is enough. Without an item or a cost the button is off.
  row.get('fire', Button).interactable = cost ? cost.myCount >= cost.count : false;
}
