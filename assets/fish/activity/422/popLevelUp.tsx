/*
 * Builds the notice that the festival has reached a new level: a figure and a plate over turning
 * light. The plate's sentence is split into two fixed captions with the named digits between them,
 * so the number can change on its own and the layout spaces the three.
 */
import { Digits, Outlined, Rays } from '@game/assets/theme';
import { Activity422LevelUp } from '@game/client/handle/layerScript/Activity/422/Activity422LevelUp';
import { Animation, type Clip, ease } from '@game/engine';
import { look } from './parts/look';

/**
 * Tracks are keyed by node name, so renaming the figure or plate sprite would leave its track
 * without a target. The plate waits small until 0.35 seconds and is full size at 0.7, just after
 * the figure has jumped up at 0.4. The fade ends at 2.2, the clip's length, so the two must change
 * together.
 */
const RISE: Clip = {
  name: 'rise',
  seconds: 2.2,
  nodes: {
    '.': {
      opacity: [
        [0, 0],
        [0.2, 255],
        [1.9, 255],
        [2.2, 0],
      ],
    },
    figure: {
      y: [
        [0, -120],
        [0.4, 44, ease.backOut],
        [2.2, 52],
      ],
    },
    plate: {
      scale: [
        [0, 0.2],
        [0.35, 0.2],
        [0.7, 1, ease.backOut],
      ],
    },
  },
};

export default (
  <node name="popLevelUp">
    <Activity422LevelUp />
    <node name="view">
      <Animation clips={[RISE]} />
      <Rays size={[620, 620]} at={[0, 30]} />
      <sprite name="figure" spriteFrame={`${look}/look/figure`} />
      <sprite name="plate" spriteFrame={`${look}/look/band`} size={[400, 92]} at={[0, -150]}>
        <layout gap={10} at={[0, 4]}>
          <Outlined text="盛会升至" fontSize={32} />
          <Digits name="lv" tone="gold" fontSize={52} />
          <Outlined text="级" fontSize={32} />
        </layout>
      </sprite>
    </node>
  </node>
);
