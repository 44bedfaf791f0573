import { colors, grown, LEFT, Outlined, SignButton, type TextProps } from '@game/assets/theme';
import type { HandlerCall, NodeProps, Pair } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from './look';
import { SCENE_SIZE } from './places';

/** Every page fills the hub's frame, and has its origin in the middle of it. */
const FRAME_SIZE: Pair = [944, 500];

/** Where the frame lies. A page places itself, so that it stands right as a view of its own too. */
export const PAGE_AT: Pair = [77, -38];

export const propIcon = ({ id }: { id: number }) => `fish/bag/icon/${id}`;

/** The height of the strip above a `PaperPage`'s paper, in which the hub shows the time left of its middle. */
const STRIP_Y = 240;

export const Golden = (props: TextProps) => <Outlined color={colors.gold} outline="#06305c" {...props} />;

/** A page of paper. Its children count from the paper's middle, 904 × 424 in size. */
export const PaperPage = ({ title, children }: NodeProps & { title?: string }) => (
  <EventPanel look={look} size={FRAME_SIZE}>
    {title !== undefined && <Golden text={title} fontSize={28} anchor={LEFT} at={[-384, STRIP_Y]} />}
    {children}
  </EventPanel>
);

/** A page whose picture fills the frame. */
export const ScenePage = ({ picture, children }: NodeProps & { picture: string }) => (
  <node name="scene">
    <sprite name="frame" spriteFrame={`${look}/look/frame`} size={grown(FRAME_SIZE, 20)} />
    <mask size={SCENE_SIZE} radius={24}>
      <sprite spriteFrame={picture} />
    </mask>
    {children}
  </node>
);

/** Each page has its own, beside the hub's close button. */
export const RuleButton = ({ onClick }: { onClick: HandlerCall }) => (
  <SignButton sign="help" at={[363, 318]} onClick={onClick} />
);
