/*
 * Tells the player in a one-button notice that the club's membership has changed.
 */
import { ClubJoinSuccessScript } from '@game/client/handle/layerScript/club/entry/ClubJoinSuccessScript';
import { call } from '@game/engine';
import { Answer, Notice } from './parts/pieces';

/**
 * The script gets the notice's "words" node as tipLab, so the sentence here is a starting text
 * that it can replace.
 */
export default (
  <node name="clubJoinFastTip">
    <ClubJoinSuccessScript tipLab="words" />
    <Notice text="俱乐部成员有变动">
      <Answer onClick={call(ClubJoinSuccessScript, 'onClickSure')} />
    </Notice>
  </node>
);
