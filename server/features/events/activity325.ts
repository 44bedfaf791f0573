/*
 * Sets daily tasks for catching certain kinds of fish and pays for them on request. The tasks
 * helper keeps progress and claims; the page shows its rows, the dot follows isDue, and the award
 * command passes the task's id to claim.
 */
import { score } from '@game/common/data/props';
import { RED_FISH } from '@game/common/fish/kinds';
import { kindsNamed } from '@game/common/fish/species';
import { buildProto, CmdCode } from '@game/common/proto';
import { event } from '../../families/event';
import { brassMissiles, diamonds, freezes, lamps, locks } from '../../families/goods';
import { tasks } from '../../families/tasks';

/**
 * Three tasks share these kinds, so one king caught in room 103 counts towards all three.
 */
const FISH_KINGS = [...RED_FISH.keys()];
const GOLDEN_FISH = kindsNamed('金鲨', '金龙', '黄金');
const BOSSES = [69, 70, 73];

const RULE = [
  '1. 活动期间，捕获鱼王等指定的鱼即可完成任务，每个任务每天可领取一次奖励。',
  '2. 鱼王比同类大得多，捕获它会带走附近所有的同类。',
  '3. 任务每日0点重置。',
].join('<br/>');

/** A row of the activity centre: the player who catches the kings is the king. */
export const activity325 = event({ type: 325, name: '王中王', centre: true }, kit => {
  const chores = tasks(kit, {
    per: 'day',
    list: [
      { name: '捕获1条鱼王', measure: 'catches', kinds: FISH_KINGS, need: 1, awards: [score(1000), locks(1)] },
      { name: '捕获5条鱼王', measure: 'catches', kinds: FISH_KINGS, need: 5, awards: [score(3000), freezes(2)] },
      { name: '捕获3条金鲨、金龙或黄金鱼类', measure: 'catches', kinds: GOLDEN_FISH, need: 3, awards: [score(5000)] },
      {
        name: '捕获1次海中霸主',
        measure: 'catches',
        kinds: BOSSES,
        need: 1,
        awards: [score(8000), diamonds(5), lamps(1)],
      },
      {
        name: '在千炮房捕获10条鱼王',
        measure: 'catches',
        kinds: FISH_KINGS,
        rooms: [103],
        need: 10,
        awards: [score(15_000), diamonds(10), brassMissiles(1)],
      },
    ],
  });

  kit.dots([chores.isDue]);
  kit.page(CmdCode.WANG_ZHONG_WANG_PAGE, buildProto.WangZWPageResp, player => ({
    playRule: RULE,
    actTime: kit.occasion.timeText(player),
    tips: '擒住鱼王，你就是王中王！',
    itemList: chores.rows(player),
  }));
  kit.onPlayer(
    CmdCode.WANG_ZHONG_WANG_AWARD,
    { request: buildProto.WangZWAwardReq, reply: buildProto.WangZWAwardResp },
    ({ player, request, reply }) => {
      // The claim stands before the reply, so the total is read from the wallet after it.
      const awards = chores.claim(player, request.taskId);
      reply({ awards, totalScore: player.wallet.score });
    },
  );
  // Adds catches in room 103, the one room that the last task accepts. The default of 5 meets the
  // needs of 1, 3 and 5; a count of 10 also finishes the last task.
  kit.cue('catch the kings', (player, count = 5) => {
    for (const kind of [FISH_KINGS[0], GOLDEN_FISH[0], BOSSES[0]])
      kit.world.tally.add(player, 'catches', count, { kind, room: 103 });
  });
});
