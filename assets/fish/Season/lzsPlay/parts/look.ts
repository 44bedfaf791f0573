/**
 * The folder shared by the bead game's art and its page.
 */
export const res = 'fish/Season/lzsPlay/res';
