import { DatedPage } from '../centre/CentrePage';

/** Tells of the days when fish drop double cards. */
export class Activity226 extends DatedPage {}
