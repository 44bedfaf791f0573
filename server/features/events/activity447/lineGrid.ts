import { Option } from '@game/common/data/activity447';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity447';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import type { EventKit } from '../../../families/event';
import { brassMissiles, diamonds, lamps, locks } from '../../../families/goods';
import { mailLeftovers, partOf } from '../../../families/leftovers';
import { Refusal } from '../../../feature';
import type { Play } from './Play';

const SIDE = 5;
const sparks = amountOf(props.SPARK.id);
const prices = (...counts: number[]): Award[] => counts.map(sparks);

/** The cells with their prices. Each row and column ends with its award, and the corner holds the prize for all. */
const TABLE: readonly (readonly Award[])[] = [
  [...prices(1, 1, 2, 1, 1), score(3000)],
  [...prices(1, 2, 2, 2, 1), diamonds(10)],
  [...prices(2, 2, 3, 2, 2), score(6000)],
  [...prices(1, 2, 2, 2, 1), brassMissiles(1)],
  [...prices(1, 1, 2, 1, 1), score(3000)],
  [lamps(5), score(2000), brassMissiles(1), score(2000), locks(10), score(10_000)],
];

interface Place {
  row: number;
  column: number;
  item: Award;
}

const PLACES: readonly Place[] = TABLE.flatMap((items, row) => items.map((item, column) => ({ row, column, item })));
const isCell = ({ row, column }: Place) => row < SIDE && column < SIDE;
const CELLS = PLACES.filter(isCell);

/** Whether the award at a place depends on a cell. The corner depends on all cells, and a cell on itself. */
const dependsOn = ({ row, column }: Place, cell: Place): boolean =>
  (row === SIDE || row === cell.row) && (column === SIDE || column === cell.column);

/** Which part of the cells that the place depends on is lit. */
function litPart(place: Place, lit: readonly number[]): number {
  const cells = CELLS.flatMap((cell, index) => (dependsOn(place, cell) ? index : []));
  return cells.filter(index => lit.includes(index)).length / cells.length;
}
const isDone = (place: Place, lit: readonly number[]): boolean => litPart(place, lit) === 1;

/** A grid that sparks light cell by cell. Every full line pays, and after the last one all cells are dark again. */
export function lineGrid(kit: EventKit): Play {
  const gridOf = kit.state(() => ({ lit: [] as number[] }), { key: 'lineGrid' });

  const held = (player: Player) => player.wallet.count(props.SPARK.id);

  function light(player: Player, index: number): Award[] {
    const grid = gridOf(player);
    const { lit } = grid;
    const cell = CELLS[index];
    if (!cell) throw new Refusal(Refusal.INVALID);
    if (lit.includes(index)) throw new Refusal('这盏灯已点亮');
    player.wallet.take(cell.item);
    lit.push(index);
    const won = PLACES.filter(line => line !== cell && dependsOn(line, cell) && isDone(line, lit));
    const awards = won.map(({ item }) => item);
    player.wallet.give(...awards);
    if (lit.length === CELLS.length) grid.lit = [];
    return awards;
  }

  /** Pays for the lit cells of the lines that aren't full. */
  function takeStakes(player: Player): Award[] {
    const { lit } = gridOf(player);
    gridOf(player).lit = [];
    return PLACES.filter(place => !isCell(place) && !isDone(place, lit)).flatMap(line =>
      partOf([line.item], litPart(line, lit)),
    );
  }

  mailLeftovers(kit, undefined, takeStakes);

  kit.page(CmdCode.DRAGON_LINE_PAGE, buildProto.DragonNewYearLinePageRes, player => {
    const { lit } = gridOf(player);
    return {
      rows: TABLE.map((_, at) => ({
        info: PLACES.filter(({ row }) => row === at).map(place => ({ item: place.item, award: isDone(place, lit) })),
      })),
      have: sparks(held(player)),
    };
  });

  kit.cue('leave one lamp dark', player => {
    gridOf(player).lit = CELLS.map((_, index) => index).slice(1);
  });

  return {
    isDue: (player: Player) =>
      CELLS.some(({ item }, index) => item.count <= held(player) && !gridOf(player).lit.includes(index)),
    turns: { [Option.LINE]: light },
  };
}
