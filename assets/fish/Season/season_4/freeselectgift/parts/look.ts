export const look = 'fish/Season/season_4/freeselectgift';
