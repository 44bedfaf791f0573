/*
 * Builds one staged page that serves two activity types with the same script, rows and list; only
 * the board's type and tips heading depend on which is asked for.
 */
import { Activity17 } from '@game/client/handle/layerScript/Activity/17/Activity17';
import { Activity17Item } from '@game/client/handle/layerScript/Activity/17/Activity17Item';
import { Board, BoardTitle } from '../../centre/parts/pages';
import { AMOUNT_ROW_NODES, AmountStage, STAGE_PAGE_NODES, StageList } from '../../centre/parts/stages';

const row = (
  <AmountStage hasAwardCells>
    <Activity17Item {...AMOUNT_ROW_NODES} />
  </AmountStage>
);

/**
 * Both titles are mounted whichever type is given, under separate names, so picking the visible
 * one is left to code outside this markup. With type 17 the tips heading is undefined, leaving
 * Board to its own choice.
 */
export const FishScorePage = ({ type }: { type: 17 | 227 }) => (
  <Board
    type={type}
    tipsTitle={type === 227 ? '活动提示' : undefined}
    title={[<BoardTitle name="title17" type={17} />, <BoardTitle name="title227" type={227} />]}
  >
    <Activity17 {...STAGE_PAGE_NODES} tipsLab="tips" />
    <StageList row={row} />
  </Board>
);
