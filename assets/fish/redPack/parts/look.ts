/** The folder of the phone-card event's look. */
export const look = 'fish/redPack/coming';

export const ART = 'fish/redPack/res/';
