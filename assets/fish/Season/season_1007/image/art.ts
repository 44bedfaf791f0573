/*
 * Maps sprite names to the pictures drawn for this season. Item icons, the macaque's parts, one
 * shared sheet and the larger single pictures are spread into one object. Panels ask for the
 * results by path, so a key changed here must be changed there too.
 */
import {
  adjust,
  BACKDROP_SIZE,
  emblem,
  emoji,
  icon,
  lettering,
  numbered,
  oneByOne,
  ownSheet,
  under,
} from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { puppetArt } from '@game/assets/fish/fish/species/puppetArt';
import { Season1007SkillConfig } from '@game/client/handle/Season/season_1007/Season1007Data';
import { props } from '@game/common/props/skyClimb';
import { MACAQUE } from '../parts/fighters';
import { res } from '../parts/look';
import * as draw from './drawings';

/**
 * Skill names reuse this style with the outline switched off.
 */
const gold = { fill: ['#fffbe0', '#ffd23c', '#f7901c'], edge: '#5a2a10', outline: '#ffffff', shadow: 3 };
const pale = { fill: ['#ffffff', '#c8d4e8', '#8a9ab8'], edge: '#2a3450', outline: '#ffffff', shadow: 3 };
/** The packs that unlock the pass. */
const PASSES = ['sports-medal', 'crown', 'gem-stone'];

/**
 * Drawn once, so that its length can also set how many numbered icons there are.
 */
const icons = draw.skillIcons();
/**
 * The order of the config decides the number: its first skill becomes "skillname_1".
 */
const names = [...Season1007SkillConfig.values()].map(({ skillName }) => skillName);

/**
 * Icons count from one, hence the index - 1, while passes and choices count from zero. PASSES must
 * keep the order of the pack titles in the pass gift panel, which loads "pass0" to "pass2".
 */
export default {
  ...propIcons({
    [props.CHALLENGE.id]: icon(draw.order()),
    [props.PILL.id]: icon(draw.pill()),
    [props.SANDAL.id]: icon(draw.sandal()),
  }),
  ...puppetArt(MACAQUE, draw.macaque, 'banana'),
  ...ownSheet(
    'skyClimb',
    under(`${res}/`, {
      ...under(
        'icon',
        numbered(1, icons.length, index => icons[index - 1]),
      ),
      ...under(
        'skillname_',
        numbered(1, names.length, index => lettering(names[index - 1], 26, { ...gold, outline: 'none' })),
      ),
      club: draw.club(),
      thunderbolt: draw.thunderbolt(),
      win: lettering('闯关成功', 96, gold),
      lose: lettering('挑战失败', 96, pale),
    }),
  ),
  ...oneByOne(Object.fromEntries(draw.taskGivers().map((giver, list) => [`${res}/choice${list}`, giver]))),
  ...under(`${res}/`, {
    heaven: draw.heaven(BACKDROP_SIZE),
    entrance: adjust(draw.gatePicture(), { scale: 0.34 }),
    road: emoji('national-park', 92, { shadow: true }),
    tasks: emoji('clipboard', 92, { shadow: true }),
    gift: emoji('wrapped-gift', 92, { shadow: true }),
    exchange: emoji('shopping-bags', 92, { shadow: true }),
    rank: emoji('trophy', 92, { shadow: true }),
    step: emblem('play-button', 30, { tone: 'gold' }),
    ...under(
      'pass',
      numbered(0, PASSES.length - 1, index => emoji(PASSES[index], 92, { shadow: true })),
    ),
  }),
};
