/*
 * Gives each sample a name and pairs it with the view to open, along with the scenario or scene,
 * login flag and opening data some of them need. The data sits behind functions, while the lottery
 * text and the item list they hand out are built once, when the module loads.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { markedBeans } from '@game/common/markedBeans';

const scenario = 'dragonTreasure';
/**
 * Keys run from content1_1 to content1_4; cell 2 gives content1_2 with markedBeans(2000). It is
 * already a JSON string: treasureRule wraps it in an object, while probabilities passes it bare.
 */
const lottery = JSON.stringify({
  title1: '初级夺宝',
  ...Object.fromEntries([1, 2, 3, 4].map(cell => [`content1_${cell}`, `幸运豆x${markedBeans(1000 * cell)} 25%`])),
});
const itemList = [PropId.GOLD_MISSILE, PropId.SCORE].map(itemId => ({ itemId, itemCount: 2 }));

export const samples: Samples = {
  treasure: { scenario, view: Views.DRAGONTREASURE },
  treasurePalace: { scene: 'Game', view: Views.DRAGONTREASUREANI },
  treasureRule: { view: Views.DRAGONTREASUREFRAME, data: () => ({ view: 'rule', lottery }) },
  treasureRank: { scenario, view: Views.DRAGONTREASUREFRAME, data: () => ({ view: 'rank' }) },
  treasureResult: { loggedIn: true, view: Views.DRAGONTREASURERESULT, data: () => ({ itemList }) },
  treasureReminder: { view: Views.DRAGONTREASURETIPS, data: () => ({ roomName: '百炮房', cnt: 3 }) },
  treasureCards: {
    view: Views.BULLETEGOGOGOEXCHANGELAYER,
    // Shares its view with bulletGoTickets; `type` differs, and this one passes `max` where that
    // one passes `cnt`.
    data: () => ({ type: 'duobao', max: 999, price: 2000, leftToday: '今日还可购买5次，每次最多999张' }),
  },
  bulletGo: { scenario: '230', view: Views.BULLETEGOGOGOLAYER },
  bulletGoTickets: {
    view: Views.BULLETEGOGOGOEXCHANGELAYER,
    data: () => ({ type: 'bulletGo', cnt: 6, price: 10_000, leftToday: '今日还可抽奖20次' }),
  },
  eggTwister: { scenario: '246', view: Views.EGGTWISTERLAYER },
  probabilities: { view: Views.LOTTERYPROBABILITY, data: () => lottery },
  moneyTree: { scenario: '238', view: Views.MONEYTREE },
  moneyTreeAward: { view: Views.MONEYTREEAWARD, data: () => ({ score: 128_000 }) },
  moneyTreeRule: { view: Views.MONEYTREERULE, data: () => ({ rule: '' }) },
};
