/*
 * Compares the fish map's guest list with the guests that a started room really registers, then
 * opens the map to see one of them named.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { GUESTS } from '@game/common/fish/guests';
import { GuestList } from '@game/server/room/GuestList';
import { startRoom } from '@game/tests/harness/room';
import { expect, it, vi } from 'vitest';

it('tells what every guest and resident of a room brings, and of nobody else', async () => {
  // The spies must be in place before the room starts, because its guests are added during the
  // start.
  const [visits, settles] = [vi.spyOn(GuestList.prototype, 'add'), vi.spyOn(GuestList.prototype, 'settle')];
  const { game } = await startRoom();
  const { room } = game.world.rooms.seatOf(game.player)!;
  // Leaves out home guests and those whose visit check refuses this room.
  const kinds = [
    ...visits.mock.calls.flatMap(([{ kinds, isHome, visit }]) => (isHome || visit?.(room) === false ? [] : kinds)),
    ...settles.mock.calls.flatMap(([, cast]) => cast.kinds),
  ];
  const all = [...visits.mock.calls, ...settles.mock.calls.map(([, cast]) => [cast])].flatMap(([{ kinds }]) => kinds);
  const listed = new Set(GUESTS.map(({ kind }) => kind));
  // Guards against spies that caught nothing, with which the next check would pass on an empty
  // list.
  expect(kinds.length).toBeGreaterThan(60);
  expect(kinds.filter(kind => !listed.has(kind))).toEqual([]);
  // The reverse check uses every registered guest, since the list may also name some that don't
  // visit this room.
  expect([...listed].filter(kind => !all.includes(kind))).toEqual([]);

  await game.open(ViewConstantVals.FISHMAP);
  await game.tap('来客');
  expect(game.texts('guests')).toContain('土地公');
});
