/** The folder of the campaign's `eventLook`, and of its own pictures. */
export const look = 'fish/MeCha';
export const image = `${look}/image`;
