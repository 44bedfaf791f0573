/*
 * Draws the supply's levels with three cells each, together with the player's progress and the
 * state of the paid tiers. refreshPage stores the levels and sets the list's length, and showLevel
 * then draws single rows from the stored levels. cellsOf gives both of them the same view of a
 * level, so the claim button and the cells judge by the same statuses. The other buttons only
 * switch tabs or open the layer's pop-up.
 */
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { ClaimStatus } from '@game/common/data/claims';
import { type Award, buildProto, CmdCode, type LeagueSupplyLevel, type LeagueSupplyPage } from '@game/common/proto';
import { bind, bindAll, Button, Label, List, Node, ProgressBar } from '@game/engine';
import { isClaimable } from '../Activity417Data';
import { ratio, showAwards } from '../drawing';
import { leagueProto, SupplyPage } from './leagueProto';

/**
 * Either of these statuses puts the lock on a cell.
 */
const LOCKED = [4, 5];
const LEVELS_IN_SIGHT = 3;

/**
 * Turns the three pairs of awards and status into uniform entries. The name must match the child
 * node of the row, since showLevel looks the cell up by it.
 */
const cellsOf = (level: LeagueSupplyLevel): { name: string; awards: readonly Award[]; status: number }[] => [
  { name: 'lowItem', awards: level.awards, status: level.status },
  { name: 'midItem', awards: level.midAwards, status: level.midStatus },
  { name: 'highItem', awards: level.seniorAward, status: level.seniorStatus },
];

/**
 * Keeps the mask and the button in step, so a button that looks disabled can't be clicked.
 */
function enable(button: Node, isEnabled: boolean): void {
  button.component(Button).interactable = isEnabled;
  button.get('mask').active = !isEnabled;
}

/** The supply's levels, each with the awards of a free tier and two paid ones. */
export class leagueTickets extends leagueProto<LeagueSupplyPage> {
  banner = bind(Node);
  tiers = bindAll(Node);
  p_list = bind(List);
  claimAll = bind(Node);

  protected override rule = [
    '1. 联赛开启后，所有玩家都可获得免费补给。',
    '2. 完成补给挑战可获得大量补给经验，提升补给等级。',
    '3. 激活豪华补给、至尊补给，可领取更丰厚的奖励。',
    '4. 雇佣小师妹后开启每日馈赠，补给等级与助理等级均达到要求即可解锁。',
    '5. 每周挑战自联赛开始起按周开放；赛季挑战在联赛期间随时可以完成。',
    '6. 联赛结束后，等级、挑战与助理奖励将被清空，请及时领取。',
  ];
  private stageList: readonly LeagueSupplyLevel[] = [];

  readonly onBtnExperience = () => this.layer?.setToPage(SupplyPage.drill);
  readonly onBtnRapidUpgrade = () => this.layer?.setToPage(SupplyPage.gift);
  /**
   * Field initialisers run from top to bottom, so this line must stay below onBtnRapidUpgrade, or
   * it would hold undefined.
   */
  readonly onBtnGetAll = this.onBtnRapidUpgrade;
  readonly onBtnBuy = () => this.layer?.popTicketsView();

  onBtnProceed(): void {
    this.claim(request(CmdCode.XXLS_SUPPLY_RCV_AWARD, buildProto.LeagueAssistantGiftRcvAwards));
  }

  override refreshPage({ giftList, curLeagueLevel, curLeagueExp, needExp, stageList }: LeagueSupplyPage): void {
    // Full means both the last level and its experience. If the last level is 50 and needs 300,
    // then 50 with 299 still shows 299/300, and 50 with 300 shows the full text. An empty list
    // counts as a last level of 0.
    const isFull = curLeagueLevel >= (stageList.at(-1)?.leagueLevel ?? 0) && curLeagueExp >= needExp;
    this.banner.get('level', Label).string = `${curLeagueLevel}`;
    this.banner.get('count', Label).string = isFull ? '已满级' : `${curLeagueExp}/${needExp}`;
    this.banner.get('progressBar', ProgressBar).progress = ratio(curLeagueExp, needExp);

    // Gifts beyond the bound tier nodes are ignored, so the index never leaves the tiers.
    giftList.slice(0, this.tiers.length).forEach(({ jfd, hasBought }, index) => {
      const tier = this.tiers[index];
      tier.get('btn/label', Label).string = hasBought ? '已激活' : '激活';
      enable(tier.get('btn'), !hasBought);
      GameUtil.setGiftPrice(jfd, tier.get('stamps/count', Label));
    });

    // Must precede the row count, since showLevel reads this list.
    this.stageList = stageList;
    this.p_list.numItems = stageList.length;
    enable(this.claimAll, stageList.flatMap(cellsOf).some(isClaimable));
    // Level 4 passes index 3, the row before its successor; levels up to 3 pass -1 instead of a
    // row.
    this.p_list.pointOut(curLeagueLevel > LEVELS_IN_SIGHT ? curLeagueLevel - 1 : -1, 0.2);
  }

  showLevel(item: Node, index: number): void {
    const level = this.stageList[index];
    item.get('lowItem/title', Label).string = `${level.leagueLevel}级`;
    for (const { name, awards, status } of cellsOf(level)) {
      const cell = item.get(name);
      showAwards(cell.get('pack'), awards);
      // A locked cell gets the mask too, as does any other that isn't claimable; the tip on the
      // mask is for claimed ones.
      cell.get('mask').active = status !== ClaimStatus.CLAIMABLE;
      cell.get('mask/tip').active = status === ClaimStatus.CLAIMED;
      cell.get('lock').active = LOCKED.includes(status);
    }
  }
}
