/*
 * Supplies made-up opening data for previewing the dice event's views. Each entry pairs a view
 * constant with the data that view would be opened with, built on demand by a function.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { _etaskType } from '@game/common/data/diceBoards';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto } from '@game/common/proto';

/**
 * The text is rich text: a line break, then a coloured div holding the marked amount.
 */
const loss = { desc: `口袋破了一个洞\n<div fontcolor=#e23a3c>丢失幸运豆x${markedBeans(200)}</div>` };
const task = {
  gameRoom: 1,
  desc: '在新手房捕获6条小丑鱼',
  doneCount: 2,
  needCount: 6,
  awardId: -1,
  awardCount: 2000,
  fishType: 3,
};

export const samples: Samples = {
  diceBoard: { scenario: '240', view: Views.RICHMAN },
  diceAdvert: { scenario: '240', view: Views.RICHMANAD, data: () => ({ activityInfo: { id: 240 } }) },
  diceLoss: {
    loggedIn: true,
    view: Views.RICHMANGAMENORMALTASK,
    // The loss and task samples differ in eventType and in the message class that wraps resp, so
    // the two must be changed as a pair.
    data: () => ({ eventType: _etaskType.lost, resp: buildProto.PlayGroundPropEvent.create({ ...loss, propId: -1 }) }),
  },
  diceTask: {
    loggedIn: true,
    view: Views.RICHMANGAMEATTACKTASK,
    data: () => ({ eventType: _etaskType.task, resp: buildProto.PlayGroundTaskEvent.create(task) }),
  },
  diceNextLevel: { view: Views.RICHMANNEXTLEVELLAYER, data: () => ({ level: 0, isMaxLevel: false }) },
  diceRule: { view: Views.RICHMANRULELAYER, data: () => '1. 掷出几点就走几步。' },
};
