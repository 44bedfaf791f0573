/*
 * Shows the manual's final awards and its two packs, and starts the purchase of either. The reply
 * enters through initView, which fills the award cells and gives the packs to showPack for their
 * awards, price and button. A purchase goes through buyListedPack, whose callback asks for the
 * main page.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { CmdCode, type HaiShenManualPack, type HaiShenShouCePageResp } from '@game/common/proto';
import { bind, Button, type ClickEvent, Label, Node } from '@game/engine';
import { EventPage } from '../../Activity/kit/EventPage';
import { buyListedPack } from '../../gifts/buyListedPack';
import { SeaGodRoadMsgMap, SeaGodSubContentIndex } from '../SeaGodRoadConstanVals';

/** What the manual holds, and the two packs that open its paid rewards. */
export class SeaGodOpenManual extends EventPage<HaiShenShouCePageResp> {
  awardsContainerNode = bind(Node);
  ticketsContainerNode = bind(Node);
  override subIndex = SeaGodSubContentIndex.OpenManual;

  protected page = SeaGodRoadMsgMap[SeaGodSubContentIndex.OpenManual];

  /**
   * Empty until data has arrived. The comparison with null drops undefined too, so showPack can
   * rely on a real pack.
   */
  private get packs(): HaiShenManualPack[] {
    return [this.data?.lv1LiBao, this.data?.lv2LiBao].filter(pack => pack != null);
  }

  onClickBuyPrimary(event: ClickEvent): void {
    this.buyTicket(event, this.data?.lv1LiBao);
  }

  onClickBuyAdvanced(event: ClickEvent): void {
    this.buyTicket(event, this.data?.lv2LiBao);
  }

  protected initView({ finalAwards }: HaiShenShouCePageResp): void {
    // The scene's cells set how many awards are drawn: surplus awards are left out, and a surplus
    // cell gets no id and an empty text.
    cellsOf(this.awardsContainerNode).forEach((cell, index) =>
      cell.setIconCustomCount(finalAwards[index]?.itemId, finalAwards[index]?.desc ?? ''),
    );
    this.packs.forEach((pack, index) => showPack(this.ticketsContainerNode.children[index], pack));
  }

  private buyTicket({ target }: ClickEvent, pack?: HaiShenManualPack | null): void {
    GameUtil.unMadClick(target);
    if (pack)
      buyListedPack(pack.liBaoId, SPECIALSHOPICONPATH.haishenzhilushouce, () => ask(CmdCode.HAI_SHEN_MAIN_PAGE));
  }
}

const cellsOf = (node: Node) => node.children.map(cell => cell.component(AwardIconComponent));

/**
 * A pack that the catalogue lacks has null for its info. It keeps the price text of the scene and
 * its button stays disabled, while its awards are still drawn.
 */
function showPack(panel: Node, { liBaoId, awards, isDone }: HaiShenManualPack): void {
  const info = GameUtil.getGiftPackPropInfo(liBaoId);
  cellsOf(panel.get('Awards')).forEach((cell, index) =>
    cell.setIconCustomCountPrefix(awards[index]?.id, awards[index]?.count),
  );
  const button = panel.get('BuyBtn');
  const price = button.get('price', Label);
  if (info) price.string = PlatformAPI.instance.conversionMoneyAddMoneyName(info.price, liBaoId);
  // A pack already bought shows its bought mark in place of the price, and cannot be pressed
  // again.
  price.node.active = !isDone;
  button.component(Button).interactable = !isDone && info !== null;
  button.get('bought').active = isDone;
}
