/** The member of a prop's configuration that fills each field. */
const NUMBER_MEMBERS = {
  nID: 'id',
  nType: 'type',
  nCanuse: 'canuse',
  nItemType: 'itemtype',
  nBean: 'bean',
  nLottery: 'lottery',
  nItemLevel: 'itemlevel',
  nBuy: 'buy',
  nBuyPrice: 'buyprice',
  nHotSell: 'hotsell',
  nDiscount: 'discount',
  nSell: 'sell',
  nSellPrice: 'sellprice',
  nStackable: 'stackable',
  nBinding: 'bonding',
  nStock: 'stock',
  nPerconsume: 'perconsume',
  nQuality: 'quality',
  nVipLevel: 'viplevel',
  nDayType: 'dayType',
  nValidData: 'validDate',
  nValidMinute: 'validMinute',
  nUseCount: 'usecount',
  nCanCompose: 'canCompose',
  nGiveVip: 'giveVip',
  nGiveMinNum: 'giveMinNumber',
} as const;

/** One prop of the catalogue. A new record is the blank one that stands for an unknown prop. */
export class BackpackItemInfo {
  nID = 0;
  sName = '';
  /** Names the icon. */
  sDisplayid = '';
  sDesc = '';
  sQuantity = '';
  sVersions = '';
  nType = 0;
  nItemType = 0;
  nItemLevel = 0;
  /** Chooses the colour of the prop's frame. */
  nQuality = 0;
  nCanuse = 0;
  /** How many are used at once. */
  nPerconsume = 0;
  nUseCount = 0;
  nCanCompose = 0;
  nBean = 0;
  nLottery = 0;
  nBuy = 0;
  nBuyPrice = 0;
  nHotSell = 0;
  nDiscount = 0;
  nSell = 0;
  nSellPrice = 0;
  nStackable = 0;
  nBinding = 0;
  nStock = 0;
  nVipLevel = 0;
  nGiveVip = 0;
  nGiveMinNum = 0;
  nDayType = 0;
  /** Days of validity; -1 while an auto-fire prop's time runs. */
  nValidData = 0;
  /** Minutes of auto fire that one piece gives. */
  nValidMinute = 0;

  // What the player's own pieces add
  nCnt = 0;
  bNew = false;
  bFreqCanUse = false;
  /** When it expires, in milliseconds since 1970. */
  tGetTimeStr = '';
  clickID = 0;
  expireTime = 0;

  static fromConfig(config: Readonly<Record<string, unknown>>): BackpackItemInfo {
    const numbers = Object.entries(NUMBER_MEMBERS).map(([field, member]) => [field, Number(config[member] ?? 0)]);
    return Object.assign(new BackpackItemInfo(), Object.fromEntries(numbers), {
      sName: String(config.fullname ?? ''),
      sDisplayid: String(config.displayid ?? ''),
      sDesc: String(config.description ?? 0),
      sQuantity: String(config.quantity ?? 0),
      sVersions: String(config.versions ?? 0),
    });
  }
}
