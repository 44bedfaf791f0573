import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { withoutMarks } from '@game/client/util/PropmultManager';
import { escapeMarkup, Sprite } from '@game/engine';

export const SUMMON_LIMIT_TIP = '本周圣兽召唤次数已达上限，提升俱乐部等级可增加次数哦!';

export const colored = (color: string, markup: string): string => `<color=${color}>${markup}</c>`;
export const white = (markup: string): string => colored('#ffffff', markup);
/** Light enough to be read on the dark ground of a notice. */
export const red = (markup: string): string => colored('#ff7b6b', markup);

/** What a player wrote, made fit for a rich text. */
export const asTyped = (text: string): string => escapeMarkup(withoutMarks(text));
export const masked = (name: string): string => GameUtil.onDealNickNameAddStar(null, withoutMarks(name));

export const vipBadge = (vip: number): string => `/fish/common2/vip/vip${vip}`;

/** Shows a member's VIP badge, if he has one. */
export function showVip(keeper: ResourceKeepComponent, sprite: Sprite, vip: number): void {
  sprite.node.active = vip > 0;
  if (vip > 0) void keeper.loadSpriteFrame(vipBadge(vip), sprite);
}
