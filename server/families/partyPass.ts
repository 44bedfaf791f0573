/*
 * Joins a `pass` and a set of tasks into one event with a main page, a page of packs and two claim
 * commands. Levels, claims and sales stay in `pass`, and this code only arranges its results for
 * the messages.
 */
import type { Award } from '@game/common/data/props';
import { buildProto, type CmTxzLevel, type Draft } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import { merged } from './awards';
import type { EventKit } from './event';
import { pass } from './pass';
import type { tasks } from './tasks';

type PassPlan = Parameters<typeof pass>[1];

interface Party extends Pick<PassPlan, 'levels' | 'exp' | 'fuel' | 'lines'> {
  commands: { page: number; award: number; task: number; packs: number };
  /** The prop that raises the level. */
  item: number;
  chores: ReturnType<typeof tasks>;
}

export const EXP_PER_LEVEL = 100;

/** The pass of a dragon-boat event, with two paid lines and the tasks that lead up it. */
export function partyPass(kit: EventKit, { commands, item, chores, ...plan }: Party) {
  const track = pass(kit, { ...plan, expPerLevel: EXP_PER_LEVEL });
  // The free line has no pack and drops out, so the paid lines must come in the order of `lb1` and
  // `lb2`. The packs page needs both.
  const [first, second] = plan.lines.flatMap(({ pack }) => pack ?? []);

  kit.page(commands.page, buildProto.PartyPage, player => ({
    txz: track.info(player),
    tasks: chores.rows(player),
    item: { id: item, count: player.wallet.count(item) },
    tokenRp: Number(track.isDue(player)),
    taskRp: Number(chores.isDue(player)),
  }));
  kit.page(commands.packs, buildProto.PartyLibaoInfoResp, player => {
    const levels: Draft<CmTxzLevel>[] = track.info(player).awardInfo;
    // Sums a line over all levels, claimed or not, to show what its pack is worth.
    const allOf = (line: 'lb1awards' | 'lb2awards') => merged(levels.flatMap(level => (level[line] ?? []) as Award[]));
    return { lb1: first.id, lb2: second.id, lb1Awards: allOf('lb1awards'), lb2Awards: allOf('lb2awards') };
  });
  // Passes no level, so one claim takes everything due.
  kit.claim(commands.award, player => track.claim(player));
  kit.claim(commands.task, chores.claim);

  // Must follow the spread to replace the track's own `isDue`.
  return { ...track, isDue: (player: Player) => track.isDue(player) || chores.isDue(player) };
}
