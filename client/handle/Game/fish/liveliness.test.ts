/*
 * Plays whole rooms, with the client and the server's side both within reach, and checks that the
 * screen shows the fish that the server has, where it has them. A case starts a room, lets time
 * pass in steps, disturbs it with a hidden page, a cut line, a stall or a change of scene, and
 * then compares the fish layer with the sea of the seat's room. Within one room fish are matched
 * by id; two separate runs are matched by place. The length and order of the steps decide what has
 * arrived when a check is made, so neither can be changed on its own.
 */
import { FishTipsScript } from '@game/client/handle/Game/fishKinds/tips/FishTipsScript';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { distance, isInRoom, mirrored } from '@game/common/fish/curve';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { speciesOf } from '@game/common/fish/species';
import { FREEZE_SECONDS } from '@game/common/ids';
import { CmdCode } from '@game/common/proto';
import { appState, clock, events } from '@game/engine';
import { SCENE_FORMATIONS } from '@game/server/room/formations';
import { setTime } from '@game/engine/testing';
import { type Room, startRoom } from '@game/tests/harness/room';
import { describe, expect, it, vi } from 'vitest';

/**
 * A fish can be listed in the layer and still be inactive, waiting to start on its path, so being
 * in the room is not enough to count as seen.
 */
const inSight = ({ fishLayer }: Room) => fishLayer.livingFish.filter(({ node }) => node.active && isInRoom(node));

/**
 * Time goes on for both sides while the page is hidden. A caller may hide the page earlier to let
 * something happen behind it; this then prolongs the same absence and ends it.
 */
async function stayAway({ game }: Room, seconds: number): Promise<void> {
  appState.hidden = true;
  await game.step(seconds * 1000);
  appState.hidden = false;
}

/** The fewest and the most fish that the player sees in the next seconds. */
async function watch(room: Room, seconds: number) {
  // Samples once a second, the first time after one second, so a dip between two samples goes
  // unnoticed.
  const counts = [];
  for (let second = 0; second < seconds; second++) {
    await room.game.step(1000);
    counts.push(inSight(room).length);
  }
  return { fewest: Math.min(...counts), most: Math.max(...counts) };
}

describe('the sea', () => {
  it.each([undefined, 1] as const)(
    'is full at once, of fish that are where the server has them (rival %s)',
    async rivalChair => {
      const room = await startRoom({ director: true, rivalChair });
      const { sea } = room.seat.room;
      expect((await watch(room, 3)).fewest).toBeGreaterThan(20);
      for (const { fishId, node } of inSight(room)) {
        // A fish that the server no longer has leaves nothing to measure, and the comparison fails
        // on the missing number. The player on chair 0 sees the sea mirrored, so the server's
        // point is turned round before the distance is taken.
        const fish = sea.find(fishId);
        const there = fish && sea.positionOf(fish);
        expect(there && distance(room.chairId === 0 ? mirrored(there) : there, node)).toBeLessThan(30);
      }
    },
  );

  it.each([2, 8, 30])('is neither thin nor crowded after %i s in the background', async seconds => {
    const room = await startRoom({ director: true });
    // A guest such as the pirate ship sweeps the sea on purpose.
    vi.spyOn(room.game.world.rooms.guests, 'sendNext').mockReturnValue();
    // Three seconds fill the sea before the page is hidden. Afterwards both bounds must hold in
    // each of twelve samples, which catches a late crowd as well as an empty start.
    await room.game.step(3000);
    await stayAway(room, seconds);
    const { fewest, most } = await watch(room, 12);
    expect(fewest).toBeGreaterThan(15);
    expect(most).toBeLessThan(90);
  });

  it.each<[string, (room: Room) => unknown]>([
    ['a cut', ({ game }) => game.cut()],
    ['ten seconds in the background', room => stayAway(room, 10)],
  ])('is the same on both screens after %s, a boss included', async (_what, leave) => {
    const room = await startRoom({ director: true, rivalChair: 0 });
    vi.spyOn(room.game.world.rooms.guests, 'sendNext').mockReturnValue();
    const { sea, spawner } = room.seat.room;
    // The spy sits on the prototype and may still hold calls from the case before, while the count
    // below has to be exactly one.
    const banners = vi.spyOn(FishTipsScript.prototype, 'addTips').mockClear();
    await room.game.step(15_000);
    const boss = spawner.releaseBoss({ kind: FISHNAMETYPE.GOLDFROG });
    await room.game.step(12_000);
    // The boss crosses the room in a straight line meanwhile.
    const [bossWas, since] = [room.fishLayer.getFishForFishId(boss.id)!.getPostion(), clock.now()];
    await leave(room);
    await room.game.step(5000);

    // The check goes from the server's list to the client's, so it finds fish that are lacking or
    // misplaced here. Fish without a position, or outside the room, are passed over.
    const seen = new Map(room.fishLayer.livingFish.map(fish => [fish.fishId, fish.node]));
    for (const fish of sea.fish) {
      const there = sea.positionOf(fish);
      if (!there || !isInRoom(there)) continue;
      expect(distance(there, seen.get(fish.id)!)).toBeLessThan(30);
    }
    // Coming back must neither release a second boss nor announce the first one again.
    expect(sea.fish.filter(({ species }) => species.kind === FISHNAMETYPE.GOLDFROG)).toEqual([boss]);
    expect(banners.mock.calls.filter(([kind]) => kind === FISHNAMETYPE.GOLDFROG)).toHaveLength(1);
    // On a straight line the distance between two places equals the way swum. After ten seconds
    // away and five more steps of a second, that is about fifteen times the boss's speed per
    // second.
    const way = (boss.species.speed * (clock.now() - since)) / 1000;
    expect(Math.abs(distance(bossWas, seen.get(boss.id)!) - way)).toBeLessThan(30);
  });

  it.each<[string, (room: Room) => void]>([
    ['a file', ({ seat }) => seat.room.spawner.releaseFile({ species: speciesOf(1), speed: 80, count: 14 })],
    ...SCENE_FORMATIONS.map((make): [string, (room: Room) => void] => [
      make.name,
      ({ game, seat }) => seat.room.spawner.releaseFormation(make(game.world.dice), 4),
    ]),
  ])('shows %s after a cut where it would swim without one, and lets the rest follow', async (_what, release) => {
    // Both runs take the same 14 s, 8 before the possible cut and 6 after it, so their places can
    // be compared directly.
    async function placesOfFish(isCut: boolean) {
      const room = await startRoom({ rivalChair: 0 });
      const { game, seat, fishLayer } = room;
      release(room);
      await game.step(8000);
      // Three fish are taken from both sides, as if caught, so that the return has to cope with
      // gaps and must not bring them back. The slice is a copy, which keeps the removals from
      // disturbing the loop.
      for (const fish of seat.room.sea.fish.slice(0, 3)) {
        seat.room.sea.remove(fish);
        fishLayer.popFishForFishId(fish.id);
      }
      if (isCut) game.cut();
      await game.step(6000);
      return fishLayer.livingFish.filter(({ node }) => isInRoom(node)).map(({ node }) => node.position);
    }
    // The first room is finished before the second starts. Equal counts alone would accept fish in
    // wrong places, so each uncut place also needs a cut one within 15; the minimum of more than
    // five keeps an empty sea from passing.
    const [uncut, cut] = [await placesOfFish(false), await placesOfFish(true)];
    expect(cut).toHaveLength(uncut.length);
    expect(uncut.length).toBeGreaterThan(5);
    expect(uncut.map(place => Math.min(...cut.map(other => distance(place, other)))).filter(gap => gap > 15)).toEqual(
      [],
    );
  });

  it('counts no fish that the ship has driven away, so others take their place', async () => {
    const room = await startRoom({ director: true });
    const { sea } = room.seat.room;
    await room.game.step(3000);
    room.game.world.rooms.guests.release(room.seat.room, FISHNAMETYPE.PIRATESSHIP);
    await room.game.step(12_000);
    // The layer answers null for a fish it does not hold. The server's count must be high and
    // consist of fish that are still here, or driven-away ones would fill the places of new
    // arrivals.
    const isHere = ({ id }: { id: number }) => room.fishLayer.getFishForFishId(id) !== null;
    expect(sea.fishInCommon.length).toBeGreaterThan(20);
    expect(sea.fishInCommon.filter(fish => !isHere(fish))).toEqual([]);
  });

  it('does not keep a lone player waiting for the end of a formation that he missed', async () => {
    const room = await startRoom({ director: true });
    await room.game.step(1000);
    // Hidden before the change of scene, so the whole wave falls into the absence.
    appState.hidden = true;
    room.seat.room.director.changeScene();
    await stayAway(room, 25);
    expect((await watch(room, 3)).fewest).toBeGreaterThan(20);
  });

  it.each<[string, (room: Room) => unknown]>([
    ['a stall of 6 s', () => setTime(clock.now() + 6000)],
    [
      'a line that stood still for 12 s',
      async ({ game }) => {
        // Whatever is sent during the stall lands near its end: the latency is 12,000 ms in the
        // first round, 11,500 in the next and 500 in the last. Then the line is quick again.
        const end = clock.elapsed() + 12_000;
        for (; clock.elapsed() < end; await game.step(500)) game.network.latencyMs = end - clock.elapsed();
        game.network.latencyMs = 10;
      },
    ],
    [
      'a minute away that began in a wave',
      async room => {
        room.seat.room.director.changeScene();
        await room.game.step(1500);
        await stayAway(room, 60);
      },
    ],
    [
      'a line that broke in a wave',
      async room => {
        room.seat.room.director.changeScene();
        await room.game.step(1500);
        await room.game.cut();
      },
    ],
    [
      'a change of scene behind the page',
      async room => {
        appState.hidden = true;
        room.seat.room.director.changeScene();
        await stayAway(room, 5);
      },
    ],
    [
      'the stay of a boss that was announced before the page was hidden',
      async room => {
        room.seat.room.spawner.releaseBoss({ kind: FISHNAMETYPE.OCTOPUS });
        await room.game.step(1000);
        await stayAway(room, 66);
      },
    ],
    [
      'a freeze behind the page',
      async room => {
        // The robot has to sit down first, since the freeze is used from the opposite seat.
        room.seat.room.seatRobot();
        appState.hidden = true;
        await room.game.step(15_000);
        room.game.world.rooms.skills.use(room.seat.opposite!, ConstantVals.SKILL_LOCKSCREEN);
        await stayAway(room, 1);
      },
    ],
    [
      'a freeze whose show stood still with the page',
      async room => {
        // The server's freeze and the client's show are started together by hand, so the page is
        // hidden with the show just begun.
        room.seat.room.freeze(FREEZE_SECONDS);
        events.emit(ConstantVals.SHOW_FROZEN_EFF);
        await stayAway(room, 25);
      },
    ],
  ])('shows only fish that the server has, after %s', async (_when, pass) => {
    const room = await startRoom({ director: true });
    vi.spyOn(room.game.world.rooms.guests, 'sendNext').mockReturnValue();
    await room.game.step(12_000);
    await pass(room);
    // Looks each second, because a stale fish may swim into view late. Fish that are missing on
    // the screen do not fail here.
    for (let second = 0; second < 12; second++) {
      await room.game.step(1000);
      expect(inSight(room).filter(({ fishId }) => !room.seat.room.sea.find(fishId))).toEqual([]);
    }
  });

  it.each([107, 154, 195])('leaves kind %i where it stands, however long the page is hidden', async kind => {
    const { game, seat, fishLayer } = await startRoom();
    game.world.rooms.guests.release(seat.room, kind);
    const boss = await game.until(() => fishLayer.getFishForFishType(kind), 8000);
    await game.step(3000);
    // The place is taken after three seconds of standing and compared without tolerance; the half
    // second after the return gives the client time to move the boss wrongly.
    const place = boss.node.position;
    appState.hidden = true;
    await game.step(10_000);
    appState.hidden = false;
    await game.step(500);
    expect(boss.node.position).toEqual(place);
  });

  it('shows a standing boss that came behind a page which was hidden for a moment', async () => {
    const { game, seat, fishLayer } = await startRoom();
    await game.step(1000);
    appState.hidden = true;
    const boss = seat.room.spawner.releaseBoss({ kind: FISHNAMETYPE.AZUREDRAGON, pathId: 0, isStanding: true });
    await game.step(2000);
    appState.hidden = false;
    // The wait itself is the check: it ends once the layer holds the boss.
    await game.until(() => fishLayer.getFishForFishId(boss.id));
  });

  it.each([70, 106, 181])('shows no boss %i that left behind the page', async kind => {
    const room = await startRoom();
    room.game.world.rooms.guests.release(room.seat.room, kind);
    await room.game.step(15_000);
    // No director fills this room, so the boss is the one fish in sight. Without this check, a
    // boss that never came would pass for one that left.
    expect(inSight(room)).toHaveLength(1);
    await stayAway(room, 60);
    await room.game.step(2000);
    expect(inSight(room)).toEqual([]);
  });

  it('lets a player leave who returns to his seat under a wave', async () => {
    const { game, seat } = await startRoom({ director: true, rivalChair: 0 });
    seat.room.director.changeScene();
    game.cut();
    await game.until('鱼阵进行中', 20_000);
    await game.tap({ x: 568, y: 200 });
    // A tap on the water during the wait must send no shot, and the flag must still be set, or the
    // silence would prove nothing about the ban.
    expect([GameUtil.globalDataInfo.bFishArrayIng, game.sent(CmdCode.GAMESERVER_FISHFIRE)]).toEqual([true, []]);
    await game.tap('settingBtn');
    await game.step(800);
    await game.tap('backBtn');
    await game.until('继续捕鱼');
    await game.tap('leave');
    await game.until(() => game.scene === ConstantVals.HALLSCENENAME);
    expect(game.find('鱼阵进行中')).toBeUndefined();
  });

  it('is joined by another prize fish with a banner, though the last one has gone while its player was away', async () => {
    const { game, seat } = await startRoom();
    const { guests } = game.world.rooms;
    const seeBanner = async () => {
      guests.release(seat.room, FISHNAMETYPE.BONUS);
      // Waits for the banner to go as well as to come, so the second call cannot mistake the first
      // banner for its own.
      await game.until('bonusWaringTips');
      await game.until(() => !game.find('bonusWaringTips'));
    };
    await seeBanner();
    game.cut({ stayDown: true });
    // The sea is emptied while the line is down, so the client cannot hear at that moment that the
    // prize fish has gone.
    seat.room.sea.clear();
    await game.step(3000);
    game.network.isDown = false;
    await game.step(10_000);
    await seeBanner();
  });
});
