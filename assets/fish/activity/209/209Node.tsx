/*
 * Lays out a poster page where a share button and a claim button take turns below a well of
 * awards. The script fills the layout from the cell template and writes the slogan named "tip",
 * which has no text of its own here.
 */
import { buttonSizes, Cell, TextButton, Well } from '@game/assets/theme';
import { Activity209 } from '@game/client/handle/layerScript/Activity/209/Activity209';
import { Activity209AwardItemScript } from '@game/client/handle/layerScript/Activity/209/Activity209AwardItemScript';
import { call } from '@game/engine';
import { COLUMN_WIDTH, COLUMN_X, Poster, Slogan } from '../centre/parts/pages';

/**
 * Shared by both buttons, so they overlap exactly. Neither is hidden in the markup, so the script
 * must settle which one shows.
 */
const BUTTON = { size: buttonSizes.large, at: [COLUMN_X, -142] } as const;

/**
 * The "icon" and "cnt" nodes come from Cell, whose text starts empty until the script fills it.
 */
const cell = (
  <Cell side={104} text="">
    <Activity209AwardItemScript iconSp="icon" cntLab="cnt" />
  </Cell>
);

export default (
  <Poster type={209}>
    <Activity209 timeLab="time" tipLab="tip" itemLay="awards" itemPre={cell} shareBtn="share" />
    <Slogan name="tip" />
    <Well size={[COLUMN_WIDTH, 140]} at={[COLUMN_X, -18]}>
      <layout name="awards" gap={16} />
    </Well>
    <TextButton name="share" text="分享炮台" tone="gold" {...BUTTON} onClick={call(Activity209, 'onClickShare')} />
    <TextButton name="getBtn" text="领取奖励" {...BUTTON} onClick={call(Activity209, 'onClickGetAward')} />
  </Poster>
);
