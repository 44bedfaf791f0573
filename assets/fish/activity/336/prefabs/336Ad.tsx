/*
 * Fills the shared advert with this event's pictures, script, target view and three lines of text.
 */
import { YouMingAdLayer } from '@game/client/handle/layerScript/Activity/336/YouMingAdLayer';
import { EventAdvert } from '../../kit/parts/advert';
import { look } from '../parts/look';

export default (
  <EventAdvert
    look={look}
    view="ACTIVITY_336"
    script={YouMingAdLayer}
    lines={['开启宝匣，集齐十六怪物', '幽冥探宝，次次有奖', '收集幽羽，兑换幽夜之翼']}
  />
);
