/*
 * Lays out a level reward window: pages of awards on the right, a crab on the left, and the time
 * left and remaining stock as labels. The layer script fills the labels, gets `item` as the
 * template for the awards, and handles paging, claiming and the rules button. Each item has its
 * own script for its icon, name, price and click. Nodes are bound by name, so the names must match
 * the script props.
 */
import { Cell, colors, Glow, Icon, LEFT, Outlined, RIGHT, SignButton, Text, Toast } from '@game/assets/theme';
import { PackCoupon } from '@game/assets/widgets/parts/buy';
import { TurningLight } from '@game/assets/widgets/parts/motion';
import { LevelUpWinAwardItemScirpt } from '@game/client/handle/layerScript/Activity/308/LevelUpWinAwardItemScirpt';
import { LevelUpWinAwardLayer } from '@game/client/handle/layerScript/Activity/308/LevelUpWinAwardLayer';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { Animation, call, type Clip, type Pair } from '@game/engine';
import { range } from '@game/common/range';
import { EventPanel, Figure } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * Half the width is 450, and the background mask spans 130 - 280 = -150 to 410, so it stays inside
 * the panel and leaves the left side to the crab.
 */
const SIZE: Pair = [900, 540];
/** The middle of the award's side; the crab has the other. */
const X = 130;

/**
 * The opacity starts and ends at 90, so the loop has no visible jump. The key "." means the node
 * that carries the animation, here `buttonGlow`.
 */
const BREATHE: Clip = { name: 'breathe', seconds: 1.4, loop: true, nodes: { '.': { opacity: [90, 255, 90] } } };

/**
 * The toast comes before the name and price so that it lies behind them. The price line is built
 * outwards from the coupon: the label ends at -26, the coupon covers -21 to 9, and the price
 * starts at 14, so a longer number grows to the right without touching either.
 */
const item = (
  <node name="item">
    <LevelUpWinAwardItemScirpt p_money="price" p_icon="icon" p_iconName="award" />
    <Glow color="#fff4b0" size={[230, 210]} at={[0, 60]} />
    <button name="about" size={[120, 120]} at={[0, 64]} onClick={call(LevelUpWinAwardItemScirpt, 'click')}>
      <Cell side={116}>
        <node />
      </Cell>
      <Icon name="icon" side={92} at={[0, 2]} />
    </button>
    <Toast size={[270, 72]} at={[0, -33]} />
    <Outlined name="award" fontSize={26} size={[320, 36]} at={[0, -16]} />
    <node at={[0, -48]}>
      <Outlined text="价值" fontSize={20} anchor={RIGHT} at={[-26, 0]} />
      <PackCoupon side={30} at={[-6, 0]} />
      <Outlined name="price" fontSize={22} color={colors.gold} anchor={LEFT} at={[14, 0]} />
    </node>
  </node>
);

/**
 * `p_tMin` feeds the number in front of the hours caption and `p_tSeconnd` the one in front of the
 * minutes caption, so go by the captions, not the prop names. The claim frames are listed by
 * status from 0, and the button starts with frame 0. Both nodes in `p_animNodeAry` start hidden.
 * The arrows call one handler with 'l' or 'r', while a turned page reports through
 * `pageViewCallBack`. They sit 222 from the centre, outside the 340 wide page view. The title
 * follows the panel because it overlaps its top edge: 252 + 46 = 298 against 270.
 */
export default (
  <node name="levelUpWinAward">
    <LevelUpWinAwardLayer
      p_tMin="hours"
      p_tSeconnd="minutes"
      p_level="level"
      p_lastCount="remaining"
      p_pageView="pages"
      p_getBtnSprite="claim"
      p_getSpriteFrameAry={range(0, 3).map(status => `${look}/claim${status}`)}
      p_animNodeAry={['awardLight', 'buttonGlow']}
      p_itemPre={item}
    />
    <DestroyUnLockPopViewList />
    <EventPanel look={look} size={SIZE} onClose={call(LevelUpWinAwardLayer, 'closeClick')}>
      <mask size={[560, 300]} at={[X, 34]} radius={22}>
        <sprite spriteFrame={`${look}/steps`} />
      </mask>
      <node name="awardLight" at={[X, 58]} active={false}>
        <TurningLight side={330} />
      </node>
      <Toast size={[270, 48]} at={[X, 158]}>
        <Outlined text="达到" fontSize={24} anchor={RIGHT} at={[-32, 0]} />
        <Outlined name="level" fontSize={36} color={colors.gold} size={[58, 46]} at={[0, 1]} />
        <Outlined text="级可领" fontSize={24} anchor={LEFT} at={[32, 0]} />
      </Toast>
      <pageView name="pages" size={[340, 200]} at={[X, 30]} onTurn={call(LevelUpWinAwardLayer, 'pageViewCallBack')} />
      <SignButton sign="left" at={[X - 222, 34]} onClick={call(LevelUpWinAwardLayer, 'leftRightClick', 'l')} />
      <SignButton sign="right" at={[X + 222, 34]} onClick={call(LevelUpWinAwardLayer, 'leftRightClick', 'r')} />
      <Text text="剩余份数" fontSize={22} anchor={RIGHT} at={[X - 142, -168]} />
      <Text name="remaining" fontSize={28} color={colors.bad} anchor={LEFT} size={[70, 36]} at={[X - 132, -167]} />
      <sprite
        name="buttonGlow"
        spriteFrame="theme/glow"
        color="#ff9a00"
        size={[300, 170]}
        at={[X + 40, -168]}
        active={false}
      >
        <Animation clips={[BREATHE]} playOnLoad />
      </sprite>
      <button
        name="claim"
        spriteFrame={`${look}/claim0`}
        at={[X + 40, -170]}
        onClick={call(LevelUpWinAwardLayer, 'getClick')}
      />
      <SignButton sign="help" side={60} at={[X + 226, -170]} onClick={call(LevelUpWinAwardLayer, 'ruleClick')} />
    </EventPanel>
    <Figure look={look} at={[-310, -40]} scale={0.98} />
    <Icon name="title" picture={`${look}/look/title`} size={[430, 92]} at={[0, 252]} />
    <Toast size={[250, 38]} at={[-300, 186]}>
      <Outlined text="剩余" fontSize={20} anchor={RIGHT} at={[-62, 0]} />
      <Outlined name="hours" fontSize={22} color={colors.gold} size={[48, 30]} at={[-34, 0]} />
      <Outlined text="小时" fontSize={20} at={[12, 0]} />
      <Outlined name="minutes" fontSize={22} color={colors.gold} size={[34, 30]} at={[50, 0]} />
      <Outlined text="分" fontSize={20} at={[80, 0]} />
    </Toast>
  </node>
);
