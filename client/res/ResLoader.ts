import { ResourceKeepComponent } from './ResourceKeepComponent';

/** The keeper without a node: what is loaded through it stays for the whole run. */
export const resLoader = new ResourceKeepComponent();
