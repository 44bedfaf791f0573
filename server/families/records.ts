import { type RecordPage, RECORDS_PER_PAGE } from '@game/common/data/records';
import type { Player } from '../accounts/Player';
import type { WebCall } from '../core/WebApi';
import type { Kit } from '../feature';

const MOST_KEPT = 100;

/** The page that a request asks for. The last one is asked for with fewer rows, but begins where a full one would. */
export function recordPage<Row>({ field }: WebCall, rows: readonly Row[]): RecordPage<Row> {
  const first = RECORDS_PER_PAGE * Math.max(0, Number(field('pageindex')) - 1);
  const count = Math.min(RECORDS_PER_PAGE, Number(field('pageshowcount')));
  return { data: rows.slice(first, first + count), totaldata: rows.length };
}

/** Serves each player's own records at the path, the newest first. Returns the function that adds one. */
export function records<Row>({ state, web }: Kit, path: string): (player: Player, row: Row) => void {
  const bookOf = state(() => ({ rows: [] as Row[] }), { key: 'records' });
  web(path, call => recordPage(call, bookOf(call.signer()).rows));
  return (player, row) => {
    const book = bookOf(player);
    book.rows = [row, ...book.rows].slice(0, MOST_KEPT);
  };
}
