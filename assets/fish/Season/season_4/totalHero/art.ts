/*
 * Draws one bust for each entry of ROAD_HEROES, numbered from hero id 1.
 */
import { numbered, oneByOne, under } from '@game/assets/art';
import { ROAD_HEROES } from '@game/common/data/kingRoad';
import { bust } from './portraits';

export default oneByOne(under('/fish/Season/season_4/totalHero/', numbered(1, ROAD_HEROES.length, bust)));
