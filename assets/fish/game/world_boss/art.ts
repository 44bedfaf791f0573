/*
 * Gathers the pictures of the world boss fight into one record. The panels, letters and chests go
 * through fightArt, which the boss fight shares, while the weather is drawn on a sheet of its own
 * under res.
 */
import { lettering, ownSheet, rect, sliced, type Tone, under } from '@game/assets/art';
import { portrait as headOf } from '@game/assets/fish/club/drawings';
import { seaGod } from '@game/assets/fish/fish/drawings/figures/champions';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { fightArt } from '../boss/fightArt';
import { breakers, chest, iceberg, lightning, maelstrom, snowflake, thundercloud } from './drawings';

const STORM: Tone = { top: '#5a4ac8', bottom: '#1a1c66', rim: '#8ff0ff', edge: '#0a0a30', ink: '#ffffff' };
/**
 * The edge is borrowed from STORM, so these letters stay outlined like the frame.
 */
const FOAM = { fill: ['#ffffff', '#9af0ff', '#3a9cf0'], edge: STORM.edge };
const SPARK = { fill: ['#fffbe0', '#ffe53a', '#ff9d1c'], edge: '#2a1060' };

/**
 * The chests are named by index, with Open added for the opened one, because StepRewards puts its
 * frame names together that way. The gleam is sliced at 10, the same as its corner radius, so the
 * ends stay round when it is stretched to the bar's 200.
 */
export default {
  ...fightArt(
    'fish/game/world_boss',
    {
      title: '世界BOSS',
      letters: FOAM,
      frame: STORM,
      paper: '#0e1238',
      figure: portrait(seaGod()),
      token: headOf(seaGod(), 96),
    },
    {
      head: headOf(seaGod(), 84),
      // White, to take each layer's colour.
      layer: rect([420, 26], ['#ffffff', '#f0f0f0 0.45', '#a8a8b0'], { corner: 12 }),
      gleam: sliced(rect([40, 22], '#fff6c0', { corner: 10 }), 10),
      chest0: chest('#2a8ae0', false),
      chest0Open: chest('#2a8ae0', true),
      chest1: chest('#a040e0', false),
      chest1Open: chest('#a040e0', true),
      crit: lettering('暴击', 34, SPARK),
      fury: lettering('狂暴', 34, { fill: ['#ffe0d0', '#ff4a3c'], edge: '#4a0a0c' }),
      wz_jg: lettering('雷云之力 禁止开炮', 30, SPARK),
      wz_bf: lettering('冰雪风暴 射速降低', 30, FOAM),
    },
  ),
  ...under(
    'fish/game/world_boss/res/',
    ownSheet('weather', {
      cloud: thundercloud(),
      lightning: lightning(),
      iceberg: iceberg(),
      snowflake: snowflake(),
      maelstrom: maelstrom(),
      breakers: breakers(),
    }),
  ),
};
