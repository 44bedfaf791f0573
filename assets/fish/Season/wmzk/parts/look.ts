/** The folder of the plum tree's pictures. */
export const look = 'fish/Season/wmzk';
