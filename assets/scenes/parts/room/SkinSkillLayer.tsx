/*
 * Supplies the cannon skin's skill button and the two roots for its shows, one above the fish and
 * one beneath. The script reaches the lower root by the path `../sea/skinSkillFloor`, so
 * `skinSkills` must stay a sibling of `sea`.
 */
import { BACKDROP_SIZE, colors } from '@game/assets/theme/tokens';
import { CannonSkillBtnScript } from '@game/client/handle/Game/paoTaiSkill/CannonSkillBtnScript';
import { CannonSkillLayerScript } from '@game/client/handle/Game/paoTaiSkill/CannonSkillLayerScript';
import { Animation, call, type Clip, ease, WORLD_CENTRE } from '@game/engine';

const CENTRE = [WORLD_CENTRE.x, WORLD_CENTRE.y] as const;

/**
 * The y values start and end at 176, the button's own height below, so move both together. The
 * ring has faded to 0 when it jumps back from 1.5 to 0.9.
 */
const BECKON: Clip = {
  name: 'beckon',
  seconds: 1,
  loop: true,
  easing: ease.sineInOut,
  nodes: { '.': { y: [176, 186, 176] }, ring: { scale: [0.9, 1.5], opacity: [255, 0] } },
};

export const SkinSkillButton = () => (
  <button name="skinSkill" size={[104, 104]} at={[690, 176]} onClick={call(CannonSkillBtnScript, 'onClickSkill')}>
    <CannonSkillBtnScript btnSpr="." />
    <Animation clips={[BECKON]} />
    <sprite name="ring" spriteFrame="fish/texiao/ring" size={[110, 110]} at={[0, 6]} color={colors.gold} blend="add" />
  </button>
);

/** For the shows that lie beneath the fish. */
export const SkinSkillFloor = () => <node name="skinSkillFloor" at={CENTRE} />;

/** The shield keeps touches from the sea, the seats and the skill bar, and leaves the room's buttons free. */
export const SkinSkillLayer = () => (
  <node name="skinSkills" at={CENTRE}>
    <CannonSkillLayerScript rootNode="shows" OtherRootNode="../sea/skinSkillFloor" ShieldNode="shield" />
    <blocker name="shield" spriteFrame="theme/white" color="#020c20" opacity={40} size={BACKDROP_SIZE} active={false} />
    <node name="shows" />
  </node>
);
