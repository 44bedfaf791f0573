/*
 * Shows the victory screen after a challenge, with the spoils and a choice between going back and
 * fighting on; `ShanHaiChallengeWin` fills the slots and answers both buttons.
 */
import { Outlined, TextButton } from '@game/assets/theme';
import { ShanHaiChallengeWin } from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/challenge/ShanHaiChallengeWin';
import { Animation, call } from '@game/engine';
import { Night, slotNames, Slots } from '../parts/pieces';
import { FANFARE, Fanfare } from '../parts/popUps';

/**
 * `Fanfare` adds no node around its parts, so "heading" and "news" are direct children here, where
 * the clip looks for them. The count in `slotNames(5)` must match that of `Slots`.
 */
export default (
  <node name="ChallengSuccessLayer">
    <ShanHaiChallengeWin p_awardNode={slotNames(5)} />
    <Animation clips={[FANFARE]} playOnLoad />
    <Fanfare heading="victory">
      <Night size={[640, 210]} at={[0, 10]} />
      <Outlined text="妖魔伏诛，获得战利品" fontSize={28} at={[0, 78]} />
      <Slots count={5} side={104} gap={14} dark at={[0, -14]} />
      <TextButton
        text="返回"
        tone="blue"
        size={[200, 66]}
        at={[-124, -164]}
        onClick={call(ShanHaiChallengeWin, 'onClickClose')}
      />
      <TextButton
        text="继续挑战"
        size={[200, 66]}
        at={[124, -164]}
        onClick={call(ShanHaiChallengeWin, 'onContinueClick')}
      />
    </Fanfare>
  </node>
);
