/*
 * Builds the free page: a header with the player's activity points and a progress track, above a
 * scrolling list of bounties. `FreeRewardLayer` gets the node names and a `StageBox` prefab for
 * the chests along the track, and its `renderEvent` is the list's render handler. A `StageBox` in
 * turn gives its own script a `BoxAward` prefab for the cells of its award balloon.
 */
import { PAGE_SIZE } from '@game/assets/fish/activity/kit/parts/frames';
import { Bar, Digits, Glow, Icon, LEFT, Outlined } from '@game/assets/theme';
import { TurningLight } from '@game/assets/widgets/parts/motion';
import { ActiveAwardItem } from '@game/client/handle/layerScript/Activity/315/SubContents/ActiveAwardItem';
import { FreeRewardLayer } from '@game/client/handle/layerScript/Activity/315/SubContents/FreeRewardLayer';
import { call, Sprite } from '@game/engine';
import { look } from './look';
import { BountyRow } from './TaskRow';

/**
 * The bar is placed by its centre and the `boxes` node by the bar's left end, both worked out from
 * here. The centre is -84 + 380 / 2 = 106, so the bar runs from -84 to 296, and a chest at x = 190
 * inside `boxes` stands at its middle.
 */
const TRACK = { start: -84, length: 380, y: 142 };

/**
 * One prize in a chest's award balloon. It goes to `ActiveAwardItem` as a prefab, with the `cells`
 * layout as the node to hold it.
 */
const BoxAward = () => (
  <sprite name="boxAward" spriteFrame="theme/cell-dark" size={[62, 62]}>
    <Icon side={46} at={[0, 4]} />
    <Outlined name="count" fontSize={18} size={[56, 22]} at={[0, -21]} />
  </sprite>
);

/**
 * A chest on the track, with the nodes for its states laid on top of each other. `shine`,
 * `claimed`, `claim`, `bubble` and `awards` start hidden. `need` and `claim` share the spot [0,
 * -40], so they are meant to replace one another. The capitalised `Sprite` is a component on the
 * `awards` node itself, and its custom size mode makes the background follow that node's size.
 */
const StageBox = () => (
  <button name="stage" size={[72, 84]} onClick={call(ActiveAwardItem, 'onClickBox')}>
    <ActiveAwardItem
      boxStatusSp="box"
      boxStateSpfArr={[`${look}/chest`, `${look}/chestFull`]}
      countLab="need"
      klqNode="claim"
      klqAniNode="shine"
      ylqNode="claimed"
      qiPaoNode="bubble"
      normalAwardNode="awards"
      boxLayNode="cells"
      boxAwardPre={<BoxAward />}
    />
    <node name="shine" active={false}>
      <Glow color="#ffd23a" size={[110, 110]} />
      <TurningLight side={104} color="#ffd23a" />
    </node>
    <sprite name="box" spriteFrame={`${look}/chest`} />
    <Icon name="claimed" picture="theme/tick" side={42} at={[14, -8]} active={false} />
    <Outlined name="need" fontSize={20} at={[0, -40]} />
    <Outlined name="claim" text="可领取" fontSize={19} color="#ffe680" at={[0, -40]} active={false} />
    <sprite name="bubble" spriteFrame={`${look}/balloon`} at={[0, 62]} active={false}>
      <Icon side={46} at={[0, 3]} />
    </sprite>
    <layout name="awards" padding={8} at={[0, 70]} active={false}>
      <Sprite spriteFrame="theme/row-dark" sizeMode="custom" />
      <layout name="cells" gap={6} />
    </layout>
  </button>
);

/**
 * Rows are built with `givesPoints`, which adds the activity point cell. The list is 314 high
 * around y = -78, so its top is at 79, while the header band is 146 high around y = 161 and ends
 * at 88. Changing either height eats into that gap of 9.
 */
export const FreePage = () => (
  <node name="freeNode" size={PAGE_SIZE}>
    <FreeRewardLayer
      myActiveLab="points"
      taskPro="track"
      boxNode="boxes"
      taskListScroll="tasks"
      activePre={<StageBox />}
    />
    <list
      name="tasks"
      size={[744, 314]}
      gap={6}
      at={[0, -78]}
      row={<BountyRow givesPoints />}
      render={call(FreeRewardLayer, 'renderEvent')}
    />
    <sprite name="head" spriteFrame={`${look}/look/band`} size={[744, 146]} at={[0, 161]} />
    <Outlined text="完成悬赏积攒活跃度，开启赏金宝箱" fontSize={21} anchor={LEFT} at={[-350, 208]} size={[420, 30]} />
    <Icon picture="fish/bag/icon/-4" side={74} at={[-318, 132]} />
    <Outlined text="我的活跃度" fontSize={20} anchor={LEFT} at={[-276, 154]} />
    <Digits name="points" tone="gold" fontSize={40} anchor={LEFT} at={[-276, 118]} />
    <Bar name="track" tone="gold" dark size={[TRACK.length, 22]} at={[TRACK.start + TRACK.length / 2, TRACK.y]} />
    <node name="boxes" at={[TRACK.start, TRACK.y]} />
  </node>
);
