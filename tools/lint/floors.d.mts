/**
 * Gives TypeScript the signature of the plain JavaScript in `floors.mjs`; undefined means the
 * import is allowed.
 */
export function faultOf(from: string, specifier: string, isType?: boolean): string | undefined;
