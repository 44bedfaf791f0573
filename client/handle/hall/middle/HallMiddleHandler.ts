import { winRed100ExportData } from '@game/client/handle/Game/winRed100/winRed100ExportData';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Node } from '@game/engine';
import { isOn, open } from '@game/client/util/shorthands';

/** Opens the rules behind the main area's red envelope, and keeps an arena entry in step with its switch. */
export class HallMiddleHandler extends ResourceKeepComponent {
  p_arenaNode = bind(Node);

  override onLoad(): void {
    this.p_arenaNode.active = isOn('feature_arena');
  }

  onClickRedButton(): void {
    open(winRed100ExportData.ruleLayer);
  }
}
