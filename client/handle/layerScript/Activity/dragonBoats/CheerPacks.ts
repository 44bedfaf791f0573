/*
 * Lists packs for sale, each with its fixed awards and an extra prop whose number lies between two
 * bounds. The view asks for the packs when it loads, and each answer fills the pack nodes by
 * position. Prices and awards come from the local catalogue, while the answer brings the purchase
 * counts and the bounds.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { ask } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, type MatchLibao } from '@game/common/proto';
import { bind, bindAll, Component, Label, Node } from '@game/engine';

/** A pack with a random number of cheering props on top. */
export class CheerPack extends Component {
  limit = bind(Label);
  awards = bindAll(Node);
  extra = bind(AwardIconComponent);
  buyBtnB = bind(Node);

  /** Without an entry, or for a pack that isn't in the catalogue, it hides. */
  show(entry: MatchLibao | undefined, extraText: (min: string, max: string) => string, img: string): void {
    // The entry holds only the pack's id, so the catalogue has to supply its awards and its cid.
    const pack = entry && GameUtil.getGiftPackPropInfo(entry.lbId);
    this.node.active = Boolean(pack);
    if (!entry || !pack) return;
    const { bought, times, itemId, min, max } = entry;
    this.limit.string = `限购:${bought}/${times}`;
    GameUtil.setAwardIconComponent(this.awards, pack.awards);
    this.extra.setIconCustomCount(itemId, extraText(getNumStrKeepPointTwo(min), getNumStrKeepPointTwo(max)));
    // The button gets the same two counts as the limit text, so both speak of the same state.
    GameUtil.setBuyPackgeGiftBtnB(this.buyBtnB, pack.cid, { currentBuyCnt: bought, maxBuyCnt: times, img });
  }
}

/** Sells the packs with cheering props. */
export abstract class CheerPacks extends WebsocketComponent {
  p_giftNode = bindAll(CheerPack);

  protected abstract readonly commands: { packs: number; match: number };
  /** What the purchase's confirmation shows. */
  protected abstract readonly picture: string;

  /**
   * This is handed to the packs as a bare function, so an implementation can't rely on `this`.
   */
  protected abstract extraText(min: string, max: string): string;

  override onLoad(): void {
    // Listening comes before asking, so the answer finds its handler. Nodes beyond the end of the
    // list get undefined and hide: with two entries, a third node disappears.
    this.listen(this.commands.packs, buildProto.MatchLibaoResp, ({ libaos }) =>
      this.p_giftNode.forEach((pack, index) => pack.show(libaos[index], this.extraText, this.picture)),
    );
    ask(this.commands.packs);
  }

  onClose(): void {
    PopDataLayer.of(this).close();
  }
}
