/*
 * Holds the wording and the order of the guides as tables, which server/features/hall/guides.ts
 * turns into the lists that it sends to players. A row of the two step lists carries its own id,
 * so a step keeps it wherever the row stands. The module texts and the prop guides get their ids
 * from their position: the first text of a group 112 becomes 11201, and the second 11202. Moving
 * or inserting an entry there shifts the ids of those that follow.
 */
import { BossGuide, MODULEGUIDE_LIST as Group, PanelKind } from '@game/common/data/guides';
import { PropId } from '@game/common/data/props';
import { PAYBACK_TEXT } from '../../../room/catches';

// The texts of the guides. A line holds sixteen characters.

type StepRow = [id: number, text?: string, taskId?: number];

/**
 * Both step lists use this, as step 205 and step 2, so a new wording shows in both guides.
 */
const SHOOT = '点哪里，炮就打向哪里\n按住不放还能连续开炮';
const FIRST_CATCH = '打得真准！捕到鱼就有幸运豆\n鱼越大，赢得越多哦';
const CLAIM = '任务完成啦！\n点这里领取奖励';
/**
 * Step 5 of the item list puts a line of its own before these two, so this text has to read well
 * as lines two and three.
 */
const LOCK = '点“锁定”，再点一条鱼\n炮弹就会紧追着它';
const HUNDRED_ROOM = '百炮房开放啦！\n去赢更多幸运豆吧';
const FAREWELL = '你已经是合格的渔夫啦！\n大海就交给你了，祝你满载而归';
const WELCOME = '我是你的向导小贝壳。\n跟我出一次海，几分钟就能学会捕鱼，\n完成任务还有奖励哦！';

/**
 * A row with only an id still counts: takeReport ignores an id that it finds in no list, so a
 * player's report of step 207 would be lost without its row. Step 232 is the one that takeStep
 * stores as FINISHED, so it has to stay the last.
 */
export const MAIN_STEPS: StepRow[] = [
  [200],
  [201, WELCOME],
  [202, '先去“经典捕鱼”看看吧'],
  [203, '新手房的鱼正等着你\n点这里进入'],
  [204, '这就是你的炮台'],
  [205, SHOOT],
  [206, FIRST_CATCH],
  [207],
  [208, '左上角是你的新手任务\n完成就能领奖励', 1001],
  [209, CLAIM, 1001],
  [210, '点“+”提高炮倍\n每炮用豆更多，捕到鱼奖励也更多'],
  [211, '炮倍提高啦！\n再去捕几条鱼试试'],
  [212],
  [213, CLAIM, 1002],
  [214, '大鱼总被小鱼挡住？\n我教你一个技能'],
  [215],
  [216, LOCK, 1003],
  [217, CLAIM, 1003],
  [218, '聚宝盆开启啦！\n捕获积分鱼，就能在这里抽奖'],
  [219, '点开聚宝盆\n试试运气吧'],
  [220],
  [221],
  [222, CLAIM, 1004],
  [223, HUNDRED_ROOM],
  [224],
  [225, CLAIM, 1005],
  [226],
  [227, CLAIM, 1006],
  [228],
  [229, CLAIM, 1007],
  [230],
  [231, CLAIM, 1008],
  [232, FAREWELL],
];

/**
 * The prices and the guide's fish are looked up by these ids, in tables that both lists share.
 * Step 4, for example, gives a lock and sends a fish, so renumbering a row moves what comes with
 * it, and the ids must not overlap with those from 200 on.
 */
export const ITEM_STEPS: StepRow[] = [
  [1, WELCOME],
  [2, SHOOT],
  [3, '打得不错！捕到鱼就有幸运豆\n你的第一个任务也完成啦'],
  [4, CLAIM, 1001],
  [5, `蓝鲸来了！\n${LOCK}`, 1002],
  [6, CLAIM, 1002],
  [7, '别让大鱼游走了！\n点“定屏”，冻住全屏的鱼', 1003],
  [8, CLAIM, 1003],
  [9, '技能还可以一起用\n先点“锁定”', 1004],
  [10, '再点“加速”\n炮弹会射得更快', 1004],
  [11, '三个技能你都学会啦！\n5级起，就能去百炮房'],
  [12, CLAIM, 1004],
  [13, HUNDRED_ROOM],
  [14, '这里的炮倍更高，大鱼也更值钱\n左上角的任务别忘了继续做', 1005],
  [15, FAREWELL],
];

const BOSS_SKILLS = '技能可以帮你打出更多伤害\n点这里继续';
/**
 * It is the fifth text of the world boss's group but the fourth of the club's, so its id ends in
 * 05 in one and 04 in the other.
 */
const BOSS_RANK = '这里是伤害排行\n点这里继续';

/** The texts of each group's steps, from the first. */
export const MODULE_STEPS: Record<number, string[]> = {
  [Group.OpenJubaoPen]: ['第一次抽奖的条件已经凑齐啦\n点这里抽奖', '挑一张喜欢的牌吧！'],
  [Group.OpenPackage]: [
    '捕鱼得到的道具\n都放在背包里',
    '这是水晶礼券\n点它看看说明',
    '材料可以合成新道具\n点这里看看',
    '在这里选好想要的道具\n材料够了就能合成',
    '看完了，点这里返回',
    '有空常来背包看看吧',
  ],
  [Group.GiftShop]: [
    '抽中啦！攒起来可以兑换奖品\n去商店看看吧',
    '这里就是兑换奖品的商店\n攒够了记得来换哦',
    '点这里返回',
  ],
  [Group.OpenEveryDayTask]: ['每天都有新任务\n攒够活跃度还能开宝箱'],
  [Group.OpenBindPhone]: ['绑定手机，账号更安全\n点这里绑定', '填好手机号和验证码\n就绑定好啦'],
  [Group.BeforeJoinClub]: ['加入或创建一个俱乐部\n和伙伴们一起领福利'],
  [Group.OpenArena]: ['在竞技场和大家比积分\n名次越高，奖励越好'],
  [Group.OpenPrivateRoom]: ['用房卡开一间私人房\n邀请朋友一起捕鱼'],
  [Group.OnlineAward]: ['在线奖励可以领啦\n点这里展开', '点这里领取在线奖励', '继续捕鱼\n过一会儿还有下一份'],
  [Group.ChangeCannon]: [
    '点这里更换炮台',
    '所有炮台都在这里',
    '这门炮已经是你的啦\n点“使用”换上它',
    '新炮台真帅气！\n快开一炮试试',
  ],
  [Group.OpenDuoBao]: ['在这里夺宝\n转到什么就得什么', '点这里试一次'],
  [Group.OpenBomb]: ['弹头收在这里\n点一下展开', '点这枚弹头', '再点一条大鱼\n弹头就会轰向它'],
  [Group.OpenLamp]: ['神灯收在这里\n点一下展开', '点神灯，召唤一条大鱼', '大鱼就要来了\n瞄准它开炮吧'],
  [Group.OpenHighLam]: ['高级神灯能召唤海盗船', '准备好了\n就点它召唤吧'],
  [Group.AfterJoinClub]: [
    '欢迎加入俱乐部！\n先来领今天的福利',
    '点这里去签到',
    '点这里签到',
    '每天都可以来签到哦',
    '签到和捐款可得贡献度',
    '贡献度可以在俱乐部商城\n兑换道具',
    '和伙伴们一起\n把俱乐部建设得更好吧',
  ],
  [Group.OpenQMFD]: ['按住小鱼拖动，去吃落下的福袋\n小心别碰到鱼钩！'],
  [BossGuide.WORLD]: [
    '世界BOSS出现了！\n大家正在一起围攻它',
    '向BOSS开炮就能造成伤害',
    BOSS_SKILLS,
    '伤害达到目标\n就有宝箱奖励',
    BOSS_RANK,
    `${PAYBACK_TEXT}的幸运豆\n看准弱点，放心开火吧！`,
  ],
  [BossGuide.CLUB]: [
    '圣兽之战开始了！',
    '和伙伴们一起\n在限定时间内击败它',
    BOSS_SKILLS,
    BOSS_RANK,
    `${PAYBACK_TEXT}的幸运豆\n为了俱乐部，放心开火吧！`,
  ],
};

/** Accounts keep these by ids that follow from the order, so add new ones at the end. */
export const PROP_GUIDES: [propId: number, text: string, button: number, moduleGuideId?: number][] = [
  [PropId.CRYSTAL, '水晶礼券可以兑换奖品\n想要更多道具，去夺宝试试', PanelKind.toHall],
  [PropId.MATCH_CARD, '参赛卡能报名比赛\n也能解锁竞技场', PanelKind.toHall],
  [PropId.BRASS_MISSILE, '弹头能轰炸一条鱼\n赢得幸运豆', PanelKind.toRoom, 11201],
  [PropId.LAMP, '神灯能召唤一条大鱼', PanelKind.toRoom, 11301],
  [PropId.ADVANCED_LAMP, '高级神灯能召唤海盗船', PanelKind.toRoom, 11401],
  [PropId.HOUSE_CARD, '用房卡可以在大厅\n创建私人房间', PanelKind.toHall],
  [PropId.HAMMER, '锤子可以用来玩敲敲乐', PanelKind.acknowledge],
];
