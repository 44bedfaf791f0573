/*
 * Closes on request through SideView453, and does nothing more.
 */
import { SideView453 } from './SideView453';

export class Activity453Score extends SideView453 {}
