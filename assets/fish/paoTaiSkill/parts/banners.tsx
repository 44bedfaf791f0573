/*
 * Builds the two banners of a skill: the one that announces it and the one that shows its score.
 * Each is a tree of named nodes with an Animation, whose clip moves those nodes by their paths, so
 * a node and its key in the clip must be renamed together. Both show the skill's figure and name
 * and take their colour from its id, and the stage decides whether stars and a bonus appear.
 */
import { Digits, Glow, Icon, Outlined } from '@game/assets/theme';
import { SHOW_ART, Spotlight } from '@game/assets/UI1/parts/show';
import type { StagedSkill } from '@game/client/handle/Game/paoTaiSkill/CannonSkillData';
import { CannonSkillResultScript } from '@game/client/handle/Game/paoTaiSkill/CannonSkillResultScript';
import { DHTYTiShiScript, HXCSTiShiScript, ZSXTTiShiScript } from '@game/client/handle/Game/paoTaiSkill/shows/voices';
import { TIP_SECONDS } from '@game/common/data/cannonSkills';
import { Animation, type Clip, type Curve, ease, type NodeProps } from '@game/engine';
import { colorOf, RES, titlePath } from '../reels/themes';
import { Hero } from './Film';

const STAR = `${RES}small/glowing-star`;
/**
 * The clip and the Spotlight are given the same length.
 */
const RESULT_SECONDS = 4.6;
const SCORE_Y = -150;

/**
 * Comes in from one side, creeps on for a while and leaves by the other. With -900 and -250 it
 * starts at -900, is at -250 at 0.3 s, at -225 at 1.25 s, and at 900 at the end.
 */
const sweep = (from: number, rest: number): Curve => [
  [0, from],
  [0.3, rest, ease.backOut],
  [1.25, 0.9 * rest],
  [TIP_SECONDS, -from, ease.quadIn],
];

/**
 * Only x is moved for the hero and the words, so the heights that Tip gives them hold. They come
 * from opposite sides and pass each other on the way out.
 */
const TIP: Clip = {
  name: 'tip',
  seconds: TIP_SECONDS,
  nodes: {
    band: {
      scaleY: [
        [0, 0],
        [0.15, 1],
        [1.3, 1],
        [TIP_SECONDS, 0],
      ],
    },
    hero: { x: sweep(-900, -250) },
    'hero/figure/arm': { angle: [0, 30, -40, 10, 0] },
    words: { x: sweep(1000, 150) },
  },
  events: [
    [0.1, 'playEffect'],
    [1, 'oneSecondsFunc'],
  ],
};

/**
 * The figure's y begins and ends at 110, the height at which Result places it, so the clip neither
 * starts nor stops with a jump.
 */
const RESULT: Clip = {
  name: 'result',
  seconds: RESULT_SECONDS,
  easing: ease.sineInOut,
  nodes: {
    body: {
      scale: [
        [0, 0.3],
        [0.35, 1, ease.backOut],
      ],
    },
    'body/hero': { y: [110, 124, 110, 124, 110, 124, 110] },
    'body/hero/figure/arm': { angle: [0, 24, -20, 24, -20, 24, -20, 0] },
  },
  events: [[0.2, 'playAniFont']],
};

/** The skill's name, over a star for each stage from the second on. */
const Words = ({ skill: { id, stage }, ...props }: NodeProps & { skill: StagedSkill }) => (
  <node name="words" {...props}>
    <sprite name="title" spriteFrame={titlePath(id)} />
    {stage > 1 &&
      Array.from({ length: stage }, (_, index) => (
        <Icon picture={STAR} side={50} at={[54 * (index - (stage - 1) / 2), 72]} />
      ))}
  </node>
);

/** The banner that announces a skill. */
export const Tip = ({ skill, skill: { id, stage } }: { skill: StagedSkill }) => (
  <node name="tip">
    <Animation clips={[TIP]} />
    {id === 120 && stage === 1 && <HXCSTiShiScript />}
    {id === 122 && <ZSXTTiShiScript />}
    {id === 123 && <DHTYTiShiScript />}
    <node name="band">
      <sprite name="shade" spriteFrame="fish/texiao/band" size={[1700, 210]} />
      {[-105, 105].map(y => (
        <sprite
          name="edge"
          spriteFrame={`${RES}large/beam`}
          size={[1500, 30]}
          at={[0, y]}
          color={colorOf(id)}
          blend="add"
        />
      ))}
      <Glow size={[900, 260]} color={colorOf(id)} blend="add" opacity={130} />
    </node>
    <Hero skillId={id} side={340} at={[-250, 30]} />
    <Words skill={skill} at={[150, stage > 1 ? -18 : 0]} />
  </node>
);

const StageBonus = () => (
  <node name="bonus" at={[0, SCORE_Y - 185]}>
    <sprite name="upStar" spriteFrame="fish/texiao/band" size={[520, 56]} at={[0, 90]} active={false}>
      <Icon picture={STAR} side={44} at={[-150, 0]} />
      <Outlined text="升阶加成" fontSize={26} at={[-65, 0]} />
      <Digits name="stagescore" tone="go" fontSize={34} size={[170, 44]} at={[90, 0]} />
    </sprite>
    <Icon name="star" picture={STAR} side={70} at={[0, 90]} active={false} />
  </node>
);

export function Result({ skill }: { skill: StagedSkill }) {
  // From the second stage on, the script is given the names of nodes that StageBonus makes; the
  // names and the nodes must come and go together.
  const hasBonus = skill.stage > 1;
  return (
    <node name="result">
      <node name="buyu1_result">
        <CannonSkillResultScript
          lb_num="score"
          {...(hasBonus && { stageScore: 'stagescore', stageUpStarNode: 'upStar', star: 'star' })}
        />
        <Animation clips={[RESULT]} />
        <Spotlight coins={26} seconds={RESULT_SECONDS} color={colorOf(skill.id)} />
        <node name="body">
          <Hero skillId={skill.id} at={[0, 110]} />
          <Words skill={skill} at={[0, -50]} scale={0.85} />
          <sprite name="scorePlate" spriteFrame={`${SHOW_ART}scorePlate`} size={[460, 106]} at={[0, SCORE_Y]}>
            <Digits name="score" tone="gold" fontSize={66} size={[380, 76]} at={[0, 5]} />
          </sprite>
          {hasBonus && <StageBonus />}
        </node>
      </node>
    </node>
  );
}
