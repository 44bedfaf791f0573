import { ENERGY_TYPES } from '@game/common/data/energyPlays';
import { ACTIVITY_LOOKS } from '../act_Icon/activityLooks';
import { ActivityIcon } from './ActivityIcon';

/** The activities whose icon shows their leading figure. */
const WITH_FIGURE: readonly number[] = [...ENERGY_TYPES, 344, 347, 349, 350, 408, 418];

function pictureOf(type: number): string {
  if (WITH_FIGURE.includes(type)) return `fish/activity/${type}/look/icon`;
  return `fish/room/act_Icon/${ACTIVITY_LOOKS[type] ? `act_${type}` : 'festival'}`;
}

/** An activity's icon, with its own picture or else the common one for festivals. */
export const activityIconOf = (type: number) => <ActivityIcon name={`act_${type}`} picture={pictureOf(type)} />;
