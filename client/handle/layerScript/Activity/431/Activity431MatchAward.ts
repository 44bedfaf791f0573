import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bindAll, Component, Node } from '@game/engine';
import { Activity431Config } from './Act431Data';

/** What the match pays, by how far a fighter has come. */
export class Activity431MatchAward extends Component {
  /** The cells of each band. */
  p_lyNode = bindAll(Node);

  override start(): void {
    const bands = this.view.data;
    this.p_lyNode.forEach((row, index) => GameUtil.setAwardIconComponent(row.children, bands?.[index]?.awards ?? []));
  }

  onClose(): void {
    this.view.close();
  }

  private get view() {
    return PopDataLayer.of(this, Activity431Config.ViewConfig.MATCHAWARDSHOW);
  }
}
