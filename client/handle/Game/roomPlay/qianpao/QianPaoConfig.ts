import { viewsIn } from '@game/client/util/views/viewsIn';

export const QianPaoViewConstantVals = viewsIn('/fish/game/roomPlay/qianpao/prefabs', {
  MainLayer: { file: 'mainLayer', name: 'QIANPAO_ROOMPLAY_MAINLAYER' },
  RuleLayer: { file: 'ruleLayer', name: 'QIANPAO_ROOMPLAY_RULELAYER' },
  GIFT_JIAN: { file: 'gift_attack', name: 'QIANPAO_ROOMPLAY_JIAN' },
  GIFT_TILI: { file: 'gift_tili', name: 'QIANPAO_ROOMPLAY_TILI' },
});

/** The main layer's first tabs. The tower and its ranks follow them. */
export enum QianPaoTag {
  YAOKU_WAR,
  WEEK_RANK,
  YAOKU_FUDAI,
}

export { FireType } from '@game/common/data/caveBosses';
