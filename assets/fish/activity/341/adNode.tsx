/*
 * Fills the shared event advert with this event's look, view name and three lines.
 */
import { EventAdvert } from '../kit/parts/advert';
import { look } from './parts/look';

export default (
  <EventAdvert
    look={look}
    view="ACTIVITY_341"
    lines={['点燃爆竹，祈愿得好礼', '燃放烟花，全服同贺新春', '累计登录7天，赢超级烟花']}
  />
);
