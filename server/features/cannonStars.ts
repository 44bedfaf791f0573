/*
 * Raises a cannon's stars one at a time, by chance and for materials. A cannon's star count is the
 * index into STEPS, so one table gives the odds and costs for the page and the attempt, and
 * running off its end means the cannon is at its highest star. A raise may also lift the stage,
 * and then a worn cannon is put on anew to show it. Daily packs sell the materials, and the cues
 * can fix the next outcome.
 */
import { CANNON_SKINS, skinIdOf } from '@game/common/data/cannons';
import { amountOf, type Award, PropId } from '@game/common/data/props';
import { props } from '@game/common/props/gear';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import { colored } from '../core/markup';
import { MOST_STARS, owns, setStar, stageAt, stageOf, starOf, starPower, tellWearer, wear } from '../families/wardrobe';
import { feature, Refusal } from '../feature';
import { VETERAN } from '../scenarios/Scenario';

/**
 * Each name becomes a function from a count to an award. Names and ids pair up by position, so
 * both lists must keep the same order.
 */
const [stones, dust, cores, diamonds] = [
  props.STAR_STONE.id,
  props.STARDUST.id,
  props.STAR_CORE.id,
  PropId.DIAMOND,
].map(amountOf);

/** From each star to the next. A failure costs the first material only. */
const STEPS: readonly { chance: number; costs: Award[] }[] = [
  { chance: 0.9, costs: [stones(10)] },
  { chance: 0.75, costs: [stones(20), dust(2)] },
  { chance: 0.58, costs: [stones(30), dust(5), diamonds(20)] },
  { chance: 0.45, costs: [stones(40), dust(8), cores(1)] },
  { chance: 0.29, costs: [stones(60), dust(12), cores(3), diamonds(50)] },
];

const PACKS = [
  { cid: 'DJ_12601', name: '初级升星礼包', price: 60, times: 5, awards: [stones(30), dust(2)] },
  { cid: 'DJ_12602', name: '中级升星礼包', price: 300, times: 3, awards: [stones(120), dust(12), cores(1)] },
  {
    cid: 'DJ_12603',
    name: '高级升星礼包',
    price: 680,
    times: 2,
    awards: [stones(280), dust(28), cores(4), diamonds(80)],
  },
];

/**
 * Only skins with stages can be starred. The first one is the page's fallback.
 */
const STARRED = CANNON_SKINS.filter(({ stages }) => stages).map(({ kind }) => skinIdOf(kind));

const bonusText = (star: number) =>
  `战力 ${colored('#ffe680', `+${starPower(star)}`)}\n外观与技能 ${colored('#ffe680', `${stageAt(star)}阶`)}`;

/** Raising a cannon's stars, which at some stars raises its stage. */
export const cannonStars = feature('cannonStars', ({ onPlayer, offer, scenario, cue, world }) => {
  // Outcomes fixed by the cues, for one attempt each. They are held weakly and in memory only.
  const fated = new WeakMap<Player, boolean>();

  function bonusOf(player: Player): number {
    const odds = { addup: 0 };
    // Listeners add their share to the object, and must do so during the emit, because the sum is
    // read right after it.
    world.hooks.emit('starChance', odds, player);
    return odds.addup;
  }

  const page = { request: buildProto.CannonWingIdReq, reply: buildProto.CannonWingUpgradePageResp };
  onPlayer(CmdCode.CANNON_WING_UPGRADE_PAGE, page, ({ player, request, reply }) => {
    // Takes the first that can be starred: the requested skin, the worn one, then the first of the
    // list.
    const id = [request.id, player.record.cannonSkin].find(it => STARRED.includes(it)) ?? STARRED[0];
    const star = starOf(player, id);
    // At the top star there is no step, so the chance, the costs and the next bonus are left
    // undefined.
    const step = STEPS.at(star);
    reply({
      id,
      star,
      totalStar: MOST_STARS,
      prop: step?.chance,
      addup: bonusOf(player),
      pts: STARRED.map(it => ({
        id: it,
        stage: stageOf(player, it),
        star: starOf(player, it),
        unlock: owns(world, player, it),
      })),
      costInfo: step?.costs.map(cost => ({ ...cost, myCount: player.wallet.count(cost.id) })),
      currentAddDesc: bonusText(star),
      nextAddDesc: step && bonusText(star + 1),
    });
  });

  const attempt = { request: buildProto.CannonWingIdReq, reply: buildProto.CannonWingUpgradeResp };
  onPlayer(CmdCode.CANNON_WING_UPGRADE, attempt, ({ player, request: { id }, reply }) => {
    if (!STARRED.includes(id) || !owns(world, player, id)) throw new Refusal('尚未获得该炮台');
    // The old stage must be read before setStar, or the comparison below would never see a rise.
    const [star, stage] = [starOf(player, id), stageOf(player, id)];
    const step = STEPS.at(star);
    if (!step) throw new Refusal('已满级');
    // All materials must be at hand, even though a failure takes only the first. From star 3 that
    // means 40 stones, 8 dust and a core, of which a failure costs the 40 stones.
    if (step.costs.some(cost => player.wallet.count(cost.id) < cost.count)) throw new Refusal('材料不足');

    // A fixed false must count, hence ?? and not ||. Otherwise the bonus is added to the chance:
    // 0.58 and 0.05 make 0.63. The fate is deleted only after the checks, so a refused attempt
    // doesn't use it up.
    const success = fated.get(player) ?? world.dice.chance(step.chance + bonusOf(player));
    fated.delete(player);
    player.wallet.take(...(success ? step.costs : step.costs.slice(0, 1)));
    if (success) setStar(player, id, star + 1);
    const currentStage = stageOf(player, id);
    reply({ id, success, currentStage });
    // Sent after a failure too, not only when a star was won.
    world.hooks.emit('powerChanged', player);
    if (currentStage > stage && player.record.cannonSkin === id) tellWearer(world, player, wear(world, player, id));
  });

  // Turns times into a daily purchase limit and passes on the other fields unchanged.
  offer(...PACKS.map(({ times, ...pack }) => ({ ...pack, limit: { times, per: 'day' as const } })));
  onPlayer(
    CmdCode.CANNON_WING_UPGRADE_LIBAO_PAGE,
    { reply: buildProto.CannonWingUpgradeLibaoPageResp },
    ({ player, reply }) =>
      reply({ libaoInfo: PACKS.map(({ cid }) => ({ id: cid, remain: world.mall.left(player, cid) })) }),
  );

  // From star 2, the three remaining steps cost 130 stones, 25 dust, 4 cores and 70 diamonds if
  // none fails. The surplus of stones pays for failures.
  scenario('cannonStars', {
    ...VETERAN,
    about: 'A dragon cannon one star short of its second stage, and materials for all its stars',
    skin: 'PT07',
    props: [stones(600), dust(40), cores(5), diamonds(200)],
    arrange: player => setStar(player, 'PT07', 2),
  });
  cue('let the next star succeed', player => void fated.set(player, true));
  cue('let the next star fail', player => void fated.set(player, false));
});
