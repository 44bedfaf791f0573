/*
 * Draws the totals and spreads the server's single list of rooms over two rows, with a
 * BattlePlayerNode for each room. Every page reply goes through the same method, which also keeps
 * the rule text for the help button of LeagueView.
 */
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { ensureChildren } from '@game/client/util/pure/nodes';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type LeagueFightPage } from '@game/common/proto';
import { bind, Label, Layout, Node, Prefab } from '@game/engine';
import { LeagueView } from '../LeagueView';
import { views } from '../views';
import { BattlePlayerNode } from './BattlePlayerNode';

/** The map of thrones, which zigzags over two rows. */
export class LeagueMatchBattle extends LeagueView<LeagueFightPage> {
  totalPower = bind(Label);
  additionalPower = bind(Label);
  hireButton = bind(Node);
  roomPrefab = bind(Prefab);
  content = bind(Node);

  protected page = { cmdCode: CmdCode.XXLS_FIGHT_PAGE, resp: buildProto.LeagueFightPage };
  /**
   * The method is not bound, so it has to be called on the view itself, as `this.initView(...)`.
   */
  protected initView = this.onBattleInfoResp;

  onBattleInfoResp({ totalPower, additionalPower, fightMasterList, rule }: LeagueFightPage): void {
    this.rule = rule;
    this.totalPower.string = getNumStrKeepPointTwo(totalPower);
    this.additionalPower.string = `${additionalPower}`;
    this.hireButton.active = true;
    const rows = ['top', 'bottom'].map(name => this.content.get(name));
    rows.forEach((row, parity) => {
      // Even positions go to the top row and odd ones to the bottom: of five rooms, 0, 2 and 4 are
      // on top, 1 and 3 below.
      const rooms = fightMasterList.filter((_, index) => index % 2 === parity);
      ensureChildren(row, rooms.length, this.roomPrefab, (node, index) =>
        node.component(BattlePlayerNode).updatePlayerInfo(rooms[index], rooms[index].roomName),
      );
      // The layout is updated at once because the row widths are read right after the loop; the
      // wider row sets the content's width.
      row.component(Layout).updateLayout();
    });
    this.content.width = Math.max(...rows.map(row => row.width));
  }

  onButtonGotoHire(): void {
    open(views.LeagueMatchAssistant, { index: 1 });
  }
}
