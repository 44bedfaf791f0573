/*
 * Hides most of the hall's icon areas while the rooms of one particular season are on show, and
 * brings them back afterwards. The season's loading event drives it, and isFullScreen remembers
 * whether there is anything to bring back.
 */
import { SeasonConstanVals } from '@game/client/handle/Season/SeasonConstanVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, Component, events, Node } from '@game/engine';

const FULL_SCREEN_SEASON = 1007;

/** Clears the icons away for the one season whose rooms fill the screen. */
export class HallActControl extends Component {
  topLayout = bind(Node);
  leftLayout = bind(Node);
  buttomLayout = bind(Node);
  rightLayout = bind(Node);
  shopNode = bind(Node);
  specialLayout = bind(Node);
  rightTopLayout = bind(Node);

  private isFullScreen = false;

  override onLoad(): void {
    events.on(SeasonConstanVals.Event.SeasonRoomSelectLoading, this.makeRoom, this);
  }

  private makeRoom(showsSeasonRooms: boolean): void {
    // Decides on the way back, when the current season may no longer be the one that hid the
    // icons.
    const wasFullScreen = this.isFullScreen;
    this.isFullScreen = showsSeasonRooms && GameUtil.globalDataInfo.seasonResp?.seasonId === FULL_SCREEN_SEASON;
    // Another season may have begun meanwhile.
    if (!this.isFullScreen && !wasFullScreen) return;
    const icons = [this.leftLayout, this.buttomLayout, this.rightLayout, this.shopNode, this.specialLayout];
    GameUtil.showHideAryNode(icons, !this.isFullScreen);
    // These two stay visible in both directions, even while the rest is hidden.
    GameUtil.showHideAryNode([this.topLayout, this.rightTopLayout], true);
  }
}
