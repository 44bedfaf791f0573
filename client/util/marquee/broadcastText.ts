/*
 * Turns a broadcast message into the text for a scrolling line. setMessageConfig stores the parsed
 * templates in the session, and broadcastText picks the wording by message type.
 */
import { parseJson } from '@game/common/parseJson';
import type { BroadcastMessage } from '@game/common/proto';
import { escapeMarkup } from '@game/engine';
import { MESSAGE_TYPE } from '../CheckUtil';
import { getValForKey } from '../gameutil/config';
import { gameState } from '../gameutil/gameState';
import { concatFishConfig, concatPrizeConfig, concatVipConfig } from '../gameutil/marqueeTexts';
import { withoutMarks } from '../PropmultManager';
import type { MessageConfig } from '../records/sessionShapes';

/** Reads the templates, once in a session. */
export function setMessageConfig(): void {
  const session = gameState.globalDataInfo;
  // An empty object counts as not read yet, so the next call tries again.
  if (Object.keys(session.messageConfig).length > 0) return;
  const templates = parseJson<MessageConfig>(getValForKey('pao_ma_deng_config'));
  // Keeps out null and bare values such as a number, which are valid JSON but no templates.
  if (templates instanceof Object) session.messageConfig = templates;
}

/** Null without a template. Players choose their names, so nothing that fills one counts as markup. */
export function broadcastText({ msgType, msgContent, msgParams, nickname }: BroadcastMessage): string | null {
  if (msgContent) return msgContent;
  const [first = '', second = '', third = ''] = msgParams;
  // Marks go first: labels would write a marked number in a name as an amount.
  const name = escapeMarkup(withoutMarks(nickname));
  if (msgType === MESSAGE_TYPE.MALL_EXCHANGE) return concatPrizeConfig(first, name, escapeMarkup(second));
  if (msgType === MESSAGE_TYPE.FISH_DEAD) return concatFishConfig(first, escapeMarkup(second), name, third);
  if (msgType === MESSAGE_TYPE.VIP_LOGIN) return concatVipConfig(first, name);
  // An unknown type gives null, which NoticeQueue.add skips.
  return msgType === MESSAGE_TYPE.SYSTEM_MSG ? first : null;
}
