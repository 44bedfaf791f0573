/*
 * Fills the kit's advert with this event's look, view name and text lines.
 */
import { EventAdvert } from '../kit/parts/advert';
import { look } from './parts/look';

export default (
  <EventAdvert
    look={look}
    view="ACTIVITY_338"
    lines={['年兽每逢整点、半点现身', '最后一击，赢额外大奖', '伤害前三，赢取奖池分成']}
  />
);
