/*
 * Describes the gift for sharing, pays it once a day and counts invitations. The first two share
 * one flag for each player and day: the info reply shows it as 0 or 1, and the award sets it.
 */
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../../feature';

const SHARE_GIFT = score(2000);

/** The first share of a day earns a gift. */
export const sharing = feature('sharing', ({ onPlayer, state, world }) => {
  const todayOf = state(() => ({ isRewarded: false }), { per: 'day' });

  onPlayer(CmdCode.SHARING_GIFTS_INFO, { reply: buildProto.SharingGiftsInfoResp }, ({ player, reply }) =>
    reply({
      status: Number(todayOf(player).isRewarded),
      itemId: SHARE_GIFT.id,
      itemCount: SHARE_GIFT.count,
      titleArr: '一起来深海捕鱼;这条大鱼，就等你来',
      urlArr: 'https://example.com/;https://example.com/',
    }),
  );

  onPlayer(CmdCode.SHARING_GIFTS_AWARD, { reply: buildProto.SharingGiftAwardResp }, ({ player, reply }) => {
    const today = todayOf(player);
    if (today.isRewarded) return reply({ success: 0 });
    // Set before the gift is given, so a repeated request on the same day gets success 0.
    today.isRewarded = true;
    player.wallet.give(SHARE_GIFT);
    reply({ success: 1, itemId: SHARE_GIFT.id, itemCount: SHARE_GIFT.count });
  });

  // This counts the invitation but pays nothing, and replies with the player's current score.
  onPlayer(CmdCode.INVITEORSHARE, { reply: buildProto.InviteOrShareResp }, ({ player, reply }) => {
    world.tally.add(player, 'sharing.invitations');
    reply({ score: player.wallet.score });
  });
});
