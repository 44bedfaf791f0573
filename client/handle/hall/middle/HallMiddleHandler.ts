/*
 * Shows the small entries of the hall's main area according to their switches, and handles the
 * taps on the red envelope and the matches. For the matches the platform fills `matchNode`; the
 * arena opens if a list has come, and otherwise the node is emptied. `HALLBACKMAIN` empties it
 * too.
 */
import { winRed100ExportData } from '@game/client/handle/Game/winRed100/winRed100ExportData';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { bind, events, Node } from '@game/engine';
import { isOn, open } from '@game/client/util/shorthands';

/** The main area's small entries, each in step with its switch: matches, private rooms and the red envelope. */
export class HallMiddleHandler extends ResourceKeepComponent {
  p_arenaNode = bind(Node);
  matchEntry = bind(Node);
  privateEntry = bind(Node);
  /** Holds the match list while it is open. */
  matchNode = bind(Node);

  /**
   * Keeps a second tap from starting another fill while the platform is busy with the first.
   */
  private isLoadingMatches = false;

  override onLoad(): void {
    this.p_arenaNode.active = this.matchEntry.active = isOn('feature_arena');
    this.privateEntry.active = isOn('room_privateroom_btn');
    events.on(ConstantVals.HALLBACKMAIN, this.closeMatches, this);
  }

  onClickRedButton(): void {
    open(winRed100ExportData.ViewConstantVals.ruleLayer);
  }

  async onClickMatches(): Promise<void> {
    if (this.isLoadingMatches) return;
    this.isLoadingMatches = true;
    await PlatformAPI.instance.setSubMatchNode(this.matchNode);
    this.isLoadingMatches = false;
    // The hall may have moved on during the wait, so a list counts only if its node is still
    // visible and has a child.
    if (this.matchNode.activeInHierarchy && this.matchNode.children.length > 0) PlatformAPI.instance.onClickArena();
    else this.closeMatches();
  }

  private closeMatches(): void {
    for (const list of this.matchNode.children) list.destroy();
  }
}
