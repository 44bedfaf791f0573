/*
 * Fills the shared rule panel with this activity's look, and lets its script write into the text
 * node.
 */
import { ActivityWuFuRule } from '@game/client/handle/layerScript/Activity/324/ActivityWuFuRule';
import { call } from '@game/engine';
import { EventRule } from '../../kit/parts/rule';
import { look } from '../parts/look';

export default (
  <EventRule
    look={look}
    script={<ActivityWuFuRule p_richLb="text" />}
    onClose={call(ActivityWuFuRule, 'onClickClose')}
  />
);
