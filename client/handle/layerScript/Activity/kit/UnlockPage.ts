import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PackState } from '@game/common/data/claims';
import { type Award, type CmTokenLibao, type CmTokenLibaoPage, type TicketMallGoodsInfo } from '@game/common/proto';
import { bind, bindAll, Button, type ClickEvent, Node } from '@game/engine';
import { EventPage } from './EventPage';
import { chestOf } from './PackPage';
import { UnlockPanel } from './rows/UnlockPanel';

/** What the first paid line of a pass holds over all levels, what the second does, and what both do. */
export type UnlockLists = readonly (readonly Award[])[];

/** By `PackState`. */
const FACES = ['already', 'buy', 'unbuy'];

/** Shows one of the children "buy", "already" and "unbuy", and writes the price on those that are buttons. */
export function showUnlockState(faces: Node, state: number, price: number): void {
  for (const face of faces.children) face.getComponent(BuyBtnPlus)?.setBtnTitle(String(price));
  showOnly(faces, FACES[state]);
}

/** A view that sells the three packs of a pass side by side. Its data are `UnlockLists`. */
abstract class UnlockPage extends EventPage<CmTokenLibaoPage> {
  /** The nodes with an `UnlockPanel`. */
  protected abstract get panels(): readonly Node[];
  protected abstract showOffer(panel: Node, entry: CmTokenLibao, pack: TicketMallGoodsInfo): void;

  protected initView({ libaos }: CmTokenLibaoPage): void {
    const lists = PopDataLayer.of(this).data as UnlockLists | undefined;
    this.panels.forEach((panel, index) => {
      const pack = libaos[index] && GameUtil.getGiftPackPropInfo(libaos[index].libaoId);
      panel.active = Boolean(pack);
      if (!pack) return;
      panel.component(UnlockPanel).show(pack, libaos[index], lists?.[index] ?? []);
      this.showOffer(panel, libaos[index], pack);
    });
  }
}

/** The layout in which the server says what each pack's control is. It stays open. */
export abstract class StateUnlockPage extends UnlockPage {
  gifts = bind(Node);

  clickBuyTokenGift({ target }: ClickEvent, packId: string): void {
    GameUtil.unMadClick(target);
    const pack = GameUtil.getGiftPackPropInfo(packId);
    if (pack) this.buy(pack);
  }

  clickCloseCb(): void {
    this.onClose();
  }

  protected get panels() {
    return this.gifts.children;
  }

  protected buy({ cid }: TicketMallGoodsInfo): void {
    GameUtil.buyTicketPackage(cid, chestOf(Number(cid)));
  }

  protected showOffer(panel: Node, { state }: CmTokenLibao, { cid, price }: TicketMallGoodsInfo): void {
    showUnlockState(panel.get('state'), state, price);
    GameUtil.setButtonClickEvent<StateUnlockPage>(panel.get('state/buy', Button), this, 'clickBuyTokenGift', cid);
  }
}

/** The layout that works out by itself when the combined pack is ruled out, and closes once all is unlocked. */
export abstract class PanelUnlockPage extends UnlockPage {
  p_node = bindAll(Node);

  /** What the purchase's confirmation shows. */
  protected abstract readonly picture: string;

  protected get panels() {
    return this.p_node;
  }

  protected isBought({ state }: CmTokenLibao): boolean {
    return state === PackState.BOUGHT;
  }

  /** For the rules of closing and ruling out: whether the first, the second and the combined pack count as bought. */
  protected boughtOf(entries: readonly CmTokenLibao[]): boolean[] {
    return entries.map(entry => this.isBought(entry));
  }

  protected override initView(data: CmTokenLibaoPage): void {
    super.initView(data);
    const [first, second, both] = this.boughtOf(data.libaos);
    if ((first && second) || both) this.scheduleOnce(() => this.onClose(), 0);
    else if (this.p_node[2]) setRuledOut(this.p_node[2].get('btn'), first || second);
  }

  protected showOffer(panel: Node, entry: CmTokenLibao, { cid }: TicketMallGoodsInfo): void {
    const offer = { currentBuyCnt: Number(this.isBought(entry)), maxBuyCnt: 1, img: this.picture };
    GameUtil.setBuyPackgeGiftBtnB(panel.get('btn'), cid, offer);
  }
}

function setRuledOut(control: Node, isRuledOut: boolean): void {
  for (const button of control.getComponentsInChildren(Button)) button.interactable = !isRuledOut;
  GameUtil.setButtonAllChilderGray(control, isRuledOut);
}
