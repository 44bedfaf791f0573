/*
 * Gathers the pictures of activity 448 into one table from path to picture. The shared pack look
 * supplies the common parts from a few colours and drawings, and the rest is drawn for the event:
 * season cards, page scenes, card faces, notices and flower throwers. Pages ask for these pictures
 * by path, so a key changed here must change there too.
 */
import {
  adjust,
  BACKDROP_SIZE,
  fromTable,
  glow,
  icon,
  layers,
  lettering,
  medallion,
  ownSheet,
  type Picture,
  rays,
  rect,
  sliced,
  under,
} from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { FIGURES } from '@game/assets/fish/fish/drawings/figures';
import { flowerGoddess } from '@game/assets/fish/fish/drawings/figures/fairies';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { props } from '@game/common/props/activity448';
import { packLook } from '../kit/packLook';
import { meadow, petal, scroll } from '../kit/place';
import * as draw from './drawings';
import { look } from './parts/look';

/** Who throws the flowers, by floor: kinds of the sea's figures. */
const HEROES = { 1: 114, 2: 159, 3: 185, 4: 184, 5: 173 };
/**
 * Takes the first drawing listed for the kind and shrinks it to 0.66. A kind that FIGURES lacks
 * would throw here, while the table is being built.
 */
const hero = (kind: number): Picture => adjust(portrait(FIGURES[kind][0]()), { scale: 0.66 });

const { meihua, taohua, yinghua } = draw.BLOOMS;
/**
 * Lotus and daisy serve only the season cards, so they stay out of BLOOMS, whose entries the
 * garden and meadow scenes take in turn.
 */
const lotus = { petals: 8, fill: ['#ffffff', '#ff9ad0'], edge: '#a83a80' };
const daisy = { petals: 12, fill: ['#fff6b0', '#ffb01a'], edge: '#a85a08' };
/**
 * Keys are paths below the look. The "anim/" names hold the words; the blossoms themselves get a 1
 * at the end, as in anim/meihua1, so the two don't collide.
 */
const NOTICES = {
  upFloor: '更上一层楼',
  'anim/meihua': '梅花绽放',
  'anim/taohua': '桃花绽放',
  'anim/yinghua': '樱花绽放',
};
const notice = (text: string): Picture =>
  lettering(text, 60, { fill: ['#ffffff', '#ffd0e4'], edge: '#8a1c50', shadow: 3 });

/**
 * The plain and the golden plate share this size and corner, so swapping one for the other doesn't
 * shift the cell.
 */
const cell = (fill: string[], stroke: string): Picture => rect(92, fill, { corner: 20, stroke, strokeWidth: 3 });

/**
 * These are spreads into one object, so on an equal key the later entry wins over the pack look.
 */
export default {
  ...packLook(look, {
    title: '花朝游园会',
    letters: { fill: ['#ffffff', '#ffe0ec', '#ff8ab4'], edge: '#8a1c58' },
    backdrop: draw.garden(BACKDROP_SIZE),
    ground: meadow('#88cc58', ['#ff7aa8', '#c88af0', '#ffffff']),
    drift: petal('#ff8fb8'),
    stuff: scroll,
    frame: { top: '#ff98bc', bottom: '#d8487e', rim: '#fff0c8', edge: '#6e1440', ink: '#ffffff' },
    paper: '#fff7f4',
    figure: portrait(flowerGoddess()),
    token: draw.petalCoin(),
  }),
  ...propIcons({
    [props.BOUQUET.id]: icon(adjust(draw.bouquet(), { scale: 0.84 })),
    [props.SEED.id]: icon(adjust(draw.seed(), { scale: 0.88 })),
    [props.SPRING.id]: draw.seasonCard(['#d8ffc8', '#6cc87a'], '#1c6a3c', taohua),
    [props.SUMMER.id]: draw.seasonCard(['#c8f4ff', '#4aa8e8'], '#184a8c', lotus),
    [props.AUTUMN.id]: draw.seasonCard(['#ffe8b0', '#f0943a'], '#8a3c0c', daisy),
    [props.WINTER.id]: draw.seasonCard(['#f0f4ff', '#98a8e8'], '#3c4a8c', meihua),
  }),
  ...under(`${look}/`, {
    '448Icon': adjust(draw.bouquet(), { scale: 1.1, shadow: 3 }),
    exp: medallion(lettering('经验', 30), 80, 'pink'),
    bank: sliced(rect(96, ['#b8ee9a', '#6cc47a'], { corner: 16, stroke: '#3a9a58', strokeWidth: 3 }), 20),
    terrace: draw.terrace(),
    meadow: draw.meadow(),
    curtain: draw.curtain(),
    flower: draw.bouquet(),
    card: draw.cardBack(),
    cardFace: draw.cardFace(),
    heartGlow: layers(glow(280, '#ff7aa8'), rays(260, '#ffe0a0', { opacity: 0.7 })),
    plate: cell(['#ffd8e8', '#f08cb4'], '#a83a6c'),
    liftPlate: cell(['#fff0a0', '#f5a01c'], '#a85a08'),
    liftCell: rect(70, ['#fffbe0', '#ffe27a'], { corner: 14, stroke: '#e89a1c', strokeWidth: 2 }),
  }),
  ...ownSheet('notices', under(`${look}/`, fromTable(NOTICES, notice))),
  ...under(`${look}/anim/`, {
    hxBig: draw.heart(),
    ...fromTable(HEROES, hero),
    ...Object.fromEntries(Object.keys({ meihua, taohua, yinghua }).map(name => [`${name}1`, draw.bloom(name)])),
  }),
};
