/** The skill of a cannon skin. */
export interface CannonSkill {
  readonly kind: number;
  readonly id: number;
  readonly title: string;
  /** What a player sees happen. */
  readonly deed: string;
  /** How long its show lasts, for each stage that has a show of its own. */
  readonly seconds: readonly number[];
}

/** The hits that fill the energy bar. */
export const NEED_ENERGY = 400;
/** How long the banner that announces a skill lasts. */
export const TIP_SECONDS = 1.5;
/** The higher stages of the skills that catch at a place claim the whole sea under this skill's id. */
export const WHOLE_SEA_SKILL = 133;

/** The skills whose shows are aimed, or leave something to chance. */
export const AimedSkill = { BEAM: 112, SUNS: 113, WHIRLPOOLS: 114, LIGHTNING: 115, DRAGON: 116 } as const;

const ROWS: [kind: number, id: number, title: string, deed: string, ...seconds: number[]][] = [
  [3, AimedSkill.BEAM, '流光射线', '射出贯穿海底的光束，一阶时可瞄准方向', 4, 7, 7],
  [4, AimedSkill.SUNS, '双日巡天', '两轮烈日在海中来回弹射', 8, 6.5, 6.5],
  [5, AimedSkill.WHIRLPOOLS, '幽冥漩涡', '幽灵掀起四个漩涡，吞没游过的鱼', 7, 10, 10],
  [6, AimedSkill.LIGHTNING, '雷霆万钧', '召来落雷，三阶时可自选落点', 5.5, 7.5, 9],
  [7, AimedSkill.DRAGON, '怒龙吐息', '炮台化为龙首喷吐龙焰，一、二阶时可点击海面控制', 6, 6, 6],
  [8, 117, '鲤跃龙门', '赤鲤乘浪跃过龙门，席卷全屏', 6],
  [9, 118, '大闹龙宫', '金箍棒搅动整片海域', 5, 6, 7],
  [10, 120, '财源滚滚', '财神洒下满屏元宝', 8, 7, 8],
  [11, 122, '开天巨斧', '战斧接连劈落，震动全屏', 7, 4, 4],
  [12, 123, '天钟回响', '飞天敲响神钟，音浪传遍全屏', 5.5, 7.5, 7.5],
  [13, 124, '猫爪招福', '灵猫踩出一路福气', 5],
  [14, 126, '一箭倾心', '爱神连发三箭，射中全屏的鱼', 7],
  [15, 129, '怒海狂澜', '海神挥动三叉戟，掀起六道巨浪', 9.5],
  [16, 130, '圣剑裁决', '天使降下圣剑与光羽', 6],
  [17, 131, '万炮齐发', '战舰驶入，四轮齐射', 7],
  [18, 132, '猛虎三扑', '猛虎三次扑过海面', 6],
  [19, 133, '风火燎原', '风火轮绕场飞旋', 6],
  [20, 134, '爆竹迎春', '年兽踩响满屏爆竹', 7],
  [21, 135, '偃月连斩', '刀光纵横，斩遍全屏', 5],
  [22, 136, '草船借箭', '羽扇轻摇，万箭齐落', 6],
  [23, 137, '冰火流星', '冰与火三度坠落，最后一并引爆', 7],
  [24, 138, '深渊之触', '巨妖的触手三次破海而出', 9],
  [25, 139, '五海龙卷', '龙王唤起五道水柱', 10],
  [26, 140, '百花齐放', '花神走过，满海花开', 8.5],
  [27, 141, '惊奇魔术', '礼帽里飞出无数纸牌', 7],
  [28, 142, '神枪天降', '群鸦引路，神枪贯入海底', 7.5],
  [29, 143, '珍珠咏叹', '人鱼的歌声化作珍珠', 6],
  [30, 144, '烈焰轰炸', '导弹升空，再如雨落下', 11],
  [31, 145, '电磁风暴', '电弧充能后横扫全屏', 10],
  [32, 146, '鹊桥相会', '喜鹊搭桥，流星漫天', 9.5],
  [33, 147, '无双突袭', '赤兔马三度冲阵', 9],
  [34, 148, '石化凝视', '魔瞳扫过，乱石崩落', 7.5],
  [35, 149, '彩虹天桥', '号角每响一次，落下一道虹光', 7],
  [36, 150, '天眼神光', '天眼张开，神光扫荡', 7.5],
  [37, 151, '泼墨成莲', '墨鲤绕游，落墨处莲花盛开', 7.5],
  [38, 152, '萝卜丰收', '飞兔三次投下萝卜', 7.5],
  [39, 153, '雪球滚滚', '越滚越大的雪球撞碎在海中央', 7],
  [40, 154, '火烧连营', '东风一起，火船冲阵', 5],
  [41, 155, '花灯满天', '汤圆蹦跳，花灯升空', 4],
  [42, 156, '极光冰晶', '冰晶在极光下生长、绽开', 8.5],
  [43, 157, '礼从天降', '麋鹿绕场送礼，大礼盒压轴', 13],
  [44, 158, '花火大会', '三轮烟花照亮海底', 7.5],
  [45, 159, '王者巡游', '狮王步步咆哮', 12.5],
  [46, 160, '海底寻宝', '海獭一路挖出宝藏', 12.5],
  [47, 161, '铁蟹炮阵', '炮蟹横行，三轮投弹', 7.5],
  [48, 162, '黄金右脚', '六脚射门，脚脚得分', 25],
  [49, 163, '众星朝圣', '天门大开，群星环绕', 13.5],
  [50, 164, '三核合击', '三台机甲合体，以核心光束横扫全屏', 9],
];

export const CANNON_SKILLS: readonly CannonSkill[] = ROWS.map(([kind, id, title, deed, ...seconds]) => ({
  kind,
  id,
  title,
  deed,
  seconds,
}));

export const skillOfKind = (kind: number): CannonSkill | undefined => CANNON_SKILLS.find(it => it.kind === kind);

export const describeSkill = ({ title, deed }: CannonSkill): string => `${title}：${deed}`;

/** What a skin's entry in the list of skins says of its skill. */
export function skillFieldsOf(kind: number) {
  const skill = skillOfKind(kind);
  return skill && { skill: skill.title, skillId: skill.id, skillDesc: describeSkill(skill), needEnergy: NEED_ENERGY };
}
