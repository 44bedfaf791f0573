/** The graded camp season, whose rooms are a view of their own. */
export const Season5Config = {
  SubViewConfig: {
    HALL_ROOM: { name: 'SEASON_5_HALLROOM', path: 'fish/Season/season_5/modle/season5RoomView' },
  },
} as const;
