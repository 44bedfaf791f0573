/*
 * Gathers the pictures of the march under the paths by which the views ask for them: the event's
 * look, two props, the map with its horse and boat, camp shields and flags, forts, city names and
 * buffs. Paths and names come from the season's data and the drawings from the neighbouring
 * modules. The parts are spread into one object, so if two had the same path, the later one would
 * win.
 */
import { adjust, eventLook, icon, layers, lettering, ownSheet, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import * as kingdoms from '@game/assets/fish/fish/drawings/figures/kingdoms';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import {
  BUFF_TYPES,
  Season6CampCityConfig,
  Season6DataConfig,
  UNKNOWN_BUFF,
} from '@game/client/handle/Season/season_6/season6Data';
import { range } from '@game/common/range';
import { props } from '@game/common/props/seasonSix';
import * as generals from '../../heroes/generals';
import { heroFigure } from '../../heroes/heroCard';
import * as war from '../../season_1005/image/drawings';
import { images, march } from '../parts/look';
import * as draw from './drawings';
import { type Build, capital, fort } from './forts';
import { boat, landColours, map } from './land';

const letters = { fill: ['#ffffff', '#fff0b0', '#ffc23c'], edge: '#4a1c10' };
/**
 * The areas in the order of the config's keys, which has to be the order of the lands on the map:
 * a camp's colour is found by its position here.
 */
const areas = [...Season6CampCityConfig.keys()];
/** Their banners have the colour of their land on the map. */
const camps = range(1, 4).map(camp => ({
  ...Season6DataConfig.getCampFlagInfo(camp),
  camp,
  color: landColours[areas.indexOf(camp)],
}));
/** What tells its name from the others. */
const signOf = (name: string) => name.replace(/[东西军]/g, '');
/**
 * In the order of the camp numbers, which start at 1, so camp 1 has zhangLiao and camp 4 dongZhuo.
 */
const LORDS = [generals.zhangLiao, generals.sunQuan, kingdoms.liuBei, kingdoms.dongZhuo];
const lordOf = (camp: number) => adjust(portrait(LORDS[camp - 1]()), { scale: 0.9, at: [0, 10] });
const cities = [...Season6CampCityConfig.values()].flatMap(road => [...road.values()]);

/**
 * The list is written out by hand. A new kind of fort has to be added here too, or no picture is
 * made for it.
 */
const BUILDS: readonly Build[] = ['home', 'town', 'pass'];

/**
 * Four lands with three builds, each free or taken, make 24 forts. The unknown buff is drawn along
 * with the listed types because a city's marker on the map starts with it.
 */
export default {
  ...eventLook(march, {
    title: '问鼎中原',
    letters,
    backdrop: draw.table(),
    frame: { top: '#b8783a', bottom: '#5a2c18', rim: '#ffe0a0', edge: '#2c1208', ink: '#ffffff' },
    paper: '#fbf0d8',
    figure: heroFigure('zhangliao'),
    token: draw.seal(),
  }),
  ...propIcons({ [props.PROVISIONS.id]: icon(draw.sack()), [props.WAR_HORSE.id]: icon(draw.horseToken()) }),
  ...under(`${march}/`, {
    map: map(),
    capital: capital(),
    horse: draw.horse(),
    boat: boat(),
    ...Object.fromEntries(
      camps.flatMap(({ camp, color, name }) => [
        [`camp${camp}`, layers(war.shield(color, signOf(name), false), lordOf(camp))],
        [`camp${camp}_chosen`, layers(war.shield(color, signOf(name), true), lordOf(camp))],
      ]),
    ),
  }),
  ...Object.fromEntries(
    camps.flatMap(({ map, rank, color, name }) => [
      [`/${map}`, war.flag(color, signOf(name))],
      [`/${rank}`, war.hanging(color)],
    ]),
  ),
  ...ownSheet('forts', {
    ...Object.fromEntries(
      landColours.flatMap((colour, area) =>
        BUILDS.flatMap(build => [
          [`/${march}/fort/${area}/${build}`, fort(build, colour, false)],
          [`/${march}/taken/${area}/${build}`, fort(build, colour, true)],
        ]),
      ),
    ),
  }),
  ...ownSheet('cities', {
    ...Object.fromEntries(
      cities.map(({ cityName, path }) => [
        `/${images}/citys/${path}`,
        lettering(cityName, 28, { fill: '#ffffff', edge: '#3a1c10' }),
      ]),
    ),
  }),
  ...Object.fromEntries(
    [...BUFF_TYPES, UNKNOWN_BUFF].map(type => [
      `/${Season6DataConfig.getBufferInfoByType(type).icon}`,
      draw.buff(type),
    ]),
  ),
};
