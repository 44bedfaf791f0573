/*
 * Builds the coloured rich-text pieces that the bag views share. A player's name is escaped after
 * the masking, so markup characters in it show as plain text.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { HOUSE_SENDERS } from '@game/common/data/luckyBags';
import { escapeMarkup } from '@game/engine';

export const plain = (text: string) => `<color=#fff3d6>${text}</c>`;
export const golden = (text: string) => `<color=#ffe14a>${text}</c>`;

/** Only players' names are masked. */
export function senderLine(name: string): string {
  const isHouse = Object.values(HOUSE_SENDERS).includes(name);
  return plain('来自') + golden(isHouse ? name : escapeMarkup(GameUtil.maskName(name))) + plain('的福袋');
}
