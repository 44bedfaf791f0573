/*
 * Shows the player's merit stage and the rank of whichever stage is looked at, and claims the pay
 * of his own. Two replies feed it: the page says which stage is his and how far he has come, and a
 * rank reply for each stage brings its areas and pay. Rank replies are stored by stage, so a board
 * seen before is drawn at once while a fresh one is on its way. `stage` and `area` say what is on
 * the screen; `select` has to set the stage before the list is drawn, as the rewards depend on
 * whether it is the player's own.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { ensureChildren } from '@game/client/util/pure/nodes';
import { ClaimStatus } from '@game/common/data/claims';
import { ROOMS_IN_WORDS } from '@game/common/data/rooms';
import {
  type Award,
  buildProto,
  CmdCode,
  type LeagueBattleRankPage,
  type LeagueBattleRankResp,
  type LeagueRankPlace,
} from '@game/common/proto';
import {
  bind,
  bindAll,
  type ClickEvent,
  Label,
  List,
  Node,
  Prefab,
  ProgressBar,
  Sprite,
  SpriteFrame,
  Toggle,
} from '@game/engine';
import { ratio, showAwards } from '../drawing';
import { LeagueView } from '../LeagueView';
import { BattleRankItem } from './BattleRankItem';

/** The stages 1 to 5. */
export const STAGE_NAMES = ['金丹', '元婴', '化神', '大乘', '金仙'];
/**
 * The values are strings because a click event hands over its data as a string.
 */
export const Reward = { PAY: '0', ASSISTANT: '1' } as const;

const RULE = [
  `1. 在${ROOMS_IN_WORDS}捕鱼获得战功，达到要求即可升至金丹。`,
  '2. 各战阶的战功榜按当日战功排名，每天结算，排名奖励通过邮件发放。',
  '3. 晋阶区的玩家升至下一战阶，降阶区的玩家退回上一战阶。',
  '4. 每天可领取所在战阶的军饷；雇佣大师姐后，还可领取助理奖励。',
].join('<br/>');

/**
 * Stages count from 1 and the names from 0, so stage 2 reads the indexes 0, 1 and 2: 金丹 below, 元婴
 * itself, 化神 above. At stage 5 there is no name above, and the tip names the demotion. Stage 1 has
 * none below, but doesn't need it.
 */
function settlementTip(stage: number, lastPlace: number): string {
  const [below, name, above] = [-2, -1, 0].map(step => STAGE_NAMES[stage + step]);
  const outcome = above ? `第1-${lastPlace}名结算后晋阶至【${above}】` : `第${lastPlace}名后结算后降阶至【${below}】`;
  return `【${name}】战功榜每天结算，${outcome}`;
}

/** The player's stage, the merit rank of any stage, and the day's pay. */
export class LeagueZhanjie extends LeagueView<LeagueBattleRankPage> {
  /** Before the first stage, and from then on. */
  infoNodes = bindAll(Node);
  myRank = bind(Label);
  notListed = bind(Node);
  power = bind(Label);
  powerProgress = bind(Label);
  powerBar = bind(ProgressBar);
  upgradeTip = bind(Label);
  stageName = bind(Sprite);
  stageIcon = bind(Sprite);
  payStageName = bind(Sprite);
  /** From stage 0. */
  nameFrames = bindAll(SpriteFrame);
  iconFrames = bindAll(SpriteFrame);
  stageButtons = bind(Node);
  settlement = bind(Label);
  areaToggles = bind(Node);
  list = bind(List);
  payPanel = bind(Node);
  assistantPanel = bind(Node);
  cellPrefab = bind(Prefab);

  protected page = { cmdCode: CmdCode.XXLS_ZHANJIE_OWN_RANK, resp: buildProto.LeagueBattleRankPage };
  protected override rule = RULE;
  /** The stage that the player has chosen; 0 while he looks at his own, which a night may change. */
  private chosen = 0;
  /**
   * The stage on the screen, which is the own one while `chosen` is 0. Rank replies are checked
   * against it.
   */
  private stage = 0;
  private area = 0;
  /**
   * The rows of the area on the screen. The list reads them by index while it renders, so they are
   * set before its count.
   */
  private rows: readonly LeagueRankPlace[] = [];
  /**
   * The latest rank of each stage, as far as one has been asked for.
   */
  private readonly ranks = new Map<number, LeagueBattleRankResp>();

  override onLoad(): void {
    this.listen(CmdCode.XXLS_ZHANJIE_RANK_INFO, buildProto.LeagueBattleRankResp, rank => {
      // A reply without a stage counts for the one on the screen. Each reply is stored, but one
      // for another stage doesn't redraw the list, so a late answer can't push out what the player
      // has chosen since.
      const stage = rank.titleStage || this.stage;
      this.ranks.set(stage, rank);
      if (stage === this.stage) this.updateRankListInfo(stage);
    });
    super.onLoad();
  }

  requestRankInfo(titleStage: number): void {
    this.sendLoginMsg(CmdCode.XXLS_ZHANJIE_RANK_INFO, buildProto.LeagueBattleRankReq, { titleStage });
  }

  updateRankListInfo(stage: number): void {
    const rank = this.ranks.get(stage);
    if (!rank) return;
    const areas = rank.stageRankList.map(({ rankList }) => rankList);
    // With no filled area this is -1; the lookup then finds nothing, the tip is empty and the list
    // has no rows.
    const firstFilled = areas.findIndex(rows => rows.length > 0);
    // The last place of the first filled area is the border at which the stage splits. If its last
    // row covers the places 4 to 10, the tip says 10.
    const lastPlace = areas[firstFilled]?.at(-1)?.maxRank;
    // Keeps the player's area across a refresh, unless it is empty in this stage.
    if (!areas[this.area]?.length) this.area = firstFilled;
    this.settlement.string = lastPlace === undefined ? '' : settlementTip(stage, lastPlace);
    this.payStageName.spriteFrame = this.nameFrames[stage];
    this.areaToggles.children.forEach((toggle, index) => {
      toggle.active = Boolean(areas[index]?.length);
      toggle.component(Toggle).isChecked = index === this.area;
    });
    this.rows = areas[this.area] ?? [];
    this.list.numItems = this.rows.length;

    // A rank may be drawn before the page is there; the assistant's reward is then empty and
    // locked.
    const { assistantRewards = [], assistantRewardStatus = ClaimStatus.UNFINISHED } = this.data ?? {};
    this.showReward(this.payPanel, rank.militaryPay, rank.rcvStatus);
    this.showReward(
      this.assistantPanel,
      assistantRewards,
      this.isOwnStage ? assistantRewardStatus : ClaimStatus.UNFINISHED,
    );
  }

  onRankItemRender(row: Node, index: number): void {
    row.component(BattleRankItem).updateItemInfo(this.rows[index]);
  }

  onStageButtonClicked(_event: ClickEvent, data: string): void {
    const stage = Number(data);
    if (stage === this.stage) return;
    // These steps depend on their order: the stage is selected first, then its stored rank is
    // drawn, if there is one, and last a new one is asked for. Going back to the own stage stores
    // 0, so that a later page may move the view along.
    this.area = 0;
    this.chosen = stage === this.data?.curStage ? 0 : stage;
    this.select(stage);
    this.list.scrollTo(0, 0);
    this.updateRankListInfo(stage);
    this.requestRankInfo(stage);
  }

  onToogleAreaButton(_toggle: Toggle, data: string): void {
    if (Number(data) === this.area) return;
    this.area = Number(data);
    this.updateRankListInfo(this.stage);
    this.list.scrollTo(0, 0);
  }

  onButtonRcvAwarad(_event: ClickEvent, reward: string): void {
    const rank = this.ranks.get(this.stage);
    // Pay belongs to the own stage, and without its rank the status isn't known.
    if (!rank || !this.isOwnStage) return;
    const status = reward === Reward.PAY ? rank.rcvStatus : this.data?.assistantRewardStatus;
    // The request is the same for either reward and names none. Only the status that is checked
    // first depends on the button.
    if (status === ClaimStatus.CLAIMABLE)
      void this.play(request(CmdCode.XXLS_ZHANJIE_AWARD, buildProto.LeagueBattleRankAwardResp));
    else if (status === ClaimStatus.UNFINISHED && reward === Reward.ASSISTANT)
      void ResourceLoadUtil.openTipsSml('请前往雇佣【大师姐】解锁', {
        time: 2,
        isShielding: false,
        pos1: { x: 310, y: 330 },
      });
  }

  onGotoGetPower(): void {
    if (this.data && this.ranks.has(this.stage)) GameUtil.gotoRoom(this.data.roomId);
  }

  protected initView({ curStage, myRank, curPower, upgradeTitleLimit }: LeagueBattleRankPage): void {
    // Stage 0 shows the first node; 1 and above are all cut to 1 and show the second.
    this.infoNodes.forEach((node, index) => (node.active = index === Math.min(curStage, 1)));
    this.myRank.string = `${myRank}`;
    this.myRank.node.active = myRank > 0;
    this.notListed.active = myRank <= 0;
    this.power.string = `${curPower}`;
    this.powerBar.progress = ratio(curPower, upgradeTitleLimit);
    this.powerProgress.string = `${curPower}/${upgradeTitleLimit}`;
    this.upgradeTip.string = `获取${upgradeTitleLimit}战功即可升至金丹`;
    this.stageName.spriteFrame = this.nameFrames[curStage] ?? null;
    this.stageIcon.spriteFrame = this.iconFrames[curStage] ?? null;
    // A choice outlasts a new page; otherwise the own stage is shown. A player still at stage 0
    // sees the board of stage 1.
    this.select(this.chosen || curStage || 1);
    this.requestRankInfo(this.stage);
  }

  private get isOwnStage(): boolean {
    return this.stage === this.data?.curStage;
  }

  private select(stage: number): void {
    this.stage = stage;
    this.stageButtons.children.forEach((button, index) => (button.get('chosen').active = index + 1 === stage));
  }

  private showReward(panel: Node, awards: readonly Award[], status: number): void {
    ensureChildren(panel, awards.length, this.cellPrefab, cell => {
      cell.get('dui').active = status === ClaimStatus.CLAIMED;
      // On another stage the cells are locked and don't glow, whatever their status says.
      cell.get('guang').active = status === ClaimStatus.CLAIMABLE && this.isOwnStage;
      cell.get('suo').active = status === ClaimStatus.UNFINISHED || !this.isOwnStage;
    });
    showAwards(panel, awards);
  }
}
