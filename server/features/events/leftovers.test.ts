import { Option as Tour } from '@game/common/data/activity432';
import { Draw, Option as Meals } from '@game/common/data/activity433';
import { Option as Dragons } from '@game/common/data/activity447';
import { PropId } from '@game/common/data/props';
import { STAGES, WORSHIP_COMMANDS } from '@game/common/data/worship';
import { Times } from '@game/common/data/times';
import { HuntOption } from '@game/common/data/seaGodRoad';
import { props } from '@game/common/props/activity345';
import { props as seaGod } from '@game/common/props/seaGodRoad';
import { props as dragonProps } from '@game/common/props/activity447';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import type { ScriptedPeer } from '../../testing/ScriptedPeer';
import { TestServer } from '../../testing/TestServer';

const sow = (peer: ScriptedPeer) =>
  peer.send(CmdCode.LABOUR_DAY_PLANT, buildProto.PlantSeedReq, { position: 0, seedType: 1 });
const share = (peer: ScriptedPeer) => peer.send(CmdCode.QUERY_SHOW_CNNON);

function passAllStages(peer: ScriptedPeer, cue: (name: string) => void): void {
  for (let stage = 1; stage <= STAGES; stage++) {
    cue('finish the tasks of 冰火女皇');
    for (let place = 0; place < 5; place++)
      peer.send(WORSHIP_COMMANDS[414].task, buildProto.ChallengeTaskReq, { taskId: 10 * stage + place });
  }
}

/** Ten meals fill a box. */
const orderMeals = (peer: ScriptedPeer) =>
  peer.send(CmdCode.MY_SHOP_OPT, buildProto.MyShopOptReq, { opt: Meals.LOTTERY, params: Draw.ALL });

function travel(peer: ScriptedPeer, cue: (name: string) => void): void {
  peer.send(CmdCode.LFT_OPT, buildProto.LeFanTianOptReq, { opt: Tour.START, params: 1 });
  for (let place = 2; place <= 4; place++) cue('earn experience for the tour');
}

const sendFleet = (peer: ScriptedPeer) =>
  peer.send(CmdCode.HAI_SHEN_TAN_BAO_OPT, buildProto.HaiShenTanBaoOptReq, { mapId: 4, optType: HuntOption.BEGIN });

function offerBall(peer: ScriptedPeer): void {
  peer.player.wallet.give({ id: dragonProps.BALL.id, count: 1 });
  peer.send(CmdCode.DRAGON_OPT, buildProto.DragonNewYearOptReq, { opt: Dragons.DANCE, params: 1 });
}

/** The stop's credit completes the manual's fourth level. */
function reachStop(_peer: ScriptedPeer, cue: (name: string, value?: number) => void): void {
  cue('earn sea-god credit', 250);
  cue('sail to a stop of the voyage', 9);
  cue('reach the next stop of the voyage');
}

function shieldRabbit(peer: ScriptedPeer, cue: (name: string) => void): void {
  peer.send(CmdCode.DEFEND_RABBIT_DO_PROTECT, buildProto.DefendRabbitDoProtectReq, { times: Times.ONCE });
  cue('let the rabbit produce');
}

const after = (name: string) => (_peer: ScriptedPeer, cue: (name: string) => void) => cue(name);

it.each([
  ['a ripe crop', '211', sow, undefined],
  ['the prize of a share', '209', share, PropId.LOCK],
  ['what waits behind the last stage', '414', passAllStages, PropId.GOLD_MISSILE],
  ['what unclaimed tasks would have brought in a stage', '414', after('finish the tasks of 冰火女皇'), PropId.DIAMOND],
  ['the chores of a newcomer', '450', after('finish the newcomer’s chores'), PropId.LOCK],
  ['a full box of the meal delivery', '433', orderMeals, PropId.BRASS_MISSILE],
  ['the gifts of places that the tour has been paid for', '432', travel, PropId.DIAMOND],
  ['a paid day of the sign-in', '212', () => {}, PropId.LAMP],
  ['a complete book', '336', after('find every monster card'), PropId.GOLD_MISSILE],
  ['a red packet of the dinner', '339', after('do all the chores'), PropId.DIAMOND],
  ['what a fleet at sea has found', '321', sendFleet, seaGod.CREDIT.id],
  ['the level that an unclaimed task would have raised a manual to', '321', reachStop, PropId.DIAMOND],
  ['a complete story', 'adventure', after('get every hero card'), PropId.SILVER_MISSILE],
  ['the thanks for a silk ball', '447', offerBall, PropId.SCORE],
  ['what the rabbit has made since its last visitor', '322', shieldRabbit, PropId.SCORE],
  ['a filled order', '345', after('fill the merchant’s orders'), props.MERIT.id],
] as const)('mails %s that its event has left behind', (_what, scenario, earn, prop) => {
  const server = new TestServer({ scenario });
  const { world } = server.game;
  const peer = server.guest();
  const cue = (name: string, value?: number) => world.scenarios.cue(name, peer.player, value);
  earn(peer, cue);
  server.clock.advance(180_000);
  cue('end the event');
  world.today();
  const mails = peer.player.record.mails.filter(({ title }) => title === '未领取的奖励');
  expect(mails.flatMap(({ awards }) => awards.map(({ id }) => id))).toEqual(
    prop ? expect.arrayContaining([prop]) : [expect.any(Number)],
  );
});

it('hands over the card of a football task that nobody has claimed on its day', () => {
  const server = new TestServer({ scenario: '410' });
  const peer = server.guest();
  function cards(): number[] {
    peer.send(CmdCode.WORLD_CUP22_PLAYER_PAGE, buildProto.WorldCup22PlayerReq, { position: 1 });
    const pages = peer.takeAll(CmdCode.WORLD_CUP22_PLAYER_PAGE, buildProto.WorldCup22PlayerPage);
    return pages.flatMap(({ universalList }) => universalList.map(({ count }) => count));
  }
  expect(cards()).toEqual([]);
  server.game.world.scenarios.cue('end the day', peer.player);
  expect(cards()).toEqual([1]);
});
