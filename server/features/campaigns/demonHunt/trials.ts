/*
 * Defines the tasks of the demon hunt and the shop where their points are spent. Three task lists
 * cover sign-in, daily activity and victories, and a claim finds its list from the task id alone.
 * The shop sells each offer once and also treats skills gained elsewhere as sold. The page is
 * returned instead of being registered here, together with a check for tasks that are due.
 */
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/demonHunt';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { rulesOf } from '../../../core/markup';
import type { EventKit } from '../../../families/event';
import { exchange } from '../../../families/exchange';
import { type Task, tasks } from '../../../families/tasks';
import { Refusal } from '../../../feature';
import { FIGHTS, WINS } from './challenge';
import { credit, drawTickets, pills, points } from './goods';
import { knows } from './skills';

const RULES = rulesOf(
  '完成试炼任务可获得试炼积分、经验丹与宝藏积分。',
  '活跃任务每日0点重置，签到任务与挑战任务在活动期间累计。',
  '试炼积分可在试炼宝库兑换宝物，每件宝物限兑一次，也可用于提升功法。',
);

/** The ids of each list begin at a hundred of their own. */
const IDS_A_LIST = 100;

/** What a task of that weight pays. */
const wages = (weight: number) => [points(20 * weight), pills(5 * weight), credit(30 * weight)];

/**
 * Each day pays 40 points, 10 pills, 60 credit and a ticket. The first day thus already covers the
 * shop's cheapest offer at 40 points.
 */
const SIGN_IN = [1, 2, 3, 4, 5, 6, 7].map((need): Task => ({
  name: `累计登录${need}天`,
  measure: 'loginDays',
  need,
  awards: [...wages(2), drawTickets(1)],
}));
const DAILY: Task[] = [
  { name: '开炮300次', measure: 'shots', need: 300, awards: wages(1) },
  { name: '捕获50条鱼', measure: 'catches', need: 50, awards: wages(2) },
  { name: '捕获200条鱼', measure: 'catches', need: 200, awards: [...wages(3), drawTickets(1)] },
  { name: '在渔场游玩10分钟', measure: 'minutes', need: 10, awards: wages(2) },
  { name: '挑战妖兽3次', measure: FIGHTS, need: 3, awards: wages(2) },
];
/**
 * The weight grows by one with every second feat: 2, 2, 3, 3, 4, 4, 5. The first pays 40 points
 * and the last 100.
 */
const FEATS = [1, 3, 5, 10, 15, 20, 30].map((need, i): Task => ({
  name: `战胜${need}只妖兽`,
  measure: WINS,
  need,
  awards: wages(2 + Math.floor(i / 2)),
}));

const SHOP = [
  [props.SWORD_ART.id, 40],
  [props.BELL_ART.id, 120],
  [props.SPRING_ART.id, 120],
  [props.STONE.id, 80],
  [props.TICKET.id, 60],
  [PropId.BRASS_MISSILE, 150],
  [props.FLAME_ART.id, 600],
  [PropId.SILVER_MISSILE, 450],
  [PropId.GOLD_MISSILE, 1200],
];

/** The three lists of tasks, and the shop that takes their points. */
export function trials(kit: EventKit) {
  // The position fixes both the state key and the ids, which start at 1, 101 and 201. Reordering
  // the lists would attach saved progress to other tasks, and would also break the order in which
  // `page` unpacks them.
  const lists = [SIGN_IN, DAILY, FEATS].map((list, i) =>
    tasks(kit, { key: `tasks${i}`, per: list === DAILY ? 'day' : undefined, list, firstId: i * IDS_A_LIST + 1 }),
  );
  const shop = exchange(kit, {
    offers: SHOP.map(([id, price]) => ({ id, price, cost: points(price), awards: [{ id, count: 1 }], limit: 1 })),
  });

  const claim = { request: buildProto.ShanHaiTaskAwardReq, reply: buildProto.ShanHaiTaskAwardResp };
  kit.onPlayer(CmdCode.SHAN_HAI_TASK_AWARD, claim, ({ player, request: { taskId }, reply }) => {
    // Id 203 leads to the third list. An id of 300 or more, or a negative one, finds no list and
    // is refused.
    const list = lists[Math.floor(taskId / IDS_A_LIST)];
    if (!list) throw new Refusal(Refusal.NOT_DUE);
    reply({ awards: list.claim(player, taskId) });
  });

  const buy = { request: buildProto.ShanHaiBaoKuBuyReq, reply: buildProto.ShanHaiBaoKuBuyResp };
  kit.onPlayer(CmdCode.SHAN_HAI_TASK_BAO_KU_BUY, buy, ({ player, request: { itemId }, reply }) => {
    // The shop's limit counts only its own trades. Without this check, a player who drew the skill
    // elsewhere would pay points for a second copy, as the shop doesn't go through `bestow`.
    if (knows(player, itemId)) throw new Refusal('已习得该功法');
    shop.trade(player, itemId);
    reply({ itemId });
  });

  function page(player: Player) {
    const [qianDaoList, huoYueList, tiaoZhanList] = lists.map(list => list.rows(player));
    const pointCount = player.wallet.count(props.POINT.id);
    // The status is 1 for an offer that was bought here or a skill known from any source, matching
    // what the purchase refuses.
    const baoKuList = shop.rows(player).map(({ id, price, bought }) => ({
      itemId: id,
      costItemId: props.POINT.id,
      myCostItemCount: pointCount,
      price,
      status: Number(bought > 0 || knows(player, id)),
    }));
    return { qianDaoList, huoYueList, tiaoZhanList, baoKuList, pointCount, playRule: RULES };
  }

  // Only tasks count as due; points that would buy something in the shop don't.
  return { page, isDue: (player: Player) => lists.some(list => list.isDue(player)) };
}
