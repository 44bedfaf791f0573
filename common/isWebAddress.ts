/** Whether an address begins with http or https. Any other from outside could run a script or open a file. */
export const isWebAddress = (address: string): boolean => /^https?:\/\//i.test(address);
