import { formatSpeNumString, roundFun } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import type { LeagueAssistantLevel } from '@game/common/proto';

type Level = Pick<LeagueAssistantLevel, 'desc' | 'awards'>;

/** The share that a level adds, and the limit of its fund in the server's units. */
export function valuesOf({ awards }: Level): { rate: number; amount: number } {
  const [rate = 0, amount = 0] = awards.split(';').map(Number);
  return { rate, amount: Math.trunc(amount) };
}

/** What a level does, with its values in the places of the "$" signs. */
export function levelText(level: Level): string {
  const { rate, amount } = valuesOf(level);
  const template = level.desc.replaceAll('\\n', '\n');
  const pieces = template.split('$').filter(Boolean);
  const values = [`${roundFun(100 * rate, 4)}%`, amount * PropmultManager.MultRate];
  const filled = pieces.map((piece, index) => (index ? values[index - 1] + piece : piece)).join('');
  return formatSpeNumString(pieces.length === 2 || pieces.length === 3 ? filled : template);
}
