/*
 * Supplies the pieces of pages that list stages with rewards. There are two levels of lists:
 * `StageList` has its rows rendered by `StagePage`, and the `Goods` inside a row are rendered by
 * `StageRow`. The exported binding objects repeat the node names used in these pieces, so a name
 * must change in both.
 */
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import { Caption, colors, LEFT, Row, Text, type TextProps } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { InnerList, OuterList } from '@game/assets/widgets/parts/scrolling';
import { StagePage } from '@game/client/handle/layerScript/Activity/stages/StagePage';
import { StageRow } from '@game/client/handle/layerScript/Activity/stages/StageRow';
import { call, type Children, type Element, type NodeProps, type Pair } from '@game/engine';
import { BOARD_AREA, ITEM_INFO } from './pages';

/**
 * A prefix and not a folder: a suffix such as `lq01` completes the file's name.
 */
const BUTTONS = 'fish/activity/commonRes/act17_btn-';
/**
 * With the gap of 3, `Goods` gets a width of 4.3 * 77 = 331.1.
 */
const CELL = 74;
export const CLAIMED_STAMP = `${BUTTONS}ylq`;
export const STAGE_SIZE: Pair = [BOARD_AREA.size[0], 96];
export const BUTTON_AT: Pair = [274, 0];

/** The bindings of any page, and of any row, that is made of these pieces. */
export const STAGE_PAGE_NODES = { timeLab: 'time', p_list: 'list', itemInfo: ITEM_INFO };
/**
 * Both `p_list` and `p_scrollView` point to the one node "goods". The two `Spf` values are picture
 * paths, not node names.
 */
export const STAGE_ROW_NODES = {
  getAwardBtn: 'getBtn',
  p_list: 'goods',
  p_scrollView: 'goods',
  p_ylqSpf: CLAIMED_STAMP,
  p_wwcSpf: `${BUTTONS}lq02`,
};
/**
 * Its three labels exist in `AmountStage`; a bare `Stage` doesn't have them.
 */
export const AMOUNT_ROW_NODES = {
  ...STAGE_ROW_NODES,
  rechargeTipLab: 'goal',
  rechargeProLab: 'progress',
  valueLab: 'value',
};

export const StageList = ({ row }: { row: Element }) => (
  <OuterList {...BOARD_AREA} gap={6} row={row} render={call(StagePage, 'renderEvent')} />
);

/** Four goods are in sight, and the edge of a fifth. */
export const Goods = ({ hasAwardCells }: { hasAwardCells?: boolean }) => (
  <InnerList
    name="goods"
    size={[4.3 * (CELL + 3), CELL + 6]}
    at={[40, 0]}
    gap={3}
    row={<node size={[CELL, CELL]}>{hasAwardCells ? <AwardCell side={CELL} /> : <PropFrame />}</node>}
    render={call(StageRow, 'list')}
  />
);

/**
 * Props come last, so a page can swap the picture or place. A new name would no longer match
 * `getAwardBtn`.
 */
export const ClaimButton = (props: NodeProps) => (
  <button
    name="getBtn"
    spriteFrame={`${BUTTONS}lq01`}
    at={BUTTON_AT}
    onClick={call(StageRow, 'onClickGewAward')}
    {...props}
  />
);

/**
 * Anchored at its left, so text of any length starts 16 inside the row's edge: -350 + 16 = -334.
 */
export const Goal = (props: TextProps) => (
  <Text name="goal" fontSize={24} anchor={LEFT} size={[200, 40]} at={[-334, 0]} {...props} />
);

export const Stage = ({ hasAwardCells, children }: { hasAwardCells?: boolean; children?: Children }) => (
  <Row size={STAGE_SIZE}>
    <Goods hasAwardCells={hasAwardCells} />
    <ClaimButton />
    {children}
  </Row>
);

/** A stage with its "goal", its "progress" and the "value" of its goods. */
export const AmountStage = ({ children, ...props }: Parameters<typeof Stage>[0]) => (
  <Stage {...props}>
    <Goal at={[-334, 4]} />
    <Goal name="progress" fontSize={20} color={colors.good} size={[200, 28]} at={[-334, -26]} />
    <sprite name="tag" spriteFrame="theme/badge" size={[124, 26]} at={[-276, 34]}>
      <Caption name="value" tone="red" fontSize={18} size={[112, 24]} />
    </sprite>
    {children}
  </Stage>
);
