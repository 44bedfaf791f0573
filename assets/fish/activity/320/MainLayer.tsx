/*
 * Makes the page of activity 320 from activity 316's ticket page, run by its own script.
 */
import { Activity_320 } from '@game/client/handle/layerScript/Activity/320/Activity_320';
import { ticketCostPage } from '../316/parts/ticketCostPage';

export default ticketCostPage(320, Activity_320);
