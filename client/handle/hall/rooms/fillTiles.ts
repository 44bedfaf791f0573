/*
 * Turns the server's lists into what the room tiles show. `fillTiles` matches each listed type to
 * a kind, writes its room's id, multiple and limit into the tile script, and calls `onDealLock`
 * last, because that reads the limits. `markFreeDraws` works apart from it and finds its tiles by
 * the text of their `hideLab`.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import type { DuoBaoGetFreeCountInfoResp } from '@game/common/proto';
import { Label } from '@game/engine';
import type { RoomItemScript } from './RoomItemScript';

const HIGHEST_MULTIPLE = 10_000;

/** The room kinds, in the order of the tiles. Older servers still send the former names. */
const KINDS = [
  { name: '新手房', formerName: '新手场', multiple: 10, field: 'xinshou', limit: null },
  { name: '百炮房', formerName: '普通场', multiple: 100, field: 'baipao', limit: 'bpLimitScore' },
  { name: '千炮房', formerName: '中机场', multiple: 1000, field: 'qianpao', limit: 'qpLimitScore' },
  { name: '万炮房', formerName: '高级场', multiple: 10_000, field: 'wanpao', limit: 'wpLimitScore' },
] as const;

const shownMultiple = (multiple: number) =>
  MathUtil.getTenThousandFormatCustom(PropmultManager.convertNumberByMultRate(multiple), 10 * HIGHEST_MULTIPLE);

/** Shows a tile for each kind of room that the server lists. */
export function fillTiles(tiles: RoomItemScript): void {
  // Where two types come down to one kind, the one that stands first in the server's list is
  // written last and wins. `toReversed` copies, so the shared list keeps its order.
  for (const type of GameUtil.serverTypeList.toReversed()) {
    const room = GameUtil.getRoominfoForType(type.roomtypeid);
    const kind = KINDS.find(({ name, formerName }) => type.roomtypename === name || type.roomtypename === formerName);
    if (!room || !kind) continue;
    // Changes the shared list itself, so whoever reads this entry afterwards finds the present
    // name and not the former one.
    type.roomtypename = kind.name;
    tiles[`${kind.field}RoomNode`].active = true;
    tiles[`${kind.field}RoomGameServerID`] = room.gameServerId;
    tiles.roomTypeLabArr[KINDS.indexOf(kind)].string = shownMultiple(kind.multiple);
    // A lockable room only has its limit stored, since `onDealLock` decides whether its tile shows
    // the score or a level.
    if (kind.limit) tiles[kind.limit] = room.holinglowScore;
    else tiles.xinshouRoomLimitLab.string = GameUtil.privateHouseCheckNumMultiple(room.holinglowScore);
  }
  tiles.onDealLock();
}

/** Marks the tiles of the rooms in which free treasure draws wait. */
export function markFreeDraws({ tiles }: RoomItemScript, { roomFreeCountInfos }: DuoBaoGetFreeCountInfoResp): void {
  for (const { roomType, freeCount } of roomFreeCountInfos) {
    if (freeCount <= 0 || parseInt(roomType, 10) > HIGHEST_MULTIPLE) continue;
    for (const tile of tiles.filter(each => each.get('hideLab', Label).string === roomType)) {
      tile.get('rect').active = true;
      tile.get('rect/leftCnt', Label).string = `${freeCount}`;
    }
  }
}
