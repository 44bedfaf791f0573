import { DatedPage } from '../centre/CentrePage';

/** Tells of the private rooms. */
export class Activity215 extends DatedPage {}
