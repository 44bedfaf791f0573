/*
 * A small button that shows a skill's icon under a radial time ring, with the seconds left in
 * digits and a text tag below. SkillDuration reaches these nodes by the names in its props and
 * also takes the click.
 */
import { Digits, Outlined } from '@game/assets/theme';
import { SkillDuration } from '@game/client/handle/Game/skill/SkillDuration';
import { ICON_ORDER } from '@game/client/handle/Game/skill/skillIcons';
import { call, Widget } from '@game/engine';
import { SKILL_ART } from './parts/SkillButton';

/**
 * The pictures stand in the order of ICON_ORDER.duration, so a change of order there changes which
 * picture an index picks.
 */
export default (
  <button name="duration" size={[50, 50]} onClick={call(SkillDuration, 'click')}>
    <SkillDuration
      iconSprite="icon"
      timeLabel="seconds"
      cdBar="time"
      descNode="desc"
      descLabel="text"
      durationFrameArray={ICON_ORDER.duration.map(id => `${SKILL_ART}small${id}`)}
    />
    <sprite name="ground" spriteFrame={`${SKILL_ART}shade`} size={[50, 50]} />
    <sprite name="icon" />
    <progressBar name="time">
      <sprite name="bar" spriteFrame={`${SKILL_ART}timeRing`} fillType="radial" fillStart={0.25} />
    </progressBar>
    <Digits name="seconds" fontSize={22} at={[13, -14]} />
    <node name="desc" size={[140, 84]}>
      <Widget top={-57} bottom={19.7} />
      <sprite name="plate" spriteFrame={`${SKILL_ART}tag`} size={[140, 26]} />
      <Outlined name="text" fontSize={20} size={[128, 24]} />
    </node>
  </button>
);
