/** An amount of beans in a text. Clients know it by the invisible signs around it, and enlarge it like any other. */
export const markedBeans = (amount: number): string => `\u200b${amount}\u200c`;
