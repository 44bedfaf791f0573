/*
 * Builds the activity centre as a node tree: a list of rows at the left, a page area at the right
 * and a wide background button behind both. The strings given to `ActivityLayerScript` are the
 * names of nodes further down, so a renamed node needs the same change there. The list takes
 * `Item` as its template and leaves the filling of rows to the script's `renderEvent`.
 */
import { colors, Outlined, RedDot, Well } from '@game/assets/theme';
import { ActivityItemScript } from '@game/client/handle/layerScript/Activity/centre/ActivityItemScript';
import { ActivityLayerScript } from '@game/client/handle/layerScript/Activity/centre/ActivityLayerScript';
import { call, type NodeProps, type Pair } from '@game/engine';
import { CENTRE_SIZE, PAGE_SIZE, ROW_SIZE } from '../measures';

/** Where a panel of the centre's size has its list and its page. */
export const COLUMN: { at: Pair; size: Pair } = { at: [-367, -18], size: [226, PAGE_SIZE[1]] };
/**
 * Shares its y and height with `COLUMN`, so both wells line up.
 */
export const PAGE: { at: Pair; size: Pair } = { at: [118, -18], size: PAGE_SIZE };

/**
 * The script sits inside the row, and its bindings name the button and dot beside it. The dot
 * starts hidden.
 */
const Item = () => (
  <node name="row" size={ROW_SIZE}>
    <ActivityItemScript itemBtn="btn" redPointNode="redDot" />
    <button name="btn" spriteFrame="theme/tab-side" size={ROW_SIZE} onClick={call(ActivityItemScript, 'onClick')} />
    <RedDot at={[90, 23]} active={false} />
  </node>
);

/** The centre's script, list and page area. Its children lie between its background and the rest. */
export const Centre = ({ children, ...props }: NodeProps) => (
  <node name="centre" {...props}>
    <ActivityLayerScript actBtnScr="activities" rightNode="pageArea" emptyNode="nothingRuns" />
    {children}
    <button
      name="bg"
      size={[CENTRE_SIZE[0] - 40, PAGE_SIZE[1]]}
      at={[0, -18]}
      dips={false}
      silent
      onClick={call(ActivityLayerScript, 'onClickBG')}
    />
    <Well {...COLUMN} />
    <list
      name="activities"
      size={[ROW_SIZE[0], PAGE_SIZE[1] - 18]}
      at={COLUMN.at}
      gap={4}
      row={<Item />}
      render={call(ActivityLayerScript, 'renderEvent')}
    />
    <Well {...PAGE} />
    <node name="nothingRuns" at={PAGE.at} active={false}>
      <sprite spriteFrame="fish/activity/centre/resting" at={[0, 40]} />
      <Outlined text="暂时没有活动，先去捕鱼吧" fontSize={28} color={colors.foam} at={[0, -70]} />
    </node>
    <node name="pageArea" {...PAGE} />
  </node>
);
