/*
 * Builds an activity's icon from its type: 7 gives act_7.
 */
import { ActivityIcon } from './ActivityIcon';

export const activityIconOf = (type: number) => (
  <ActivityIcon name={`act_${type}`} picture={`fish/room/act_Icon/act_${type}`} />
);
