/*
 * Shows on the entrance panel which camp the player is in, its current city and the progress
 * there, and opens the matching view on a tap. onLoad registers the listener and then asks through
 * keepAsking, and each reply goes to initEntranceInfo. That method keeps the reply in _data, which
 * the tap reads later to decide between choosing a camp and opening the main view.
 */
import { RoomPlayEntrance } from '@game/client/handle/Game/roomPlay/RoomPlayEntrance';
import { showOnly } from '@game/client/util/Components/showOnly';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { keepAsking } from '@game/client/util/views/whenInDoubt';
import { buildProto, CmdCode, type SeasonWczbEntrance } from '@game/common/proto';
import { bind, Label, Node, ProgressBar, Sprite } from '@game/engine';
import { Season6DataConfig } from './season6Data';

const NO_CAMP = -1;

/** The panel of the camp march: where the player's camp stands, and how far it has come there. */
export class season6EnterRoom extends RoomPlayEntrance {
  /** Holds "unchoose" and "choose". */
  state = bind(Node);
  flag = bind(Sprite);
  campName = bind(Label);
  cityName = bind(Sprite);
  cityPro = bind(ProgressBar);
  proLab = bind(Label);

  private _data?: SeasonWczbEntrance;

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.SEAON_WCZB_ENTRANCE, buildProto.SeasonWczbEntrance, this.initEntranceInfo);
    keepAsking(this, CmdCode.SEAON_WCZB_ENTRANCE);
  }

  initEntranceInfo(info: SeasonWczbEntrance): void {
    this._data = info;
    const { camdId, cityId, curSch, needSch } = info;
    showOnly(this.state, camdId === NO_CAMP ? 'unchoose' : 'choose');
    // NO_CAMP has no flag or city to look up, so everything below is for a chosen camp only.
    if (camdId === NO_CAMP) return;
    const { map, name } = Season6DataConfig.getCampFlagInfo(camdId);
    const { path } = Season6DataConfig.getCityInfo(camdId, cityId);
    if (map) void this.loadSpriteFrame(map, this.flag);
    if (path) void this.loadSpriteFrame(path, this.cityName);
    this.campName.string = name;
    this.cityPro.progress = curSch / needSch;
    this.proLab.string = `${curSch}/${needSch}`;
  }

  clickMainLayer(): void {
    // Until the first reply it is unknown which view fits, so the tap does nothing.
    if (!this._data) return;
    open(this._data.camdId === NO_CAMP ? Season6DataConfig.SubViewConfig.CHOOSE : ViewConstantVals.SEASON_6_MAIN);
  }
}
