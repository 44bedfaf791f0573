/*
 * A button that opens with a tap on ClubChatTipsScript's click; its badge starts hidden, and the
 * script gets the count and badge by name.
 */
import { Badge } from '@game/assets/theme';
import { ClubChatTipsScript } from '@game/client/handle/layerScript/club/chat/ClubChatTipsScript';
import { call } from '@game/engine';

export default (
  <button name="clubChatTips" spriteFrame="fish/clubChatTips/bubble" onClick={call(ClubChatTipsScript, 'click')}>
    <ClubChatTipsScript p_msgNum="count" p_redPoint="badge" />
    <Badge text="0" at={[20, 26]} active={false} />
  </button>
);
