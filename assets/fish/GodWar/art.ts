import {
  adjust,
  type Art,
  canvas,
  emoji,
  eventLook,
  framed,
  layers,
  lettering,
  oneByOne,
  ownSheet,
  type Picture,
  rect,
  type Size,
  sliced,
  star,
  type Tone,
  under,
} from '@game/assets/art';
import { propIcons, shiny } from '@game/assets/art/props/looks';
import { odin, zeus } from '@game/assets/fish/fish/drawings/figures/gods';
import { sized } from '@game/assets/fish/fish/drawings/pen';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { props } from '@game/common/props/godWar';
import * as draw from './drawings';
import { ART, ODIN, ZEUS } from './parts/look';

const OAK: Tone = { top: '#a8481e', bottom: '#521a10', rim: '#ffcf6a', edge: '#2e0c06', ink: '#ffffff' };
const SKY: Tone = { top: '#3a7fe0', bottom: '#1a3a98', rim: '#ffe68a', edge: '#0a1c5a', ink: '#ffffff' };

const POSTER: Size = [188, 344];
const STAGE: Size = [344, 250];
const ANNALS: Size = [734, 456];
const TILE: Size = [214, 167];
/** Its middle gives way where the hall has little room for it. */
const TILE_INSETS = [30, 44, 30, 58] as const;

/** A window into the camp's hall, with that on its wall. */
function skin(size: Size, isOdins: boolean, ...sign: Picture[]): Picture {
  const tone = isOdins ? OAK : SKY;
  const shade = rect(size, ['#00000000 0.4', `${tone.edge}cc`]);
  return framed(canvas(size, draw.doorway(size, isOdins), shade, ...sign), tone);
}

/** What the pages of a camp lie on: a stage for each arm, and the wall where its fights are told. */
const grounds = (isOdins: boolean): Art => ({
  stage: skin(STAGE, isOdins),
  annals: skin(ANNALS, isOdins),
});

const row = ({ top, bottom, rim }: Tone) =>
  sliced(rect(60, [top, bottom], { corner: 14, stroke: rim, strokeWidth: 2 }), 18);

/** Lies over the edge of a picture that a mask has cut out. */
const rim = (tone: Tone) => sliced(rect(90, 'none', { corner: 30, stroke: tone.rim, strokeWidth: 5 }), 40);

/** An arm's picture and the lettering of its name. */
const armed = (file: string, name: string, picture: Picture, fill: string[], edge: string): Art => ({
  [file]: picture,
  [`name_${file}`]: lettering(name, 34, { fill, edge }),
});

const FIRE = ['#fffbe0', '#ffd23c', '#f7901c'];
const ICE = ['#ffffff', '#a8ecff', '#3aa8f0'];

export default {
  ...eventLook(ODIN.look, {
    title: '诸神之战',
    letters: { fill: FIRE, edge: '#5a1408' },
    backdrop: draw.valhalla(),
    frame: OAK,
    paper: '#fff0d4',
    figure: portrait(odin()),
    token: draw.emblem(true),
  }),
  ...eventLook(ZEUS.look, {
    title: '诸神之战',
    letters: { fill: ICE, edge: '#0a1c5a' },
    backdrop: draw.olympus(),
    frame: SKY,
    paper: '#eaf4ff',
    figure: portrait(zeus()),
    token: draw.emblem(false),
  }),
  ...under(`${ODIN.look}/`, { row: row(OAK), rim: rim(OAK), ...grounds(true) }),
  ...under(`${ZEUS.look}/`, { row: row(SKY), rim: rim(SKY), ...grounds(false) }),
  ...under(`${ART}/`, {
    impact: draw.impact(),
    litStar: star(46, ['#fff3a0', '#ffb01c'], { stroke: '#a85a08', strokeWidth: 2.5 }),
    star: star(46, '#00000022', { stroke: '#00000044', strokeWidth: 2.5 }),
    // The room shows these without the views.
    ...ownSheet('room', {
      ad: draw.emblem(true),
      zs: draw.emblem(false),
      token: draw.token(),
      trial: layers(emoji('scroll', 96, { shadow: 2 }), emoji('crossed-swords', 52, { at: [16, -16], shadow: 2 })),
    }),
  }),
  ...under('fish/GodWar/image/', {
    ...armed('yhzq', '永恒之枪', draw.arms('spear'), FIRE, '#5a1408'),
    ...armed('hbzx', '寒冰之匣', draw.arms('casket'), FIRE, '#5a1408'),
    ...armed('swqz', '神王权杖', draw.arms('sceptre'), ICE, '#0a1c5a'),
    ...armed('zszd', '宙斯之盾', draw.arms('aegis'), ICE, '#0a1c5a'),
    lord: draw.office('神主', '#e0401c', 3),
    king: draw.office('神王', '#2f6ae0', 3),
    zhushen: draw.office('主神', '#9a3ae0', 2),
    shangshen: draw.office('上神', '#1c8ad0', 1),
    cishen: draw.office('次神', '#2aa86a', 1),
    xiaoshen: draw.office('小神', '#a87a4a', 0),
  }),
  // The hall shows the camp of the day, on a tile or on a poster.
  ...under('fish/GodWar/skin/texture/', {
    ...ownSheet('odinTile', { min_bg2: sliced(skin(TILE, true), TILE_INSETS), ad: sized(portrait(odin()), 190) }),
    ...ownSheet('zeusTile', { min_bg1: sliced(skin(TILE, false), TILE_INSETS), zs: sized(portrait(zeus()), 190) }),
    ...oneByOne({ bg1: skin(POSTER, false), bg2: skin(POSTER, true) }),
  }),
  ...propIcons({
    [props.YHZQ.id]: shiny(adjust(draw.arms('spear'), { scale: 0.58 })),
    [props.HBZY.id]: shiny(adjust(draw.arms('casket'), { scale: 0.58 })),
    [props.SWQZ.id]: shiny(adjust(draw.arms('sceptre'), { scale: 0.58 })),
    [props.ZSZD.id]: shiny(adjust(draw.arms('aegis'), { scale: 0.58 })),
  }),
};
