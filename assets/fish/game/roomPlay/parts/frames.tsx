import { EventPanel, type Looks } from '@game/assets/fish/activity/kit/parts/frames';
import { grown, panelSizes, paperOf, Rich, Snug, type SpriteProps } from '@game/assets/theme';
import type { HandlerCall, Pair } from '@game/engine';

/** The room that a frame's picture keeps around its plate for the shadow. */
const FRAME_MARGIN = 20;

/** A plate in the colours of a play's `eventLook`. */
export const Board = ({ look, size, children, ...props }: SpriteProps & Looks & { size: Pair }) => (
  <node name="board" size={size} {...props}>
    <sprite name="frame" spriteFrame={`${look}/look/frame`} size={grown(size, FRAME_MARGIN)} />
    {children}
  </node>
);

interface PlayRuleProps extends Looks {
  title?: string;
  lines?: readonly string[];
  onClose: HandlerCall;
}

/** A panel in a play's colours with the scrolling rich "text". */
export function PlayRule({ look, title = '玩法规则', lines = [], onClose }: PlayRuleProps) {
  const [width, height] = paperOf(panelSizes.medium).size;
  return (
    <EventPanel look={look} title={title} size={panelSizes.medium} onClose={onClose}>
      <scrollView size={[width, height - 12]}>
        <Snug pages={['.']} />
        <layout name="content" type="column" padding={[28, 16]}>
          <Rich
            name="text"
            text={lines.join('<br/>')}
            fontSize={22}
            lineHeight={36}
            align="left"
            size={[width - 56, 0]}
          />
        </layout>
      </scrollView>
    </EventPanel>
  );
}
