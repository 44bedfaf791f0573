/*
 * Shows a poster with a code to scan and a button to save the picture. The code sprite has no
 * picture here; the script is given its name.
 */
import { Outlined, TextButton } from '@game/assets/theme';
import { Activity430 } from '@game/client/handle/layerScript/Activity/430/Activity430';
import { call } from '@game/engine';
import { COLUMN_X, Poster } from '../centre/parts/pages';

/**
 * The white square behind is 24 larger, 228 in all, which leaves a light margin of 12 around the
 * code for scanners.
 */
const CODE_SIDE = 204;

export default (
  <Poster type={430} isUndated>
    <Activity430 p_sp="code" />
    <sprite spriteFrame="theme/white" color="#ffffff" size={[CODE_SIDE + 24, CODE_SIDE + 24]} at={[COLUMN_X, -12]} />
    <sprite name="code" size={[CODE_SIDE, CODE_SIDE]} at={[COLUMN_X, -12]} />
    <Outlined text="用手机扫描二维码" fontSize={24} at={[COLUMN_X, -152]} />
    <TextButton name="save" text="保存图片" at={[COLUMN_X, -202]} onClick={call(Activity430, 'onClickSave')} />
  </Poster>
);
