import type { BackpackItemInfo } from './BackpackItemInfo';

/** Every prop that the server has described, by id. The configuration fills it; `BackpackManager` looks things up. */
export const propCatalogue = new Map<number, BackpackItemInfo>();
