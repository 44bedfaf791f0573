/*
 * Fills the shared rule panel with a title, this activity's look and the script that receives the
 * text label.
 */
import { InviteGiftRuleScript } from '@game/client/handle/layerScript/invite/InviteGiftRuleScript';
import { call } from '@game/engine';
import { EventRule } from '../kit/parts/rule';
import { look } from './parts/look';

export default (
  <EventRule
    look={look}
    title="许愿规则"
    script={<InviteGiftRuleScript contentLab="text" />}
    onClose={call(InviteGiftRuleScript, 'onClickClose')}
  />
);
