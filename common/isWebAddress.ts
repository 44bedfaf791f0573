/** False for every other scheme, so that an address from outside can't run a script or open a file. */
export const isWebAddress = (address: string): boolean => /^https?:\/\//i.test(address);
