/*
 * Raises the stars of cannons that can have them, and sells daily packs of the materials. The page
 * and the attempt both look up the step by the current star and add the same hook bonus to its
 * chance, so the chance shown is the one rolled. An attempt checks ownership, the last step and
 * materials before it rolls, pays and sets the star. Cues can fix the outcome of a player's next
 * attempt through a shared map.
 */
import { CANNON_SKINS, skinIdOf } from '@game/common/data/cannons';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { colored } from '../../core/markup';
import { diamonds } from '../../families/goods';
import { cores, dust, STAR_STEPS, starCosts, stones } from '../../families/stars';
import {
  MOST_STARS,
  mostStarsOf,
  owns,
  putOn,
  setStar,
  skinWith,
  stageAt,
  stageOf,
  starOf,
  starPower,
} from '../../families/wardrobe';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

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

const STARRED = CANNON_SKINS.map(({ kind }) => skinIdOf(kind)).filter(id => mostStarsOf(id) > 0);

function bonusText(id: string, star: number): string {
  // The stage is capped by how many the skin has, and by 1 if it names none: where the star would
  // give stage 3, a skin with two stages shows 2.
  const stage = Math.min(stageAt(star), skinWith(id)?.stages ?? 1);
  return `战力 ${colored('#ffe680', `+${starPower(star)}`)}\n外观与技能 ${colored('#ffe680', `${stage}阶`)}`;
}

/** Raising a cannon's stars, which at some stars raises its stage. */
export const cannonStars = feature('cannonStars', ({ onPlayer, when, offer, scenario, cue, world }) => {
  const fated = new WeakMap<Player, boolean>();

  function bonusOf(player: Player): number {
    // Listeners add to this object in place, and it is read right after the emit, so they must do
    // so synchronously. Without a listener the bonus is 0.
    const odds = { addup: 0 };
    world.hooks.emit('starChance', odds, player);
    return odds.addup;
  }

  when('oneMore', (answer, player, propId) => {
    const isMaterial = [stones, dust, cores].some(material => material(1).id === propId);
    const own = STARRED.filter(id => owns(world, player, id));
    // One owned cannon below MOST_STARS is enough to leave the materials open.
    if (isMaterial && own.every(id => starOf(player, id) === MOST_STARS)) answer.obstacle = '您的炮台均已满星';
  });

  const page = { request: buildProto.CannonWingIdReq, reply: buildProto.CannonWingUpgradePageResp };
  onPlayer(CmdCode.CANNON_WING_UPGRADE_PAGE, page, ({ player, request, reply }) => {
    // Takes the requested cannon, else the worn one, else the first that can have stars. Ownership
    // is not required here, and unlock tells the client about it.
    const id = [request.id, player.record.cannonSkin].find(it => STARRED.includes(it)) ?? STARRED[0];
    const star = starOf(player, id);
    // The index is the current star, so a cannon without stars uses the first entry. Past the last
    // entry the step is undefined, which leaves out the chance and the next bonus.
    const step = STAR_STEPS.at(star);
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
      costInfo: starCosts(player, star),
      currentAddDesc: bonusText(id, star),
      nextAddDesc: step && bonusText(id, star + 1),
    });
  });

  const attempt = { request: buildProto.CannonWingIdReq, reply: buildProto.CannonWingUpgradeResp };
  onPlayer(CmdCode.CANNON_WING_UPGRADE, attempt, ({ player, request: { id }, reply }) => {
    if (!STARRED.includes(id) || !owns(world, player, id)) throw new Refusal('尚未获得该炮台');
    const [star, stage] = [starOf(player, id), stageOf(player, id)];
    const step = STAR_STEPS.at(star);
    if (!step) throw new Refusal('已满级');
    // All costs must be at hand although a failure takes only the first, or a success could not be
    // paid.
    if (step.costs.some(cost => player.wallet.count(cost.id) < cost.count)) throw new Refusal('材料不足');

    // A cue may have stored false, which ?? keeps as a forced failure where || would roll the
    // dice. The entry is then deleted, so it counts for one attempt.
    const success = fated.get(player) ?? world.dice.chance(step.chance + bonusOf(player));
    fated.delete(player);
    player.wallet.take(...(success ? step.costs : step.costs.slice(0, 1)));
    if (success) setStar(player, id, star + 1);
    const currentStage = stageOf(player, id);
    reply({ id, success, currentStage });
    world.hooks.emit('powerChanged', player);
    // The worn cannon is put on again only if its stage rose, as when the scenario's PT07 goes
    // from 2 stars to 3.
    if (currentStage > stage && player.record.cannonSkin === id) putOn(world, player, id);
  });

  offer(...PACKS.map(({ times, ...pack }) => ({ ...pack, limit: { times, per: 'day' as const } })));
  onPlayer(
    CmdCode.CANNON_WING_UPGRADE_LIBAO_PAGE,
    { reply: buildProto.CannonWingUpgradeLibaoPageResp },
    ({ player, reply }) =>
      reply({ libaoInfo: PACKS.map(({ cid }) => ({ id: cid, remain: world.mall.left(player, cid) })) }),
  );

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
