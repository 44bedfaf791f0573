import { LONGEST_CHAT_TEXT } from '@game/common/data/chat';
import { parseJson } from '@game/common/parseJson';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { Profile } from '../company/Profile';
import { Refusal } from '../core/Refusal';
import type { World } from '../core/World';

/** The only type of message that is passed on. */
export const TEXT = 0;
const FLOOD = { messages: 5, withinMs: 10_000 };

const sendingTimes = new WeakMap<Player, number[]>();

/** A player's text on one line: a line break would burst the bubble or the row that shows it. */
export const oneLine = (text: string): string => text.replace(/[\p{Cc}\p{Zl}\p{Zp}]/gu, ' ').trim();

/** Adds a message to the listeners' chat in the rooms. */
export function sayInRooms(
  { userId: fromUid, nickname: name, vip }: Profile,
  msg: string,
  channel: number,
  listeners: readonly Player[],
): void {
  const message = { fromUid, name, vip, channel, type: TEXT, content: JSON.stringify({ msg }) };
  for (const player of listeners) player.push(CmdCode.LOGIN_SERVER_CHAT_RECEIVE, buildProto.ChatResp, message);
}

/** The words of a chat message. Refuses an empty or too long one, and a flood of them, over all chats together. */
export function admitSpeech({ clock }: World, player: Player, message: { type: number; content: string }): string {
  const msg = parseJson<{ msg?: unknown }>(message.content)?.msg;
  const text = message.type === TEXT && typeof msg === 'string' ? oneLine(msg) : '';
  if (!text) throw new Refusal('不能发送空内容！');
  if (text.length > LONGEST_CHAT_TEXT) throw new Refusal(`最大只能输入${LONGEST_CHAT_TEXT}个字符！`);

  const recent = sendingTimes.get(player)?.filter(time => clock.now() - time < FLOOD.withinMs) ?? [];
  if (recent.length >= FLOOD.messages) throw new Refusal('发言太快了，请稍后再试');
  sendingTimes.set(player, [...recent, clock.now()]);
  return text;
}
