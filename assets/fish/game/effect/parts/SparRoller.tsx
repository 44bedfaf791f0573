/*
 * Reveals a spar count digit by digit in a cabinet of windows. The number of places fixes the
 * width of the cabinet, the position of each digit and the timing of the clip. One list of digits
 * feeds the clip's events, the script's label names and the drawn nodes, which keeps all three in
 * step.
 */
import { Digits, Icon, Rays } from '@game/assets/theme';
import { popAt, SHOW_ART } from '@game/assets/UI1/parts/show';
import { JingShiFishEffectView } from '@game/client/handle/Game/fishKinds/effects/JingShiFishEffectView';
import { PropId } from '@game/common/data/props';
import { Animation, type Clip, ease } from '@game/engine';

const SECONDS = 4.4;
const GAP = 64;
/**
 * One event name per place, so the roller can have at most six.
 */
const KEY_FRAMES = ['one', 'two', 'three', 'four', 'five', 'six'];

/** A row of windows in which a count of spar appears, from the units up. */
export function SparRoller({ places }: { places: number }) {
  // Place 0 is the units and sits furthest right. With four places x runs 136, 72, 8, -56 and the
  // times 0.7, 1.3, 1.9, 2.5 s; more places shorten the steps, not the whole.
  const digits = Array.from({ length: places }, (_, place) => ({
    name: `digit${place}`,
    x: ((places - 1) / 2 - place) * GAP + 40,
    time: 0.7 + (place * 2.4) / places,
  }));
  // Each event fires exactly when its digit starts to pop. The whole then holds until 4.1 s and
  // shrinks away by 4.4 s.
  const reveal: Clip = {
    name: 'reveal',
    seconds: SECONDS,
    events: digits.map(({ time }, place) => [time, KEY_FRAMES[place]]),
    nodes: {
      '.': { scale: [...popAt(0), [SECONDS - 0.3, 1], [SECONDS, 0, ease.backIn]] },
      ...Object.fromEntries(digits.map(({ name, time }) => [name, { scale: popAt(time) }])),
    },
  };
  return (
    <node name="congratulation_jsy">
      <node name="congratulation_jsy1">
        <Animation clips={[reveal]} />
        <JingShiFishEffectView scoreLabArr={digits.map(digit => digit.name)} />
        <Rays size={[480, 480]} color="#8fe6ff" blend="add" />
        <sprite spriteFrame={`${SHOW_ART}cabinet`} size={[places * GAP + 160, 144]} />
        <Icon picture={`fish/bag/icon/${PropId.SPAR}`} side={76} at={[(-places * GAP) / 2 - 4, 4]} />
        {digits.map(({ x }) => (
          <sprite spriteFrame={`${SHOW_ART}reel`} size={[58, 80]} at={[x, 4]} />
        ))}
        {digits.map(({ name, x }) => (
          <Digits name={name} tone="blue" fontSize={58} at={[x, 4]} />
        ))}
        <sprite spriteFrame={`${SHOW_ART}title-spar`} scale={0.62} at={[0, 84]} />
      </node>
    </node>
  );
}
