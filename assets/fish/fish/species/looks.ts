/** What each figure does when it is caught, and how its win is announced. */

import type { MoveName } from './moves';

/**
 * The union is closed, so a misspelt voice in the table fails to compile, and a new one has to be
 * added here before a row can name it. Voice and tune are chosen separately for each kind: 98 and
 * 181 share the tune `1 3 5` and are told apart by `boy` and `giant`. When a tune is reused, check
 * that the voice differs.
 */
export type Voice = 'giant' | 'man' | 'boy' | 'girl' | 'beast';

/**
 * The colour tints the title's lettering and the spotlight of the result page, so one change shows
 * in both. A motto is no key: 76 and 201 have the same one. The order of `moves` can matter
 * outside this table. Kind 213 has `roar` as its second, fourth and sixth move, each with its peak
 * at 0.3 of a bar; at a second each these peaks fall at 1.3, 3.3 and 5.3, exactly where
 * `SpeciesFigure` puts the events `x1`, `x2` and `x3`. Reordering that list would part the events
 * from the roars.
 */
export interface Look {
  /** The colour of its light. */
  colour: string;
  /** The title of its result. */
  motto: string;
  /** Danced in turn, a second each, for as long as its death lasts. */
  moves: readonly MoveName[];
  /** Long enough for all that its script sets off meanwhile. */
  seconds: number;
  /**
   * Chosen to go with the tune below. In numbered notation the digits 1 to 7 are degrees of the
   * scale, so `1 3 5` climbs a major chord and `5 3 1` falls down it. A tune is a plain string
   * that the compiler cannot check, unlike the voice, so a slip in its notes shows up neither here
   * nor in the row. `Puppet` does not read these two fields itself: it hands `Performer` the cry
   * as `soundOf(kind)`.
   */
  voice: Voice;
  /** The tune of its cry, in numbered notation. */
  tune: string;
}

/**
 * Takes its arguments by position, with `seconds` before `moves`, the reverse of the interface.
 * Colour, motto and tune are all strings, so swapping two of them still compiles. The row of 134
 * reads as one move, `sweep`, and a death of 1.5 seconds. The list may be shorter than the death,
 * as for 158 with three moves and six seconds. A lookup of any number is typed as a `Look`, so a
 * kind without a row fails only at run time. A kind whose picture bears writing also belongs in
 * `LETTERED`, which `Puppet` consults.
 */
const look = (colour: string, motto: string, seconds: number, moves: MoveName[], voice: Voice, tune: string): Look => ({
  colour,
  motto,
  seconds,
  moves,
  voice,
  tune,
});

// oxfmt-ignore
export const LOOKS: Readonly<Record<number, Look>> = {
  111: look('#ffd23a', '招财进宝', 2, ['hop', 'twirl'], 'girl', "5 3 5 1'"),
  113: look('#4ad8ff', '飞龙在天', 2, ['soar', 'twirl'], 'beast', '1 5 6'),
  114: look('#ff9ae0', '仙桃献寿', 2, ['twirl', 'cast'], 'girl', "3 5 6 1' 6"),
  115: look('#ffb02a', '大闹龙宫', 3, ['tumble', 'slash', 'stomp'], 'boy', "1' 6 1' 2'"),
  116: look('#ffc85a', '倒拔垂杨', 2, ['roar', 'sweep'], 'giant', '1 1 3 5'),
  117: look('#8be95a', '衙内散财', 3, ['sway', 'dash', 'tumble'], 'man', '5 5 3 1'),
  118: look('#8fd8ff', '灯火团圆', 2, ['sway', 'cast'], 'girl', '6 5 3 5'),
  119: look('#8fb8ff', '风雪山神', 2, ['slash', 'dash'], 'man', '6 3 6 1'),
  129: look('#ffa040', '萝卜丰收', 2, ['dash', 'tumble'], 'boy', "1 3 5 1' 3'"),
  131: look('#ff6a9a', '步步生莲', 2, ['twirl', 'sway'], 'girl', "1' 6 5 6"),
  132: look('#c07aff', '一掷千金', 2, ['sway', 'tumble'], 'man', '3 5 3 2'),
  133: look('#ffc060', '炊饼飘香', 2, ['hop', 'tumble'], 'man', '5 - 3 5'),
  134: look('#ffa53a', '行者神威', 1.5, ['sweep'], 'man', '1 1 5'),
  135: look('#ff9a24', '虎啸山林', 3, ['roar', 'dash', 'stomp'], 'beast', '6, 3 1'),
  136: look('#4ae0c8', '茶香财旺', 2, ['sway', 'hop'], 'boy', '6 6 5 3'),
  137: look('#ffc85a', '三碗不过冈', 2, ['sway', 'tumble'], 'giant', '3 2 3 1'),
  139: look('#6ae87a', '一球成名', 5, ['dash', 'hop', 'tumble', 'stomp', 'twirl'], 'boy', "1 3 5 5 1'"),
  149: look('#ffd86a', '虹桥号角', 2, ['roar', 'stomp'], 'giant', "1 5 1'"),
  150: look('#9fd8ff', '圣翼天降', 2, ['soar', 'slash'], 'girl', "5 1' 3' 1'"),
  151: look('#fff0a0', '智慧之光', 2, ['cast', 'slash'], 'girl', '1 3 5 6'),
  152: look('#8af06a', '点石成金', 2, ['sway', 'roar'], 'girl', '6 7 6 3'),
  153: look('#7fc8ff', '众神之父', 3, ['cast', 'slash', 'stomp'], 'giant', '6, 1 3 6'),
  154: look('#ffe84a', '雷霆万钧', 3, ['roar', 'cast', 'slash'], 'giant', "1 5 3 1'"),
  155: look('#ffb0c8', '团团圆圆', 2, ['hop', 'twirl'], 'girl', '5 6 5 3 5'),
  156: look('#7ae88a', '仁德天下', 4, ['dash', 'slash', 'soar', 'slash'], 'man', '1 2 3 5'),
  157: look('#3ae8a0', '义薄云天', 4, ['cast', 'slash', 'twirl', 'slash'], 'giant', '5, 1 2 1'),
  158: look('#ff6a4a', '一声断喝', 6, ['roar', 'stomp', 'slash'], 'giant', '5 5 5 1'),
  159: look('#ff7a5a', '弓腰姬', 2.5, ['twirl', 'cast'], 'girl', "3 5 6 1'"),
  160: look('#c89af0', '四世三公', 2.5, ['sway', 'sweep'], 'man', '5 3 2 1'),
  161: look('#5ac8ff', '鸳鸯双剑', 2.5, ['dash', 'slash'], 'boy', "1 5 3' 1'"),
  168: look('#8ae8ff', '冰封万里', 6, ['cast', 'twirl', 'soar'], 'girl', "3' 1' 7 3'"),
  169: look('#e07aff', '惊喜连连', 11, ['hop', 'tumble', 'cast', 'dash', 'twirl'], 'boy', "5 1' 5 1' 3'"),
  170: look('#ff6a4a', '福兔迎春', 5, ['hop', 'twirl', 'stomp'], 'girl', "6 1' 6 5 6"),
  173: look('#ffd060', '厚土载福', 1.4, ['stomp'], 'girl', '1 2 5 3'),
  174: look('#6a9aff', '号令天下', 3, ['roar', 'cast', 'slash'], 'man', '6, 3 2 6'),
  175: look('#b06aff', '深谋远虑', 3, ['sway', 'twirl', 'cast'], 'man', '3 4 3 6,'),
  184: look('#7ac8ff', '鹊桥相会', 4, ['dash', 'hop', 'soar', 'cast'], 'boy', '3 5 6 5 3'),
  185: look('#ffa8d8', '巧织云锦', 4, ['sway', 'twirl', 'cast', 'soar'], 'girl', "6 1' 2' 1' 6"),
  186: look('#ffb04a', '福寿双全', 4, ['sway', 'stomp', 'cast', 'hop'], 'man', '5 3 5 3 1'),
  187: look('#ff7a2a', '火烧赤壁', 7, ['cast', 'slash', 'dash'], 'man', "3 6 1' 6"),
  188: look('#8af0ff', '巧借东风', 11, ['sway', 'cast', 'twirl', 'soar', 'slash'], 'man', '2 3 5 6 5'),
  189: look('#ff8a5a', '花开盛世', 4, ['dash', 'hop', 'dash', 'roar'], 'girl', "1 3 5 1' 5"),
  190: look('#d8f0ff', '墨染金鳞', 8, ['soar', 'dash', 'tumble', 'twirl'], 'girl', '2 5 6 2'),
  191: look('#6ae0ff', '开贝见宝', 5, ['hop', 'stomp', 'hop', 'stomp', 'tumble'], 'boy', "1' 1' 5 1'"),
  192: look('#ff9ad0', '沧海明珠', 9, ['sway', 'cast', 'twirl', 'soar'], 'girl', "5 1' 7 5 6"),
  193: look('#5af0e8', '玄武镇海', 6, ['roar', 'stomp', 'twirl'], 'beast', '6, 1 6,'),
  194: look('#ff7a7a', '好礼送到', 4, ['hop', 'dash', 'soar', 'twirl'], 'boy', '3 5 3 6 5'),
  196: look('#ffe040', '黄天惊雷', 11, ['cast', 'stomp', 'twirl', 'roar', 'soar'], 'man', '6 3 6 7'),
  197: look('#ff4a4a', '天下无双', 5, ['dash', 'slash', 'soar', 'slash', 'stomp'], 'man', "6, 6 5 1'"),
  200: look('#e06ab0', '富可敌国', 9, ['sway', 'roar', 'stomp', 'tumble'], 'giant', '3 3 2 2 1'),
  209: look('#ff9ac8', '甜蜜周年', 1, ['hop', 'twirl'], 'girl', "5 6 1' 3'"),
  210: look('#ff5a2a', '年年有余', 10, ['roar', 'stomp', 'dash', 'hop', 'tumble'], 'beast', '1 2 5'),
  211: look('#ff8a2a', '神龙赐福', 6, ['soar', 'roar', 'twirl', 'roar'], 'beast', "1 5 1'"),
  212: look('#ffa0c8', '百花齐放', 7, ['twirl', 'cast', 'sway', 'soar'], 'girl', "1 2 3 5 1'"),
  213: look('#6af0b0', '龙运当头', 7, ['hop', 'roar', 'tumble', 'roar', 'twirl', 'roar', 'soar'], 'girl', "5 5 1' 2'"),
  214: look('#ff8a4a', '力劈华山', 1, ['stomp', 'slash'], 'giant', '1 1 6,'),
  215: look('#b890ff', '电闪雷鸣', 1, ['roar', 'soar'], 'boy', "1' 5 1' 5"),
  216: look('#fff08a', '吉星高照', 1, ['sway', 'cast'], 'man', "5 6 1' 6"),
  217: look('#6ad8ff', '仙乐飘飘', 1, ['sway', 'hop'], 'man', '1 3 2 5'),
  218: look('#ff7a4a', '慧眼识宝', 1, ['roar', 'cast'], 'giant', '2 5 2'),
  219: look('#4ae8c8', '宝剑生风', 1, ['slash', 'stomp'], 'giant', '3 6 3'),
  220: look('#8af07a', '宝伞聚财', 1, ['twirl', 'cast'], 'giant', '5 6 5 1'),
  221: look('#ff6a5a', '哪吒闹海', 1, ['tumble', 'slash'], 'boy', "5 1' 2' 3'"),
  222: look('#a8c8ff', '天眼通神', 1, ['cast', 'slash'], 'man', "1 5 6 1'"),

  // The rare kinds
  71: look('#ffb13c', '击沉海盗', 3, ['sway', 'roar', 'sway'], 'man', '5 3 1 1'),
  76: look('#3ae0b8', '龙宫献宝', 3, ['roar', 'soar', 'twirl'], 'beast', '1 5 6 5'),
  78: look('#b98cff', '吞天噬海', 1, ['twirl'], 'beast', '5 3 1'),
  79: look('#ff7ab8', '好牌在手', 1, ['twirl'], 'boy', "1 3 5 1'"),
  86: look('#ffc23c', '王者之吼', 3, ['roar', 'stomp'], 'beast', '1 5 1'),
  90: look('#8fe6ff', '晶光闪闪', 1, ['twirl'], 'girl', "5 1' 3'"),
  91: look('#4ad8ff', '怒海狂涛', 3, ['cast', 'sweep'], 'giant', '1 4 5'),
  94: look('#ff8a5a', '锦鲤送福', 3, ['soar', 'tumble', 'hop'], 'girl', "3 5 6 1'"),
  95: look('#ff7a4a', '横行霸道', 2, ['sway', 'stomp'], 'boy', '1 1 5'),
  96: look('#c88aff', '晶石满仓', 1, ['tumble'], 'boy', "3 5 1'"),
  97: look('#ffd23c', '土地送财', 3, ['hop', 'cast', 'stomp'], 'man', '5 6 5 3'),
  98: look('#5ad0ff', '无坚不摧', 2, ['dash', 'tumble'], 'boy', '1 3 5'),
  104: look('#ffe066', '玉帝赐福', 3, ['cast', 'sway'], 'giant', "1 5 1'"),
  106: look('#ff6a5a', '莲花化身', 3, ['tumble', 'slash', 'soar'], 'boy', "3 5 1' 2'"),
  107: look('#ff8a1c', '辞旧迎新', 3, ['roar', 'hop', 'stomp'], 'beast', '2 5 6'),
  110: look('#ffd23c', '天威浩荡', 2, ['slash', 'cast'], 'giant', '5 1 5'),
  112: look('#ff9ad0', '一箭倾心', 2, ['soar', 'twirl'], 'girl', "3 5 3' 1'"),
  181: look('#ff5a3c', '烈焰出击', 2, ['slash', 'stomp'], 'giant', '1 3 5'),
  182: look('#6ad8ff', '冰封千里', 2, ['cast', 'sweep'], 'giant', '2 4 6'),
  183: look('#ffe53a', '雷动九天', 2, ['stomp', 'roar'], 'giant', '3 5 7'),
  195: look('#c07aff', '深渊退散', 3, ['roar', 'sway'], 'beast', '3 2 1'),
  201: look('#4ae0e0', '龙宫献宝', 2, ['cast', 'roar'], 'giant', '5 6 1'),
  202: look('#ff7a2a', '浴火重生', 3, ['soar', 'roar', 'twirl'], 'girl', "5 1' 3' 5'"),
  227: look('#7af08a', '巨兽倒下', 3, ['roar', 'stomp'], 'beast', '5 2 1'),
  228: look('#b8e8ff', '冰消雪融', 3, ['stomp', 'roar'], 'beast', '6 3 1'),
};

/** These bear a written sign, which must not be seen in a mirror. */
export const LETTERED: ReadonlySet<number> = new Set([111, 132, 134, 136, 137, 139, 157, 158, 170, 174, 187]);
