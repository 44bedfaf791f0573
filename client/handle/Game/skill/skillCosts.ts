import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { type Award, PropId } from '@game/common/data/props';
import { props } from '@game/common/props/skills';
import type { Skill } from './Skill';

type Priced = Pick<Skill, 'skillId' | 'itemCosts' | 'itemSecondCost'>;

const SKILL_PACK = { cid: 'DJ_16', shows: props.SKILL_PACK.id };
const LASER_PACK = { cid: 'DJ_12', shows: props.LASER_PACK.id };

/** What is offered for a shortage, by the prop or else by the skill. */
const _buyPropMap: Partial<Record<number, typeof SKILL_PACK>> = {
  [PropId.LOCK]: SKILL_PACK,
  [PropId.FREEZE]: SKILL_PACK,
  [PropId.QUICK_BULLET]: SKILL_PACK,
  [PropId.LAMP]: { cid: 'DJ_09', shows: props.LAMP_PACK.id },
  [PropId.ADVANCED_LAMP]: { cid: 'DJ_10', shows: props.ADVANCED_LAMP_PACK.id },
  [PropId.DOUBLE_LASER]: LASER_PACK,
  [PropId.FOURFOLD_LASER]: LASER_PACK,
};

/** Reads "id,count"; an empty text is no cost. */
export function costsIn(text: string): Award[] {
  const [id, count] = text.split(',').map(Number);
  return text ? [{ id, count }] : [];
}

export function centredTip(text: string): void {
  void ResourceLoadUtil.openTipsSml(text, { time: 2, isCenter: true, isShielding: false });
}

/** Whether the player can pay for a use. If not, he is told what is short, or offered a pack. */
export function checkCost({ skillId, itemCosts, itemSecondCost }: Priced): boolean {
  const costs = [...itemCosts, ...itemSecondCost];
  if (costs.length === 0 || costs.some(({ id, count }) => BackpackManager.getUserItemCount(id) >= count)) return true;

  const [{ id }] = costs;
  const shortage = `当前剩余${BackpackManager.getPropNameForId(id)}不足`;
  const pack = _buyPropMap[id] ?? _buyPropMap[skillId];
  if (!pack) centredTip(shortage);
  else {
    void ResourceLoadUtil.openCustomTipsTwo({
      str: `${shortage}，是否前往补充？`,
      hideCannel: true,
      okSp: '/fish/common1/btn_common187x63',
      okTxSp: '/fish/common2/wz_gm',
      okCall: () => GameUtil.buyTicketPackage(pack.cid, BackpackManager.getIconPathForItemId(pack.shows)),
    });
  }
  return false;
}

/** The number on a button: how many the player owns, or the price in diamonds if he has none. */
export function numberOn({ skillId, itemSecondCost: [price] }: Priced, owned: number) {
  const isPrice = price !== undefined && (owned === 0 || !GameUtil.getSkillPropId(skillId));
  return { number: isPrice ? price.count : owned, isPrice };
}
