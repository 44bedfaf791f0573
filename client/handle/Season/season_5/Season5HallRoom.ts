/*
 * Leads a player from the choice of a camp to that camp's rooms and pages. The camp arrives as the
 * answer to a query or to a choice, and both go to showCamp, which asks for the season's page,
 * switches the nodes and starts the background. That page brings the red points, which are kept by
 * type, drawn on the current camp's side and joined into one state for the hall's icons. The
 * centre's buttons are numbers from 1 that pick a view out of a list.
 */
import { SeasonHallRoom } from '@game/client/handle/Season/hall/SeasonHallRoom';
import {
  SeasonActConfig,
  SeasonActValue,
  type SeasonOneActEnum,
  SeasonOneEvent,
  SeasonRedPointNameConfig,
} from '@game/client/handle/Season/season_1/SeasonOneData';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { closeViews, open } from '@game/client/util/shorthands';
import { Camp } from '@game/common/data/redCliffs';
import {
  buildProto,
  CmdCode,
  type PushZhanLingLevelUp,
  type SeasonPageResp,
  type SeasonRoomInfoResp,
} from '@game/common/proto';
import { bind, type ClickEvent, events, Node, Skeleton } from '@game/engine';
import { Season5Config } from './Season5Data';

const { EXCHANGE, GIFT, HALL_ROOM, RANK, SAN_GUO_QIYU, TASK, ZHANLING } = Season5Config.SubViewConfig;

const NO_VIEW = -1;
/**
 * The place of GIFT in CENTRE_VIEWS, counted from 1. It has to follow when that list is reordered.
 */
const GIFT_BUTTON = 4;
/**
 * The order is that of the buttons' custom data: "1" opens ZHANLING and "6" opens SAN_GUO_QIYU.
 */
const CENTRE_VIEWS = [ZHANLING, TASK, EXCHANGE, GIFT, RANK, SAN_GUO_QIYU];

/** By camp: what the background plays once, and what it then goes on with. */
const SCENES = [
  { opening: 'animation1', rest: 'animation2' },
  { opening: 'animation3', rest: 'animation3_1' },
  { opening: 'animation4', rest: 'animation4_1' },
];

/** The custom data of the doors. */
export const Season5Room = { junior: '1', senior: '2' } as const;

/** The fifth season's hall: the choice between two sides, and then that side's way to the rooms and the centre's pages. */
export class Season5HallRoom extends SeasonHallRoom {
  selectCampNode = bind(Node);
  /** Holds "shu" and "wei", each with its red points in "rps". */
  roomNode = bind(Node);
  weiCamp = bind(Node);
  shuCamp = bind(Node);
  bg = bind(Skeleton);

  /**
   * Indexed by red point type, so type 4 lights "rp_task". A type beyond the list has no node and
   * is passed over.
   */
  private readonly _rpsNodeNames = ['rp_zl', 'rp_pm', 'rp_dh', 'rp_sc', 'rp_task', 'rp_sg'];
  private _redPointStateArray: boolean[] = [];
  /** None until the server has told it. */
  private _curCamp?: number;
  private _curViewType = NO_VIEW;

  set BgSpine(camp: number) {
    void this.playScene(camp);
  }

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.SEASON_CCJJ_QUERY_CAMP, buildProto.SeasonCcjjCamp, ({ camp }) => this.showCamp(camp));
    // The choice takes effect here. chooseCamp only looks at whether a reply came, not at the camp
    // in it.
    this.listen(CmdCode.SEASON_CCJJ_CHOOSE_CAMP, buildProto.SeasonCcjjCamp, ({ camp }) => this.showCamp(camp));
    this.listen(CmdCode.SEASON_PAGE, buildProto.SeasonPageResp, this.initSeason5RedPoints);
    this.sendLoginMsg(CmdCode.SEASON_CCJJ_QUERY_CAMP);
    events.on(SeasonOneEvent.CHANGE_ACT_PAGE, this.showGiftView, this);
    events.on(SeasonOneEvent.SEASON_ACT_REDPOINT_CHANGE, this.setSeasonRedPoint, this);
    events.on(SeasonOneEvent.ZHANLING_LEVEL_UP, this.showZhanLingView, this);
  }

  override onDestroy(): void {
    Object.assign(SeasonActValue, { isInitCurrentLv: false, currentLevel: 0 });
  }

  setSeasonRedPoint({ type, state }: { type: SeasonOneActEnum; state: boolean }): void {
    const dot = this.redPointOf(type);
    if (!dot) return;
    // The array is kept in step with the node because lightHall reads only the array.
    dot.active = this._redPointStateArray[type] = state;
    this.lightHall();
  }

  showZhanLingView(levelUp: PushZhanLingLevelUp): void {
    open(SeasonActConfig.SEASON_ZHANGLING_UPLV, levelUp);
  }

  initSeason5RedPoints({ end, rpList }: SeasonPageResp): void {
    SeasonActConfig.SEASON_OPEN_TIME = end;
    this._redPointStateArray = rpList.map(Boolean);
    this._redPointStateArray.forEach((isOn, type) => {
      const dot = this.redPointOf(type);
      if (dot) dot.active = isOn;
    });
    this.lightHall();
  }

  clickBackCb(): void {
    closeViews(HALL_ROOM);
  }

  clickSelectCampCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    // Text that matches neither camp is sent as Camp.NONE.
    void this.chooseCamp([Camp.SHU, Camp.WEI].find(camp => camp === Number(button)) ?? Camp.NONE);
  }

  clickGotoCb({ target }: ClickEvent, room: string): void {
    GameUtil.unMadClick(target);
    if (room === Season5Room.junior) this.onClickCjc();
    if (room === Season5Room.senior) this.onClickGjc();
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    this.showViewByIndex(Number(button));
  }

  /** Any page that is asked for from one of the centre's is the gift shop. */
  showGiftView(): void {
    // With NO_VIEW the lookup goes to index -2 and finds nothing, so nothing is closed.
    const shown = this.getViewInfoByIndex(this._curViewType);
    if (shown) closeViews(shown);
    this.showViewByIndex(GIFT_BUTTON);
  }

  getViewInfoByIndex(button: number): (typeof CENTRE_VIEWS)[number] | undefined {
    return CENTRE_VIEWS[button - 1];
  }

  showViewByIndex(button: number): void {
    const view = this.getViewInfoByIndex(button);
    this._curViewType = view ? button : NO_VIEW;
    if (view) open(view);
  }

  protected initView({ end }: SeasonRoomInfoResp): void {
    SeasonActConfig.SEASON_OPEN_TIME = end;
  }

  /** If no answer comes, the page asks which camp the player has by now. */
  private async chooseCamp(camp: number): Promise<void> {
    const reply = await this.askLoginData(
      CmdCode.SEASON_CCJJ_CHOOSE_CAMP,
      buildProto.SeasonCcjjCamp,
      buildProto.SeasonCcjjCamp,
      { camp },
    );
    if (!reply) this.sendLoginMsg(CmdCode.SEASON_CCJJ_QUERY_CAMP);
  }

  private showCamp(camp: number): void {
    // Asked for even when the camp is unchanged, which renews the red points.
    if (camp !== Camp.NONE) this.sendLoginMsg(CmdCode.SEASON_PAGE);
    // The open view asks again by itself, and an opening is played for news only.
    if (camp === this._curCamp) return;
    // Has to be set before the scene starts, since playScene compares its own camp with this one
    // after the opening. It begins undefined, so the first answer is drawn whichever camp it
    // names.
    this._curCamp = camp;
    this.selectCampNode.active = camp === Camp.NONE;
    this.roomNode.active = camp !== Camp.NONE;
    this.weiCamp.active = camp === Camp.WEI;
    this.shuCamp.active = camp === Camp.SHU;
    // Comes last because playScene hides the choice again, which was switched on above, and brings
    // it back only after the opening has played.
    this.BgSpine = camp;
  }

  private async playScene(camp: number): Promise<void> {
    const scene = SCENES.at(camp);
    // A camp without a scene leaves the nodes as showCamp has set them.
    if (!scene) return;
    this.selectCampNode.active = false;
    await this.bg.perform(scene.opening);
    // Another camp's scene may have cut this one short.
    if (camp !== this._curCamp) return;
    this.selectCampNode.active = camp === Camp.NONE;
    this.bg.setAnimation(0, scene.rest, true);
  }

  private redPointOf(type: number): Node | null {
    // Every camp other than WEI, also none at all, falls to the "shu" side.
    const side = this._curCamp === Camp.WEI ? 'wei' : 'shu';
    return type in this._rpsNodeNames ? this.roomNode.find(`${side}/rps/${this._rpsNodeNames[type]}`) : null;
  }

  private lightHall(): void {
    const isAnyOn = this._redPointStateArray.includes(true);
    // All keys get the same state: one lit point lights them all, and they go dark only with the
    // last one.
    for (const key of SeasonRedPointNameConfig) RedPointManager.setNodeVisibleByKey(key, isAnyOn);
  }
}
