/*
 * Keeps the marks on a player's props and turns props into what they hold. Gaining a prop marks it
 * as new and, for kinds that run out, sets an expiry by prop id, so all pieces of a kind end
 * together. No timer here watches the expiry: dropExpired() clears overdue props when the client
 * asks for the list or for prop info, or uses or discards something. Using, discarding and opening
 * on expiry all take their contents from yieldOf(), which also decides what is refused.
 */
import { CATALOGUE, propRecordOf } from '@game/common/data/catalogue';
import { contentsOf } from '@game/common/data/contents';
import { type Award, DISCARD_OPERATION, PropId, PropType, score, USE_OPERATION } from '@game/common/data/props';
import { DAY_MS } from '@game/common/days';
import { props } from '@game/common/props/backpack';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { awardName, multiplied } from '../../families/awards';
import { packageItemOf, useReply } from '../../families/propUse';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

const { SHELL, CORAL, BEAN_POUCH, DRIFT_BOTTLE } = props;

/** What one piece of each usable prop holds. */
const CONTENTS = new Map<number, { beans: number; props: Award[] }>([
  [
    PropId.LUCKY_CHEST,
    {
      beans: 20_000,
      props: [
        { id: PropId.DIAMOND, count: 10 },
        { id: PropId.LOCK, count: 5 },
        { id: PropId.FREEZE, count: 3 },
      ],
    },
  ],
  [BEAN_POUCH.id, { beans: 1000, props: [] }],
  [
    DRIFT_BOTTLE.id,
    {
      beans: 0,
      props: [
        { id: SHELL.id, count: 5 },
        { id: CORAL.id, count: 3 },
      ],
    },
  ],
]);

/** The days after which a prop opens by itself, counted from when the last of its kind was gained. */
const KEEPS_DAYS = new Map([[DRIFT_BOTTLE.id, 7]]);

/** The contents that the prop's catalogue entry lists. */
function listedIn(quantity?: string) {
  const contents = contentsOf(quantity);
  const isBeans = ({ id }: Award) => id === PropId.SCORE;
  // Undefined and not an empty result, so that yieldOf() refuses a prop with nothing listed.
  if (contents.length === 0) return undefined;
  return { beans: contents.find(isBeans)?.count ?? 0, props: contents.filter(award => !isBeans(award)) };
}

/**
 * Gives the yield of a single piece, which the callers multiply by the count.
 */
function yieldOf(id: number, operation: number, count: number) {
  const prop = propRecordOf(id);
  // A discard that fails this test goes on to the refusal below, because its operation isn't
  // USE_OPERATION.
  if (operation === DISCARD_OPERATION && prop?.sell && count >= 1) return { beans: prop.sellprice, props: [] };
  // An entry in CONTENTS wins over the catalogue's own list.
  const contents = CONTENTS.get(id) ?? listedIn(prop?.quantity);
  if (operation !== USE_OPERATION || !prop || !contents) throw new Refusal('该道具不能这样使用');
  if (count < prop.perconsume) throw new Refusal(`道具数量不足,需要${prop.perconsume}个才可使用`);
  return contents;
}

/** The backpack's list with its marks and expiry, and the using and discarding of props. */
export const backpack = feature('backpack', ({ onPlayer, when, state, scenario, world }) => {
  const marksOf = state(() => ({ fresh: [] as number[], expiry: {} as Record<number, number> }));

  /** When a card ends that runs from the moment it was gained. Negative `days` mark such a card for the client. */
  function termOf(player: Player, id: number) {
    // Both are needed: a kind from KEEPS_DAYS has an expiry too, but it counts as a card only if
    // its record has validMinute.
    const endsAt = propRecordOf(id)?.validMinute && marksOf(player).expiry[id];
    return endsAt ? { endsAt, days: -1 } : undefined;
  }

  function itemOf(player: Player, { id, count }: Award) {
    const { fresh, expiry } = marksOf(player);
    return {
      ...packageItemOf({ id, count }),
      isnew: fresh.includes(id),
      freqcanuse: Boolean(propRecordOf(id)?.canuse),
      tget: expiry[id],
      expireTime: expiry[id],
      validDay: termOf(player, id)?.days,
    };
  }

  function dropExpired(player: Player): void {
    const { expiry } = marksOf(player);
    // Without an expiry, undefined is compared with a number, which is false, so the prop stays.
    const expired = player.wallet.props.filter(({ id }) => expiry[id] <= world.clock.now());
    player.wallet.discard(...expired);
    // A card has been of use until now. Other props are opened for the player.
    const unopened = expired.filter(({ id }) => KEEPS_DAYS.has(id));
    if (unopened.length === 0) return;
    world.post.send(player, {
      title: '道具到期',
      content: [`您的${unopened.map(awardName).join('、')}已到期，里面的物品请在附件中领取。`],
      awards: unopened.flatMap(({ id, count }) => {
        // A drift bottle holds 0 beans, 5 shells and 3 corals, so its mail lists no beans.
        const { beans, props: held } = yieldOf(id, USE_OPERATION, count);
        return multiplied(beans > 0 ? [score(beans), ...held] : held, count, count);
      }),
    });
  }

  when('configure', config => (config.BagIndex ??= { [PropId.DIAMOND]: 0, [PropId.TICKET]: 1 }));

  when('walletChanged', (player, way, { id, count }) => {
    if (way !== 'gained' || id === PropId.SCORE) return;
    const { fresh, expiry } = marksOf(player);
    const days = KEEPS_DAYS.get(id);
    if (!fresh.includes(id)) fresh.push(id);
    // Sets a new date for the whole kind: a bottle gained on day 0 and another on day 5 are both
    // due on day 12.
    if (days) expiry[id] = world.clock.now() + days * DAY_MS;
    const cardMs = (propRecordOf(id)?.validMinute ?? 0) * 60_000;
    // Cards add up instead. Two cards of 30 minutes, gained with 10 minutes left, make 10 + 60 =
    // 70 minutes. An expiry that has passed counts from now.
    if (cardMs > 0) expiry[id] = Math.max(expiry[id] ?? 0, world.clock.now()) + count * cardMs;
  });

  onPlayer(
    CmdCode.QUERY_PROP_INFO,
    { request: buildProto.UserPackPropInfoReq, reply: buildProto.UserPackPropInfoResp },
    ({ player, request, reply }) => {
      // Comes before the wallet is read, so that the reply lists no overdue props.
      dropExpired(player);
      // An empty list asks for all props that the player owns.
      const ids = request.propIds.length > 0 ? request.propIds : player.wallet.props.map(prop => prop.id);
      reply({
        propList: ids.map(propId => {
          const { endsAt, days } = termOf(player, propId) ?? {};
          return { propId, propCount: player.wallet.count(propId), timeMillis: endsAt, expireDays: days };
        }),
      });
    },
  );

  onPlayer(CmdCode.LOGIN_PACK_ITEM_RELOAD, { reply: buildProto.LoginServerPackageReloadResp }, ({ player, reply }) => {
    dropExpired(player);
    reply({ items: player.wallet.props.map(owned => itemOf(player, owned)) });
  });

  onPlayer(CmdCode.CLEAR_NEW_DATA, {}, ({ player }) => (marksOf(player).fresh = []));

  const messages = { request: buildProto.LoginServerPackageReq, reply: buildProto.LoginServerPackageResp };
  onPlayer(CmdCode.LOGIN_PACK_ITEM_OPT, messages, ({ player, request: { itemid, operation, count }, reply }) => {
    const { wallet } = player;
    // Comes first, so that a refusal here leaves the wallet and the marks as they were.
    const each = yieldOf(itemid, operation, count);
    // Overdue props leave before the taking, so that none is used or sold after its time.
    dropExpired(player);
    wallet[operation === DISCARD_OPERATION ? 'discard' : 'take']({ id: itemid, count });
    // Two lucky chests give 40,000 beans, 20 diamonds, 10 locks and 6 freezes.
    const addScore = each.beans * count;
    const gains = each.props.map(prop => ({ id: prop.id, count: prop.count * count }));
    wallet.give(score(addScore), ...gains);
    // Built after the give, because itemOf() reads the marks and expiry that a gain writes.
    const items = gains.map(gain => itemOf(player, gain));
    reply({ ...useReply(player, itemid, gains), type: operation, addScore, items });
  });

  scenario('autoFireCard', {
    about: 'Automatic fire needs a card, and the one that is owned has a minute left',
    config: { month_card_old_user: 0 },
    props: [{ id: PropId.TRIAL_MONTH_CARD, count: 1 }],
    arrange: player => (marksOf(player).expiry[PropId.TRIAL_MONTH_CARD] = world.clock.now() + 60_000),
  });

  scenario('backpack', {
    ...VETERAN,
    about: 'More than a page of props to use, discard and compose',
    props: CATALOGUE.filter(({ type, validMinute }) => type !== PropType.OTHER && !validMinute).map(({ id, type }) => ({
      id,
      count: type === PropType.MATERIAL ? 250 : 12,
    })),
    arrange: ({ wallet }) => wallet.give({ id: DRIFT_BOTTLE.id, count: 1 }),
  });
});
