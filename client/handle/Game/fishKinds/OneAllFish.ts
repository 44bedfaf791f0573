import { CompositeFish } from './CompositeFish';

/** A small fish in a wheel. Its catch takes every fish of that kind along. */
export class OneAllFish extends CompositeFish {
  protected readonly deathSeconds = 4;
}
