import { SlidingBanner } from './SlidingBanner';

/** The banner of the beast competition. */
export class PMD_Act322 extends SlidingBanner {}
