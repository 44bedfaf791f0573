/*
 * Advertises activity 419 with three lines of text, naming its view by key.
 */
import { EventAdvert } from '../kit/parts/advert';
import { look } from './parts/look';

export default (
  <EventAdvert
    look={look}
    view="ACTIVITY_419"
    lines={['拉弓射箭，直取靶心', '百环连投，套中即得', '福兔令兑换珍稀弹头']}
  />
);
