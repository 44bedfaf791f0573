/*
 * Holds the measures, box pictures and task row shared by two layouts of the collection page, so a
 * change here moves both.
 */
import { Icon, Row } from '@game/assets/theme';
import { Button, type Children, type HandlerCall, type Pair } from '@game/engine';

/**
 * Ordered by state and numbered from 1, so index 0 is box1, the picture both pages start with.
 */
export const BOX_PICTURES = [1, 2, 3].map(state => `fish/activity/116/box${state}`);
export const TASK_SIZE: Pair = [552, 66];
/**
 * Takes its width from the row, so list and rows stay equally wide.
 */
export const TASK_AREA: { at: Pair; size: Pair } = { at: [74, -2], size: [TASK_SIZE[0], 236] };
export const BOTTOM_BAR: { at: Pair; size: Pair } = { at: [0, -164], size: [700, 76] };
export const TAB_SIZE: Pair = [140, 54];
/**
 * Tabs run downwards from y 88: index 2 gives 88 - 120 = -32. The step of 60 leaves 6 between tabs
 * 54 high.
 */
export const tabAt = (index: number): Pair => [-280, 88 - 60 * index];

/** A row with its "fish" in a bubble. */
export const FishRow = ({ onTap, children }: { onTap: HandlerCall; children?: Children }) => (
  <Row name="task" size={TASK_SIZE}>
    <Button dips={false} silent onClick={onTap} />
    <sprite spriteFrame="theme/disc-teal" size={[60, 60]} at={[-232, 0]} />
    <Icon name="fish" side={56} at={[-232, 2]} />
    {children}
  </Row>
);
