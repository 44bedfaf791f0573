import { grown, Icon, Outlined, panelSizes, paperOf } from '@game/assets/theme';
import { Host } from '@game/assets/widgets/parts/host';
import type { Children, HandlerCall, NodeProps, Pair, TagProps } from '@game/engine';
import { type Step, Steps } from '../../centre/parts/Steps';
import { EventPanel, type Looks } from './frames';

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
  hostLayers = `${look}/host`,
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
      <Host layers={hostLayers} at={[x, y]} scale={scale} />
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
