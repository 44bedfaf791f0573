/*
 * Lays out the card play: the god on the left, eight card slots on the right, a clock above them
 * and gauges along the ledge. The script is handed the names of nodes in this tree, plus the card
 * to put in the slots, so a renamed node needs the same change in the script's properties. Several
 * nodes start inactive, among them the speech bubble, the smoke and the score burst.
 */
import { RARE_ART } from '@game/assets/fish/fish/rare/places';
import { pictureOf } from '@game/assets/fish/fish/species/puppet';
import { CoinFountain } from '@game/assets/fish/texiao/parts/sprays';
import { colors, Digits, Glow, Outlined, Rich, Well } from '@game/assets/theme';
import { LandFishGetScoreScript } from '@game/client/handle/Game/miniGames/landGod/LandFishGetScoreScript';
import { LandFishViewScirpt } from '@game/client/handle/Game/miniGames/landGod/LandFishViewScirpt';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { Animation, type Children, type Clip, ease, Particles, Skeleton } from '@game/engine';
import { Popping, selfClip } from '../parts/pieces';
import { ART, card, CardTable, SLOTS } from './parts/cards';

const { LANDGOD } = FISHNAMETYPE;
/**
 * The middle of the shrine's green panel, with y turned round: (-122 + 440) / 2 = 159 and (-168 +
 * 194) / 2 = 13, hence -13. The clock, its captions, the burst and the blocker take their places
 * from it as well.
 */
const TABLE = [159, -13] as const;

/**
 * Unlike selfClip, this moves nodes below the animated one, named by their paths.
 */
const mood = (name: string, seconds: number, nodes: Clip['nodes']): Clip => ({
  name,
  seconds,
  easing: ease.sineInOut,
  nodes,
});
/**
 * The paths must match the names nested in God. Laugh and scowl are inactive at rest, and the
 * happy and angry clips switch them on over the ordinary head. The row of zeros at the end of the
 * angry x curve lets the figure stand still after its shaking.
 */
const MOODS = [
  mood('fish97run', 2.2, {
    figure: { y: [-4, 6, -4] },
    'figure/head': { angle: [3, -3, 3] },
    'figure/arm': { angle: [-4, 5, -4] },
  }),
  mood('happy', 1.6, {
    figure: { y: [0, 30, 0, 24, 0, 14, 0] },
    'figure/head': { angle: [0, 9, -9, 9, -9, 0] },
    'figure/head/laugh': { active: [1] },
    'figure/arm': { angle: [0, 18, -8, 18, 0] },
  }),
  mood('angry', 3.4, {
    figure: { x: [0, -8, 8, -8, 8, 0, 0, 0, 0, 0, 0], scaleY: [1, 0.92, 1.04, 1, 1, 1] },
    'figure/head/scowl': { active: [1] },
    'figure/arm': { angle: [0, 22, -14, 22, -14, 0, 0] },
  }),
];

/**
 * The clips move the inner figure around zero, so the outer node can keep the god's place and
 * scale. The arm comes last to lie in front of the body.
 */
const God = () => (
  <node name="god" at={[-292, -26]} scale={1.12}>
    <Skeleton clips={MOODS} defaultAnimation="fish97run" />
    <node name="figure">
      <sprite spriteFrame={pictureOf(LANDGOD, 'back')} />
      <sprite spriteFrame={pictureOf(LANDGOD, 'body')} />
      <sprite name="head" spriteFrame={pictureOf(LANDGOD, 'head')}>
        <sprite name="laugh" spriteFrame={pictureOf(LANDGOD, 'caught')} active={false} />
        <sprite name="scowl" spriteFrame={`${ART}scowl`} active={false} />
      </sprite>
      <sprite name="arm" spriteFrame={pictureOf(LANDGOD, 'arm')} />
    </node>
  </node>
);

/** A figure on the shrine's ledge, under its caption. */
const Gauge = ({ caption, x, width, children }: { caption: string; x: number; width: number; children: Children }) => (
  <Well size={[width, 72]} at={[x, -256]} color="#ff9a60">
    <Outlined text={caption} fontSize={19} color={colors.gold} at={[0, 21]} />
    {children}
  </Well>
);

/**
 * The two factors are anchored at their inner ends, 26 to either side of the × sign, so longer
 * numbers grow outwards and never run into it. The repeated values in the clip hold the band
 * steady before it swells to 1.2 and fades out.
 */
const Burst = () => (
  <node name="burst" at={TABLE} active={false}>
    <LandFishGetScoreScript
      p_getScoreCannonLb="factor"
      p_getScoreMutipleLb="times"
      p_totalScoreAry={['total']}
      p_getScoreParicle="coins"
      p_getScoreAnim="."
    />
    <Animation
      clips={[
        selfClip('burst', 1.2, {
          scale: [0.2, 1.1, 1, 1, 1, 1, 1, 1.2],
          opacity: [255, 255, 255, 255, 255, 255, 255, 0],
        }),
      ]}
    />
    <sprite spriteFrame="fish/texiao/band" size={[660, 150]} />
    <CoinFountain burst={26} playOnLoad={false} />
    <Digits name="factor" fontSize={34} anchor={[1, 0.5]} at={[-26, 42]} />
    <Outlined text="×" fontSize={34} at={[0, 42]} />
    <Digits name="times" fontSize={34} anchor={[0, 0.5]} at={[26, 42]} />
    <Digits name="total" tone="gold" fontSize={76} at={[0, -22]} />
  </node>
);

/**
 * Order matters here, as later nodes lie over earlier ones. The blocker comes last and starts
 * active, so the cards take no clicks until it is switched off. The cards reach 257 sideways and
 * 164 up and down from the middle, 514 by 328 in all, which its 560 by 360 covers. The score node
 * serves as both label and animation, since its pulse clip sits on the digits themselves.
 */
export default (
  <node name="landGodFishView">
    <LandFishViewScirpt
      p_cannonLb="cannon"
      p_scoreLb="score"
      p_roundLb="round"
      p_lastTimeLb="seconds"
      p_cardAnim="table"
      p_cardNodeAry={SLOTS}
      p_cardPre={card}
      p_landGodSkeleton="god"
      p_awaitNode="await"
      p_landGodFishMultiple="godMultiple"
      p_getScoreScript="burst"
      p_landGodTalkNode="talk"
      p_landGodTalkLb="words"
      p_smokeAnim="smoke"
      p_scoreLbAnim="score"
      p_timeAnim="clock"
      p_timeAnimNodeAry={['alarm']}
      timer="."
    />
    <TimerUtile />
    <sprite name="shrine" spriteFrame={`${ART}shrine`} />
    <sprite name="title" spriteFrame={`${ART}title`} at={[0, 258]} />
    <God />
    <CardTable at={TABLE} />
    <node name="clock" at={[TABLE[0], 188]}>
      <Animation clips={[selfClip('warn', 0.5, { scale: [1, 1.3, 1] })]} />
      <Glow name="alarm" color="#ff2a2a" size={[190, 190]} active={false} />
      <sprite spriteFrame="theme/disc-gold" size={[64, 64]} />
      <Digits name="seconds" text="15" fontSize={34} at={[0, 2]} />
    </node>
    <Outlined text="翻一张牌" fontSize={24} color={colors.gold} at={[TABLE[0] - 100, 189]} />
    <Outlined text="翻到空牌结束" fontSize={24} color={colors.gold} at={[TABLE[0] + 124, 189]} />
    <Gauge caption="回合" x={-385} width={130}>
      <Digits name="round" fontSize={34} at={[0, -11]} />
    </Gauge>
    <Gauge caption="炮倍" x={-205} width={190}>
      <Digits name="cannon" fontSize={34} size={[170, 40]} at={[0, -11]} />
    </Gauge>
    <Gauge caption="累计倍数" x={5} width={190}>
      <Digits name="godMultiple" text="00" fontSize={34} at={[0, -11]} />
    </Gauge>
    <Gauge caption="已赢得" x={285} width={330}>
      <Digits name="score" tone="gold" fontSize={40} size={[300, 46]} at={[0, -11]}>
        <Animation clips={[selfClip('pulse', 1, { scale: [1, 1.25, 1.05, 1.25, 1] })]} />
      </Digits>
    </Gauge>
    <sprite name="talk" spriteFrame={`${RARE_ART}bubble`} size={[296, 58]} at={[-288, 172]} active={false}>
      <Popping />
      <Rich name="words" font="font/display" fontSize={24} wrap={false} />
    </sprite>
    <Burst />
    <node name="smoke" at={[-292, -30]} active={false}>
      <Animation clips={[selfClip('smoke', 0.9, { scale: [0.8, 1.4] })]} />
      <Particles
        spriteFrame={`${ART}smoke`}
        burst={10}
        rate={30}
        speed={[60, 220]}
        diameter={[110, 170]}
        growth={1.4}
      />
    </node>
    <blocker name="await" size={[560, 360]} at={TABLE} />
  </node>
);
