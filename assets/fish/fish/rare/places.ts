/**
 * The closing slash lets a bare picture name be appended directly.
 */
export const RARE_ART = 'fish/fish/rare/res/';
