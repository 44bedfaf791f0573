/*
 * Shows the player's credit level and its ladder of rewards, and sells the card that opens the
 * paid track. Watchers on the shared record redraw the labels, the lock and the ladder, while taps
 * go the other way through collect, which sends a claim and marks the rows once it is answered.
 * The offer is a child of the hub's node, found again by its name, so it can be closed after a
 * purchase as well as by a tap.
 */
import { awardCountText } from '@game/client/util/amountText';
import { type Request, request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { tell } from '@game/client/util/shorthands';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Label, List, Node, Prefab, ProgressBar, Sprite, SpriteFrame } from '@game/engine';
import { shownCount } from '../../awardText';
import { buyCard, makeCardOffer } from '../../kit/ladderCard';
import { type LadderLevel, LadderRows, markCollected, type Track, TRACKS } from '../../kit/LadderRows';
import { whenBought } from '@game/client/util/Components/buy/whenBought';
import { DF2020SubContent } from '../DF2020ConstantVals';
import { DF2020SharedData } from '../DF2020SharedData';
import { DF2020Utils } from '../DF2020Utils';
import { fillCell, fillCells } from './awardCell';
import { FestivalPage } from './FestivalPage';

const { data: shared } = DF2020SharedData;
const TIP = 'upgradeTip';

/** The levels of credit, and the card that opens their paid rewards. */
export class CreditReward extends FestivalPage {
  creditToLevelUpLabel = bind(Label);
  levelLabel = bind(Label);
  itemList = bind(List);
  stageNode = bind(Node);
  upgradeLockerNode = bind(Node);
  upgradeButtonNode = bind(Node);
  levelUpProgress = bind(ProgressBar);
  upgradeTipPrefab = bind(Prefab);
  maxLevelTipNode = bind(Node);
  moneySprite = bind(Sprite);
  moneySpriteFrame = bind(SpriteFrame);

  protected page = DF2020SubContent.CreditReward;

  private levelDatas: LadderLevel[] = [];
  private rows!: LadderRows;

  override onLoad(): void {
    this.rows = new LadderRows(this, {
      list: this.itemList,
      stage: this.stageNode,
      levelText: level => `${level}级`,
      countText: award => DF2020Utils.CountWithWanYi(shownCount(award)),
      collect: ({ level }, track) => this.collect(claimOf(level, track), row => row.level === level, [track]),
    });
    DF2020SharedData.watchGroup(
      ['credit', 'creditToNextLevel', 'maxLevel', 'level'],
      () => this.showLevel(),
      this,
      true,
    );
    const showLock = (isOpen: boolean) => (this.upgradeLockerNode.active = this.upgradeButtonNode.active = !isOpen);
    DF2020SharedData.watch('isUpgrade', showLock, this, true);
    DF2020SharedData.watch('levelDatas', levels => this.showLevels(levels), this, true);
    // Other packs may be bought while the page is open, so the offer closes only for the card's
    // own code.
    whenBought(this, packId => packId === shared.upgradePropCode && this.onClickCloseUpgradeTip());
  }

  override start(): void {
    if (shared.level === 0) return;
    // The level is read when the timer fires, so a change within those 0.05 seconds still counts.
    this.scheduleOnce(() => this.itemList.scrollTo(this.rows.getLevelIndex(shared.level)), 0.05);
  }

  renderEvent(row: Node, index: number): void {
    this.rows.render(row, index);
  }

  onClickGetCredit(): void {
    void this.context.toSubContent(DF2020SubContent.DailyTask);
  }

  onClickCollectAll(): void {
    const all = request(CmdCode.DKH_POINTS_AWARD_GET_ALL_AWARD, buildProto.DkhPointsAwardGetAllAwardResp);
    // Every row and both tracks go to markCollected, so it depends on that function which rewards
    // change.
    this.collect(all, () => true, TRACKS);
  }

  onClickUpgrade(): void {
    if (shared.isUpgrade) return;
    if (DF2020Utils.checkIsActivityEnd(shared.actLeftTimeInMins)) return tell('活动已结束!');
    // An offer that is already open goes first, so that two never stack up.
    this.onClickCloseUpgradeTip();
    const tip = makeCardOffer(this, shared);
    fillCells(tip.get('rewardLayout').children, this.rows.highlights, (cell, { id, count }) =>
      fillCell(this, cell, id, awardCountText(id, count)),
    );
    // onClickCloseUpgradeTip finds the offer by this name among the children of the hub's node, so
    // name and parent must both stay as they are.
    tip.name = TIP;
    this.context.node.addChild(tip);
  }

  onClickBuyUpgrade(): void {
    buyCard(shared);
  }

  onClickCloseUpgradeTip(): void {
    this.context.node.child(TIP)?.destroy();
  }

  private showLevel(): void {
    const { level, credit, creditToNextLevel, maxLevel } = shared;
    this.creditToLevelUpLabel.node.active = !maxLevel;
    this.creditToLevelUpLabel.string = `${credit}-${creditToNextLevel}`;
    this.maxLevelTipNode.active = maxLevel;
    this.levelLabel.string = `${level}级`;
    // With 40 of 100 credits the bar stands at 0.4. The floor of 1 keeps a need of 0 from dividing
    // by zero.
    this.levelUpProgress.progress = credit / Math.max(1, creditToNextLevel);
  }

  private showLevels(levels: LadderLevel[]): void {
    this.levelDatas = levels;
    this.rows.show(levels);
    GameUtil.converMoneyImage(shared.upgradePropCode, this.moneySprite, this.moneySpriteFrame);
  }

  private collect(claim: Request, isClaimed: (row: LadderLevel) => boolean, tracks: readonly Track[]): void {
    // The rows are filtered when the reply comes, so the marks land in the list held by then, not
    // in the one that was tapped.
    this.take(claim, () => {
      markCollected(this.levelDatas.filter(isClaimed), tracks);
      shared.levelDatas = this.levelDatas;
    });
  }
}

/**
 * The free track of level 3 is sent as levelShift 3 with type 0, its paid track with type 1.
 */
const claimOf = (levelShift: number, track: Track): Request =>
  request(
    CmdCode.DKH_POINTS_AWARD_GET_AWARD,
    buildProto.DkhPointsAwardGetAwardResp,
    buildProto.DkhPointsAwardGetAwardReq,
    { levelShift, type: track === 'freeState' ? 0 : 1 },
  );
