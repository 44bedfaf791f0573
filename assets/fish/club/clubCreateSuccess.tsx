/*
 * Congratulates the founder of a new club in a notice with one button bound to the script.
 */
import { ClubCreateSucceeScript } from '@game/client/handle/layerScript/club/entry/ClubCreateSucceeScript';
import { call } from '@game/engine';
import { Answer, Notice } from './parts/pieces';

/**
 * The script takes no node names, so the text stays as written here; the br tag splits it into two
 * lines.
 */
export default (
  <node name="clubCreateSuccess">
    <ClubCreateSucceeScript />
    <Notice title="创建成功" text="恭喜您成为会长！<br/>快去招募船员，一起出海吧">
      <Answer onClick={call(ClubCreateSucceeScript, 'onClickSure')} />
    </Notice>
  </node>
);
