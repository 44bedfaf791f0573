/*
 * Lays out the main screen of the bounty event: a column of sign buttons on the left, hanging on
 * two ropes, beside a hub that holds the pages. The controller is given its nodes by name, so the
 * strings passed to it must match the `name` props further down. The free page and the order page
 * are handed over as prefabs rather than placed in the tree.
 */
import { HubHead, HubPages } from '@game/assets/fish/activity/kit/parts/frames';
import { BACKDROP_SIZE, RedDot } from '@game/assets/theme';
import { BountyHunterMainView } from '@game/client/handle/layerScript/Activity/315/BountyHunterMainView';
import { call, type Pair } from '@game/engine';
import { FreePage } from './parts/FreePage';
import { look, SIGNS } from './parts/look';
import { OrderPage } from './parts/OrderPage';

/**
 * Top centre of the sign column, shared by the ropes and the signs. Both are anchored at their top
 * edge, so they hang down from this one point.
 */
const COLUMN_AT: Pair = [-484, 206];

/**
 * Signs start inactive and pass their index plus one as a string: the free page sends '1' and the
 * last order '7'. `SIGNS` also sets the order of the `sign0` to `sign6` and `chosen0` to `chosen6`
 * pictures, so reordering it means renaming those.
 */
export default (
  <node name="bountyHunter">
    <BountyHunterMainView
      leftBtnNode="signs"
      shengziNode="ropes"
      normalSpfArr={SIGNS.map((_, index) => `${look}/sign${index}`)}
      disbleSpfArr={SIGNS.map((_, index) => `${look}/chosen${index}`)}
      rightNode="pages"
      freePre={<FreePage />}
      rewardPre={<OrderPage />}
    />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <HubPages look={look} />
      <node name="ropes" at={COLUMN_AT}>
        {[-46, 46].map(x => (
          <sprite spriteFrame={`${look}/rope`} size={[12, 0]} anchor={[0.5, 1]} at={[x, 0]} />
        ))}
      </node>
      <layout name="signs" type="column" gap={9} anchor={[0.5, 1]} at={COLUMN_AT}>
        {SIGNS.map((_, index) => (
          <button
            name={`sign${index}`}
            spriteFrame={`${look}/sign`}
            disabledSprite={`${look}/signChosen`}
            size={[160, 60]}
            active={false}
            onClick={call(BountyHunterMainView, 'onClickLeftBtn', `${index + 1}`)}
          >
            <sprite name="icon" spriteFrame={`${look}/sign${index}`} />
            <RedDot name="rp" at={[-66, 0]} active={false} />
          </button>
        ))}
      </layout>
      <HubHead look={look} onClose={call(BountyHunterMainView, 'onClickClose')} />
    </blocker>
  </node>
);
