/*
 * Plays through moments of a newcomer's guide on a test server and checks the sea, the wallet and
 * the offers he gets. Tests set the guide's step directly in the record instead of playing up to
 * it, then advance the clock or send an update. The helper start serves those that need the whale
 * and a neighbour.
 */
import { GuideKind } from '@game/common/data/guides';
import { buildProto, CmdCode } from '@game/common/proto';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { PropId } from '@game/common/data/props';
import { SKILL_IDS } from '@game/common/ids';
import { expect, it } from 'vitest';
import { FINISHED, freshGuide } from '../../families/guidance';
import { SEASON_ROOM_IDS } from '../../families/season';
import { TestServer } from '../../testing/TestServer';

const WHALE = 21;
const MINUTE_MS = 60_000;

/** A newcomer whose guide has just called its whale, and his neighbour. */
function start() {
  const server = new TestServer();
  const [ann, bob] = ['ann', 'bob'].map(name => server.guest(name));
  // The step must be set before the players enter, and the 2 seconds afterwards give the guide
  // time to call the whale.
  ann.player.record.guide = { ...freshGuide(GuideKind.itemList), step: 4 };
  for (const peer of [ann, bob]) peer.enterRoom();
  server.clock.advance(2000);
  // The sea is searched anew at each call, so a test sees whether the whale has gone or been
  // replaced.
  const whale = () => ann.seat.room.sea.fish.find(({ species }) => species.kind === WHALE);
  return { server, ann, bob, whale };
}

it('lets a neighbour catch the guide’s fish, as he pays for his shots', () => {
  const { server, ann, bob, whale } = start();
  const id = whale()?.id ?? 0;
  // The same lucky roll holds for both shots, so the different outcomes come from who fires: the
  // newcomer's hit leaves the whale, the neighbour's catches it.
  server.roll = 0;
  ann.fire(1).hit(1, id);
  expect(whale()?.id).toBe(id);
  bob.fire(2).hit(2, id);
  expect(whale()).toBeUndefined();
});

it.each([
  ['leads a newcomer in the hall’s room', ROOM_KINDS[0].serverId, true],
  ['leaves the sea as it is in a season’s room, where no step can be shown', SEASON_ROOM_IDS[0], false],
])('%s', (_, serverId, isLed) => {
  const server = new TestServer({ scenario: { season: 2 } });
  const ann = server.guest('ann');
  ann.player.record.guide = { ...freshGuide(GuideKind.itemList), step: 4 };
  const { room } = ann.enterRoom(serverId).seat;
  server.clock.advance(2000);
  // The hook's listeners write to this object. In the hall's room the guide must set waits to
  // true; in the season's room it must stay false.
  const ending = { waits: false, bossesReturn: false };
  server.game.world.hooks.emit('sceneEnding', room, ending);
  expect([room.sea.fish.some(({ species }) => species.kind === WHALE), ending.waits]).toEqual([isLed, isLed]);
});

it.each([
  [4, PropId.LOCK],
  [6, PropId.FREEZE],
  [8, PropId.LOCK],
  [9, PropId.QUICK_BULLET],
])('gives a player without skills what the step after %i teaches, once', (guideId, prop) => {
  const ann = new TestServer().guest().enterRoom();
  const { player } = ann;
  player.record.guide = { ...freshGuide(GuideKind.itemList), step: guideId - 1 };
  const counts = [1, 2].map(() => {
    // The wallet is emptied of the prop before each update, so the count shows just what that
    // update has given: 1 the first time and 0 the second.
    player.wallet.take({ id: prop, count: player.wallet.count(prop) });
    ann.send(CmdCode.NEWBIE3_GUIDE_UPDATE, buildProto.Newbie3GuideUpdate, { guideId });
    return player.wallet.count(prop);
  });
  expect(counts).toEqual([1, 0]);
});

it('sends the guide’s fish again until it has moved the guide on', () => {
  const { server, ann, whale } = start();
  const first = whale()?.id;
  server.clock.advance(MINUTE_MS);
  // A higher id proves that this is a new fish and not the first one still swimming. Had there
  // been no first whale, Infinity would make the check fail.
  expect(whale()?.id).toBeGreaterThan(first ?? Infinity);
  // With the step moved from 4 to 5 no further whale may come, and the last one must be gone a
  // minute later.
  ann.player.record.guide!.step = 5;
  server.clock.advance(MINUTE_MS);
  expect(whale()).toBeUndefined();
});

it.each([
  ['a newcomer', 30_000, false, ['新']],
  ['a rich one', 300_000, false, []],
  ['one whose friend sits with him', 30_000, true, []],
])(
  'offers %s what suits his purse, once he has tried the room in which his guide ends',
  (_, beans, hasFriend, rooms) => {
    // The purse decides: 30,000 beans bring an offer and 300,000 don't. A friend in the room
    // prevents it even with the smaller purse.
    const server = new TestServer({ scenario: { level: 5, score: beans } });
    const ann = server.guest('ann');
    ann.player.record.guide = { ...freshGuide(GuideKind.itemList), step: 14 };
    ann.enterRoom(ROOM_KINDS[1].serverId);
    if (hasFriend) server.guest('bob').enterRoom(ROOM_KINDS[1].serverId);
    ann.send(CmdCode.NEWBIE3_GUIDE_UPDATE, buildProto.Newbie3GuideUpdate, { guideId: FINISHED });
    server.clock.advance(2 * MINUTE_MS);
    // Two minutes in the room aren't enough for an offer. It comes only after the player has
    // fired, within the minute that follows.
    expect(ann.heard()).not.toContain('HIGH_LEVEL_ROOM_RECOMMEND');
    ann.fire(1);
    server.clock.advance(MINUTE_MS);
    const offers = ann.takeAll(CmdCode.HIGH_LEVEL_ROOM_RECOMMEND, buildProto.RoomRecommendAlertMsg);
    expect(offers.map(({ newRoomName }) => newRoomName)).toEqual(rooms);
  },
);

it('lets no robot freeze the sea before a newcomer who is taught to do so', () => {
  const server = new TestServer();
  const { player, seat } = server.guest('ann').enterRoom();
  // The same cue is given at both steps, so the guide alone makes the difference: at step 6 the
  // robot's skill must leave the sea moving, and after the guide it must freeze it.
  const frozenMs = (step: number) => {
    player.record.guide = { ...freshGuide(GuideKind.itemList), step };
    server.game.world.scenarios.cue('the robot uses a skill', player, SKILL_IDS.SKILL_LOCKSCREEN);
    return seat.room.sea.frozenMs;
  };
  expect(frozenMs(6)).toBe(0);
  expect(frozenMs(FINISHED)).toBeGreaterThan(0);
});
