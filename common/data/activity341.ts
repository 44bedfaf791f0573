/** The kinds of claim: for a prayer, a login day or a task. */
export const QingXinChunAwardPageType = { HOPE: 1, LOGIN: 2, TASK: 3 } as const;
