import { withoutMarks } from '@game/client/util/PropmultManager';
import { escapeMarkup } from '@game/engine';

export const SUMMON_LIMIT_TIP = '本周圣兽召唤次数已达上限，提升俱乐部等级可增加次数哦!';

export const colored = (color: string, markup: string): string => `<color=${color}>${markup}</c>`;
export const white = (markup: string): string => colored('#ffffff', markup);
/** Light enough to be read on the dark ground of a notice. */
export const red = (markup: string): string => colored('#ff7b6b', markup);

/** What a player wrote, made fit for a rich text. */
export const asTyped = (text: string): string => escapeMarkup(withoutMarks(text));
