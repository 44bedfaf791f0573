/*
 * Builds the page of activity 8 from the shared board and stage list, with that activity's page
 * and row scripts.
 */
import { Activity8 } from '@game/client/handle/layerScript/Activity/8/Activity8';
import { Activity8Item } from '@game/client/handle/layerScript/Activity/8/Activity8Item';
import { Board } from '../centre/parts/pages';
import { AMOUNT_ROW_NODES, AmountStage, STAGE_PAGE_NODES, StageList } from '../centre/parts/stages';

/**
 * Carries the row script inside the shared frame, bound through the common node names.
 */
const row = (
  <AmountStage>
    <Activity8Item {...AMOUNT_ROW_NODES} />
  </AmountStage>
);

export default (
  <Board type={8}>
    <Activity8 {...STAGE_PAGE_NODES} tipsLab="tips" />
    <StageList row={row} />
  </Board>
);
