/*
 * Shows the festival's rules in the shared rule view, with a script bound to `text`.
 */
import { DuanWuRule } from '@game/client/handle/layerScript/Activity/314/DuanWuRule';
import { EventRule } from '../../kit/parts/rule';
import { look } from '../parts/look';

export default <EventRule look={look} script={<DuanWuRule text="text" />} />;
