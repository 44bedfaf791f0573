/*
 * Runs the event's hub, with its stage figures, goals, help or lottery button, music and tabs. Two
 * replies feed it: the main page brings time, rules and red dots to showMain, and the hall page
 * brings stage, holdings and goals to initView. A help turn asks for the hall page again, so its
 * result comes back through initView too. The hub also passes the holdings on to an open lottery.
 * A tab's page lies over the hub in subInfoNode until onClickBack hides it.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { lightActivityIcon } from '@game/client/util/redpoint/lightActivityIcon';
import { open } from '@game/client/util/shorthands';
import { BgMusic, MusicManger } from '@game/client/util/sound/MusicManger';
import {
  buildProto,
  CmdCode,
  type CmMainPage,
  type KhznqMainHallPageResp,
  type KhznqRevelry,
} from '@game/common/proto';
import {
  Animation,
  bind,
  type ClickEvent,
  events,
  Label,
  List,
  Node,
  ProgressBar,
  random,
  Skeleton,
} from '@game/engine';
import { Activity446Config, Activity446SubMsgMap, Activity446ViewEnum } from './Activity446Data';
import { nullOption, NullOption } from './options';

const { CHANGE_VIEW, SET_COST_ASSETS } = Activity446Config.Event;

/**
 * The codes that clickBtnCb compares with its second argument.
 */
export const HallButton = { REVELRY: '2', LOTTERY: '3', RULE: '4', HELP: '5', GIFT: '6' };

/** By stage. */
const STAGE_MUSIC = [BgMusic.ZNQ_DJT, BgMusic.ZNQ_JP, BgMusic.ZNQ_ZC, BgMusic.ZNQ_JT, BgMusic.ZNQ_GS];
const HEART_PAUSE = 0.25;
const GOAL_CLAIMED = 3;

/** The anniversary carnival. It opens on a page of its own, over which the tabs' pages come and go. */
export class Activity446Main extends ActivityBaseLayerComponent {
  actTime = bind(Label);
  actTime2 = bind(Label);
  costAssets = bind(AwardIconComponent);
  costAssets2 = bind(AwardIconComponent);
  /** The panel that holds the tabs' pages. */
  subInfoNode = bind(Node);
  /** A child for each stage, with "select", "icon" and "mask". */
  roles = bind(Node);
  revelryNode = bind(Animation);
  revelryList = bind(List);
  curExp = bind(Label);
  rpsNode = bind(Node);
  heartAniNode = bind(Node);
  /** Shows either its child "help" or its child "lottery". */
  btns = bind(Node);
  /**
   * No tab has this number, as they count from 0.
   */
  override defaultTag = -1;

  protected override msgMap = Activity446SubMsgMap;
  /**
   * The gift button here and the one on the cake page emit this event to change tabs.
   */
  protected override switchTagEventName = CHANGE_VIEW;

  private _mainData?: CmMainPage;
  private _data?: KhznqMainHallPageResp;
  private _curExp = 0;
  /**
   * The first goal still ahead, or 0 once all are reached.
   */
  private _nextItemIndex = 0;
  /**
   * The goal with the highlight. It starts at the next goal and follows the player's taps until
   * the next hall page.
   */
  private _curEffIndex = 0;
  /**
   * Whether the goal panel is out.
   */
  private _revelryState = true;
  /** What the page's own tune has taken the place of. */
  private sceneTrack: number | null = null;

  /**
   * Both listeners are in place before the requests go out, so no reply can come too early.
   */
  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.KHZNQ_HALL_PAGE, buildProto.KhznqMainHallPageResp, this.initView);
    this.listen(CmdCode.KHZNQ_MAIN_PAGE, buildProto.CmMainPage, this.showMain);
    this.sendLoginMsg(CmdCode.KHZNQ_MAIN_PAGE);
    this.sendLoginMsg(CmdCode.KHZNQ_HALL_PAGE);
  }

  /**
   * Gives the scene its track back only if a stage tune is what plays now.
   */
  override onDestroy(): void {
    // Where the scene has changed, the next one has begun its own track already.
    if (isPlaying(STAGE_MUSIC)) MusicManger.playBgById(this.sceneTrack, this.sceneTrack === null);
  }

  /**
   * Undoes what switchTagDelegate did, except that the goal panel stays folded until the player
   * calls it out.
   */
  onClickBack(): void {
    this.subInfoNode.active = false;
    this.hidePages();
    this.tags.setTotalTagByState(false);
  }

  clickBtnCb({ target }: ClickEvent, code: string): void {
    GameUtil.unMadClick(target);
    // The panel slides in only from its folded state, or the animation would play over an open
    // panel.
    if (code === HallButton.REVELRY && !this._revelryState) this.moveRevelry(true);
    // The lottery is built from the hall page, so it can't open before that has arrived.
    if (code === HallButton.LOTTERY && this._data) open(Activity446Config.SubView.LOTTERY, this._data);
    if (code === HallButton.RULE) open(Activity446Config.SubView.RULE, this._mainData?.rule ?? '');
    if (code === HallButton.HELP) this.help();
    if (code === HallButton.GIFT) events.emit(CHANGE_VIEW, Activity446ViewEnum.GIFT);
  }

  clickHideRevelry({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    this.moveRevelry(false);
  }

  /**
   * Reads the progress fields set by initRevelryView. The first goal has none before it, and its
   * bar starts from 0.
   */
  listCall(row: Node, index: number): void {
    const goals = this._data?.taskPage?.tasks ?? [];
    const { need, awards, state } = goals[index];
    row.get('progressBar', ProgressBar).progress = this.progressOf(index, need, goals[index - 1]?.need ?? 0);
    row.get('num', Label).string = String(need);
    GameUtil.setAwardIconComponent(row.get('awards').children, awards);
    row.get('already').active = state === GOAL_CLAIMED;
    row.get('eff').active = index === this._curEffIndex;
  }

  initSelectRevelryItemByIndex({ target }: ClickEvent): void {
    this._curEffIndex = this.revelryList.indexOf(target);
    // Every row is drawn again, as the one that had the highlight must lose it.
    this.revelryList.updateAll();
  }

  /**
   * Uncovers the panel for the tab's page and folds the goals away if they are out.
   */
  protected override switchTagDelegate(): void {
    this.subInfoNode.active = true;
    if (this._revelryState) this.moveRevelry(false);
  }

  /**
   * A flag of 1 lights the dot at the same index, and a single one is enough for the event's icon:
   * [0, 1, 0] lights the icon and the second dot. A dot without a flag goes dark.
   */
  private showMain(data: CmMainPage): void {
    this._mainData = data;
    const isLit = (flag: number) => flag === 1;
    lightActivityIcon(Activity446Config.ACTIVITY_CODE, data.rpList.some(isLit));
    this.rpsNode.children.forEach((dot, tab) => (dot.active = isLit(data.rpList[tab])));
    this.actTime.string = this.actTime2.string = data.actTime;
  }

  /**
   * Any lotState but 0 means that the party is open, which swaps the help button for the lottery.
   */
  private initView(data: KhznqMainHallPageResp): void {
    this._data = data;
    const isPartyOpen = data.lotState !== 0;
    this.showRoles(data.curIndex, isPartyOpen);
    this.playStageMusic(data.curIndex, isPartyOpen);
    showOnly(this.btns, isPartyOpen ? 'lottery' : 'help');
    for (const purse of [this.costAssets, this.costAssets2])
      purse.setIconCustomCountPrefix(data.have?.id, data.have?.count, { prefix: 'x' });
    if (data.taskPage) this.initRevelryView(data.taskPage);
    // An open party keeps the panel folded. Before it, the panel stays as the player left it, and
    // the idle or hidden pose is set without a slide.
    this._revelryState = !isPartyOpen && this._revelryState;
    this.revelryNode.play(this._revelryState ? 'helpRevelryIdle' : 'helpRevelryHide');
    // An open lottery takes its count from this event, as it doesn't listen for the hall page
    // itself.
    if (data.have) events.emit(SET_COST_ASSETS, data.have);
  }

  /** The party plays any of them, and each stage before it its own. A tune that plays already goes on. */
  private playStageMusic(stage: number, isPartyOpen: boolean): void {
    // Stages count from 1, so stage 2 gives the second tune alone. Stage 0, or one past the last,
    // gives an empty list, and the music stays as it is.
    const isParty = isPartyOpen && stage === STAGE_MUSIC.length;
    const tunes = isParty ? STAGE_MUSIC : STAGE_MUSIC.slice(stage - 1, stage);
    if (tunes.length === 0 || isPlaying(tunes)) return;
    // A boss that came or went in the room has begun another track meanwhile.
    if (!isPlaying(STAGE_MUSIC)) this.sceneTrack = MusicManger.instance.trackId;
    // The track to return to was noted before this. A change from one stage tune to another leaves
    // that note alone, or the scene would get a stage tune back.
    MusicManger.playBgById(random.pick(tunes));
  }

  /**
   * At stage 3 the first three figures move, the third is selected and the others wear the mask.
   * With the party open at the last stage, nobody is singled out.
   */
  private showRoles(stage: number, isPartyOpen: boolean): void {
    const isEverybodyHere = isPartyOpen && stage === STAGE_MUSIC.length;
    this.roles.children.forEach((role, index) => {
      const hasCome = index < stage;
      role.get('select').active = index === stage - 1 && !isEverybodyHere;
      role.get('mask').active = !hasCome;
      const figure = role.get('icon', Skeleton);
      figure.reset();
      if (hasCome) figure.setAnimation(0, 'animation', true);
    });
  }

  /**
   * With goals at 10, 30 and 60 and a progress of 20, the next is index 1. A goal equal to the
   * progress counts as reached. The fields are set before the list is filled, since listCall reads
   * them.
   */
  private initRevelryView({ curSch, tasks }: KhznqRevelry): void {
    this.curExp.string = String(curSch);
    this._curExp = curSch;
    this._nextItemIndex = Math.max(
      0,
      tasks.findIndex(({ need }) => need > curSch),
    );
    this._curEffIndex = this._nextItemIndex;
    this.revelryList.numItems = tasks.length;
    this.revelryList.scrollTo(this._nextItemIndex);
  }

  /** The bar of a goal runs from the goal before. */
  private progressOf(index: number, need: number, before: number): number {
    if (this._curExp >= need) return 1;
    // In the same example the goal at 30 shows (20 - 10) / (30 - 10) = 0.5, the one at 10 is full
    // and the one at 60 empty. The divisor can't be 0, because the goal before is reached and this
    // one is not.
    return index === this._nextItemIndex ? (this._curExp - before) / (need - before) : 0;
  }

  private moveRevelry(isShown: boolean): void {
    this._revelryState = isShown;
    this.revelryNode.play(isShown ? 'helpRevelryIn' : 'helpRevelryOut');
  }

  /**
   * Its refresh asks for the hall page without regard to whether the turn was answered.
   */
  private help(): void {
    void playTurn(this, nullOption(NullOption.HELP), {
      show: () => this.playHearts(),
      refresh: () => this.sendLoginMsg(CmdCode.KHZNQ_HALL_PAGE),
    });
  }

  /**
   * The hearts start 0.25 s apart, the fourth after 0.75 s, and may overlap. Their parent is
   * hidden only when the last has finished.
   */
  private async playHearts(): Promise<void> {
    this.heartAniNode.active = true;
    await Promise.all(
      this.heartAniNode.children.map(async (heart, index) => {
        await this.wait(HEART_PAUSE * index);
        heart.active = true;
        await heart.component(Skeleton).perform('animation');
        heart.active = false;
      }),
    );
    this.heartAniNode.active = false;
  }
}

/**
 * A track of null matches no tune.
 */
function isPlaying(tunes: readonly number[]): boolean {
  const { trackId } = MusicManger.instance;
  return trackId !== null && tunes.includes(trackId);
}
