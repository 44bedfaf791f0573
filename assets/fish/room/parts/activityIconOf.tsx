import { ACTIVITY_LOOKS } from '../act_Icon/activityLooks';
import { ActivityIcon } from './ActivityIcon';

/** With the activity's own picture, or that of any festival. */
export const activityIconOf = (type: number) => (
  <ActivityIcon
    name={`act_${type}`}
    picture={`fish/room/act_Icon/${ACTIVITY_LOOKS[type] ? `act_${type}` : 'festival'}`}
  />
);
