/*
 * Gathers all pictures of the event into one table from picture name to drawing. The shared look,
 * the item icons and the event's own pictures are spread into it in turn, and a later entry would
 * replace an earlier one of the same name. Pages load pictures by these names, so the keys below
 * the folder prefix must match what the pages ask for, such as pagoda, cup or ring.
 */
import { adjust, BACKDROP_SIZE, captioned, icon, lettering, medallion, rect, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { CRICKETS } from '@game/common/data/crickets';
import { props } from '@game/common/props/activity431';
import { packLook } from '../kit/packLook';
import * as cricket from './crickets';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * One set of layers for each cricket in the game data, drawn from its skin name and quality, so a
 * cricket added there gets its pictures without a change here.
 */
const skins = Object.values(CRICKETS).map(({ icon: skin, quality }) => cricket.skinLayers(skin, quality));

/**
 * All four bars share the 40 by 8 shape, so a lit one can take the place of a dark one without
 * anything shifting.
 */
const bar = (fill: string[], edge: string) => rect([40, 8], fill, { corner: 4, stroke: edge, strokeWidth: 1.5 });

/**
 * Item icons are keyed by the ids of the items themselves and so follow them if an id changes. The
 * skin layers are merged into a new object, which leaves the single sets untouched; if two skins
 * gave a layer the same name, the later one would win.
 */
export default {
  ...packLook(look, {
    title: '金秋促织',
    letters: { fill: ['#fffdf0', '#ffe07a', '#ff9a2c'], edge: '#5a1c08' },
    backdrop: draw.garden(BACKDROP_SIZE),
    frame: { top: '#a8643c', bottom: '#5a2c24', rim: '#ffd08a', edge: '#2c100c', ink: '#ffffff' },
    paper: '#fff4dc',
    figure: cricket.general(),
    token: draw.potion(),
  }),
  ...propIcons({
    [props.NET.id]: icon(draw.net()),
    [props.SOUL.id]: icon(draw.soul()),
    [props.POTION.id]: icon(draw.potion()),
    [props.PASS.id]: icon(draw.pass()),
    [props.BLESSING.id]: icon(draw.blessing()),
    Icon_788: medallion(lettering('经验', 30), 80, 'orange'),
  }),
  ...under(`${look}/`, {
    '431Icon': adjust(cricket.general(), { scale: 0.36, shadow: 3 }),
    ...draw.hidingPlaces,
    fallingNet: draw.fallingNet(),
    ring: draw.ring(),
    pagoda: draw.pagoda(),
    cup: draw.cup(),
    levelUp: lettering('升级', 34, { tone: 'gold' }),
    task: medallion('scroll', 92, 'gold'),
    sign: medallion('spiral-calendar', 92, 'blue'),
    book: medallion('notebook-with-decorative-cover', 92, 'purple'),
    shop: medallion(draw.blessing(), 92, 'orange'),
    gift: medallion('wrapped-gift', 92, 'red'),
    rank: medallion('trophy', 92, 'teal'),
    fight0: captioned('祝福', [84, 42], 'gold'),
    fight1: captioned('战斗', [84, 42], 'red'),
    fight2: captioned('回放', [84, 42], 'go'),
    dark: bar(['#7c5c48', '#5a3c30'], '#2c100c'),
    lit: bar(['#fff3a0', '#ffb01a'], '#a85a08'),
    specialDark: bar(['#8c5c74', '#64384c'], '#2c100c'),
    specialLit: bar(['#ffb0a0', '#f0481c'], '#7c140c'),
  }),
  ...under(`${look}/ququ/`, {
    ...cricket.shadowLayers,
    ...Object.assign({}, ...skins),
    feelers: cricket.feelers(),
    jaws: cricket.jaws(),
  }),
};
