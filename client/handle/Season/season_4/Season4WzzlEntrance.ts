/*
 * Shows on a panel how far the player has come on the king road. The place arrives as text in two
 * ways, in the reply to the query sent on load and with the score event, and both end in intiLv,
 * which parses the text and fills the badge block.
 */
import { RoomPlayEntrance } from '@game/client/handle/Game/roomPlay/RoomPlayEntrance';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { keepAsking } from '@game/client/util/views/whenInDoubt';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, events, Node } from '@game/engine';
import { placeOf, showPlace } from './chapters';

/** The panel of the king road, with the level that the player has reached. */
export class Season4WzzlEntrance extends RoomPlayEntrance {
  speacScore = bind(Node);

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.SEASON_KING_ROAD_QUERY_CHAPTER, buildProto.SeasonQueryChapterResp, ({ chapter }) =>
      this.intiLv(chapter),
    );
    events.on(ConstantVals.SEASON_ACT_SCOREUPDATE, this.setActScore, this);
    // Comes after listen, so the handler is in place before an answer can arrive.
    keepAsking(this, CmdCode.SEASON_KING_ROAD_QUERY_CHAPTER);
  }

  clickMainLayer(): void {
    open(ViewConstantVals.SEASON_4_WZZLMAIN);
  }

  intiLv(chapter: string): void {
    // "3_2" turns on the badge "xyj" and writes "3-2".
    showPlace(this.speacScore, placeOf(chapter));
  }

  /** Other plays send a number, which says nothing here. */
  setActScore(chapter: number | string): void {
    if (typeof chapter === 'string') this.intiLv(chapter);
  }
}
