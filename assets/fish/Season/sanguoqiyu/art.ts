/*
 * Gathers the hero cards and the stories' lettering into one table of pictures. Each group has its
 * own path prefix, so spreading the second cannot overwrite a card from the first, even where
 * their names match.
 */
import { fromTable, lettering, oneByOne, under } from '@game/assets/art';
import { type Hero, heroCards } from '../heroes/heroCard';
import { STORIES } from './parts/stories';

const HEROES: Hero[] = [
  'zhangliao',
  'lejin',
  'yujin',
  'zhanghe',
  'xuhuang',
  'caocao',
  'caopi',
  'caozhi',
  'caochong',
  'simayi',
  'zhouyu',
  'huanggai',
  'luxun',
  'sunquan',
  'lusu',
  'lvmeng',
  'liubei',
  'zhugeliang',
  'guanyu',
  'zhangfei',
  'zhaoyun',
  'lvbu',
];

export default {
  ...under('/fish/Season/sanguoqiyu/hero/', oneByOne(heroCards(HEROES))),
  // The page inks them, by what is chosen.
  ...under(
    '/fish/Season/sanguoqiyu/story/',
    fromTable(STORIES, text => lettering(text, 27, { edge: 'none' })),
  ),
};
