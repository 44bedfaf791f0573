export const look = 'fish/Season/season_1005/image';

/** The colours of the Han and of the three camps, by the names of their pictures. */
export const CAMP_COLORS = { han: '#c9a86a', wei: '#3a86e8', shu: '#35b862', wu: '#e8523c' };
export type CampName = keyof typeof CAMP_COLORS;
export const CAMP_NAMES = Object.keys(CAMP_COLORS) as CampName[];
