/*
 * Offers a reward for downloading the new version, with a button that calls NewDownLoadScript.
 */
import { Icon, Panel, Text, TextButton } from '@game/assets/theme';
import { NewDownLoadScript } from '@game/client/handle/hall/rewards/NewDownLoadScript';
import { call } from '@game/engine';

/**
 * The "awards" row is empty here; its name is handed to the script as lay_item, together with a
 * prefab path for the cells, so the two names must agree.
 */
export default (
  <node name="newDownload">
    <NewDownLoadScript lay_item="awards" cellPrefab="fish/common3/propFrame/propFrame" />
    <Panel title="新版有礼" size={[600, 420]} onClose={call(NewDownLoadScript, 'onBtnClose')} />
    <Icon picture="fish/room/res/hero-download" side={84} at={[-206, 92]} />
    <Text text="下载新版本，登录即可领取" fontSize={28} at={[30, 92]} />
    <layout name="awards" type="row" gap={16} at={[0, -6]} />
    <TextButton
      name="download"
      text="立即下载"
      size={[220, 68]}
      at={[0, -128]}
      onClick={call(NewDownLoadScript, 'onBtnDown')}
    />
  </node>
);
