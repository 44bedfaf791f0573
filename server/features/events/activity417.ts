import { amountOf, PropId, score } from '@game/common/data/props';
import { DAY_MS, HOUR_MS } from '@game/common/days';
import { buildProto, CmdCode, type Draft, type TakeGoldUserInfoResp } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { briefOffer } from '../../families/briefOffer';
import { brassMissiles, diamonds, discountOf, freezes, lamps, locks, silverMissiles } from '../../families/goods';
import { feature } from '../../feature';

const PRICE = 120;
const CONTENTS = [score(200_000), silverMissiles(1), diamonds(60)];
const BONUS = [brassMissiles(3), lamps(10), locks(10), freezes(10)];
const AWARDS = [...CONTENTS, ...BONUS];
const { discount } = discountOf({ price: PRICE, awards: AWARDS });
const CID = 'DJ_41701';

/** Players below this VIP level don't get the offer: beginners have offers enough. */
const LEAST_VIP = 1;

/** A pack at a discount, for two hours from the moment in which a player has run out of beans. */
export const activity417 = feature('activity417', kit => {
  const { mall } = kit.world;
  const { activity, secondsLeft, begin, end, mayBegin } = briefOffer(kit, {
    type: 417,
    name: '贵享礼包',
    lastsMs: 2 * HOUR_MS,
    everyMs: 7 * DAY_MS,
  });
  kit.offer({
    cid: CID,
    name: '贵享礼包',
    price: PRICE,
    awards: AWARDS,
    hasOwnCommand: true,
    check: player => activity.check(player),
    onBought: end,
  });

  const pageOf = (player: Player) => ({
    showTime: secondsLeft(player),
    discount,
    awards: CONTENTS,
    gift: BONUS,
    price: [amountOf(PropId.TICKET)(PRICE)],
  });
  const announce = (player: Player) =>
    player.push(CmdCode.GUI_XIANG_PUSH, buildProto.GuiXiangLibaoPageResp, pageOf(player));

  /** The client leads from its first relief offer to this one. A player who has taken all of those is told at once. */
  kit.when('describeRelief', (description: Draft<TakeGoldUserInfoResp>, player) => {
    if (player.record.vip < LEAST_VIP || !mayBegin(player)) return;
    begin(player);
    const { brokenFondV2Done, lianGouDone, firstChargeDone, meiRiLiBaoDone } = description;
    if (brokenFondV2Done && lianGouDone && firstChargeDone && meiRiLiBaoDone) announce(player);
    else description.guiXiangLibao = 1;
  });

  kit.onPlayer(CmdCode.GUI_XIANG_TIME, { reply: buildProto.GuiXiangTimeResp }, ({ player, reply }) =>
    reply({ showTime: secondsLeft(player) }),
  );
  kit.onPlayer(CmdCode.GUI_XIANG_PAGE, { reply: buildProto.GuiXiangLibaoPageResp }, ({ player, reply }) => {
    activity.check(player);
    reply(pageOf(player));
  });
  kit.onPlayer(CmdCode.GUI_XIANG_BUY, { reply: buildProto.GuiXiangBuyLibaoResp }, ({ player, reply }) =>
    reply({ awards: mall.sell(player, CID, 1) }),
  );

  kit.cue('offer the discount gift', player => {
    begin(player);
    announce(player);
  });
});
