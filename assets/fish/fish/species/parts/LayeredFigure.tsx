import { type Children, type NodeProps, SwimMesh } from '@game/engine';
import { PUPPET_SIDE } from '../puppet';

const SHOULDER = [30, -10] as const;

interface LayeredFigureProps extends NodeProps {
  folder: string;
  isHittable?: boolean;
  /** What lies on its head, and moves with it. */
  onHead?: Children;
}

/**
 * The bones "figure/back", "body", "head" and "arm" of a figure whose pictures `layersOf` has drawn into the folder, or
 * `hittableLayersOf` with the face "caught".
 */
export const LayeredFigure = ({ folder, isHittable = false, onHead, children, ...props }: LayeredFigureProps) => (
  <node name="figure" {...props}>
    <node name="back">
      <SwimMesh spriteFrame={`${folder}/back`} rate={0.6} sway={0.02} pulse={0.012} />
    </node>
    <sprite name="body" spriteFrame={`${folder}/body`} />
    <sprite name="head" spriteFrame={`${folder}/head`}>
      {isHittable && <sprite name="caught" spriteFrame={`${folder}/caught`} active={false} />}
      {onHead}
    </sprite>
    <sprite
      name="arm"
      spriteFrame={`${folder}/arm`}
      at={SHOULDER}
      anchor={[0.5 + SHOULDER[0] / PUPPET_SIDE, 0.5 + SHOULDER[1] / PUPPET_SIDE]}
    />
    {children}
  </node>
);
