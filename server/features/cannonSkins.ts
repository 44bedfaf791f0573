/*
 * Works out which cannon skins a player owns, lists them and lets him put one on. Ownership isn't
 * stored: it follows from level, VIP level, a bought pack or the custom cannon whenever it is
 * asked. The same test feeds combat power, the list and the check before wearing. Only the worn
 * skin is written to the player's record.
 */
import { CANNON_PARTS } from '@game/common/data/cannonParts';
import { CANNON_SKINS, skinIdOf, type CannonSkin } from '@game/common/data/cannons';
import { SHOTS_PER_SECOND } from '@game/common/data/rooms';
import { buildProto, CmdCode, type CannonSkinItem, type Draft } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { Mall } from '../families/Mall';
import type { World } from '../core/World';
import { feature, Refusal } from '../feature';

const Status = { WORN: -1, LOCKED: 0, OWNED: 1 };
/** Where the player is sent for a skin that he lacks. A closed activity shows the skin's tip instead. */
const Source = { VIP: 1, ACTIVITY: 2 };
const FOR_EVER = -1;
/**
 * The milliseconds between two shots: 4 shots a second would give 250.
 */
const SHOT_MS = 1000 / SHOTS_PER_SECOND;

/**
 * Ids are compared as strings. Without a matching part the result is undefined.
 */
const builtBy = ({ record }: Player) => CANNON_PARTS.find(({ id }) => `${id}` === record.customSkins[0])?.cannonID;

/**
 * Any one way is enough. A missing requirement becomes Infinity, so a skin without a level can't
 * be won by level.
 */
const owns = (mall: Mall, player: Player, { kind, level = Infinity, vip = Infinity, pack }: CannonSkin) =>
  player.level >= level ||
  player.record.vip >= vip ||
  (pack !== undefined && mall.bought(player, pack) > 0) ||
  builtBy(player) === kind;

/**
 * A skin for level 10 is worth 50 + 200 = 250, one for VIP 3 is worth 650, and one with neither
 * 50.
 */
const powerOf = ({ level = 0, vip = 0 }: CannonSkin) => 50 + 20 * level + 200 * vip;

/** Puts the skin on and tells the opposite seat. Gives what the wearer is to be told. */
export function wear({ rooms }: World, player: Player, skinId: string) {
  // Ownership isn't checked here, so callers must do it first. A player without a seat or an
  // opposite still gets the skin; the push is simply skipped.
  const worn = { skinId, cannonStage: 1, skins: player.record.customSkins };
  player.record.cannonSkin = skinId;
  const other = rooms.seatOf(player)?.opposite;
  other?.push(CmdCode.GAMESERVER_OTHER_CHANGE_CANNON_SKIN, buildProto.OtherUseCannonSkinResp, worn);
  return worn;
}

function howToGet({ level, vip }: CannonSkin): string {
  // The level is named first, so a skin with both requirements mentions only the level.
  if (level) return `达到${level}级即可获得`;
  return vip ? `达到VIP${vip}即可获得` : '在冰雪天梯活动中组装获得';
}

function describe(skin: CannonSkin, player: Player, mall: Mall): Draft<CannonSkinItem> {
  const skinId = skinIdOf(skin.kind);
  const ownership = owns(mall, player, skin) ? Status.OWNED : Status.LOCKED;
  return {
    skinId,
    name: skin.name,
    show: 1,
    vip: skin.vip,
    status: player.record.cannonSkin === skinId ? Status.WORN : ownership,
    cannonRemainTime: FOR_EVER,
    srcType: skin.vip ? Source.VIP : Source.ACTIVITY,
    srcTips: howToGet(skin),
    cannonSpeedInfos: { speed: SHOT_MS, fastSpeed: SHOT_MS / 2 },
  };
}

/** The skins that a player wins with his level or his VIP level, and putting one on. */
export const cannonSkins = feature('cannonSkins', ({ onPlayer, when, world }) => {
  const { mall } = world;
  when('combatPower', (sources, player) => {
    // Every owned skin adds its power, not just the worn one.
    for (const skin of CANNON_SKINS) if (owns(mall, player, skin)) sources.cannon += powerOf(skin);
  });
  when('equipmentPower', (answer, id) => {
    // Kind 7 is matched as PT07. Other ids leave the answer untouched.
    const skin = CANNON_SKINS.find(({ kind }) => id === `PT${String(kind).padStart(2, '0')}`);
    if (skin) answer.powerValue = powerOf(skin);
  });

  onPlayer(CmdCode.CANNON_SKIN_LIST, { reply: buildProto.CannonSkinListResp }, ({ player, reply }) =>
    reply({ items: CANNON_SKINS.map(skin => describe(skin, player, mall)) }),
  );

  onPlayer(
    CmdCode.CANNON_SKIN_USE,
    { request: buildProto.UseCannonSkinReq, reply: buildProto.UseCannonSkinResp },
    ({ player, request: { skinId }, reply }) => {
      const skin = CANNON_SKINS.find(({ kind }) => skinIdOf(kind) === skinId);
      if (!skin || !owns(mall, player, skin)) throw new Refusal('尚未获得该炮台');
      reply(wear(world, player, skinId));
    },
  );
});
