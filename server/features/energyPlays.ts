/*
 * Sets up an event for each energy type and hands it to the shared energy play, together with a
 * plan that holds the type's commands, its describing line and its number of pieces.
 */
import { ENERGY_PLAYS, ENERGY_TYPES, type EnergyType } from '@game/common/data/energyPlays';
import { CmdCode } from '@game/common/proto';
import { type EnergyPlan, energyPlay } from '../families/energy';
import { feature } from '../feature';

const PLANS: Record<EnergyType, EnergyPlan> = {
  401: {
    commands: { info: CmdCode.XUN_GUA_ENERGY_INFO, boom: CmdCode.XUN_GUA_ENERGY_BOOM, rule: CmdCode.XUN_GUA_PLAY_RULE },
    show: '仓鼠吃下西瓜，扔出的瓜皮会砸晕鱼群',
    pieces: () => 14,
  },
  406: {
    commands: { info: CmdCode.JRJL_ENERGY_INFO, boom: CmdCode.JRJL_ENERGY_BOOM, rule: CmdCode.JRJL_PLAY_RULE },
    show: '金猴吃下香蕉，扔出的蕉皮会滑倒鱼群',
    pieces: () => 12,
  },
  411: {
    commands: { info: CmdCode.XWZJ_ENERGY_INFO, boom: CmdCode.XWZJ_ENERGY_BOOM, rule: CmdCode.XWZJ_PLAY_RULE },
    show: '雪怪会把满屏的鱼变成雪人',
    // At least 12, and more in a full sea: 5 fish give 12, 40 fish give 40. The fish are counted
    // at the moment of the call.
    pieces: room => Math.max(12, room.sea.fish.length),
    stopsAll: true,
  },
  413: {
    commands: { info: CmdCode.CNHK_ENERGY_INFO, boom: CmdCode.CNHK_ENERGY_BOOM, rule: CmdCode.CNHK_PLAY_RULE },
    show: '桃仙子现身品尝仙桃',
    pieces: () => 0,
  },
};

/** The four events with an energy play. Their icons lead to no hub yet, so they run only in their scenarios. */
export const energyPlays = feature('energyPlays', kit => {
  // Without a programme there is no run to return. With one, the run lasts seven days from the
  // programme's first day.
  const runs = () => {
    const { programme } = kit.world.scenarios;
    return programme && { firstDay: programme.firstDay, days: 7 };
  };
  for (const type of ENERGY_TYPES) {
    const event = kit.activity({ type, name: ENERGY_PLAYS[type].name, side: 'right', runs });
    energyPlay(kit, event, PLANS[type]);
  }
});
