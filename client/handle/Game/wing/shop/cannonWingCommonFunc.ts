import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Label, Node, Sprite } from '@game/engine';
import { CannonData } from '../../cannon/CannonData';
import { type MallEntry, type Ownership, WingCommonConfig, WingDataMap } from '../WingConstanVals';

const { buyTypeList, serverUserStatus, exchangePriceIndex } = WingCommonConfig;
const NOT_OWNED: Ownership = {
  userStatus: serverUserStatus.whd,
  canUpgrade: false,
  cannonStage: 1,
  leftTime: 0,
  star: 0,
};

export interface Offer {
  /** "0" is for good. */
  days: string;
  getPropId: number;
  useId: number;
  useCount: number;
}

/** Where a button shows what an offer costs. */
export interface PriceTag {
  icon: Sprite;
  amount: Label;
  /** How long it is for. */
  term?: Label;
}

/** The id of the cannon or wing itself, which an exchange entry's own is not. */
export const gearIdOf = ({ id, originalId }: MallEntry): string => originalId ?? id;

export const ownershipOf = (id: string): Ownership => WingDataMap.usePropMap[id] ?? NOT_OWNED;

export const isEquipped = (id: string): boolean => ownershipOf(id).userStatus === serverUserStatus.yzb;

const isOwned = (id = ''): boolean => ownershipOf(id).userStatus !== serverUserStatus.whd;

/** Whether a text of the configuration is present. */
const checkInfo = (text?: string): text is string => Boolean(text) && text !== '0';

export const textOr = (text?: string, absent = '无'): string => (checkInfo(text) ? text : absent);

export function offersIn(exchangePrice = ''): Offer[] {
  const { days, getPropId, useId, useCount } = exchangePriceIndex;
  const offers = exchangePrice.split(';').filter(Boolean);
  return offers
    .map(offer => offer.split(','))
    .map(it => ({ days: it[days], getPropId: +it[getPropId], useId: +it[useId], useCount: +it[useCount] }));
}

export function showPrice(owner: ResourceKeepComponent, { icon, amount, term }: PriceTag, offer: Offer): void {
  void BackpackManager.setSpriteFrameForItemId(owner, offer.useId, icon, false);
  amount.string = String(offer.useCount);
  if (term) term.string = offer.days === '0' ? '/永久' : `/${offer.days}天`;
}

function hasPictures(entry: MallEntry): boolean {
  const { cannonPaoIcon, wingConfig } = CannonData.instance;
  if (entry.tagType === WingDataMap.tagTypeList.cannon) return Math.trunc(Number(entry.image)) in cannonPaoIcon;
  return GameUtil.subWingId(gearIdOf(entry)) in wingConfig;
}

/** What a level or a play brings can only be waited for, so its button says that and is dead. */
export const leadsSomewhere = (action: number): boolean =>
  action !== buyTypeList.custom && action !== buyTypeList.inUse;

/** The logic that the shop's pages and their rows share. */
export const cannonWingCommonFunc = {
  /** Gives the name of the look that a cannon's state button shows, and the `buyTypeList` value that a click performs. */
  showCannonSate(entry: MallEntry, source: Label) {
    const { userStatus } = ownershipOf(entry.id);
    if (userStatus === serverUserStatus.yzb) return { showName: 'btn_inUse', index: buyTypeList.inUse };
    if (userStatus === serverUserStatus.kzb) return { showName: 'btn_use', index: buyTypeList.use };
    const isSold = entry.getFrom === buyTypeList.buy && offersIn(entry.exchangePrice).length > 0;
    if (!isSold) source.string = entry.getFromDesc ?? '';
    return { showName: isSold ? 'btn_buy' : 'btn_custom', index: entry.getFrom };
  },

  /** Shows the one of a wing's buttons, which stand in the order of `buyTypeList`, that fits the player's hold on it. */
  switchBtn(owner: ResourceKeepComponent, entry: MallEntry, buttons: readonly Node[], vip: Sprite) {
    const { getFrom, unlockVip } = entry;
    const { yzb, kzb } = serverUserStatus;
    const state = { [yzb]: buyTypeList.cancelUse, [kzb]: buyTypeList.use }[ownershipOf(gearIdOf(entry)).userStatus];
    if (getFrom === buyTypeList.vip) void owner.loadSpriteFrame(`/fish/common2/vip/vip${unlockVip}`, vip);
    buttons.forEach((button, position) => (button.active = position + 1 === (state ?? getFrom)));
  },

  /** The entries that a tab lists, in their order. A base form stands for its advanced form too. */
  showUseProp(isOwnedOnly: boolean, tagType: number): MallEntry[] {
    return Object.values(WingDataMap.cannonWingMall)
      .filter((entry): entry is MallEntry => entry?.tagType === tagType && !entry.isAdvance && hasPictures(entry))
      .filter(entry => !isOwnedOnly || isOwned(gearIdOf(entry)) || isOwned(entry.advanceId))
      .sort((a, b) => a.order - b.order);
  },

  getBuyShopInfo(exchangePrice: string | undefined, days: number | string): Offer | undefined {
    return offersIn(exchangePrice).find(offer => Number(offer.days) === Number(days));
  },
};
