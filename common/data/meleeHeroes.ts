/** The fighters of the camps' melee, by card id from 1: their camp (1 Wei, 2 Shu, 3 Wu), name and picture. */
export const MELEE_HEROES: readonly (readonly [camp: number, name: string, picture: string])[] = [
  [1, '夏侯惇', 'xiahoudun'],
  [1, '司马懿', 'simayi'],
  [1, '典韦', 'dianwei'],
  [3, '黄盖', 'huanggai'],
  [3, '陆逊', 'luxun'],
  [3, '周瑜', 'zhouyu'],
  [2, '张飞', 'zhangfei'],
  [2, '关羽', 'guanyu'],
  [2, '诸葛亮', 'zhugeliang'],
];

/** What the melee's tab shows: the choice of a camp, and then the parts of a round. */
export enum MeleePhase {
  NO_CAMP,
  TRAINING,
  LINE_UP,
  WAR,
  RESULT,
}
