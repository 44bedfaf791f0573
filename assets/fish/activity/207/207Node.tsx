/*
 * Lays out a login-reward page from the shared stage parts, with a pink plaque for the day on each
 * row.
 */
import { Caption, Card } from '@game/assets/theme';
import { Activity207 } from '@game/client/handle/layerScript/Activity/207/Activity207';
import { Activity207Item } from '@game/client/handle/layerScript/Activity/207/Activity207Item';
import { Board } from '../centre/parts/pages';
import { BUTTON_AT, CLAIMED_STAMP, Stage, STAGE_PAGE_NODES, STAGE_ROW_NODES, StageList } from '../centre/parts/stages';

/**
 * The stamp sits at BUTTON_AT, so it takes the place of the row's button rather than a spot beside
 * it. Its name is not passed to the script here; keep it in line with STAGE_ROW_NODES.
 */
const row = (
  <Stage>
    <Activity207Item {...STAGE_ROW_NODES} dayLab="day" />
    <Card tone="pink" size={[170, 72]} at={[-246, 0]}>
      <Caption name="day" tone="pink" fontSize={36} at={[0, 3]} />
    </Card>
    <sprite name="hasGetLab" spriteFrame={CLAIMED_STAMP} at={BUTTON_AT} />
  </Stage>
);

export default (
  <Board type={207} tips="每登录一天，就多一份礼物">
    <Activity207 {...STAGE_PAGE_NODES} />
    <StageList row={row} />
  </Board>
);
