/*
 * Answers two requests: one turns each CANNON_STOCK entry into an item for the client, the other
 * wears the skin whose id the client sends. Nothing is kept here between requests. Ownership, time
 * left and the worn skin come from the wardrobe helpers each time, so a list holds only for the
 * moment it is sent.
 */
import { skillFieldsOf } from '@game/common/data/cannonSkills';
import { VOUCHERS } from '@game/common/data/gear';
import { SkinStatus, SrcType } from '@game/common/data/gearCodes';
import { lotteryOf } from '@game/common/data/lotteryCannons';
import { SHOTS_PER_SECOND } from '@game/common/data/rooms';
import { buildProto, CmdCode, type CannonSkinItem, type Draft } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { World } from '../../core/World';
import { CANNON_STOCK, type Stock } from '../../families/gearStock';
import { bondText, isWorn, owns, secondsOwned, shedExpired, skinWith, wear, wingOfPair } from '../../families/wardrobe';
import { feature, Refusal } from '../../feature';

/**
 * Sent as the remaining time of a skin owned without end, and also of one not owned at all, so
 * only the status tells these two apart.
 */
const FOR_EVER = -1;
const SHOT_MS = 1000 / SHOTS_PER_SECOND;

function describe(world: World, player: Player, stock: Stock): Draft<CannonSkinItem> {
  const { id, name, image: kind, unlockVip, getFromDesc, newTag } = stock;
  const wing = wingOfPair(kind);
  const seconds = secondsOwned(world, player, id);
  const ownership = seconds > 0 ? SkinStatus.OWNED : SkinStatus.LOCKED;
  return {
    skinId: id,
    name,
    show: 1,
    tag: newTag,
    hasBuff: Number(wing !== undefined),
    buffDesc: bondText(wing),
    vip: unlockVip,
    status: isWorn(player, id) ? SkinStatus.WORN : ownership,
    cannonRemainTime: seconds > 0 && seconds < Infinity ? seconds : FOR_EVER,
    srcType: unlockVip ? SrcType.VIP : SrcType.ACT_TYPE,
    srcActivityType: lotteryOf(kind),
    srcTips: getFromDesc,
    cannonSpeedInfos: { speed: SHOT_MS, fastSpeed: SHOT_MS / 2 },
    itemIds: VOUCHERS.filter(({ gearId }) => gearId === id).map(({ propId }) => String(propId)),
    ...skillFieldsOf(kind),
  };
}

/** The list of all skins, and putting one on from it. */
export const cannonSkins = feature('cannonSkins', ({ onPlayer, world }) => {
  onPlayer(CmdCode.CANNON_SKIN_LIST, { reply: buildProto.CannonSkinListResp }, ({ player, reply }) => {
    // Must come before the list is built: describe lets WORN override ownership, so a skin still
    // worn with no seconds left would show as worn, not locked.
    shedExpired(world, player);
    reply({ items: CANNON_STOCK.map(stock => describe(world, player, stock)) });
  });

  onPlayer(
    CmdCode.CANNON_SKIN_USE,
    { request: buildProto.UseCannonSkinReq, reply: buildProto.UseCannonSkinResp },
    ({ player, request: { skinId }, reply }) => {
      // The id comes from the client, so it must name a known skin and an owned one before
      // anything changes.
      if (!skinWith(skinId) || !owns(world, player, skinId)) throw new Refusal('尚未获得该炮台');
      reply(wear(world, player, skinId));
    },
  );
});
