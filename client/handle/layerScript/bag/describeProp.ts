import { amountText } from '@game/client/util/amountText';
import { ConstantVals } from '@game/client/util/ConstantVals';
import type { BackpackItemInfo } from '@game/client/util/records/BackpackItemInfo';

const TYPE_NAMES = ['道具', '材料', '其他', '其他'];

/** The texts with which the backpack and the info panel describe a prop. */
export function describeProp(prop: BackpackItemInfo) {
  const price = amountText(prop.nSellPrice);
  return {
    name: prop.sName,
    type: TYPE_NAMES[prop.nType] ?? '',
    level: `${prop.nItemLevel}级`,
    binding: prop.nBinding === 0 ? '(绑定)' : '(未绑定)',
    description: prop.sDesc,
    price: prop.nSell === 0 ? '无法丢弃' : `${price} ${ConstantVals.SCORE_NAME}`,
  };
}
