/*
 * Fills the shared rule window with this event's look and a script that writes to its `text` node.
 */
import { LevelUpWinAwardRuleLayer } from '@game/client/handle/layerScript/Activity/308/LevelUpWinAwardRuleLayer';
import { call } from '@game/engine';
import { EventRule } from '../kit/parts/rule';
import { look } from './parts/look';

export default (
  <EventRule
    look={look}
    script={<LevelUpWinAwardRuleLayer p_lb="text" />}
    onClose={call(LevelUpWinAwardRuleLayer, 'click')}
  />
);
