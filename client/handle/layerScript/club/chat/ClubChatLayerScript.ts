import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { events, Node } from '@game/engine';

/** The place of the club chat's bubble in a scene. The bubble loads only once a chat has been minimised. */
export class ClubChatLayerScript extends ResourceKeepComponent {
  private p_clubChatNode: Node | null = null;

  override onLoad(): void {
    events.on(ConstantVals.CLUBCHATSHOWTIPS, this.notifyClubChatShowTips, this);
    if (GameUtil.globalDataInfo.bClubChatIsRuning) void this.notifyClubChatShowTips();
  }

  async notifyClubChatShowTips(): Promise<void> {
    if (this.p_clubChatNode) this.p_clubChatNode.active = true;
    else this.p_clubChatNode = await this.spawn('fish/clubChatTips/clubChatTips', { sameName: 'replace' });
  }
}
