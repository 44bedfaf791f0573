/** The folder of the merit war's pictures. */
export const look = 'fish/Season/merit';
