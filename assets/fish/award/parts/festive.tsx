import { Dim, Glow, Outlined, Rays } from '@game/assets/theme';
import { LeadingFigure } from '@game/assets/widgets/parts/figure';
import { EventBand } from '@game/client/handle/layerScript/award/EventBand';
import { Animation, type Clip, type Curves, ease, type NodeProps, type Pair, Particles } from '@game/engine';

/** The whole screen, also while the view is still springing open. */
export const SCREEN: Pair = [1480, 700];

const UNROLLED: Curves = {
  scale: [
    [0, 0.5],
    [0.3, 1, ease.backOut],
  ],
};

const UNFOLD: Clip = {
  name: 'unfold',
  seconds: 0.4,
  nodes: {
    band: {
      scaleY: [
        [0, 0],
        [0.25, 1, ease.backOut],
      ],
    },
    halo: {
      scale: [
        [0, 0],
        [0.4, 1, ease.quadOut],
      ],
    },
    // The guest hides behind the band, so the band must be there first.
    guest: {
      y: [
        [0.2, -10],
        [0.48, 112, ease.backOut],
      ],
      opacity: [
        [0.2, 0],
        [0.25, 255],
      ],
    },
    titles: {
      scale: [
        [0, 0.2],
        [0.35, 1, ease.backOut],
      ],
    },
    'plate/board': UNROLLED,
    'strip/board': UNROLLED,
  },
};

const FLASH: Clip = {
  name: 'flash',
  seconds: 0.45,
  nodes: { flash: { scale: [0.7, 1.6], opacity: [255, 0] } },
};

/** At the screen's upper edge, a plate replaces the whole show. It goes no further up and to the left than here. */
const plate = (
  <node name="plate" at={[-346, 252]} active={false}>
    <sprite name="board" spriteFrame="fish/award/res/band" size={[420, 124]}>
      <sprite spriteFrame="fish/award/res/gained" scale={0.42} at={[60, 31]} />
      <Outlined name="prizeName" size={[268, 30]} at={[60, -10]} />
    </sprite>
    <node name="prize" at={[-146, 2]} />
    <node name="hint" scale={0.75} at={[60, -39]} />
  </node>
);

/** The same in one line, for the bar of a panel, whose page begins right beneath it. */
const strip = (
  <node name="strip" at={[-346, 286]} active={false}>
    <sprite name="board" spriteFrame="fish/award/res/band" size={[510, 62]}>
      <sprite spriteFrame="fish/award/res/gained" scale={0.38} at={[-78, 0]} />
    </sprite>
    <node name="prize" scale={0.6} at={[-218, 0]} />
    <node name="hint" scale={0.75} at={[140, 0]} />
  </node>
);

/** A band that unfolds across the dimmed screen, in the colours of the open event. Its children are the titles above it. */
export const Festive = ({ children, ...props }: NodeProps) => (
  <node {...props}>
    <EventBand />
    <Animation clips={[UNFOLD]} playOnLoad />
    <Dim size={SCREEN} opacity={180} />
    <node name="halo" at={[0, 120]}>
      <Glow size={[760, 440]} color="#ff9d2e" blend="add" opacity={170} />
      <Rays size={[620, 620]} color="#ffc93c" blend="add" />
    </node>
    <node name="guest" at={[-426, 112]} scale={0.86}>
      <LeadingFigure />
    </node>
    <node name="band" at={[0, -14]}>
      <sprite name="cloth" spriteFrame="fish/award/res/band" size={[1520, 280]} />
      <sprite name="trim" spriteFrame="fish/award/res/trim" size={[1386, 280]} />
    </node>
    <node name="glints" size={[1000, 300]}>
      <Particles spriteFrame="theme/sparkle" rate={14} life={[0.8, 1.6]} speed={[10, 40]} direction={[70, 110]} />
    </node>
    <node name="coins" at={[0, 150]}>
      <Particles
        spriteFrame="theme/coin"
        burst={26}
        life={[0.9, 1.4]}
        speed={[300, 680]}
        direction={[10, 170]}
        spin={[-300, 300]}
        diameter={[24, 44]}
        gravity={1100}
      />
    </node>
    <node name="titles" at={[0, 142]}>
      {children}
    </node>
    {plate}
    {strip}
  </node>
);

/** The light in which an award arrives. */
export const Flash = (props: NodeProps) => (
  <node {...props}>
    <Animation clips={[FLASH]} />
    <Glow name="flash" size={[190, 190]} blend="add" opacity={0} />
    <node name="stars">
      <Particles spriteFrame="theme/sparkle" burst={12} speed={[140, 260]} diameter={[18, 34]} drag={0.9} />
    </node>
  </node>
);
