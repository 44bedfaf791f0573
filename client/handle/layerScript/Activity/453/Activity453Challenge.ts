/*
 * Adds nothing to SideView453, whose close button is all it has.
 */
import { SideView453 } from './SideView453';

export class Activity453Challenge extends SideView453 {}
