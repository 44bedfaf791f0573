/** The claims of `JIN_QIU_OPT`. */
export const Option = { sing: 1, exchange: 2, dazao: 3, task: 5 } as const;
