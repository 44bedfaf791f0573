/*
 * Presents a new level: a medal with spread wings, a heading and a row of awards. LevelUpScript
 * receives the nodes by name and two award templates as elements. The RISE clip animates the fixed
 * parts by path and the awards through a function, as their number is not known in the tree.
 */
import { Cell, Digits, Glow, Icon, Outlined } from '@game/assets/theme';
import { beatsAt, entrance, popAt, SHOW_ART, Spotlight, STAMPED } from '@game/assets/UI1/parts/show';
import { LeveAwardItemScript } from '@game/client/handle/Game/effect/levelUp/LeveAwardItemScript';
import { LevelUpScript } from '@game/client/handle/Game/effect/levelUp/LevelUpScript';
import { AwardScript } from '@game/client/handle/layerScript/award/AwardScript';
import { Animation, type Clip, clamp, ease, type Node } from '@game/engine';

const SECONDS = 2.3;
const FIRST_AWARD = 0.55;
const AWARD_STAGGER = 0.14;

/**
 * Turns the clip's progress into seconds and gives each award its own 0.3 s window. The third
 * award, place 2, starts at 0.55 + 2 * 0.14 = 0.83 s and is full size at 1.13 s. The clamp holds
 * it at 0 before and at 1 after. Places up to 10 finish within the clip, at 2.25 s.
 */
function popAwards(panel: Node, share: number): void {
  // Scales the first child of each award and leaves the award itself, which the layout places,
  // alone. Every award therefore needs a child.
  panel.get('body/awards').children.forEach(({ children: [cell] }, place) => {
    cell.scale = ease.backOut(clamp((share * SECONDS - FIRST_AWARD - place * AWARD_STAGGER) / 0.3, 0, 1));
  });
}

/**
 * The entrance tracks are spread first, so a track below wins over one with the same path. The
 * wings unfold from 70 degrees either way between 0.1 and 0.55 s.
 */
const RISE: Clip = {
  name: 'rise',
  seconds: SECONDS,
  drive: popAwards,
  nodes: {
    ...entrance(SECONDS),
    'body/medal': { scale: popAt(0) },
    'body/medal/level': { scale: beatsAt(0.4) },
    'body/left': {
      angle: [
        [0.1, -70],
        [0.55, 0, ease.backOut],
      ],
      scaleX: popAt(0.1),
    },
    'body/right': {
      angle: [
        [0.1, 70],
        [0.55, 0, ease.backOut],
      ],
      scaleX: popAt(0.1),
    },
    'body/heading': STAMPED,
  },
};

/**
 * Ends at 1.3 rather than 1, and fires "callback" at the moment it gets there.
 */
const APPEAR: Clip = {
  name: 'appear',
  seconds: 0.3,
  nodes: {
    '.': {
      scale: [
        [0, 0.4],
        [0.3, 1.3, ease.backOut],
      ],
    },
  },
  events: [[0.3, 'callback']],
};

const awardCell = (
  <node name="prop_frame" size={[92, 92]}>
    <AwardScript countLabel="cnt" itemSprite="icon" p_propName="propName" />
    <Cell side={92}>
      <Outlined name="propName" fontSize={20} size={[104, 26]} at={[0, -62]} />
    </Cell>
  </node>
);

const flyingAward = (
  <node name="flyingAward">
    <Animation clips={[APPEAR]} playOnLoad />
    <LeveAwardItemScript itemSprite="icon" p_count="count" />
    <Glow size={[110, 110]} />
    <Icon side={56} />
    <Digits name="count" tone="gold" at={[0, -34]} />
  </node>
);

/**
 * A side of -1 or 1 both places the wing and mirrors it, so one picture serves for two. The
 * mirroring needs the inner node, because RISE animates scaleX on the outer one and would
 * overwrite it.
 */
const Wing = ({ name, side }: { name: string; side: number }) => (
  <node name={name} at={[side * 56, 104]}>
    <node scale={[side, 1]}>
      <sprite spriteFrame={`${SHOW_ART}wing`} at={[84, 30]} />
    </node>
  </node>
);

export default (
  <node name="levelUpView">
    <LevelUpScript allNode="all" awardLayout="awards" lvlabel="level" awardPre={awardCell} awardPre2={flyingAward} />
    <node name="all" scale={0.9}>
      <Animation clips={[RISE]} />
      <Spotlight seconds={SECONDS} />
      <node name="body">
        <Wing name="left" side={-1} />
        <Wing name="right" side={1} />
        <sprite name="medal" spriteFrame={`${SHOW_ART}medal`} at={[0, 124]}>
          <Digits text="Lv" fontSize={26} at={[0, 44]} />
          <Digits name="level" tone="gold" fontSize={76} size={[112, 84]} at={[0, -8]} />
        </sprite>
        <sprite name="heading" spriteFrame={`${SHOW_ART}title-level`} at={[0, 6]} />
        <layout name="awards" type="row" gap={22} at={[0, -104]} />
      </node>
    </node>
  </node>
);
