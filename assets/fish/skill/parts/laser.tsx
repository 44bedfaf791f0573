/*
 * Builds the two ends of a laser: the ray itself and the glow where it hits. Each holds one look
 * for the own seat and one for the others, both inactive at first, and a clip shows the look it
 * belongs to. Clip names and the ray's length come from Beam, so that whoever plays the clips
 * there and the art here agree.
 */
import { Glints } from '@game/assets/fish/texiao/parts/sprays';
import { Glow } from '@game/assets/theme';
import { _lineNum, _powerfulNameList } from '@game/client/handle/Game/lock/Beam';
import { type Clip, type Curves, ease, Skeleton } from '@game/engine';
import { SKILL_ART } from './SkillButton';

/**
 * `node` serves both as a node's name and as the path in the clips, so the two cannot drift apart.
 */
const SEATS = [
  { node: 'own', names: _powerfulNameList.own, beam: 'beamBlue', color: '#5fe6ff' },
  { node: 'other', names: _powerfulNameList.other, beam: 'beamPurple', color: '#e08cff' },
];
/**
 * Holds a node active through a whole clip; without it the curves would move a node that stays
 * hidden.
 */
const SHOWN: Curves = { active: [1, 1] };
/**
 * Anchored at the foot, the ray grows away from its origin with scaleY and widens evenly about its
 * axis with scaleX.
 */
const UPRIGHT = { anchor: [0.5, 0], size: [72, _lineNum] } as const;

/** Two strands wind around a ray that throbs. */
const hum = (name: string, node: string, seconds: number, width: number): Clip => ({
  name,
  seconds,
  loop: true,
  easing: ease.sineInOut,
  nodes: {
    [node]: { ...SHOWN, scaleX: [width, 1.25 * width, 0.9 * width, 1.15 * width, width] },
    [`${node}/strand`]: { scaleX: [1, -1, 1] },
    [`${node}/twin`]: { scaleX: [-0.6, 0.6, -0.6] },
  },
});

/**
 * The start ends at a width of 1, where the normal hum begins. The quick hum is wider and faster:
 * its width swings between 1.35 and 1.875 in 0.22 seconds.
 */
const rayClips = SEATS.flatMap(({ node, names }): Clip[] => [
  {
    name: names.start,
    seconds: 0.3,
    nodes: { [node]: { ...SHOWN, scaleX: [0.1, 0.3, 1.7, 1], scaleY: [0, 1, 1, 1] } },
  },
  hum(names.normale, node, 0.5, 1),
  hum(names.quick, node, 0.22, 1.5),
  { name: names.end, seconds: 0.35, nodes: { [node]: { ...SHOWN, scaleX: [1, 1.5, 0], opacity: [255, 255, 0] } } },
]);

export const Ray = () => (
  <node name="skillPowerFuLight">
    <node name="ray">
      <Skeleton clips={rayClips} />
      {SEATS.map(({ node, beam }) => (
        <node name={node} active={false}>
          <sprite name="core" spriteFrame={SKILL_ART + beam} {...UPRIGHT} />
          <sprite name="strand" spriteFrame={`${SKILL_ART}helix`} {...UPRIGHT} opacity={210} />
          <sprite name="twin" spriteFrame={`${SKILL_ART}helix`} {...UPRIGHT} opacity={150} />
        </node>
      ))}
    </node>
  </node>
);

/**
 * The wave has faded to 0 when it jumps back to its small size, so the loop shows no break there.
 */
const glowClips = SEATS.map(({ node, names }): Clip => ({
  name: names.lightT,
  seconds: 0.4,
  loop: true,
  nodes: {
    [node]: SHOWN,
    [`${node}/flash`]: { scale: [0.6, 0.85, 0.6], angle: [0, 36] },
    [`${node}/wave`]: { scale: [0.2, 1], opacity: [255, 0] },
  },
}));

/** Where the ray meets the fish. */
export const Burn = () => (
  <node name="skillPowerFuLightT">
    <node name="burn">
      <Skeleton clips={glowClips} />
      {SEATS.map(({ node, color }) => (
        <node name={node} active={false}>
          <Glow size={[170, 170]} color={color} />
          <sprite name="wave" spriteFrame="fish/texiao/ring" color={color} />
          <sprite name="flash" spriteFrame="fish/texiao/flash" />
          <Glints rate={22} life={[0.25, 0.5]} diameter={[14, 30]} />
        </node>
      ))}
    </node>
  </node>
);
