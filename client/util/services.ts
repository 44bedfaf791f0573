/**
 * The way up. A module that lies below a manager in the order of imports reaches it through here, inside its
 * functions, never while it loads. Only types are imported; `app/fillServices.ts` fills the members before the first
 * scene.
 */
export interface Services {}

export const services = {} as Services;
