import { chime, effect } from '../families';

const call = (notes: string) => effect('soft', chime(notes));

/** The guide has no spoken voice. A few steps have a chime, by the number of their voice; the others are silent. */
export const sounds = {
  201: call("1 3 5 1'"),
  205: call('3 5'),
  206: call("5 6 1'"),
  209: call("5 1'"),
  216: call('2 5'),
  223: call("3 5 1' 3'"),
  232: call("1' 5 6 1'"),
};
