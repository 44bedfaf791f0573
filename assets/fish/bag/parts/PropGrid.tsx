import { PROP_FRAME_SIDE } from '@game/client/handle/layerScript/bag/PropFrameScript';
import type { NodeProps } from '@game/engine';

const SCALE = 0.82;
const GAP = 10;
const PADDING = 14;

/** A scrolling grid for prop cells, which are drawn smaller in it. The cells go into its "content". */
export function PropGrid({ columns, height, ...props }: NodeProps & { columns: number; height: number }) {
  const width = columns * (PROP_FRAME_SIDE + GAP) - GAP + 2 * PADDING;
  return (
    <scrollView size={[width, height / SCALE]} scale={SCALE} {...props}>
      <layout name="content" type="grid" gap={GAP} padding={PADDING} size={[width, 0]} />
    </scrollView>
  );
}
