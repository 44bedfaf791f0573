/*
 * Wraps CannonSkillResultView in a node and adds nothing else.
 */
import { CannonSkillResultView } from '@game/client/handle/Game/paoTaiSkill/CannonSkillResultView';

export default (
  <node name="cannonSkillResultView">
    <CannonSkillResultView />
  </node>
);
