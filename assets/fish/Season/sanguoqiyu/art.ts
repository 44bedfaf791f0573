import { oneByOne, under } from '@game/assets/art';
import { type Hero, heroCards } from '../heroes/heroCard';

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

export default under('/fish/Season/sanguoqiyu/hero/', oneByOne(heroCards(HEROES)));
