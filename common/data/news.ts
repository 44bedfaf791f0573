/** Where a line of news runs: in the rooms, there and in the hall, or on the activities' banner. */
export const News = { rooms: 1, everywhere: 2, activities: 4 } as const;

/** How a message of the system appears. */
export const SystemMessage = { shortTip: 1, dialog: 2 } as const;
