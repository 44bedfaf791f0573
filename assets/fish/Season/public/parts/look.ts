import { seasonLook } from '@game/common/data/seasons';

/** The look in which the seasons' shared views are built. A `SeasonDress` changes it for that of the running season. */
export const look = seasonLook(1);
