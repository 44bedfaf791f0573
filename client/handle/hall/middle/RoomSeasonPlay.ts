/*
 * Keeps a season tile of the hall up to date and answers the tap on it. Season information, from
 * the global data at first and from an event later, sets the opening time and, when the season's
 * id differs, loads other art. A tap reads the global data afresh, and then shows a message, opens
 * the season's own view or emits an event.
 */
import { SeasonConstanVals, SeasonHallRoomShowTypeEnum } from '@game/client/handle/Season/SeasonConstanVals';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { showIn } from '@game/client/res/showIn';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open, tell } from '@game/client/util/shorthands';
import type { SeasonRoomInfoResp } from '@game/common/proto';
import { bind, type ClickEvent, events, Label, Node } from '@game/engine';

const CLOSED = 0;

export enum ModelType {
  MIN = 1,
  MAX,
}

/** On each of the hall's two season tiles: when the season opens, and its art. */
export class RoomSeasonPlay extends ResourceKeepComponent {
  /** Its parent is the badge. */
  p_startTimeLb = bind(Label);
  /**
   * `MIN` takes the season's `min_path`, any other value its `max_path`.
   */
  curModelType = ModelType.MIN;
  /** The art that is part of the tile, and the place of any other. */
  defaultSeason = bind(Node);
  newSeason = bind(Node);

  /** The season whose art it shows. */
  private curSeasonID: number = SeasonConstanVals.CurSeasonID;

  override onLoad(): void {
    events.on(ConstantVals.SEASON_NOTIFYROOMREFRESHINFO, this.notifyRefreshSeasonTimeInfo, this);
    // The information may have come before this tile began to listen. If there is none yet, the
    // call changes nothing and the event brings it later.
    this.notifyRefreshSeasonTimeInfo(GameUtil.globalDataInfo.seasonResp);
  }

  clickSeasonRoomEntranceCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    const { seasonResp } = GameUtil.globalDataInfo;
    if (!seasonResp) return tell('暂无赛季房间信息');
    if (seasonResp.state === CLOSED) return tell(seasonResp.tips);
    const { showType, name, hallRoomPath } = SeasonConstanVals.getSeasonModeInfoByID(seasonResp.seasonId);
    // A season of the pop-up kind that lacks a name or a path takes the other branch too.
    if (showType === SeasonHallRoomShowTypeEnum.POPVIEW && name && hallRoomPath) open({ name, path: hallRoomPath });
    else events.emit(ConstantVals.LOADINGSCENENAME);
  }

  private notifyRefreshSeasonTimeInfo(season: SeasonRoomInfoResp | null): void {
    if (!season) return;
    this.p_startTimeLb.string = season.openTime;
    if (this.p_startTimeLb.node.parent) this.p_startTimeLb.node.parent.active = true;
    if (season.seasonId !== this.curSeasonID) void this.showArtOf(season.seasonId);
  }

  private async showArtOf(seasonId: number): Promise<void> {
    const { min_path, max_path } = SeasonConstanVals.getSeasonModeInfoByID(seasonId);
    const path = this.curModelType === ModelType.MIN ? min_path : max_path;
    // Set before the wait, so that a repeated update for this season starts no second load, and
    // one for another season makes this call give up at the check below.
    this.curSeasonID = seasonId;
    if (path) await showIn(this, this.newSeason, path);
    if (!this.isValid || seasonId !== this.curSeasonID) return;
    // The new art shows only if a node is really in place; after a failed first load, the tile's
    // own art stays. Exactly one of the two is active afterwards.
    this.newSeason.active = path !== '' && this.newSeason.children.length > 0;
    this.defaultSeason.active = !this.newSeason.active;
  }
}
