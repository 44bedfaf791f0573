/*
 * Maps each prefab path of the rare fish, their tips, their gear and the monkey's skill to the
 * function that builds it. The rare kinds and the hero tips are keyed by kind number, the rest by
 * the name of an exported piece, which `piecesOf` looks up in its module and calls. The part
 * modules are imported inside functions, so loading this table does not load them.
 */
import { prefabSeries } from '@game/assets/prefabSeries';
import { _godWarBossTipsFish, _seasonBossTipsFish } from '@game/client/handle/Game/fishKinds/tips/tipKinds';
import { prefabPathOf } from '@game/common/fish/prefabs';
import { RARE_KINDS } from '@game/common/fish/rarities';
import { type Element, normalizePath } from '@game/engine';

/** The pieces of one module, each at its path. */
const piecesOf = <Name extends string>(
  load: () => Promise<Record<NoInfer<Name>, () => Element>>,
  paths: Record<Name, string>,
) =>
  prefabSeries(
    Object.keys(paths) as Name[],
    name => paths[name],
    async name => (await load())[name](),
  );

/**
 * The closing slash matters, since the names are appended to it directly.
 */
const MONKEY = 'fish/fishSkillTips/fish115_skill/prefabs/';
/**
 * Shared by the hero tips and the fixed ones, since both come from the same module.
 */
const tips = () => import('./parts/tips');

/**
 * All series are spread into one object, so a key that occurred twice would keep only its later
 * entry. A hero tip's path depends on its set: a kind in `_seasonBossTipsFish` goes under
 * `season`, any other under `godwar`, and the number is both folder and file name. The keys passed
 * to `piecesOf` must be exports of the module, which the type of `load` checks.
 */
export default {
  ...prefabSeries(
    [...RARE_KINDS],
    kind => normalizePath(prefabPathOf(kind)),
    async kind => (await import('./parts/RareFigure')).RareFigure({ kind }),
  ),
  ...prefabSeries(
    [..._seasonBossTipsFish, ..._godWarBossTipsFish],
    kind => `fish/fishTips/${_seasonBossTipsFish.has(kind) ? 'season' : 'godwar'}/${kind}/${kind}`,
    async kind => (await tips()).HeroTip({ kind }),
  ),
  ...piecesOf(tips, {
    Warning: 'UI1/boss_lx_small/boss_lx_small',
    GoddessTip: 'UI1/change_appear/change',
    BonusTip: 'fish/game/bonusFishTips/bonusWaringTips',
    BigTip: 'fish/fishTips/bigTips/boss_lx',
    SimpleTip: 'fish/fishTips/newSimplyTips/simplyWarningTips',
    LanternTip: 'fish/activity/412/ssyxEnterRoomTips',
    NeZhaTimes: 'fish/game/fishTips/nezhaTips',
    NianTimes: 'fish/game/nianshouTips/nianshouTips',
    KillTip: 'fish/game/fishTips/fishBossDieTipsView',
  }),
  ...piecesOf(() => import('./parts/gear'), {
    FishTalk: 'fish/fishTalk/fishTalk',
    BossTalk: 'fish/skill/boxNode',
    BloodBar: 'fish/skill/bigBossHp',
    Marker: 'fish/skill/circle',
    BossExplosion: 'fish/skill/bossExplosion',
    Sight: 'fish/game/world_boss/miaozhun/miaozhun',
    Blessing: 'fish/netpl/new/fish_97/b5_1',
    Fire: 'fish/fish/fish202/fire',
    BlackHole: 'fish/heidong/heidong2',
  }),
  ...piecesOf(() => import('./parts/monkeyShow'), {
    SkillTitle: `${MONKEY}skill_dzsf_wz`,
    Cloak: `${MONKEY}cloak`,
    Spell: `${MONKEY}stop`,
    Monkey: `${MONKEY}smallMonkey`,
    Combo: `${MONKEY}monkey_lianji`,
    Flyer: `${MONKEY}num_move`,
    Wheel: `${MONKEY}monkey_zhuanpan`,
  }),
};
