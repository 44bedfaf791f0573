/** A kind of fighting cricket. */
export interface CricketGrade {
  /** The name, which begins with the mark of the quality. */
  name: string;
  info: string;
  /** The highest level that it can be raised to. */
  maxPower: number;
  /** From 1, the best, to 9. */
  quality: number;
  /** Its skin. */
  icon: string;
}

const SMALL_FRY = '小小身躯藏斗志，瓦砾堆中自在鸣。';
const HEAVY_JAWS = '双牙叠重如铜铸，一合能教敌胆寒。';

const ROWS: [name: string, maxPower: number, quality: number, icon: string, info: string][] = [
  ['真紫黄', 50, 1, '1p_hong', '紫气盈盆战意高，黄牙乍启慑群豪。一声长啸秋风起，百战归来不卸袍。'],
  ['真黄', 40, 2, '2p_huang', '金甲披身映月光，宽牙厚背势难当。草根吟罢三更雨，又向秋盆作虎狼。'],
  ['油黄大重牙', 30, 3, '3p_cheng', HEAVY_JAWS],
  ['砂青大重牙', 30, 3, '3p_zi', HEAVY_JAWS],
  ['蟹青六翼飞', 20, 4, '4p_lan', '蟹壳青光衣六叠，腾身一跃过三墙。'],
  ['白青锦蓑衣', 20, 4, '4p_lv', '锦羽蓑衣披白露，静中藏势动如风。'],
  ['重青红铃门', 20, 5, '5p_hong', '青身一点红铃响，未战先声动四邻。'],
  ['淡青赤爪', 20, 5, '5p_lan', '赤爪轻抓沙石裂，淡青影里有雄心。'],
  ['淡青铁门闩', 20, 5, '5p_lv', '铁闩横门谁敢入，千军到此尽回头。'],
  ['正紫乌钢钳', 20, 5, '5p_zih', '乌钢一对寒光冷，紫袍将军夜点兵。'],
  ['正红琵琶翅', 20, 6, '6p_hong', '红翅如弦弹夜月，琵琶声急敌先慌。'],
  ['正黄寿星头', 20, 6, '6p_huang', '寿星额上春秋满，稳坐中军不动声。'],
  ['雪花蟹壳青', 20, 6, '6p_lan', '蟹壳新霜飞雪点，冷锋过处草低头。'],
  ['淡青菩提头', 20, 6, '6p_lv', '菩提头顶禅心静，出口方知牙力深。'],
  ['正红青金翅', 10, 7, '7p_hong', '青金两翅镶红玉，振处秋原月色新。'],
  ['正黄鸳鸯牙', 10, 7, '7p_huang', '左白右红牙一对，鸳鸯剪下少全身。'],
  ['正青三尖头', 10, 7, '7p_lan', '三尖头角棱如戟，直向敌营破阵来。'],
  ['血钳淡紫', 10, 7, '7p_zih', '血色双钳浮紫雾，不争高下不归家。'],
  ['方翅青', 10, 8, '8p_lan', SMALL_FRY],
  ['大头青', 10, 8, '8p_lv', '头大身轻声亦亮，初生不畏虎狼威。'],
  ['尖翅黑', 10, 9, '9p_zi', SMALL_FRY],
  ['花牙灰', 10, 9, '9p_hui', '灰衣花齿田间客，喂饱三餐也逞强。'],
];

const DIGITS = '一二三四五六七八九';

/** By the `cid` of a cricket's record, from 1. */
export const CRICKETS: Readonly<Record<number, CricketGrade>> = Object.fromEntries(
  ROWS.map(([name, maxPower, quality, icon, info], index) => [
    index + 1,
    { name: `【${DIGITS[quality - 1]}品】${name}`, info, maxPower, quality, icon },
  ]),
);

/** A team has a cricket for each duel of a battle. */
export const TEAM_SIZE = 3;

/** By how many percent a critical strike hurts more. */
export const CRITICAL_BONUS = 70;

/** What a stake brings back at these odds, which have tenths. Only whole blessings are paid. */
export const blessingsFor = (stake: number, odds: number): number => Math.floor((stake * Math.round(odds * 10)) / 10);
