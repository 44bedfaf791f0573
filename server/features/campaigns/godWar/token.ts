/*
 * Keeps a level and experience for each player. Other code feeds `gain` and reads `bonusOf`, while
 * the player raises the level himself through an option once he has enough experience. The button,
 * the info page and the push after a raise all go through `stateOf`, so they agree on what is
 * needed.
 */
import { GodWarOpt } from '@game/common/data/godWar';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { colored } from '../../../core/markup';
import { silverMissiles } from '../../../families/goods';
import { type Kit, Refusal } from '../../../feature';
import type { Camps } from './camps';
import { onOption } from './options';

const LEVELS_PER_STAR = 5;
/**
 * Five stars of five levels, so 25. The bonus therefore runs from 2% at level 1 to 50%.
 */
const TOP_LEVEL = 5 * LEVELS_PER_STAR;
const EXP_PER_LEVEL = 300;
/** What each level adds to the score of a catch. */
const BONUS_PER_LEVEL = 0.02;
const ARMS_PER_STAR = 2;

/** Each player's token grows with his catches, and raises what later catches add to the week's score. */
export function raiseTokens(kit: Kit, { campAt }: Camps) {
  const tokenOf = kit.state(() => ({ level: 1, exp: 0 }), { key: 'token' });
  const bonusOf = (player: Player) => tokenOf(player).level * BONUS_PER_LEVEL;

  function stateOf(player: Player) {
    const { level, exp } = tokenOf(player);
    const max = level === TOP_LEVEL;
    return { max, exp, needExp: max ? 0 : level * EXP_PER_LEVEL };
  }

  // A full token takes no more experience. Below that there is no cap, so it may pile up beyond
  // what the next level needs.
  function gain(player: Player, exp: number): void {
    if (!stateOf(player).max) tokenOf(player).exp += exp;
  }

  kit.onSeat(CmdCode.GOD_FIGHT_SHEN_QI, { reply: buildProto.GodFightShenQiButtonResp }, ({ player, reply }) =>
    reply(stateOf(player)),
  );
  kit.onSeat(CmdCode.GOD_FIGHT_INFO_PAGE, { reply: buildProto.GodFightShenQiInfoPageResp }, ({ player, reply }) => {
    const { level } = tokenOf(player);
    const percent = colored('#d2321b', `+${Math.round(100 * bonusOf(player))}%`);
    reply({
      ...stateOf(player),
      level,
      star: Math.floor(level / LEVELS_PER_STAR),
      addInfo: `捕鱼所得神战积分${percent}`,
      tips: `在神战渔场捕鱼积累经验，每${LEVELS_PER_STAR}级点亮一颗星并获得奖励`,
    });
  });
  onOption(kit, GodWarOpt.RAISE_TOKEN, seat => {
    const { player } = seat;
    const { max, exp, needExp } = stateOf(player);
    if (max) throw new Refusal('信物已满级');
    if (exp < needExp) throw new Refusal('信物经验不足');
    const token = tokenOf(player);
    // Only the cost is taken off, and the surplus stays: at level 3 with 1000 experience, 900 go
    // and 100 count towards the next level.
    token.exp -= needExp;
    token.level++;
    const camp = campAt(seat);
    const isStar = token.level % LEVELS_PER_STAR === 0;
    // Stars come at levels 5, 10, 15, 20 and 25. The weapon is that of the camp whose room the
    // player sits in, so without a camp there are no awards.
    const awards = isStar && camp ? [silverMissiles(1), { id: camp.weapon.id, count: ARMS_PER_STAR }] : [];
    player.wallet.give(...awards);
    // The token's entrance in the room learns its state only from this push.
    seat.push(CmdCode.GOD_FIGHT_SHEN_QI, buildProto.GodFightShenQiButtonResp, stateOf(player));
    return { awards };
  });

  kit.cue('feed the god-war token', (player, exp = EXP_PER_LEVEL) => gain(player, exp), 'experience');

  return { stateOf, bonusOf, gain };
}
