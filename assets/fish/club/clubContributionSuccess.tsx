/*
 * Shows a thank-you notice after a donation, with one button bound to the script.
 */
import { ClubContributionSuccScript } from '@game/client/handle/layerScript/club/home/ClubContributionSuccScript';
import { call } from '@game/engine';
import { Answer, Notice } from './parts/pieces';

/**
 * tipLab names the "words" node, the text inside Notice, so the script can replace the sentence
 * given here.
 */
export default (
  <node name="clubContributionSuccess">
    <ClubContributionSuccScript tipLab="words" />
    <Notice title="捐款成功" text="感谢您的慷慨！">
      <Answer onClick={call(ClubContributionSuccScript, 'onClickSure')} />
    </Notice>
  </node>
);
