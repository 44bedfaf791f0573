/*
 * Runs a permanent event with one free gift and five paid packs, all limited per month. Setup puts
 * each pack on sale through `kit.offer`, and the page later asks `mall.left` how many remain under
 * the same cid. The free gift does not go through the mall: its use is counted in the month's own
 * state, and the dot, the page and the claim handler all read that count through `freeLeft`.
 */
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { event } from '../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { Refusal } from '../../feature';

const Tag = { NONE: 0, SPECIAL: 1, BEST: 2 };

const FREE = {
  desc: '每月一次，看看月兔准备了什么',
  prizes: [diamonds(30), locks(15), freezes(15), lamps(10), brassMissiles(2)],
};

/** `color` is the row's look, from the plainest. */
const PACKS = [
  { price: 60, times: 3, color: 1, tag: Tag.NONE, name: '新月礼包', awards: [score(66_000), diamonds(40), locks(10)] },
  { price: 180, times: 2, color: 1, tag: Tag.NONE, name: '弦月礼包', awards: [score(200_000), brassMissiles(8)] },
  { price: 300, times: 2, color: 2, tag: Tag.SPECIAL, name: '满月礼包', awards: [score(340_000), silverMissiles(8)] },
  { price: 680, times: 2, color: 2, tag: Tag.NONE, name: '皓月礼包', awards: [score(760_000), goldMissiles(6)] },
  {
    price: 1280,
    times: 1,
    color: 3,
    tag: Tag.BEST,
    name: '揽月礼包',
    awards: [score(1_500_000), goldMissiles(16), diamonds(600)],
  },
].map((pack, index) => ({ ...pack, cid: `3500${index + 1}` }));

/** The moon's packs, each sold a few times a month, and a free surprise. */
export const activity350 = event({ type: 350, name: '每月礼包', runs: 'always', side: 'left' }, kit => {
  const { dice, mall } = kit.world;
  const monthOf = kit.state(() => ({ freeTaken: 0 }), { per: 'month' });
  // Stands at 1 in a new month and falls to 0 once `freeTaken` is raised, which puts out the dot
  // and makes a second claim fail.
  const freeLeft = (player: Player) => 1 - monthOf(player).freeTaken;

  // A pack's cid comes from its place in PACKS, 35001 for the first to 35005 for the fifth, so a
  // new pack belongs at the end.
  for (const { cid, name, price, awards, times } of PACKS)
    kit.offer({ cid, name, price, awards, limit: { times, per: 'month' } });
  kit.dots([player => freeLeft(player) > 0]);

  kit.page(CmdCode.YUE_DU_LI_BAO_PAGE, buildProto.YueDuLiBaoPageResp, player => ({
    itemList: [
      { liBaoId: '0', color: 0, leftTimes: freeLeft(player), tag: Tag.NONE, desc: FREE.desc },
      ...PACKS.map(({ cid, color, tag }) => ({ liBaoId: cid, color, tag, leftTimes: mall.left(player, cid) })),
    ],
  }));
  kit.page(CmdCode.YUE_DU_LI_BAO_FREE, buildProto.ActAwardResp, player => {
    if (freeLeft(player) < 1) throw new Refusal('本月已领取');
    monthOf(player).freeTaken++;
    const award = dice.pick(FREE.prizes);
    player.wallet.give(award);
    return { awards: [award] };
  });
});
