import type { XlzlChallengePage } from '@game/common/proto';
import { Label, type Node } from '@game/engine';
import { Activity442Config } from './Activity442Data';

const BONUSES = ['hurtAdd', 'criticalAdd', 'scoreAdd', 'expAdd', 'killAdd'] as const;

/** Writes the player's bonuses on the labels that are named after them. */
export function showBonuses(info: Node, page: XlzlChallengePage): void {
  for (const bonus of BONUSES) info.get(bonus, Label).string = `+${page[bonus] / Activity442Config.CONFIGRATE}%`;
}
