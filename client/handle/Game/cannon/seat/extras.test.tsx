/*
 * Runs a room in the test harness, pushes server messages or emits client events, and checks what
 * the seats show, emit or send back. The cases cover the cannon's energy bar, the titles together
 * with the skin buff, and the bank reply. Spies stand in for the title and pop-up calls, so their
 * arguments are compared and nothing is opened.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { events, Particles, ProgressBar } from '@game/engine';
import { mount } from '@game/engine/testing';
import { startRoom } from '@game/tests/harness/room';
import { expect, it, vi } from 'vitest';
import { EnergyRefreshScript } from '../../paoTaiSkill/EnergyRefreshScript';
import { CannonLayer } from '../CannonLayer';

/**
 * The rival takes chair 0 and becomes the top cannon; the own seat answers to chair 1 in the
 * pushes below.
 */
async function bothSeats() {
  const room = await startRoom({ rivalChair: 0 });
  const layer = room.game.get(CannonLayer);
  return { ...room, layer, own: layer.m_pBottomCannon!, other: layer.m_pTopCannon! };
}

it('fills the energy bar, and offers the skill when it is full and none is playing', async () => {
  const { game, own } = await bothSeats();
  // With 100 needed, a push of 30 has to show as 0.3.
  GameUtil.cannonSkinList = buildProto.CannonSkinListResp.create({ items: [{ skinId: 'PT01', needEnergy: 100 }] });
  const bar = await mount(
    <progressBar>
      <EnergyRefreshScript energyPro="." maxPar="sparks" tipSpr="tip" tip="text" />
      <node name="sparks">
        <Particles />
      </node>
      <sprite name="tip" />
      <richText name="text" />
    </progressBar>,
  );
  // The bar is taken from its test parent first, because the energy part mounts it anew.
  bar.removeFromParent();
  own.energy.mount(bar, 0);
  const offers = game.heard(ConstantVals.PAOTAI_SHOW_SKILL_BTN);

  await game.push(CmdCode.GAMESERVER_FISH_NOT_DEAD, buildProto.GameServerFishNotDeadResp, { cannonEnergy: 30 });
  await game.quiet();
  expect(bar.component(ProgressBar).progress).toBe(0.3);
  events.emit(ConstantVals.PAOTAI_ENERGY_REFRESH, { energyValue: 100 });
  events.emit(ConstantVals.PAOTAI_IS_PLAY_ANIMATE, { isPlayAnimate: true });
  events.emit(ConstantVals.PAOTAI_ENERGY_REFRESH);
  // In order: no offer at 30 of 100, an offer at 100, and none once a play runs, though the bar is
  // still full.
  expect(offers).toMatchObject([[{ isShow: false }], [{ isShow: true }], [{ isShow: false }]]);
});

it('gives each title to the seat that it names, and asks for the own after a buff without a pop-up', async () => {
  const { game, own, other, layer } = await bothSeats();
  const [ofOwn, ofOther] = [own, other].map(seat => vi.spyOn(seat.p_chenghaoNode!, 'setTitleId').mockResolvedValue());
  const nickname = other.enterRoomResp.gameserver?.szNickName;
  // Title 0 for the own chair and title 5 for an unknown name reach no seat. The last push names a
  // stranger too, but its hisTitleId goes to the other seat, as the call with 0, false and 7.
  const pushes = [
    { chairId: 1, titleId: 3 },
    { chairId: 1, titleId: 0 },
    { nickname, titleId: 4 },
    { nickname: '别人', titleId: 5 },
    { nickname: '别人', hisTitleId: 7 },
  ];
  for (const title of pushes) await game.push(CmdCode.CHENG_JIU_PUSH_TITLE, buildProto.ChengJiuPushTitleResp, title);
  await game.push(CmdCode.CANNON_SKIN_BUFF, buildProto.CannonSkinBuffResp, { buffId: 2, buffStatus: 1 });
  await game.step(200);
  expect(ofOwn.mock.calls).toEqual([[3, true]]);
  expect(ofOther.mock.calls).toEqual([
    [4, false],
    [0, false, 7],
  ]);
  expect([game.sent(CmdCode.CHENG_JIU_PUSH_TITLE).length, layer.buffResp]).toEqual([1, null]);
});

it('opens the bank for savings, unless only the score was asked for', async () => {
  const { game } = await startRoom();
  const opened = vi.spyOn(PopLayerManger, 'popView').mockResolvedValue(undefined);
  // Two replies are on their way for the score alone.
  GameUtil.globalDataInfo.openScoreQueries = 2;
  // The first two replies, 500 and 700, use up the two score queries. The third has no savings to
  // show, so 900 alone opens the bank.
  for (const insureScore of [500, 700, 0, 900])
    await game.push(CmdCode.GAMESERVER_BANK_QUERY, buildProto.BankQueryResp, { insureScore });
  await game.quiet();
  expect(opened.mock.calls).toEqual([[ViewConstantVals.GAMEBANK, 900, null, 0]]);
});
