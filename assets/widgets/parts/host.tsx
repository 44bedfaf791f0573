import { LayeredFigure } from '@game/assets/fish/fish/species/parts/LayeredFigure';
import { EventFigure } from '@game/client/util/Components/awards/EventFigure';
import { Animation, type Clip, ease, type NodeProps, type Pair } from '@game/engine';
import { REACTIONS } from './figure';

const ALIVE: Clip = {
  name: 'alive',
  seconds: 4.8,
  loop: true,
  easing: ease.sineInOut,
  nodes: {
    'body/figure': { y: [0, 4, 0, 4, 0] },
    'body/figure/head': { angle: [-2, 3, -2] },
    'body/figure/arm': { angle: [0, 5, 0, 7, 0] },
    'body/figure/back': { angle: [-2, 2, -2, 2, -2] },
    'body/figure/head/asleep': {
      active: [
        [0, 0],
        [3, 1],
        [3.14, 0],
      ],
    },
  },
};

/** A figure that `hostLayers` has drawn: it breathes, blinks, plays with what it holds, and shares the player's joy. */
export const Host = ({ layers, ...props }: NodeProps & { layers: string }) => (
  <node name="host" {...props}>
    <EventFigure />
    <Animation clips={[ALIVE, ...REACTIONS]} playOnLoad />
    <node name="body">
      <LayeredFigure
        folder={layers}
        onHead={<sprite name="asleep" spriteFrame={`${layers}/asleep`} active={false} />}
      />
    </node>
  </node>
);

const PEEK: Pair = [200, 112];

/** A host who looks out from behind a page, whose upper edge is its place. */
export const PeekingHost = ({ layers, ...props }: NodeProps & { layers: string }) => (
  <mask name="peek" size={PEEK} anchor={[0.5, 0]} {...props}>
    <Host layers={layers} scale={0.61} />
  </mask>
);
