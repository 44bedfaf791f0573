import { ACTIVITY_LOOKS } from '../act_Icon/activityLooks';
import { ActivityIcon } from './ActivityIcon';

/** An activity's icon, with its own picture or else the common one for festivals. */
export const activityIconOf = (type: number) => (
  <ActivityIcon
    name={`act_${type}`}
    picture={`fish/room/act_Icon/${ACTIVITY_LOOKS[type] ? `act_${type}` : 'festival'}`}
  />
);
