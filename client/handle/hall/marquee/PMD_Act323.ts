import { SlidingBanner } from './SlidingBanner';

/** The banner of the national-day celebration. */
export class PMD_Act323 extends SlidingBanner {}
