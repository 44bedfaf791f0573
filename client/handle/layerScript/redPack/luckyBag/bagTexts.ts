import { GameUtil } from '@game/client/util/GameUtil';
import { escapeMarkup } from '@game/engine';

export const plain = (text: string) => `<color=#fff3d6>${text}</c>`;
export const golden = (text: string) => `<color=#ffe14a>${text}</c>`;

export function senderLine(name: string): string {
  return plain('来自') + golden(escapeMarkup(GameUtil.maskName(name))) + plain('的福袋');
}
