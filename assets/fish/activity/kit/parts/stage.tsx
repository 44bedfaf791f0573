import { LayeredFigure } from '@game/assets/fish/fish/species/parts/LayeredFigure';
import { grown, Icon, Outlined, panelSizes, paperOf } from '@game/assets/theme';
import { REACTIONS } from '@game/assets/widgets/parts/figure';
import { EventFigure } from '@game/client/util/Components/awards/EventFigure';
import {
  Animation,
  type Children,
  type Clip,
  ease,
  type HandlerCall,
  type NodeProps,
  type Pair,
  type TagProps,
} from '@game/engine';
import { type Step, Steps } from '../../centre/parts/Steps';
import { EventPanel, type Looks } from './frames';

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

interface HostProps extends NodeProps, Looks {
  /** Where its layers lie, if not with the look. */
  layers?: string;
}

/** The figure of a `stageLook`: it breathes, blinks, plays with what it holds, and shares the player's joy. */
export const Host = ({ look, layers = `${look}/host`, ...props }: HostProps) => (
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

interface StageProps extends NodeProps, Looks {
  onClose: HandlerCall;
  /** Where the figure stands, and how large it is. */
  host: readonly [x: number, y: number, scale: number];
  hostLayers?: string;
  /** By default the scene of a `stageLook`. */
  scene?: Children;
}

/** An `EventPanel` that opens on the event's scene, with its figure in it and its lettering above. */
export function StagePanel({
  look,
  host: [x, y, scale],
  hostLayers,
  scene = <sprite spriteFrame={`${look}/scene`} />,
  size = panelSizes.large,
  children,
  ...props
}: StageProps) {
  const paper = paperOf(size);
  return (
    <EventPanel look={look} size={size} {...props}>
      <mask name="scene" size={grown(paper.size, -3)} radius={17}>
        {scene}
      </mask>
      <Icon name="title" picture={`${look}/look/title`} size={[420, 84]} at={[0, size[1] / 2 - 8]} />
      <Host look={look} layers={hostLayers} at={[x, y]} scale={scale} />
      {children}
    </EventPanel>
  );
}

/** A sheet of the event's paper on its scene. */
export const Sheet = ({ look, ...props }: TagProps<'sprite'> & Looks) => (
  <sprite name="sheet" spriteFrame={`${look}/look/paper`} {...props} />
);

/** What the figure calls out, on a ribbon at its feet. */
export const Cry = ({ look, text, at, width = 270 }: Looks & { text: string; at: Pair; width?: number }) => (
  <sprite name="cry" spriteFrame={`${look}/look/band`} size={[width, 52]} at={at}>
    <Outlined text={text} fontSize={28} size={[width - 24, 40]} at={[0, 2]} />
  </sprite>
);

interface StepsStageProps extends Looks {
  steps: readonly Step[];
  onClose: HandlerCall;
}

/** A whole view in which the figure explains how something is done. */
export const StepsStage = ({ steps, ...props }: StepsStageProps) => (
  <StagePanel size={[1060, 500]} host={[-354, -16, 1.02]} {...props}>
    <Sheet look={props.look} size={[684, 390]} at={[154, -2]}>
      <node at={[0, 18]}>
        <Steps steps={steps} />
      </node>
    </Sheet>
  </StagePanel>
);
