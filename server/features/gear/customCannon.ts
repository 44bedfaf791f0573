/*
 * Keeps two records for each player: the list of activated part ids, and customSkins, the ids of
 * the latest build. statusOf merges them into one status, on which the page, the purchase check,
 * activation and building all rely. A prop adds a part to the first record, and a build overwrites
 * the second and grants the barrel's skin.
 */
import { CANNON_PARTS, PART_KINDS, PartStatus } from '@game/common/data/cannonParts';
import { skinIdOf } from '@game/common/data/cannons';
import { USE_OPERATION } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { useReply } from '../../families/propUse';
import { grant, putOn } from '../../families/wardrobe';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

/**
 * A part's prop activates the part for good. Four active parts make a cannon, which is put on at once. Each barrel
 * makes another cannon, and the player keeps them all.
 */
export const customCannon = feature('customCannon', ({ onPlayer, when, state, scenario, cue, world }) => {
  const workshopOf = state(() => ({ owned: [] as number[] }));

  function statusOf(player: Player, id: number): number {
    // Checked first, since a part in the latest build is usually in the owned list too and would
    // otherwise show as OWNED.
    if (player.record.customSkins.includes(`${id}`)) return PartStatus.BUILT;
    return workshopOf(player).owned.includes(id) ? PartStatus.OWNED : PartStatus.LACKING;
  }

  when('oneMore', (answer, player, propId) => {
    const part = CANNON_PARTS.find(it => it.propId === propId);
    if (!part) return;
    const isActive = statusOf(player, part.id) !== PartStatus.LACKING;
    // A prop still unused in the wallet blocks another just as an active part does, because a part
    // needs only one.
    if (isActive || player.wallet.count(propId) > 0) answer.obstacle = Refusal.OWNED;
  });

  for (const { id, propId } of CANNON_PARTS)
    onPlayer(
      CmdCode.LOGIN_PACK_ITEM_OPT,
      {
        request: buildProto.LoginServerPackageReq,
        reply: buildProto.LoginServerPackageResp,
        only: ({ itemid, operation }) => itemid === propId && operation === USE_OPERATION,
      },
      ({ player, reply }) => {
        // Refuses before the wallet is touched, so a spare prop isn't used up on an active part.
        if (statusOf(player, id) !== PartStatus.LACKING) throw new Refusal('该部件已激活');
        player.wallet.take({ id: propId, count: 1 });
        workshopOf(player).owned.push(id);
        reply(useReply(player, propId));
      },
    );

  onPlayer(CmdCode.CANNON_CUSTOM_PAGE, { reply: buildProto.CannonCustomPageRes }, ({ player, reply }) =>
    reply({ items: CANNON_PARTS.map(({ id, kind }) => ({ id, type: kind, status: statusOf(player, id) })) }),
  );

  onPlayer(CmdCode.CANNON_CUSTOM_BUILD, { request: buildProto.CannonCustomBuildReq }, ({ player, request, reply }) => {
    // Part ids count from 1, so id 4 is the entry at index 3. An id out of range gives undefined,
    // whose missing kind makes the comparison below fail.
    const parts = request.ids.map(id => CANNON_PARTS[id - 1]);
    // Compares the kinds in order, which also refuses too few, too many or doubled parts. After
    // it, each part is known to exist.
    if (parts.map(part => part?.kind).join() !== PART_KINDS.join()) throw new Refusal(Refusal.INVALID);
    if (parts.some(({ id }) => statusOf(player, id) === PartStatus.LACKING)) throw new Refusal('尚有部件未激活');
    const skinId = skinIdOf(parts[0].cannonID);
    player.record.customSkins = request.ids.map(String);
    grant(world, player, skinId);
    reply();
    putOn(world, player, skinId);
  });

  scenario('customCannon', {
    ...VETERAN,
    about: 'The parts of two cannons are active: the shop’s last tab builds one',
    // Replaces the whole list of owned parts instead of adding to it, as the cue below does.
    arrange: player => (workshopOf(player).owned = CANNON_PARTS.filter(part => part.cannonID < 44).map(({ id }) => id)),
  });
  cue('activate every cannon part', player => (workshopOf(player).owned = CANNON_PARTS.map(({ id }) => id)));
});
