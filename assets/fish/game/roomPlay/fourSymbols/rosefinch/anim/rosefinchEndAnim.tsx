/*
 * Builds the scene shown when the rose finch is defeated, in four parts: falling meteorites, an
 * explosion, a title with the winnings, and a combo counter. The clips hold the motion, and
 * RoseFinchBossEndAnim receives node paths, so it can reach the parts by name and decide when they
 * run. The meteorite is handed over as a template while its container starts empty. Clip tracks
 * and handler paths both refer to node names, so a renamed node has to change in all these places.
 */
import { Flames } from '@game/assets/fish/texiao/parts/sprays';
import { Digits, Glow, Icon, LEFT, Outlined, Rays } from '@game/assets/theme';
import { popAt, SHOW_ART, STAMPED } from '@game/assets/UI1/parts/show';
import { RoseFinchBossEndAnim } from '@game/client/handle/Game/roomPlay/fourSymbols/rosefinch/RoseFinchBossEndAnim';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Effect } from '@game/client/util/sound/Effect';
import { Animation, type Clip, ease } from '@game/engine';
import { look, res } from '../parts/look';

/**
 * Landing time in seconds, on which the stone's and the fire's keys both hang. The latest key,
 * IMPACT + 0.7 = 1.25, has to stay within the clip's 1.6 seconds.
 */
const IMPACT = 0.55;
/** Where the stone lies in its picture. */
const STONE = 52;

/**
 * The stone speeds down the diagonal and lands at 0.55, then vanishes by 0.63 while the fire
 * swells to 2.4 by 0.95 and fades out by 1.25. The rest of the 1.6 seconds is an empty pause
 * before the loop starts again.
 */
const FALL: Clip = {
  name: 'fall',
  seconds: 1.6,
  loop: true,
  nodes: {
    stone: {
      x: [
        [0, 700],
        [IMPACT, STONE, ease.quadIn],
      ],
      y: [
        [0, 700],
        [IMPACT, STONE, ease.quadIn],
      ],
      opacity: [
        [IMPACT, 255],
        [IMPACT + 0.08, 0],
      ],
    },
    fire: {
      scale: [
        [IMPACT, 0],
        [IMPACT + 0.4, 2.4, ease.cubicOut],
      ],
      opacity: [
        [IMPACT + 0.1, 255],
        [IMPACT + 0.7, 0],
      ],
    },
  },
};

/**
 * The event at 0 sounds the bomb as the wave starts to grow, which is why a ClipSound sits beside
 * this clip's Animation.
 */
const EXPLODE: Clip = {
  name: 'explode',
  seconds: 1.2,
  events: [[0, 'playEffect', Effect.BOMB3]],
  nodes: {
    wave: {
      scale: [
        [0, 0],
        [1, 9, ease.cubicOut],
      ],
      opacity: [255, 200, 0],
    },
    flash: { opacity: [0, 255, 160, 80, 0] },
  },
};

const APPEAR: Clip = {
  name: 'title_zqcf_appear',
  seconds: 0.8,
  events: [[0, 'playEffect', Effect.BAOFULE]],
  nodes: { bird: { scale: popAt(0) }, heading: STAMPED, plate: { scale: popAt(0.3) } },
};
/**
 * The '.' track moves the title node itself, so the picture, plate and numbers fade and swell
 * together.
 */
const END: Clip = { name: 'title_zqcf_end', seconds: 0.4, nodes: { '.': { opacity: [255, 0], scale: [1, 1.3] } } };

/**
 * The fire comes before the stone so that the stone is drawn over it. The stone starts at 700,
 * 700, the same as its first key, and the fire at scale 0, so neither jumps when the clip begins.
 */
const meteorite = (
  <node name="meteorite">
    <Animation clips={[FALL]} />
    <sprite name="fire" spriteFrame="fish/texiao/fire" size={[110, 110]} scale={0} />
    <sprite name="stone" spriteFrame={`${res}/meteorite`} at={[700, 700]} />
  </node>
);

export default (
  <node name="rosefinchEndAnim">
    <RoseFinchBossEndAnim
      p_numLb="combo/count"
      p_comboNode="combo"
      p_meteorite={meteorite}
      p_meteoriteNode="meteorites"
      p_bomAnim="explosion"
      p_rosefinchViewAnim="title"
      p_scoreLb="score"
      p_featcherLb="feathers"
    />
    <node name="meteorites" at={[-568, -320]} />
    <node name="explosion">
      <Animation clips={[EXPLODE]} />
      <ClipSound />
      <Glow name="flash" color="#ff7a1c" size={[1600, 1100]} opacity={0} />
      <sprite name="wave" spriteFrame="fish/texiao/ring" color="#ffb03a" blend="add" opacity={0} />
    </node>
    <node name="title">
      <Animation clips={[APPEAR, END]} />
      <ClipSound />
      <sprite spriteFrame="fish/texiao/shade" size={[1100, 760]} opacity={200} />
      <Rays size={[720, 720]} color="#ff7a1c" blend="add" at={[0, 90]} />
      <Flames rate={12} node={{ at: [0, 70] }} />
      <sprite name="bird" spriteFrame={`${look}/look/figure`} at={[0, 120]} />
      <sprite name="heading" spriteFrame={`${res}/blessing`} at={[0, -40]} />
      <sprite name="plate" spriteFrame={`${SHOW_ART}scorePlate`} size={[440, 106]} at={[0, -140]}>
        <Digits name="score" tone="gold" fontSize={66} size={[360, 76]} at={[0, 5]} />
        <Icon picture={`${look}/look/token`} side={84} at={[268, 6]} />
        <Outlined text="×" fontSize={36} at={[318, 0]} />
        <Digits name="feathers" tone="gold" fontSize={54} anchor={LEFT} at={[336, 2]} />
      </sprite>
    </node>
    <node name="combo" angle={-8} at={[310, 140]} active={false}>
      <Digits name="count" tone="red" fontSize={84} at={[0, 26]} />
      <sprite spriteFrame={`${res}/combo`} at={[0, -38]} />
    </node>
  </node>
);
