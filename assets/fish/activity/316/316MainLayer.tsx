/*
 * Makes the page of activity 316 from the shared ticket page.
 */
import { Activity_316 } from '@game/client/handle/layerScript/Activity/316/Activity_316';
import { ticketCostPage } from './parts/ticketCostPage';

export default ticketCostPage(316, Activity_316);
