/*
 * Shows on a room panel how many provinces are held, and opens the map or, without a camp, the
 * choice of one. The joining page is kept because both the text and the click depend on its camp.
 * A later count comes by the score event and changes the text alone.
 */
import { RoomPlayEntrance } from '@game/client/handle/Game/roomPlay/RoomPlayEntrance';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PureUtils } from '@game/client/util/PureUtils';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { keepAsking } from '@game/client/util/views/whenInDoubt';
import { buildProto, CmdCode, type SeasonJiuZhouJoinPage } from '@game/common/proto';
import { bind, type ClickEvent, events, Label } from '@game/engine';
import { Season5PreConfig } from './Season5PreData';

/** The panel of the province war: how many provinces the player's camp holds. */
export class Season5JzfyEntrance extends RoomPlayEntrance {
  p_scoreLb = bind(Label);

  private _data?: SeasonJiuZhouJoinPage;

  override onLoad(): void {
    super.onLoad();
    events.on(ConstantVals.SEASON_ACT_SCOREUPDATE, this.initPlaceStr, this);
    this.listen(CmdCode.SEASON_JZFYQ_JOIN_PAGE, buildProto.SeasonJiuZhouJoinPage, page => {
      // Kept before the text is set, since initPlaceStr writes nothing without it.
      this._data = page;
      // For the rank, which may be looked at before the map has come.
      if (page.camp) Season5PreConfig.playerCamp = page.camp;
      this.setPlaceState(page);
      // Lit as long as no camp is chosen.
      this.RedPoint = page.camp === 0;
    });
    keepAsking(this, CmdCode.SEASON_JZFYQ_JOIN_PAGE);
  }

  initPlaceStr(count: number | string): void {
    // The event may come before the first page, when it isn't known whether there is a camp.
    if (!this._data) return;
    // A count of 3 reads "三州". Where the conversion gives an empty text, "零" stands in.
    this.p_scoreLb.string =
      this._data.camp === 0 ? '未开启' : `${PureUtils.convertNumberToCh(Number(count)) || '零'}州`;
  }

  clickMainLayer({ target }: ClickEvent): void {
    if (!this._data) return;
    GameUtil.unMadClick(target);
    if (this._data.camp > 0) open(ViewConstantVals.SEASON_5_PRE);
    else open(Season5PreConfig.subViewConfig.SELECT_CAMP);
  }

  setPlaceState({ ownerCount }: SeasonJiuZhouJoinPage): void {
    this.initPlaceStr(ownerCount);
  }
}
