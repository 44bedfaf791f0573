/*
 * Builds the offer for a ladder's card and starts its purchase. The offer is made from the
 * seller's own prefab, and its buttons only call back into the seller, so closing the tip and
 * going on to buy are the seller's part. The node comes back without a parent, and the caller has
 * to add it to the scene. Price and credit are written once, so a changed card needs a new offer.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Button, type Component, Handler, Label, type Node, type Prefab } from '@game/engine';

/** The pack that opens a ladder's paid rewards, and brings credit too. */
export interface LadderCard {
  upgradePropCode: string;
  upgradePropPrice: number;
  upgradePropDesc: string;
  upgradePropCredit: number;
}

interface CardSeller extends Component {
  upgradeTipPrefab: Prefab;
  onClickBuyUpgrade(): void;
  onClickCloseUpgradeTip(): void;
}

/** The card's offer, whose buttons call the seller. The cells of its "rewardLayout" are left to the seller. */
export function makeCardOffer(seller: CardSeller, card: LadderCard): Node {
  const tip = seller.upgradeTipPrefab.instantiate();
  const platform = PlatformAPI.instance;
  // Handlers name the seller's method by a string, so renaming one of these methods means changing
  // the string here too.
  tip.get('confirmBtn', Button).onClick = Handler.of<CardSeller>(seller, 'onClickBuyUpgrade');
  for (const name of ['cancelBtn', 'closeBtn'])
    tip.get(name, Button).onClick = Handler.of<CardSeller>(seller, 'onClickCloseUpgradeTip');
  for (const name of ['priceLayout', 'creditLayout']) platform.minusOneFontSize(tip.get(name));
  const price = platform.conversionMoneyAddMoneyName(card.upgradePropPrice, card.upgradePropCode);
  tip.get('priceLayout/priceLabel', Label).string = price;
  tip.get('creditLayout/creditLabel', Label).string = `${card.upgradePropCredit}积分`;
  return tip;
}

export function buyCard({
  upgradePropCode: cid,
  upgradePropPrice: price,
  upgradePropDesc: propName,
}: LadderCard): void {
  // The payment is handed over as a callback, so buyShop decides when it runs. The count is fixed:
  // one call asks for one card.
  GameUtil.buyShop(() => GameUtil.Pay(price, propName, cid), {
    cid,
    propCount: 1,
    propName,
    image: SPECIALSHOPICONPATH.haohuajifen,
  });
}
