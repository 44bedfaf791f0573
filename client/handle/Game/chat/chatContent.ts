import { withoutMarks } from '@game/client/util/PropmultManager';
import { parseJson } from '@game/common/parseJson';

/** What a message's content holds. Another player wrote it, so a member of the wrong kind counts as missing. */
export function readContent(content: string): { msg: string; time: number } {
  const { msg, time } = parseJson<Record<string, unknown>>(content) ?? {};
  return { msg: typeof msg === 'string' ? withoutMarks(msg) : '', time: Number(time) || 0 };
}
