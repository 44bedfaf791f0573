/*
 * Lists the bosses with their prices and lets the player into a fight. A click goes through its
 * checks in order: page loaded, player in the hall, enough beans, at least one prop. The first
 * that fails ends it with its own tip or offer, and otherwise the fight opens with the page
 * already at hand. Tabs are changed by emitting CHANGE_VIEW.
 */
import { ConnectionManger } from '@game/client/net/ConnectionManger';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { amountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import type { XlzlBoss, XlzlChallengePage } from '@game/common/proto';
import { bind, bindAll, Button, type ClickEvent, events, Label, Node } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity442Config, Activity442SubMsgMap, Activity442ViewEnum } from './Activity442Data';
import { showBonuses } from './showBonuses';

const { CHANGE_VIEW, SubView } = Activity442Config;

/** Offers the bosses, each at its price for a blow. */
export class Activity442ChallengeMain extends EventPage<XlzlChallengePage> {
  /** By boss. */
  p_nodeAry = bindAll(Node);
  /**
   * Takes the bonuses, which showBonuses draws here just as in the fight.
   */
  p_infoNode = bind(Node);
  p_useCount = bind(AwardIconComponent);

  protected page = Activity442SubMsgMap[Activity442ViewEnum.CHALLENGE];

  /**
   * The slot comes as the text set in showBoss, so "1" means bossInfo[1]. The fight takes the same
   * index, and both views rely on the order of bossInfo.
   */
  onClickChallenge(_event: ClickEvent, slot: string): void {
    const bossIndex = Number(slot);
    const { data: mainData } = this;
    // Without a page or its prop entry the later checks have nothing to go by, so the click does
    // nothing.
    if (!mainData?.have) return;
    if (!ConnectionManger.instance.checkCurrentScene(ConstantVals.HALLSCENENAME))
      return open(SubView.TIPS, { str: '游戏内无法进行挑战,请回到大厅进行挑战！', cancel: false });
    const { costScore } = mainData.bossInfo[bossIndex];
    const tellShortage = () => GameUtil.propInsufficientSmallTips(`${ConstantVals.SCORE_NAME}不足`);
    // A balance equal to the price is enough. The tip goes along as a callback and is not shown
    // here.
    if (GameUtil.userInfo.serverScore < costScore) return GameUtil.offerBeans(costScore, tellShortage);
    if (mainData.have.count < 1) return offerProps(mainData.have.id);
    // Passes the whole page, so that the fight can draw before its own request is answered.
    open(SubView.CHALLENGEGAME, { mainData, bossIndex });
  }

  onRank(): void {
    open(SubView.RANK);
  }

  gotoLevelUp(): void {
    events.emit(CHANGE_VIEW, Activity442ViewEnum.BATTLEPASS);
  }

  protected initView(data: XlzlChallengePage): void {
    // Bosses beyond the places in the view are left out: four bosses and three places show three.
    data.bossInfo.slice(0, this.p_nodeAry.length).forEach((boss, slot) => this.showBoss(boss, slot));
    this.p_useCount.setIcon(data.have?.id, data.have?.count);
    showBonuses(this.p_infoNode, data);
  }

  private showBoss({ costScore }: XlzlBoss, slot: number): void {
    const place = this.p_nodeAry[slot];
    const price = amountText(costScore);
    place.get('titleLb', Label).string = `每次攻击${price}${ConstantVals.SCORE_NAME}`;
    // Binds the button by method name, so renaming onClickChallenge means changing this text too.
    GameUtil.setButtonClickEvent<Activity442ChallengeMain>(
      place.get('btn', Button),
      this,
      'onClickChallenge',
      `${slot}`,
    );
  }
}

/**
 * Names the missing prop and goes to the gift tab only if the player agrees.
 */
function offerProps(id: number): void {
  void ResourceLoadUtil.openTips({
    str: `${BackpackManager.getPropNameForId(id)}数量不足,是否前往获取`,
    okCall: () => events.emit(CHANGE_VIEW, Activity442ViewEnum.GIFT),
  });
}
