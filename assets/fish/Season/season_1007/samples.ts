/*
 * Lists the season's views as samples, each with the scenario, scene or room it opens in and,
 * where the view needs it, a function that makes its data.
 */
import type { Samples } from '@game/assets/Sample';
import { Season1007Config } from '@game/client/handle/Season/season_1007/Season1007Config';
import { Season7PreConfig } from '@game/client/handle/Season/season_1007/Season7PreData';
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/seasons';
import { buildProto } from '@game/common/proto';

const { SKY, TOKEN, TOKEN_GIFT, TASK, EXCHANGE, GIFT, RANK, RULE, LOCK } = Season1007Config.SubViewConfig;
const inHall = { scenario: 'skyClimb', scene: 'Hall' };

/**
 * One line of props for the packs of the pass. That sample passes three lists: the first cut to
 * diamond, lock and brass missile, the other two with all five.
 */
const LINE = [PropId.DIAMOND, PropId.LOCK, PropId.BRASS_MISSILE, PropId.GOLD_MISSILE, PropId.SCORE].map(id => ({
  id,
  count: 20,
}));

/**
 * The spread of inHall comes first in an entry, so a field written after it would win over the
 * shared one.
 */
export const samples: Samples = {
  skyClimb: { ...inHall, view: SKY },
  skyClimbPanel: { scenario: 'skyClimb', scene: 'Game', room: 701 },
  skyPass: { ...inHall, view: TOKEN },
  skyPassPacks: { ...inHall, view: TOKEN_GIFT, data: () => [LINE.slice(0, 3), LINE, LINE] },
  skyTasks: { ...inHall, view: TASK },
  skyWeekLock: {
    ...inHall,
    view: LOCK,
    // Shows the lock of week 2 with a price of one week key.
    data: () => buildProto.SeasonWeekUnlock.create({ week: 2, unlock: [{ id: props.WEEK_KEY.id, count: 1 }] }),
  },
  skyExchange: { ...inHall, view: EXCHANGE },
  skyGifts: { ...inHall, view: GIFT },
  skyRank: { ...inHall, view: RANK },
  skyRule: { view: RULE, data: () => '1. 天梯共九十九重，每重天都有一位天将镇守。' },
  /** The season's page of the hall, which nothing opens as a view of its own. */
  skyHallRoom: { ...inHall, view: Season7PreConfig.SubViewConfig.HALL_ROOM },
};
