/**
 * Joins a picture's name to the folder that art.ts fills.
 */
export const look = 'fish/qmfd';

export const pictureOf = (name: string) => `${look}/qmfd_ui/img/${name}`;
