import { DatedPage } from '../centre/CentrePage';

/** Tells of the days when fish drop skill props. */
export class Activity225 extends DatedPage {}
