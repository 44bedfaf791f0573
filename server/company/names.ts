const OWN_NAMES = (
  '浪里白条 小鱼干 海风轻轻 老船长 一网情深 贝壳姑娘 深海大亨 锦鲤本鲤 咸鱼翻身 乘风破浪 渔舟唱晚 珊瑚海 ' +
  '姜太公 东海小霸王 半糖去冰 一发入魂 摸鱼大师 灯塔守夜人 虾兵蟹将 年年有余 月下听潮 阿宝 大鱼别跑 北纬三十度'
).split(' ');
const BEGINNINGS = '追风 踏浪 逍遥 深蓝 南海 星夜 无敌 清风 清晨 江南 闪电 暴走 云端 元气 孤岛 黄金 西湖'.split(' ');
const ENDINGS = '渔夫 少年 水手 钓客 猎手 小鲸 船长 海螺 炮手 阿叔 小妹 旅人 掌柜'.split(' ');

/** The lengths of the two lists share no factor, so no pair comes twice. */
export const NICKNAMES: readonly string[] = [
  ...OWN_NAMES,
  ...Array.from(
    { length: BEGINNINGS.length * ENDINGS.length },
    (_, i) => BEGINNINGS[i % BEGINNINGS.length] + ENDINGS[i % ENDINGS.length],
  ),
];
