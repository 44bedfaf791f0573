/*
 * Lays out a staged-reward page from the shared stage parts, adding its own scripts and the colour
 * of the goal.
 */
import { Activity16 } from '@game/client/handle/layerScript/Activity/16/Activity16';
import { Activity16Item } from '@game/client/handle/layerScript/Activity/16/Activity16Item';
import { Board } from '../centre/parts/pages';
import { Goal, Stage, STAGE_PAGE_NODES, STAGE_ROW_NODES, StageList } from '../centre/parts/stages';

/**
 * The "goal" name given to vipLab has to be supplied by Goal, since no node here declares it.
 */
const row = (
  <Stage>
    <Activity16Item {...STAGE_ROW_NODES} vipLab="goal" />
    <Goal color="#5a34b8" />
  </Stage>
);

export default (
  <Board type={16}>
    <Activity16 {...STAGE_PAGE_NODES} tipsLab="tips" />
    <StageList row={row} />
  </Board>
);
