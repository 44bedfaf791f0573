/*
 * Sample entries that open the province war's views, each with a scenario, room, view or data
 * where it needs them. Data is given as a function, so a message or argument is made when the
 * sample asks for it.
 */
import type { Samples } from '@game/assets/Sample';
import { FROM_SEASON_CENTRE, Season5PreConfig } from '@game/client/handle/Season/season_5_pre/Season5PreData';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/provinceWar';
import { buildProto } from '@game/common/proto';

const { ATTACT_DEFENCE, MORE_RANK, NOTIFY, RULE, SELECT_CAMP } = Season5PreConfig.subViewConfig;

/**
 * The player's camp is fixed at 1, so the owner alone decides the side: province(2) is land held
 * by another camp, to attack, and province(1) is the player's own, to defend. The outer call only
 * stores the owner; the inner one builds the message.
 */
const province = (placeOwner: number) => () =>
  buildProto.SeasonJiuZhouMainPageResp.create({
    camp: 1,
    place: 8,
    placeOwner,
    progressInfo: [
      { i1: 1, i2: 320 },
      { i1: 2, i2: 140 },
      { i1: 3, i2: 560 },
    ],
    totalProgress: 1000,
    costInfo: { info: { id: props.TROOPS.id, myCount: 450 }, price: 10 },
  });

export const samples: Samples = {
  provincePanel: { scenario: 'provinceWar', scene: 'Game', room: 701 },
  provinceWar: { scenario: 'provinceWar', scene: 'Game', room: 701, view: ViewConstantVals.SEASON_5_PRE },
  provinceAttack: { scenario: 'provinceWar', view: ATTACT_DEFENCE, data: province(2) },
  provinceDefence: { scenario: 'provinceWar', view: ATTACT_DEFENCE, data: province(1) },
  provinceRank: {
    scenario: 'provinceWar',
    scene: 'Game',
    room: 701,
    view: MORE_RANK,
    // The same place and camp as in provinceNotice, passed as a plain object and not as a built
    // message.
    data: () => ({ place: 10, camp: 2 }),
  },
  provinceNotice: { view: NOTIFY, data: () => ({ camp: 2, place: 10 }) },
  provinceRule: { view: RULE, data: () => '1. 加入魏、蜀、吴其中一个阵营，与同阵营的玩家一起争夺九州。' },
  campChoice: { view: SELECT_CAMP },
  campChoiceInCentre: { view: SELECT_CAMP, data: () => FROM_SEASON_CENTRE },
};
