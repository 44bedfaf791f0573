/*
 * Fills the shared event advert with the look, view and three slogans of activity 448.
 */
import { EventAdvert } from '../kit/parts/advert';
import { look } from './parts/look';

export default (
  <EventAdvert
    look={look}
    view="ACTIVITY_448"
    lines={['掷花登楼，层层有礼', '百花结缘，收集爱心', '集四季花笺，抽取大奖']}
  />
);
