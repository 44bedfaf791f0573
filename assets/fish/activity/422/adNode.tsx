/*
 * Fills the shared advert with this event's look, target view and three lines.
 */
import { EventAdvert } from '../kit/parts/advert';
import { look } from './parts/look';

export default (
  <EventAdvert
    look={look}
    view="ACTIVITY_422"
    lines={['品香粽，次次有奖', '为龙舟助威，赢奖池幸运豆', '盛会升级，好礼三重领']}
  />
);
