/*
 * Builds the page of activity 7 from the shared board and stage list, adding its own page script
 * and row script.
 */
import { Activity7 } from '@game/client/handle/layerScript/Activity/7/Activity7';
import { Activity7Item } from '@game/client/handle/layerScript/Activity/7/Activity7Item';
import { Board } from '../centre/parts/pages';
import { AMOUNT_ROW_NODES, AmountStage, STAGE_PAGE_NODES, StageList } from '../centre/parts/stages';

/**
 * A single row is described here and handed to `StageList`, with its script inside the frame.
 */
const row = (
  <AmountStage>
    <Activity7Item {...AMOUNT_ROW_NODES} />
  </AmountStage>
);

export default (
  <Board type={7}>
    <Activity7 {...STAGE_PAGE_NODES} tipsLab="tips" />
    <StageList row={row} />
  </Board>
);
