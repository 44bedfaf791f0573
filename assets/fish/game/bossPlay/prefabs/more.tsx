/*
 * Lists all of the player's cards in a panel of their own, drawn and closed through `CsCheckMore`.
 * As on the wish page, two cards 352 wide and the gap of 16 make up the 720.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { CsCheckMore } from '@game/client/handle/Game/roomPlay/bossPlay/CsCheckMore';
import { call } from '@game/engine';
import { look } from '../parts/look';
import { FortuneCard } from '../parts/pieces';

export default (
  <node name="allCards">
    <CsCheckMore moreList="list" />
    <EventPanel look={look} title="我的福卡" onClose={call(CsCheckMore, 'clickCloseCb')}>
      <list
        name="list"
        size={[720, 456]}
        columns={2}
        gap={16}
        row={<FortuneCard height={88} />}
        render={call(CsCheckMore, 'listCall')}
      />
    </EventPanel>
  </node>
);
