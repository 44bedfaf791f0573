import { DatedPage } from '../centre/CentrePage';

/** Tells of the days when fish drop diamonds. */
export class Activity222 extends DatedPage {}
