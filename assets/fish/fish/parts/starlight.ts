/** The rim of the fish that is the star of the sea. */
export const STARLIGHT = '#ffe98a';
