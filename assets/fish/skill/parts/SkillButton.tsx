import { colors, Digits, Icon, Outlined } from '@game/assets/theme';
import { Skill } from '@game/client/handle/Game/skill/Skill';
import { PropId } from '@game/common/data/props';
import { call } from '@game/engine';

export const SKILL_ART = 'fish/skill/res/';
export const BUTTON_SIDE = 72;

/** The number at a button's upper right; its label is "count". */
export const CountTag = () => (
  <sprite name="tag" spriteFrame={`${SKILL_ART}tag`} size={[38, 22]} at={[17, 26]}>
    <Digits name="count" fontSize={18} size={[30, 22]} />
  </sprite>
);

/** A button that can show any of these skills. */
export const SkillButton = ({ skills }: { skills: readonly number[] }) => (
  <button name="skill" size={[BUTTON_SIDE, BUTTON_SIDE]} onClick={call(Skill, 'click')}>
    <Skill
      greeDiamondIcon="diamond"
      skillBg="icon"
      skillFrameArray={skills.map(id => `${SKILL_ART}button${id}`)}
      normalUseNode="normal"
      freeCountLabel="free"
      p_skillLock="lock"
      p_skillLockLb="lockText"
    />
    <sprite name="icon" />
    <progressBar name="cd" active={false}>
      <sprite name="bar" spriteFrame={`${SKILL_ART}shade`} fillType="radial" fillStart={0.25} />
    </progressBar>
    <node name="normal">
      <CountTag />
      <Icon name="diamond" picture={`fish/bag/icon/${PropId.DIAMOND}`} side={24} at={[-7, 27]} active={false} />
    </node>
    <Outlined name="free" color={colors.gold} fontSize={18} at={[0, 26]} active={false} />
    {/* A tag that hangs from the button's foot, so that picture, count and name stay free. */}
    <sprite name="lock" spriteFrame={`${SKILL_ART}sash`} at={[0, -40]} active={false}>
      <Icon picture="theme/lock" side={22} at={[-27, 48]} />
      <Outlined name="lockText" color={colors.gold} fontSize={18} letterSpacing={-1} />
    </sprite>
  </button>
);
