import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';

/** On an activity's icon: the red point of the key that its node is named after. */
export class ActivityFlagScript extends RedPointScript {}
