import { DatedPage } from '../centre/CentrePage';

/** Stands in for the dragon's treasure while its rank is settled. */
export class Activity106_2 extends DatedPage {}
