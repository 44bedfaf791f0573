/*
 * Checks that server messages put entrances, drops and cards into a room in the right place and
 * the right number. Most tests push the same kind of message more than once, because a repeated
 * push must update what is there or be ignored, not add a second copy. Others change the clock,
 * make the server refuse or swallow a command, or set the shared room data by hand before the
 * listeners are registered.
 */
import { SeasonExpressEntrance } from '@game/client/handle/Season/SeasonExpressEntrance';
import { Season1007FloorShow } from '@game/client/handle/Season/season_1007/Season1007FloorShow';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { noteGain } from '@game/client/util/views/turns';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import { SEASON_ROOMS } from '@game/server/families/season';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { startRoom } from '@game/tests/harness/room';
import { expect, it, vi } from 'vitest';
import { PropFallLayer } from '../../effect/PropFallLayer';
import { JuwuTanBaoEntrance } from '../../roomPlay/jwtb/JuwuTanBaoEntrance';
import { RoomPlayEntrance } from '../../roomPlay/RoomPlayEntrance';
import { GameButtonRightAct } from '../../side/GameButtonRightAct';
import { GameButtonLayer } from '../GameButtonLayer';
import { listenForSeasons } from './seasonEntrances';

/**
 * The height at which the room's play is parked while something else needs its place.
 */
const OUT_OF_SIGHT = 1000;

async function room() {
  const { game, ...rest } = await startRoom();
  return { game, layer: game.get(GameButtonLayer), ...rest };
}

it('has one loader of side entrances, which asks once', async () => {
  const { game, layer } = await room();
  expect(layer.node.getComponentsInChildren(GameButtonRightAct)).toHaveLength(1);
  // The own seat asks, too: after a lost line it is built anew, and the loader isn't.
  expect(game.sent(CmdCode.HEAD_BORDER_GAME_RP)).toHaveLength(2);
});

it('puts each entrance of a season into its slot, once', async () => {
  const { game, layer } = await room();
  // The same three slots are pushed twice, with only the red point changed. One entrance for each
  // slot and a lit red point show that the second push reached the existing ones.
  for (const rp of [false, true]) {
    const data = [1, 2, 3].map(id => ({ id, pos: id, rp }));
    await game.push(CmdCode.SEASON_FUNCTION_STATUS, buildProto.SeasonFunctionStatus, { seasonId: 1, data });
    await game.step(100);
  }
  expect(layer.roomPlayNode!.getComponentsInChildren(RoomPlayEntrance)).toHaveLength(1);
  expect(layer._act403Node.getComponentsInChildren(SeasonExpressEntrance).map(({ rp }) => rp.active)).toEqual([true]);
});

it('goes over to the next season at midnight, and says nothing of what has ended', async () => {
  const scenario = { ...VETERAN, activities: 'calendar' } as const;
  const { game } = await startRoom({ scenario, kind: SEASON_ROOMS[0] });
  const { calendar, clock, faults } = game.world;
  await game.until('provinceWarEntrance');
  // Leaps over exactly the time that this player's season has left, so the change happens without
  // playing through it.
  clock.leap(calendar.seasonSpan().endsAt(game.player) - clock.now());
  await game.until('strawBoatEntrance', 10_000);
  expect(game.find('provinceWarEntrance')).toBeFalsy();

  // The refusal comes back as a SERVER_ERROR, which must not open a dialog.
  faults.add({ kind: 'refuse', command: CmdCode.SEASON_BAGUA_ROOM_RP });
  noteGain();
  await game.until(() => game.received(CmdCode.SERVER_ERROR).length === 1);
  // Gives a dialog time to appear; without it the check for its absence could pass too early.
  await game.step(500);
  expect(game.find('温馨提示')).toBeFalsy();
});

it('takes the room’s play away from under the missiles, and the lamps where an activity has pushed them there', async () => {
  const { game } = await startRoom({ scenario: 'flopPoker', kind: ROOM_KINDS[1] });
  events.emit(ConstantVals.DISCOUNT_CHANGE_TO_CHARGE);
  await game.until('roomPlayNode');
  const play = game.get('roomPlayNode');
  const heights: number[] = [];
  // Lamps on, missiles on, missiles off, lamps off. After the third tap the lamps are still open,
  // so the play stays away and returns to 0 only with the fourth.
  for (const toggle of ['lampsToggle', 'missilesToggle', 'missilesToggle', 'lampsToggle']) {
    await game.tap(toggle);
    await game.step(600);
    heights.push(play.y);
  }
  expect(heights).toEqual([OUT_OF_SIGHT, OUT_OF_SIGHT, OUT_OF_SIGHT, 0]);
});

it('heeds only the first word on the eight trigrams, and moves the heaven floor that it shows', async () => {
  const { game, layer } = await room();
  GameUtil._gameRoomName = '赛';
  GameUtil.globalDataInfo.seasonResp = buildProto.SeasonRoomInfoResp.create({ seasonId: 1007 });
  // The server's own answers to these commands are held back, so that the values checked come from
  // the pushes below.
  for (const command of [CmdCode.SEASON_BAGUA_ROOM_RP, CmdCode.SEASON_JSJCT_GAME_LEVEL]) {
    game.world.faults.add({ kind: 'swallow', command });
  }
  // Called by hand, since the room's name and season have been changed after the room was started.
  listenForSeasons(layer);
  const showFloor = vi.spyOn(Season1007FloorShow.prototype, 'initCurFloor');
  // Both rounds push a trigram status and a level. One entrance may result, while the single floor
  // show must receive level 1 and then level 2.
  for (const round of [1, 2]) {
    await game.push(CmdCode.SEASON_BAGUA_ROOM_RP, buildProto.BaGuaRpResp, { rp: round });
    await game.push(CmdCode.SEASON_JSJCT_GAME_LEVEL, buildProto.SeasonJsjctLevel, { level: round });
    await game.step(100);
  }
  expect(layer._act403Node.getComponentsInChildren(SeasonExpressEntrance)).toHaveLength(1);
  expect([layer.node.getComponentsInChildren(Season1007FloorShow).length, showFloor.mock.calls]).toEqual([
    1,
    [[1], [2]],
  ]);
});

it('drops hero cards where their fish died or is dying, once', async () => {
  const { game, fishLayer, place } = await room();
  // Fish 7 has already gone and is known only by this record of its position; the other one is
  // still on the screen.
  fishLayer.virtPropFishAry.set(7, { fishType: 156, fishScore: 0, fishPos: { x: 300, y: 300 } });
  const { fishId: dying } = await place(1, { x: 600, y: 300 });
  // Fish 7 drops its cards the first time and nothing the second, 8 is unknown and drops nothing,
  // and the dying one drops its own. Two cards from each of two fish make four labels of one card.
  for (const fishId of [7, 7, 8, dying]) {
    const cards = [{ id: 19, count: 2 }];
    await game.push(CmdCode.SEASON_QIYU_AWARD_CARD, buildProto.SeasonQiYuFishDieResp, { fishId, cards });
  }
  await game.step(1300);
  expect(game.texts(game.get(PropFallLayer).node)).toEqual(Array(4).fill('关羽x1'));
});

it('lets a copy of the treasure hunt whirl to its place, and adds nothing for a second push', async () => {
  const { game, layer } = await room();
  const push = () => game.push(CmdCode.JU_WU_TAN_BAO_INFO, buildProto.JuWuTanBaoInfoResp, {});
  const state = () => [
    layer._godwarActLayout.getComponentsInChildren(JuwuTanBaoEntrance).map(({ node }) => node.opacity),
    layer.node.children.filter(node => node.isValid && node.getComponent(JuwuTanBaoEntrance)).length,
  ];
  // The second push arrives while the copy of the first is under way and must leave it alone.
  await push();
  await push();
  // The whirl takes one second. After 500 ms the entrance is still transparent and one copy is
  // flying; after 1200 ms the copy is gone and the entrance is opaque.
  await game.step(500);
  expect(state()).toEqual([[0], 1]);
  await game.step(700);
  expect(state()).toEqual([[255], 0]);
});

it('shows football cards once, with those whose fish has left unseen, and only if they were won in a room', async () => {
  const { game } = await room();
  // The view is replaced, so nothing opens and the calls can be compared with their arguments.
  const popView = vi.spyOn(PopLayerManger, 'popView').mockResolvedValue(undefined);
  const win = (scene: number, id: number) =>
    game.push(CmdCode.WORLD_CUP22_GET_CARDS, buildProto.WorldCup22AwardCardsResp, { scene, awards: [{ id }] });
  // Scene 0 isn't a win in a room, so card 1 is dropped. Cards 2 and 3 wait for the first event
  // and share one view; the second event finds none left and opens nothing.
  await win(0, 1);
  await win(1, 2);
  await win(1, 3);
  for (let deaths = 0; deaths < 2; deaths++) events.emit(ConstantVals.WORLDCUPPLAYERCARD);
  const cards = [2, 3].map(id => expect.objectContaining({ id }));
  expect(popView.mock.calls).toEqual([[ViewConstantVals.ACTIVITY_410_CARD, { cards, isOverlay: true }]]);
});
