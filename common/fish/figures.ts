/** The guests from tales and feasts. Each is a figure of its own, and has a script for its death. */

/** The outline of a figure, which decides its size and the circles by which it is hit. */
export type Build = keyof typeof BUILDS;

const BUILDS = {
  upright: { size: [190, 240], speed: 56 },
  broad: { size: [220, 240], speed: 52 },
  mounted: { size: [220, 240], speed: 64 },
  long: { size: [240, 210], speed: 62 },
  /** It stands in the middle of the room until the scene changes, so its path must outlast the scene. */
  towering: { size: [260, 330], speed: 4 },
  /** It winds through the room by itself. Its path only says for how long, and its size is that of its coil. */
  winding: { size: [460, 460], speed: 40 },
} as const;

const ROWS: [kind: number, name: string, worth: number, build: Build][] = [
  [111, '招财猫', 130, 'upright'],
  [113, '飞龙在天', 260, 'broad'],
  [114, '七仙女', 240, 'upright'],
  [115, '孙悟空', 360, 'upright'],
  [116, '鲁智深', 270, 'upright'],
  [117, '高衙内', 160, 'upright'],
  [118, '林娘子', 180, 'upright'],
  [119, '林冲', 150, 'upright'],
  [129, '萝卜兔', 150, 'mounted'],
  [131, '潘金莲', 180, 'upright'],
  [132, '西门庆', 200, 'upright'],
  [133, '武大郎', 140, 'broad'],
  [134, '武松', 320, 'upright'],
  [135, '白额虎', 260, 'long'],
  [136, '王婆', 150, 'upright'],
  [137, '透瓶香', 120, 'broad'],
  [139, '企鹅球星', 160, 'upright'],
  [149, '海姆达尔', 220, 'broad'],
  [150, '瓦尔基里', 240, 'broad'],
  [151, '雅典娜', 260, 'upright'],
  [152, '美杜莎', 280, 'upright'],
  [153, '奥丁', 480, 'towering'],
  [154, '宙斯', 500, 'towering'],
  [155, '欢乐汤圆', 180, 'broad'],
  [156, '刘备', 280, 'mounted'],
  [157, '关羽', 340, 'upright'],
  [158, '张飞', 320, 'upright'],
  [159, '孙尚香', 260, 'upright'],
  [160, '袁绍', 240, 'broad'],
  [161, '鸳鸯剑', 220, 'upright'],
  [168, '冰雪女皇', 360, 'broad'],
  [169, '欢乐小丑', 380, 'upright'],
  [170, '福兔', 260, 'upright'],
  [173, '后土娘娘', 400, 'broad'],
  [174, '曹操', 380, 'upright'],
  [175, '司马懿', 340, 'broad'],
  [184, '牛郎', 220, 'mounted'],
  [185, '织女', 240, 'upright'],
  [186, '持杖仙人', 280, 'upright'],
  [187, '周瑜', 340, 'mounted'],
  [188, '诸葛亮', 420, 'broad'],
  [189, '欢庆花车', 260, 'mounted'],
  [190, '水墨锦鲤', 280, 'broad'],
  [191, '藏宝海獭', 300, 'long'],
  [192, '贝壳美人鱼', 320, 'broad'],
  [193, '玄天至尊', 400, 'long'],
  [194, '圣诞麋鹿', 240, 'long'],
  [196, '张角', 360, 'upright'],
  [197, '吕布', 460, 'mounted'],
  [200, '董卓', 380, 'broad'],
  [209, '生日蛋糕', 200, 'broad'],
  [210, '年兽', 420, 'long'],
  [211, '赤焰神龙', 560, 'winding'],
  [212, '花神', 340, 'broad'],
  [213, '小福龙', 660, 'upright'],
  [214, '巨灵神', 200, 'broad'],
  [215, '雷公电母', 220, 'broad'],
  [216, '太白金星', 240, 'upright'],
  [217, '持国天王', 260, 'upright'],
  [218, '广目天王', 270, 'upright'],
  [219, '增长天王', 280, 'upright'],
  [220, '多闻天王', 290, 'upright'],
  [221, '哪吒', 360, 'upright'],
  [222, '二郎神', 400, 'upright'],
];

export const FIGURE_SPECIES = ROWS.map(([kind, name, worth, build]) => ({
  ...BUILDS[build],
  kind,
  name,
  worth,
  build,
  school: 1,
}));

/** The gods who stand in the middle of a room would stay for a whole scene, so they come only when they are called. */
export const VISITING_FIGURES = FIGURE_SPECIES.filter(({ build }) => build !== 'towering');

export const FIGURE_KINDS: ReadonlySet<number> = new Set(ROWS.map(([kind]) => kind));
