/*
 * Spins three strips of digits behind a mask until each rests on the digit that counts. That digit
 * stands at the top of its strip, at 0, with passing digits below it. A strip starts high, so that
 * its lowest digit is in the window, and sinks to 0 by its stop. The script gets the names of the
 * three resting labels, from left to right.
 */
import { Digits, Title } from '@game/assets/theme';
import { FishMermaidEffectView } from '@game/client/handle/Game/fishKinds/effects/FishMermaidEffectView';
import { Animation, type Clip, ease, type Easing } from '@game/engine';
import { popAt, SHOW_ART, Spotlight, STAMPED } from './show';

const REEL_HEIGHT = 132;
const DIGIT_GAP = 104;
/** When each reel stops, from the left: the units first, so that the hundreds keep the suspense. */
const STOPS = [1.9, 1.45, 1];
const DIGITS_PER_SECOND = 8;

/**
 * How many digits go by before a stop: 15, 12 and 8 from the left. Both the strip's length and its
 * starting height come from here, so that no strip starts on an empty window.
 */
const passing = (stop: number) => Math.round(stop * DIGITS_PER_SECOND);
/** Runs at full speed, overshoots a little and snaps back. */
const snap: Easing = t => (t < 0.88 ? (t / 0.88) * 1.025 : 1.025 - ((t - 0.88) / 0.12) * 0.025);

/**
 * The left strip sinks from 15 * 104 = 1560, runs 39 too far at about 1.67 seconds and is back at
 * 0 by 1.9. The cabinet's bump begins at that same 1.9, written out a second time, so it has to
 * follow a change of the last stop. The paths must match the nesting of the nodes below.
 */
const SPIN: Clip = {
  name: 'spin',
  seconds: 2.3,
  nodes: {
    'body/heading': STAMPED,
    'body/cabinet': { scale: [...popAt(0), [1.9, 1], [2, 1.12, ease.quadOut], [2.2, 1]] },
    ...Object.fromEntries(
      STOPS.map((stop, reel) => [
        `body/cabinet/window/strip${reel}`,
        {
          y: [
            [0, passing(stop) * DIGIT_GAP],
            [stop, 0, snap],
          ],
        },
      ]),
    ),
  },
};

/**
 * Gives -138, -34 and 70: the row is shifted to the left to leave room for the sign after the
 * number.
 */
const reelX = (reel: number) => (reel - 1) * 104 - 34;

/**
 * Steps of 7 go through all ten digits before one repeats; the middle reel has 3, 0, 7, 4 and so
 * on below its resting digit.
 */
const Strip = ({ reel }: { reel: number }) => (
  <node name={`strip${reel}`} at={[reelX(reel), 0]}>
    <Digits name={`digit${reel}`} tone="gold" fontSize={96} />
    {Array.from({ length: passing(STOPS[reel]) }, (_, index) => (
      <Digits tone="gold" text={String((index * 7 + reel * 3) % 10)} fontSize={96} at={[0, -(index + 1) * DIGIT_GAP]} />
    ))}
  </node>
);

/** Three reels that stop on a fish's multiple: large and lit for the player, small for the other seat. */
export const Reels = ({ isMine }: { isMine: boolean }) => (
  <node name="hdjl" scale={isMine ? 1 : 0.5}>
    <Animation clips={[SPIN]} />
    <FishMermaidEffectView p_labelAray={STOPS.map((_, reel) => `digit${reel}`)} />
    {isMine && <Spotlight seconds={3} color="#e6a8ff" />}
    <node name="body">
      <sprite name="cabinet" spriteFrame={`${SHOW_ART}cabinet`} size={[460, 204]} at={[0, -20]}>
        {STOPS.map((_, reel) => (
          <sprite spriteFrame={`${SHOW_ART}reel`} size={[96, REEL_HEIGHT]} at={[reelX(reel), 4]} />
        ))}
        <mask name="window" size={[400, REEL_HEIGHT - 8]} at={[0, 4]}>
          {STOPS.map((_, reel) => (
            <Strip reel={reel} />
          ))}
        </mask>
        <Title text="倍" fontSize={60} at={[162, -4]} />
      </sprite>
      <sprite name="heading" spriteFrame={`${SHOW_ART}title-reels`} at={[0, 108]} />
    </node>
  </node>
);
