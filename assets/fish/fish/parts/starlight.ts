/** The rim of whoever is the star of the sea. */
export const STARLIGHT = '#ffe98a';
