/*
 * Lays out the reward track of the event's pass and wires it to its script. The `p_` strings are
 * names or paths of nodes, so a node and the string that points to it must be renamed together.
 * The head, drawn here, holds the buy button with its price and the player's level; names not
 * drawn here, such as `list` or `claimAll`, have to come from the shared panel, head and track.
 */
import { Caption, LEFT, TextButton } from '@game/assets/theme';
import { PackCoupon } from '@game/assets/widgets/parts/buy';
import { Activity419CreditReward } from '@game/client/handle/layerScript/Activity/419/Activity419CreditReward';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { PassHead, PassTrack } from '../kit/parts/pass';
import { look } from './parts/look';

/** The height below the awards, for the levels' own buttons. */
const FOOT = 54;

/**
 * `buy` is both the button and an entry of `p_lockNodeAry` beside `lock1`, so whatever the script
 * does to the lock nodes also reaches the button, its price included.
 */
export default (
  <node name="creditReward">
    <Activity419CreditReward
      p_list="list"
      p_currentLv="level"
      p_currentLv1="ownLevel"
      p_progress="progressBar"
      p_progressLb="progressBar/label"
      p_rightItem="preview"
      p_giftPrice="price"
      p_lockNodeAry={['lock1', 'buy']}
      p_getAllBtnNode={['claimAll']}
      p_normalLvNode="normal"
    />
    <EventPanel look={look} title="福兔通行证" onClose={call(Activity419CreditReward, 'onClickClose')}>
      <PassHead look={look}>
        <TextButton
          name="buy"
          tone="gold"
          size={[116, 46]}
          at={[146, 1]}
          onClick={call(Activity419CreditReward, 'onClickBuy')}
        >
          <PackCoupon side={34} at={[-34, 3]} />
          <Caption name="price" tone="gold" fontSize={24} anchor={LEFT} at={[-12, 3]} />
        </TextButton>
        <layout name="normal" gap={4} at={[288, 2]}>
          <Caption tone="go" text="当前等级" fontSize={22} />
          <Caption name="ownLevel" tone="go" fontSize={26} />
        </layout>
      </PassHead>
      <PassTrack
        look={look}
        lines={[
          ['免费', 1],
          ['福兔', 2],
        ]}
        foot={FOOT}
        inLevel={<TextButton name="btn_lq" text="领取" size={[90, 44]} fontSize={22} at={[0, -174]} />}
      />
    </EventPanel>
  </node>
);
