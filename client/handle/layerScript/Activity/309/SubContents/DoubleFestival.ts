/*
 * Runs the page of two festivals, each with a list of finds and a final reward, plus a joint
 * reward and boxes bought for leaves. Both festivals share the same methods, which look up nodes
 * and field names in one table by the code 'zq' or 'gq'. Claims write the new state into the
 * shared record, from which the watchers redraw buttons, rows and red points. Opening a box
 * instead fetches the page again.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { type Request, request } from '@game/client/util/Components/turn/request';
import { TaskState } from '@game/client/util/ConstantVals';
import { ensureChildren } from '@game/client/util/pure/nodes';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { BoxResult } from '@game/common/data/activity309';
import { type Award, buildProto, CmdCode } from '@game/common/proto';
import { bind, Button, type ClickEvent, Label, Node, Prefab } from '@game/engine';
import { shownCount } from '../../awardText';
import { DF2020RedPoint, DF2020SubContent } from '../DF2020ConstantVals';
import { type CollectRow, DF2020SharedData } from '../DF2020SharedData';
import { DF2020Utils } from '../DF2020Utils';
import { fillCell, fillCells } from './awardCell';
import { CollectItem } from './CollectItem';
import { FestivalPage } from './FestivalPage';

const { data: shared } = DF2020SharedData;

/** Mid-autumn and the national day, by the code of their tabs and as the server numbers them. */
const MODULES = { zq: 0, gq: 1 };
type Festival = keyof typeof MODULES;
const FESTIVALS = ['zq', 'gq'] as const;
/**
 * Sent as moduleId in place of one festival's number.
 */
const BOTH = -1;
/**
 * Sent as optId when the claim is for a final reward and not for a single find.
 */
const WHOLE = -1;

/** What the player finds of two festivals, and the boxes that maple leaves buy. */
export class DoubleFestival extends FestivalPage {
  leavesLabel = bind(Label);
  festivalContanier = bind(Node);
  getDoubleFestivalRewardButton = bind(Button);
  collectedDoubleRewardMark = bind(Node);
  rewardListItemPrefab = bind(Prefab);
  dcljCostLabel = bind(Label);
  shzlCostLabel = bind(Label);
  dcljBuyButton = bind(Button);
  shzlBuyButton = bind(Button);
  zqTagRedPointNode = bind(Node);
  gqTagRedPointNode = bind(Node);
  zqRewardContainerNode = bind(Node);
  gqRewardContainerNode = bind(Node);
  zqFinalRewardContainerNode = bind(Node);
  gqFinalRewardContainerNode = bind(Node);
  getZqRewardButton = bind(Button);
  getGqRewardButton = bind(Button);
  collectedZqRewardMark = bind(Node);
  collectedGqRewardMark = bind(Node);

  protected page = DF2020SubContent.DoubleFestival;

  /** Each festival's own nodes, and its fields of the shared record. */
  private get festivals() {
    // The table is built at each access. Its const assertion keeps the field names as literal
    // types, so that shared[keys.state] and the like are typed by their own field.
    return {
      zq: {
        redPoint: this.zqTagRedPointNode,
        list: this.zqRewardContainerNode,
        cells: this.zqFinalRewardContainerNode,
        button: this.getZqRewardButton,
        mark: this.collectedZqRewardMark,
        keys: {
          state: 'zqState',
          reward: 'zqReward',
          rows: 'zqCollectRewardList',
          redPoint: DF2020RedPoint.DoubleFestival_Zq,
        },
      },
      gq: {
        redPoint: this.gqTagRedPointNode,
        list: this.gqRewardContainerNode,
        cells: this.gqFinalRewardContainerNode,
        button: this.getGqRewardButton,
        mark: this.collectedGqRewardMark,
        keys: {
          state: 'gqState',
          reward: 'gqReward',
          rows: 'gqCollectRewardList',
          redPoint: DF2020RedPoint.DoubleFestival_Gq,
        },
      },
    } as const;
  }

  override onLoad(): void {
    DF2020SharedData.watch('leaves', leaves => this.showLeaves(leaves), this, true);
    DF2020SharedData.watch('dcljNeedCount', cost => (this.dcljCostLabel.string = `x${cost}`), this, true);
    DF2020SharedData.watch('shzlNeedCount', cost => (this.shzlCostLabel.string = `x${cost}`), this, true);
    const [button, mark] = [this.getDoubleFestivalRewardButton, this.collectedDoubleRewardMark];
    DF2020SharedData.watch('dfState', state => showState(button, mark, state), this, true);
    this.showFinalReward(this.node.get('finalRewardContainerNode'), shared.dfReward, ({ count }) =>
      DF2020Utils.CountWithWanYi(count),
    );
    for (const festival of FESTIVALS) this.watchFestival(festival);
    // There is no tap behind this first choice of a tab, hence the null event.
    this.onClickSwitchTag(null, 'zq');
  }

  onClickOpenBox(_event: ClickEvent, giftType: string): void {
    // The gift type arrives as text and is sent as a number, so '1' becomes 1.
    const exchange = request(
      CmdCode.DKH_SIGN_IN_EXCHANGE_GIFT,
      buildProto.DkhSignInExchangeGiftResp,
      buildProto.DkhSignInExchangeGiftReq,
      { giftType: Number(giftType) },
    );
    this.take(
      exchange,
      () => this.askAgain(),
      (awards, { resCode }) => {
        // A refused exchange is answered too, so the result code decides between showing the
        // awards and a short message.
        if (resCode === BoxResult.DONE) {
          MusicManger.playEffectAt('fish/activity/309/box');
          return DF2020Utils.GetReward(awards);
        }
        const isShort = resCode === BoxResult.TOO_FEW_LEAVES;
        void ResourceLoadUtil.openTipsSml(isShort ? '道具数量不足, 兑换失败!' : '操作不合法!', { time: 2 });
      },
    );
  }

  onClickGetDoubleFestivalReward(): void {
    // The watcher on dfState then hides the button and shows the mark.
    this.take(claimOf(CmdCode.DKH_SIGN_IN_GET_FINAL_REWARD, BOTH), () => (shared.dfState = TaskState.Collected));
  }

  onClickGetMidAutumn(): void {
    this.claimFinal('zq');
  }

  onClickGetNationalDay(): void {
    this.claimFinal('gq');
  }

  onClickSwitchTag(_event: ClickEvent | null, festival: Festival): void {
    // For 'zq' the tag named zq_tag stops taking taps and the others accept them, while zq_node
    // becomes the one content shown. The node names in the prefab must therefore keep these
    // endings.
    for (const tag of this.festivalContanier.get('tags').children)
      DF2020Utils.SetInteractable(tag, tag.name !== `${festival}_tag`);
    for (const content of this.festivalContanier.get('container').children)
      content.active = content.name === `${festival}_node`;
  }

  onClickRule(event: ClickEvent): void {
    this.context.onClickRule(event, shared.doubleFestivalRuleString);
  }

  private watchFestival(festival: Festival): void {
    const { keys, button, mark, cells, redPoint } = this.festivals[festival];
    // The node is registered before the watchers start, because they set its visibility by the
    // same key.
    RedPointManager.putNodeByKey(keys.redPoint, redPoint);
    const showFinalState = (state: TaskState) => {
      // The final reward counts for the red point as well, so a change of its state checks that
      // again.
      showState(button, mark, state);
      this.checkRedPoint(festival);
    };
    DF2020SharedData.watch(keys.state, showFinalState, this, true);
    DF2020SharedData.watch(keys.rows, rows => this.showRows(festival, rows), this, true);
    const countText = (award: Award) => DF2020Utils.CountWithWanYi(shownCount(award));
    DF2020SharedData.watch(keys.reward, reward => this.showFinalReward(cells, reward, countText), this, true);
  }

  private claimFinal(festival: Festival): void {
    this.take(
      claimOf(CmdCode.DKH_SIGN_IN_GET_FESTIVAL_FINAL_REWARD, MODULES[festival]),
      () => (shared[this.festivals[festival].keys.state] = TaskState.Collected),
    );
  }

  private showLeaves(leaves: number): void {
    this.leavesLabel.string = `x${leaves}`;
    DF2020Utils.SetInteractable(this.dcljBuyButton.node, leaves >= shared.dcljNeedCount);
    DF2020Utils.SetInteractable(this.shzlBuyButton.node, leaves >= shared.shzlNeedCount);
  }

  private showFinalReward(container: Node, reward: readonly Award[], countText: (award: Award) => string): void {
    fillCells(container.children, reward, (cell, award) => fillCell(this, cell, award.id, countText(award)));
  }

  private showRows(festival: Festival, rows: CollectRow[]): void {
    // Sorted by id, a find keeps its place among the cells when its state changes.
    rows.sort((a, b) => a.id - b.id);
    // The callback takes the id from the same sorted array that filled the cell, so a tap claims
    // the find that is shown.
    ensureChildren(this.festivals[festival].list, rows.length, this.rewardListItemPrefab, (node, index) =>
      node.component(CollectItem).setData(rows[index], () => this.claimRow(festival, rows[index].id)),
    );
    this.checkRedPoint(festival);
  }

  private claimRow(festival: Festival, propId: number): void {
    this.take(claimOf(CmdCode.DKH_SIGN_IN_GET_PROP_REWARD, MODULES[festival], propId), () => {
      const key = this.festivals[festival].keys.rows;
      // The list is read when the reply comes, and the find is matched by id, so a newer list that
      // arrived meanwhile is kept. The map makes a new array and a new row instead of changing the
      // old ones.
      shared[key] = shared[key].map(row => (row.id === propId ? { ...row, state: TaskState.Collected } : row));
    });
  }

  /** A tab's, while it has anything to claim. */
  private checkRedPoint(festival: Festival): void {
    const { keys } = this.festivals[festival];
    // The final reward and the finds are checked together. One collectable find among collected
    // ones is enough to light the tab, even if the final reward is unfinished.
    const states = [shared[keys.state], ...shared[keys.rows].map(({ state }) => state)];
    RedPointManager.setNodeVisibleByKey(keys.redPoint, states.includes(TaskState.Collectable));
  }
}

function showState(button: Button, mark: Node, state: TaskState): void {
  // An unfinished reward keeps its button in view but disabled, and a collected one swaps it for
  // the mark.
  button.node.active = state !== TaskState.Collected;
  mark.active = state === TaskState.Collected;
  button.interactable = state === TaskState.Collectable;
}

/**
 * The joint reward sends moduleId -1 and optId -1, the final reward of 'gq' sends 1 and -1, and
 * find 7 of 'zq' sends 0 and 7.
 */
const claimOf = (command: number, moduleId: number, optId = WHOLE): Request =>
  request(command, buildProto.DkhSignInReceiveAwardResp, buildProto.DkhSignInReceiveAwardReq, { moduleId, optId });
