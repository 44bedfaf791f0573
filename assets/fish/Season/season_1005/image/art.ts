/*
 * Gathers the event's pictures into one record from path to picture. Pictures for camps, lords and
 * provinces are generated from the camp list and the city configuration, then put under the `look`
 * folder beside the single drawings. The map page asks for them by the same paths, so a key
 * renamed here must be renamed there as well.
 */
import {
  adjust,
  BACKDROP_SIZE,
  captioned,
  eventLook,
  icon,
  layers,
  lettering,
  plate,
  toneFrom,
  under,
} from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { Season5CityConfig, Season5PreConfig } from '@game/client/handle/Season/season_5_pre/Season5PreData';
import { props } from '@game/common/props/provinceWar';
import { heroFigure } from '../../heroes/heroCard';
import { CAMP_COLORS, CAMP_NAMES, type CampName, look } from '../parts/look';
import * as draw from './drawings';

const letters = { fill: ['#fffbe0', '#ffd23c', '#f7901c'], edge: '#5a1410' };
/**
 * A camp's place in CAMP_NAMES serves as its number in the configuration, so the order of that
 * list matters.
 */
const signOf = (camp: CampName) => Season5PreConfig.getShowNameByCamp(CAMP_NAMES.indexOf(camp)).zh;
/**
 * Camps missing here, such as `han`, get no name plate or shield.
 */
const LORDS = { wei: 'caocao', shu: 'liubei', wu: 'sunquan' } as const;

/**
 * Each camp yields two keys: `wei` for its flag and `wei1` for the hanging behind its name.
 */
const perCamp = Object.fromEntries(
  CAMP_NAMES.flatMap(camp => [
    [camp, draw.flag(CAMP_COLORS[camp], signOf(camp))],
    [`${camp}1`, draw.hanging(CAMP_COLORS[camp])],
  ]),
);

const perLord = Object.fromEntries(
  (Object.keys(LORDS) as (keyof typeof LORDS)[]).flatMap(camp => {
    // One lord serves both the plain and the chosen shield, so he doesn't shift when the choice
    // changes.
    const lord = adjust(heroFigure(LORDS[camp]), { scale: 0.94, at: [0, 8] });
    const [color, sign] = [CAMP_COLORS[camp], signOf(camp)];
    return [
      [`name_${camp}`, captioned(signOf(camp), [48, 44], toneFrom(color))],
      [`shield_${camp}`, layers(draw.shield(color, sign, false), lord)],
      [`shield_${camp}_chosen`, layers(draw.shield(color, sign, true), lord)],
    ];
  }),
);

/**
 * Each city yields two pictures: `map/` with its icon path is the white land to be tinted, and the
 * bare icon path is its name in lettering.
 */
const lands = Object.fromEntries(
  [...Season5CityConfig].flatMap(([id, { cityName, iconPath }]) => [
    [`map/${iconPath}`, draw.land(id)],
    [iconPath, lettering(cityName, 46, { ...letters, outline: '#ffffff', shadow: 3 })],
  ]),
);

export default {
  ...eventLook(look, {
    title: '九州风云',
    letters,
    backdrop: draw.battlefield(BACKDROP_SIZE),
    frame: { top: '#c25a3c', bottom: '#6a2018', rim: '#ffd68a', edge: '#320c0a', ink: '#ffffff' },
    paper: '#fbeed2',
    figure: heroFigure('zhaoyun'),
    token: draw.tigerTally(),
  }),
  ...propIcons({ [props.TROOPS.id]: icon(draw.arms()), [props.ORDER.id]: icon(draw.tigerTally()) }),
  ...under(`${look}/`, {
    ...perCamp,
    ...perLord,
    ...lands,
    silk: draw.silkMap(),
    relief: draw.relief(),
    keep: draw.keep(),
    swords: draw.crossedSwords(),
    shield: draw.wallShield(),
    own: plate(
      [64, 28],
      { top: '#fff3c0', bottom: '#ffc85a', rim: '#fff', edge: '#8a4504', ink: '#6f2911' },
      { corner: 12, foot: 0, rim: 2 },
    ),
    attackable: plate(
      [76, 28],
      { top: '#e4ffc8', bottom: '#9be05a', rim: '#fff', edge: '#1c5a0e', ink: '#0f4907' },
      { corner: 12, foot: 0, rim: 2 },
    ),
    pointer: draw.pointer(),
  }),
};
