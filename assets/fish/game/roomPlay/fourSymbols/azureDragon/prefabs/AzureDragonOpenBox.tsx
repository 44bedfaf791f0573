/*
 * Shows a box that shakes, opens and presents a score. The handler owns the score label, while one
 * clip times the whole scene. That clip isn't set to play on load, so it waits to be started.
 */
import { Digits, Rays, Title } from '@game/assets/theme';
import { AzureCongratulations } from '@game/client/handle/Game/roomPlay/fourSymbols/azureDragon/AzureDragonUI/AnimationComponents/notices';
import { Animation } from '@game/engine';
import { showing, springsAt } from '../../parts/clips';
import { RES } from '../../parts/look';
import { look } from '../parts/look';

const OPENS_AT = 0.75;

/**
 * The closed and open sprites swap at 0.75 s. Twenty angles spread over 2.8 s lie about 0.147 s
 * apart, so the widest tilt, 10, falls at 0.74 s, just before the swap. The light springs up from
 * 0.75 to 1.05 s, the words from 0.9 to 1.2 s.
 */
const BURST = showing(2.8, {
  'body/shut': {
    angle: [0, 5, -6, 8, -9, 10, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0],
    active: [
      [0, 1],
      [OPENS_AT, 0],
    ],
  },
  'body/open': {
    active: [
      [0, 0],
      [OPENS_AT, 1],
    ],
  },
  'body/light': springsAt(OPENS_AT),
  'body/words': springsAt(OPENS_AT + 0.15),
});

export default (
  <node name="openBox">
    <AzureCongratulations scoreLabel="score" />
    <Animation clips={[BURST]} />
    <node name="body">
      <node name="light" scale={0}>
        <Rays size={[620, 620]} />
      </node>
      <sprite name="shut" spriteFrame={`${look}/res/box3`} scale={1.8} />
      <sprite name="open" spriteFrame={`${look}/res/openBox`} scale={1.8} active={false} />
      <node name="words" scale={0}>
        <Title text="恭喜获得" fontSize={60} at={[0, 190]} />
        <sprite spriteFrame={`${RES}ribbon`} size={[480, 76]} at={[0, -150]} />
        <Digits name="score" tone="gold" fontSize={58} at={[0, -150]} />
      </node>
    </node>
  </node>
);
