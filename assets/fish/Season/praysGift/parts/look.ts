/**
 * Holds the folder of the temple's pictures and sounds, without a closing slash.
 */
export const look = 'fish/Season/praysGift';
