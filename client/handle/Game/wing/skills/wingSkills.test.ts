/*
 * Drives the wing skills through a whole room, with taps, stepped time and pushed server messages,
 * and checks what comes of them: score, banners, catch requests and the fish left. Several cases
 * win the skill with armed and then play it with another shot, while the lotus and queen cases
 * kill with the first shot after the cue. Results wait for their shows, so time is stepped past a
 * show before the final state is read.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { OneShotKill } from '@game/common/data/gearCodes';
import { PropId } from '@game/common/data/props';
import { SKILL_IDS } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import { RETURN_RATE } from '@game/server/room/catches';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { loadSlowly } from '@game/tests/harness/loadSlowly';
import { type Room, startRoom } from '@game/tests/harness/room';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { CoinLayerSprite } from '../../effect/CoinLayerSprite';
import { WingCommonConfig } from '../WingConstanVals';
import { WingSkillQueenBulletView } from './WingSkillQueenBulletView';

const AHEAD = { x: 568, y: 420 };
const ASIDE = { x: 100, y: 200 };

async function fire({ game }: Room, at = AHEAD): Promise<void> {
  await game.tap(at);
  await game.step(250);
}

/** The next shot wins the skill, and misses everything. */
async function armed(skill: string, strength?: number): Promise<Room> {
  const room = await startRoom({ scenario: `${skill}Wing` });
  room.setLuck(false);
  if (strength) room.game.world.rooms.skills.use(room.seat, strength);
  room.game.player.pushBackpack();
  await room.game.cue('use the wing’s skill');
  await fire(room, ASIDE);
  // Takes the winning shot's bullet away, so that it can't hit a fish which the case places later.
  room.bullets.node.destroyAllChildren();
  return room;
}

/**
 * Gives the name of the animation on show, or undefined when there is no banner or nothing on it
 * is visible.
 */
const bannerOf = ({ game }: Room) => game.find('wingSkillText')?.children.find(({ opacity }) => opacity > 0)?.name;
const claims = ({ game }: Room) => game.sent(CmdCode.GAMESERVER_FISHCATCHFISH, buildProto.GameServerFishCatchFishReq);

afterEach(() => void vi.restoreAllMocks());

describe('a wing’s skill', () => {
  it.each([
    [1, undefined],
    [2, SKILL_IDS.SKILL_ATTACKDOUBLE],
  ])('makes one shot of strength %i free, and names it over the seat', async (power, skill) => {
    const room = await armed('free', skill);
    const { wallet, record } = room.game.player;
    const before = wallet.score;
    await fire(room);
    expect([wallet.score, bannerOf(room), record.wing]).toEqual([before, 'lsz', 'CB32']);
    await fire(room);
    // The next shot costs again: with the doubling skill the score falls by twice the seat's
    // multiple, without it by once.
    expect(wallet.score).toBe(before - power * room.seat.multiple);
    await room.game.step(1500);
    expect(bannerOf(room)).toBeUndefined();
    await expectSettled(room.game);
  });

  it.each(['free', 'assist', 'taiger'])(
    'of the kind "%s" still comes when the line is lost before it',
    async banner => {
      const room = await armed(banner === 'taiger' ? 'tiger' : banner);
      const { game } = room;
      // Listens from before the cut, so the check for a single entry below also catches a banner
      // that came too early or twice.
      const banners = game.heard(WingCommonConfig.notifyPlayWingShowTextAnim);
      game.cut();
      await game.step(8000);
      // The first shot only hears of it again.
      for (let shot = 0; shot < 3; shot++) await fire(room, ASIDE);
      expect(banners).toEqual([[room.chairId, banner]]);
      await expectSettled(game);
    },
  );

  it('waits for the end of a laser, which fires no bullet that could become a tiger', async () => {
    const room = await armed('tiger');
    const { game, seat } = room;
    const shots = () => game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
    game.player.wallet.give({ id: PropId.DOUBLE_LASER, count: 1 });
    game.world.rooms.skills.use(seat, SKILL_IDS.SKILL_DOUBLEPOWERFUL);
    await room.place(16, ASIDE);
    const before = shots();
    // More than 12 further shots show that the laser is at work while the tiger is still due; with
    // 5 sent before, this waits for the 18th.
    await game.until(() => shots() > before + 12);
    await game.step(21_000);
    const prey = await room.place(1, AHEAD);
    await fire(room);
    await game.until(() => prey.isDie, 4000);
  });

  it('sends a bird, and reports the hit once after its show', async () => {
    const room = await armed('assist');
    const fish = await room.place(5, AHEAD);
    await fire(room);
    await room.game.until('wingAssistBullet');
    // The bullets are out but the hit isn't claimed yet, since the view calls pushCatch only after
    // the show.
    expect(claims(room)).toEqual([]);
    await room.game.step(1500);
    expect(claims(room).map(({ fishId }) => fishId)).toEqual([[fish.fishId]]);
    expect(room.game.get('wingShows').children).toEqual([]);
  });

  it('claims nothing when the bird’s fish has gone, and is paid back with the shot', async () => {
    const room = await armed('assist');
    const fish = await room.place(5, AHEAD);
    await fire(room);
    await room.game.until('wingAssistSkill');
    room.fishLayer.popFishForFishId(fish.fishId);
    // A newcomer of the same kind: the view asks isStill with the id of the fish that was hit, so
    // this one mustn't be claimed in its stead.
    await room.place(5, { x: 1000, y: 600 });
    await room.game.step(2000);
    expect([claims(room), room.game.get('wingShows').children]).toEqual([[], []]);
    const { wallet } = room.game.player;
    // Read after the show, so the payback has to come within the 8 s that follow.
    const before = wallet.score;
    await room.game.step(8000);
    expect(wallet.score - before).toBe(Math.round(RETURN_RATE * 2 * room.seat.multiple));
    await expectSettled(room.game);
  });

  it.each([0, 4000])('lets a tiger whose picture takes %i ms catch what it crosses, each fish once', async ms => {
    const room = await armed('tiger');
    // Slowed after the skill is won but before the tiger plays, which is in time because a show
    // loads its pieces at its first play.
    loadSlowly(ms);
    const fish = [await room.place(1, { x: 568, y: 330 }), await room.place(1, { x: 568, y: 520 })];
    const ids = fish.map(({ fishId }) => [fishId]);
    await fire(room);
    await room.game.step(4000 + ms);
    // Two claims of one fish each, in the order in which the tiger reaches them; a second report
    // of a fish would lengthen the list.
    expect(claims(room).map(({ fishId }) => fishId)).toEqual(ids);
    expect(room.fishLayer.fishArray).toEqual([]);
    await expectSettled(room.game);
  });

  it('lets a tiger catch that comes late, since its player fires on while he hears of it', async () => {
    const room = await startRoom({ scenario: 'tigerWing' });
    room.setLuck(false);
    const fish = await room.place(1, AHEAD);
    room.game.network.latencyMs = 1900;
    await room.game.cue('use the wing’s skill');
    // Gives the late news time to arrive: 48 shots of 250 ms make about 12 s, and the loop ends as
    // soon as the fish is dead.
    for (let shots = 0; shots < 48 && !fish.isDie; shots++) await fire(room);
    expect(fish.isDie).toBe(true);
  });

  it.each([
    ['lotus', 'wingLotusTips'],
    ['queen', 'wingIceFireQueen'],
  ])('holds a %s kill back for its show, while the player fires on', async (skill, piece) => {
    const room = await startRoom({ scenario: `${skill}Wing` });
    const { game, fishLayer } = room;
    const fish = await room.place(5, AHEAD);
    await game.cue('use the wing’s skill');
    await fire(room);
    await game.until(piece);
    await fire(room, ASIDE);
    // Dead but still in the list: the fish is stopped before the show begins, and leaves the layer
    // only when the show releases the result.
    expect([fish.isDie, fishLayer.fishArray]).toEqual([true, [fish]]);
    await game.step(5000);
    expect([fishLayer.fishArray, GameUtil.userInfo.serverScore]).toEqual([[], game.player.wallet.score]);
    await expectSettled(game);
  });

  it('kills for the other seat without giving its next player the score or the win of the last one', async () => {
    const { game, rival, place, fishLayer, chairIdOther: charid } = await startRoom({ rivalChair: 0 });
    const { fishId: fishid } = await place(12, AHEAD);
    const gameServerFishFishState = [{ fishid, fishState: true, fishScore: 100, charid, oneShotKill: OneShotKill.ICE }];
    const result = { charid, fishscore: 4242, gameServerFishFishState };
    await game.push(CmdCode.GAMESERVER_FISHCATCHFISHOTHER, buildProto.GameServerFishCatchFishResp, result);
    expect(game.texts('topInfo')).toContain('4242');
    // The rival leaves while the queen's show still holds his kill, so the result is released with
    // another player in the seat.
    game.world.rooms.leave(rival.player);
    // The rival's place is kept for him while he is in the hall.
    rival.connection.closed();
    const next = new ScriptedPeer(game.server).register('next').logIn('next').enterRoom();
    const wins = vi.spyOn(game.get(CoinLayerSprite), 'addCoin');
    await game.step(5000);
    expect(game.texts('topInfo')).toContain(String(next.player.wallet.score));
    expect([wins.mock.calls, fishLayer.fishArray]).toEqual([[], []]);
  });

  it('plays a kill at once when its show can’t be loaded', async () => {
    const room = await startRoom({ scenario: 'queenWing' });
    // A null prefab leaves the pool without nodes, so init gives false and execute releases the
    // result without a show; hence the short wait of 500 ms.
    vi.spyOn(room.game.get(WingSkillQueenBulletView), 'load').mockResolvedValue(null);
    await room.place(5, AHEAD);
    await room.game.cue('use the wing’s skill');
    await fire(room);
    await room.game.step(500);
    expect(room.fishLayer.fishArray).toEqual([]);
  });

  it('shows the other seat’s tiger and banner, and claims nothing for it', async () => {
    const room = await startRoom({ rivalChair: 0 });
    const shot = { charid: room.chairIdOther, bulletId: 7, bulletx: 568, bullety: 144, bulletangle: 1.5 * Math.PI };
    await room.place(1, { x: 568, y: 300 });
    await room.game.push(CmdCode.GAMESERVER_FISHFIREOTHER, buildProto.GameServerFishBulletResp, {
      ...shot,
      tigerStatus: 1,
    });
    await room.game.until('wingTaigerSkill');
    await room.game.step(300);
    expect([bannerOf(room), room.game.get('wingSkillText').parent?.name]).toEqual(['menghu', 'otherBanner']);
    await room.game.step(1500);
    // Only the player's own tigers enter the map that update reads, so another seat's tiger
    // reports no fish.
    expect(claims(room)).toEqual([]);
  });
});
