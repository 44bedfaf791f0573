/*
 * Sets up the activity's advert with two teaser lines, sized as a page of the event centre.
 */
import { PAGE_SIZE } from '../../centre/measures';
import { EventAdvert } from '../../kit/parts/advert';
import { look } from '../parts/look';

const lines = ['培养雪人，每级都有奖励', '麋鹿寻宝，赢取白银弹头'];

export default <EventAdvert look={look} view="ACTIVITY_334" lines={lines} size={PAGE_SIZE} inCentre />;
