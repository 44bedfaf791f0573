/*
 * Shows a pot whose worth grows with each task and which can then be bought with tickets. Each
 * reply rebuilds the task rows and picks the purchase button's face. Presses are checked against
 * the page last received before they become a jump to a room, a multiplying turn or a purchase,
 * and both turns ask for the tab again.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { creditAwards } from '@game/client/util/gameutil/awards';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { type XiLeHuiBaoJiPage, type XiLeHuiBaoJiTask } from '@game/common/proto';
import { PropId } from '@game/common/data/props';
import { Animation, bind, Button, type ClickEvent, Label, Node, Prefab } from '@game/engine';
import { EventPage } from '../../kit/EventPage';
import {
  YXXLH_BAOJI_TASK_STATE as TaskState,
  YXXLH_BAOJI_TITCK_STATE,
  YXXLHSubContentIndex,
  YXXLHSubMsgMap,
} from '../Activity_342_data';
import { Operation, operation, playOnTab } from '../operations';
import { showOnly } from '@game/client/util/Components/showOnly';

/**
 * A task ready to multiply isn't listed, so addTask falls back to 'baoji' for it.
 */
const TASK_FACES: Partial<Record<number, string>> = { [TaskState.GOTO]: 'goto', [TaskState.ALREADY_DONE]: 'over' };

/** A pot of beans: each task multiplies it, until it is bought with tickets. */
export class Yxxlh_coin extends EventPage<XiLeHuiBaoJiPage> {
  baseCoin = bind(Label);
  totalCoin = bind(Label);
  curBaoJiMult = bind(Label);
  maxBaoJiMult = bind(Label);
  titckPrice = bind(Label);
  taskItem = bind(Prefab);
  taskLayout = bind(Node);
  titckNode = bind(Node);
  baoJiAnimate = bind(Animation);

  protected page = YXXLHSubMsgMap[YXXLHSubContentIndex.COIN];
  protected override playTab = YXXLHSubContentIndex.GIFT;

  /**
   * Leaving in mid-show would otherwise keep the animation's node visible for the next visit.
   */
  override onDisable(): void {
    this.baoJiAnimate.node.active = false;
  }

  clickTaskCb(_event: ClickEvent, taskId: string): void {
    // The button hands over a string, so the ids are compared as strings.
    const task = this.data?.taskList.find(one => `${one.taskId}` === taskId);
    // A bought pot takes no more tasks, whatever their own status says.
    if (!task || this.isBought) return;
    if (task.status === TaskState.GOTO) this.goTo(task.roomId);
    if (task.status === TaskState.BAOJI) this.crit(task.taskId);
  }

  clickTitckCb(_event: ClickEvent, state: string): void {
    // The state comes from the pressed face, so only one that passes UN_BUY leads to a purchase.
    if (!this.data || Number(state) !== YXXLH_BAOJI_TITCK_STATE.UN_BUY) return;
    void playOnTab(this, YXXLHSubContentIndex.COIN, operation(Operation.BUY_POT), {
      cost: {
        id: PropId.TICKET,
        count: this.data.ticketPrice,
        held: GameUtil.userInfo.giftCount,
        // With 29 tickets against a price of 30 this prompt appears and no request goes out.
        onShort: () => GameUtil.ticketInsufficientTips(),
      },
    });
  }

  protected initView({ baseScore, nowTotalScore, nowMultiple, maxMultiple, ...page }: XiLeHuiBaoJiPage): void {
    const { MultRate } = PropmultManager;
    this.baseCoin.string = String(baseScore * MultRate);
    this.titckPrice.string = String(page.ticketPrice);
    this.totalCoin.string = getNumStrKeepPointTwo(nowTotalScore * MultRate);
    // Whole multiples stay bare and others get two decimals: 2 reads "2", 1.5 reads "1.50".
    this.curBaoJiMult.string = Number.isInteger(nowMultiple) ? String(nowMultiple) : nowMultiple.toFixed(2);
    this.maxBaoJiMult.string = `最高可暴击至${maxMultiple}倍`;
    // The rows are built anew from the prefab, so without this each reply would append a second
    // list.
    this.taskLayout.destroyAllChildren();
    for (const task of page.taskList) this.addTask(task);
    this.showPurchase(page);
  }

  /**
   * Also true while there is no page, which keeps tasks shut until one has come. It reads
   * this.data, so that must hold the new page before the rows are drawn.
   */
  private get isBought(): boolean {
    return this.data?.buyStatus !== YXXLH_BAOJI_TITCK_STATE.UN_BUY;
  }

  private crit(taskId: number): void {
    void playOnTab(this, YXXLHSubContentIndex.COIN, operation(Operation.CRIT, taskId), {
      show: async () => {
        // The node is visible only during the show and is hidden again once perform has ended.
        this.baoJiAnimate.node.active = true;
        await this.baoJiAnimate.perform(0);
        this.baoJiAnimate.node.active = false;
      },
      present: creditAwards,
    });
  }

  private addTask({ taskId, name, status }: XiLeHuiBaoJiTask): void {
    const row = this.taskLayout.addChild(this.taskItem.instantiate());
    row.get('task_desc', Label).string = name;
    // The purchase outranks the task's status: after it, all rows read 'over'.
    showOnly(row.get('state'), this.isBought ? 'over' : (TASK_FACES[status] ?? 'baoji'));
    GameUtil.setButtonClickEvent<Yxxlh_coin>(row.get('state', Button), this, 'clickTaskCb', `${taskId}`);
  }

  private showPurchase({ ticketPrice, taskList }: Pick<XiLeHuiBaoJiPage, 'ticketPrice' | 'taskList'>): void {
    for (const face of ['un_buy', 'can_buy']) this.titckNode.get(`${face}/price`, Label).string = String(ticketPrice);
    // One finished task is enough to open the sale; before that the price stands on the 'un_buy'
    // face.
    const unbought = taskList.some(({ status }) => status === TaskState.ALREADY_DONE) ? 'can_buy' : 'un_buy';
    showOnly(this.titckNode, this.isBought ? 'already_buy' : unbought);
  }
}
