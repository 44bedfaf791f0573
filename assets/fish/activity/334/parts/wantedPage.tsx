/*
 * Builds the reward-track page: a head with a button for more points, a track with two lines of
 * rewards, and an offer that unlocks the second line. The layer component receives node names and
 * slash-separated paths as props and handles the clicks from the head, the offer and the reward
 * buttons.
 */
import { Outlined, pictureFont, PriceButton, TextButton } from '@game/assets/theme';
import { BingXueWantedRow } from '@game/client/handle/layerScript/Activity/334/BingXueWantedRow';
import { BingXueXuanShangLayer } from '@game/client/handle/layerScript/Activity/334/BingXueXuanShangLayer';
import { PackCurrency } from '@game/client/util/Components/buy/PackCurrency';
import { call } from '@game/engine';
import { PassHead, PassTrack } from '../../kit/parts/pass';
import { look } from './look';

/**
 * A label set in this font is spelled with the keys, so the text vjz shows as V加赠.
 */
const VIP_EXTRA = pictureFont({ v: 'V', j: '加', z: '赠' }, 'display');
/**
 * The as const keeps each entry a readonly pair of literal types instead of widening it to an
 * array of strings and numbers.
 */
const LINES = [
  ['免费', 1],
  ['进阶悬赏', 2],
] as const;

/**
 * A fragment adds no node of its own, so these positions are relative to the node that PassTrack
 * puts them in. The claim button calls the page's layer, not the row component beside it.
 */
const inLevel = (
  <>
    <BingXueWantedRow />
    <sprite name="mask" spriteFrame="theme/round" color="#ffb400" opacity={40} size={[94, 196]} at={[0, -50]} />
    <sprite name="jiazengNode" spriteFrame="theme/button-red" size={[84, 28]} at={[0, -60]}>
      <Outlined name="vip" font={VIP_EXTRA} fontSize={18} at={[0, 2]} />
    </sprite>
    <TextButton
      name="btn_lq"
      text="领取"
      size={[90, 46]}
      at={[0, -176]}
      onClick={call(BingXueXuanShangLayer, 'onClickItemAward')}
    />
  </>
);

/**
 * The name offer in p_lockNodeAry covers the caption and the buy button together, because both are
 * its children.
 */
export const wantedPage = (
  <node name="wanted">
    <BingXueXuanShangLayer
      p_list="list"
      p_currentLv="level"
      p_progress="progressBar"
      p_progressLb="progressBar/label"
      p_rightItem="preview"
      p_giftPrice="buy/price"
      p_lockNodeAry={['lock1', 'offer']}
    />
    <PassHead look={look}>
      <TextButton
        name="more"
        tone="gold"
        text="获取积分"
        size={[126, 46]}
        at={[148, 1]}
        onClick={call(BingXueXuanShangLayer, 'onClickMoreScore')}
      />
    </PassHead>
    <PassTrack look={look} lines={LINES} foot={52} inLevel={inLevel} />
    <node name="offer" at={[492, 130]}>
      <Outlined text="解锁进阶悬赏" fontSize={22} at={[0, 50]} />
      <PriceButton name="buy" icon="theme/ticket" size={[150, 58]} onClick={call(BingXueXuanShangLayer, 'onClickBuy')}>
        <PackCurrency sign="icon" />
      </PriceButton>
    </node>
  </node>
);
