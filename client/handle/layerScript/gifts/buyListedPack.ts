import { GameUtil } from '@game/client/util/GameUtil';

/** Sells a pack, for coupons or for money. `callBack` follows an exchange for coupons. */
export function buyListedPack(packId: string, image: string, callBack?: () => void): void {
  const pack = GameUtil.getGiftPackPropInfo(packId);
  if (!pack) return;
  const { cid, name, price } = pack;
  GameUtil.buyShop(() => GameUtil.Pay(price, name, cid), {
    cid,
    propName: name,
    propCount: 1,
    image,
    callBack,
  });
}
