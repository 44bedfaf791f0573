import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { FlopWinPointsDetailResp, FlopWinPoker } from '@game/common/proto';

export const BaiPaoViewConstantVals = viewsIn('/fish/game/roomPlay/baipao/prefabs', {
  RankLayer: { file: 'rankLayer', name: 'BAIPAO_ROOMPLAY_RANKLAYER' },
  RuleLayer: { file: 'ruleLayer', name: 'BAIPAO_ROOMPLAY_RULELAYER' },
  MainLayer: typed<FlopWinPointsDetailResp>({ file: 'mainLayer', name: 'BAIPAO_ROOMPLAY_MAINLAYER' }),
});

export const FishTypeToDisplay: Readonly<Partial<Record<number, string>>> = { 100: '深蓝海豹', 101: '黄金海豹' };

export enum CardValue {
  /** Face down. */
  None = -1,
  TEN,
  J,
  Q,
  K,
  A,
}

export { ServerCardsType } from '@game/common/data/flopPoker';

/** Indexes every table of the hands' names and pictures. A pair is a `DuiZi`, three of a kind a `BaoZi`. */
export enum ClientCardsType {
  NoCardsType = -1,
  SanPai,
  DuiZi_10,
  DuiZi_11,
  DuiZi_12,
  DuiZi_13,
  DuiZi_14,
  BaoZi_10,
  BaoZi_11,
  BaoZi_12,
  BaoZi_13,
  BaoZi_14,
}

export const CardsTypeToDisplay = [
  '形单影只',
  '二虎争霸',
  '共挽鹿车',
  '熊韬豹略',
  '猿背之势',
  '一石二鸟',
  '虎虎生威',
  '群雄逐鹿',
  '熊罴百万',
  '猿猴取月',
  '百鸟朝凤',
] as const;

/** What all messages that carry a hand share. */
export interface Hand {
  pokers: FlopWinPoker[];
  pokerType: number;
}
