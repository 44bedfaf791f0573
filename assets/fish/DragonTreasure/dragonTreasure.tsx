/*
 * Lays out the main screen of the treasure draw and ties it to two handlers on the root.
 * `Treasure` gets the clicks on levels, pages and draws, while `ExchangeNode` gets those on the
 * purses, the help sign and the answers to its questions. The ring, its draw panel and the screen
 * around them come from `parts/ring`, whose `RING_NODES` supplies the bindings for those shared
 * parts. Nodes are bound by name, so renaming one means changing its binding as well.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import {
  Dim,
  Digits,
  Glow,
  Icon,
  LEFT,
  Outlined,
  Rich,
  RIGHT,
  SignButton,
  TextButton,
  Toast,
  Well,
} from '@game/assets/theme';
import { DragonTreasureLayerScript as Treasure } from '@game/client/handle/layerScript/DragonTreasure/DragonTreasureLayerScript';
import { ExchangeNode } from '@game/client/handle/layerScript/DragonTreasure/ExchangeNode';
import { PropId } from '@game/common/data/props';
import { call } from '@game/engine';
import { TREASURE } from './parts/measures';
import { DrawMask, DrawPanel, PageButtons, Purses, RES, Ring, RING_NODES, RingScreen, SIDE_X } from './parts/ring';

/**
 * The order counts: the index gives the node name, the height, the picture and the click's
 * argument. The third entry becomes `level3` at y 140 - 260 = -120 and sends '3'. The tone also
 * completes the sprite name, as in `theme/card-go`.
 */
const LEVELS = [
  ['初级夺宝', 'go'],
  ['中级夺宝', 'blue'],
  ['高级夺宝', 'purple'],
] as const;

/**
 * The call carries just the choice, not which of the three questions it belongs to.
 */
const answer = (isAgreed: 'sure' | 'close') => call(ExchangeNode, 'onClickAnswer', isAgreed);

/**
 * Used in both draw panels under the same name, so the bindings need the parent too:
 * `info/refresh` and `freeInfo/refresh`. The right anchor lets a longer text grow to the left,
 * away from the panel's edge.
 */
const Refresh = () => <Rich name="refresh" wrap={false} anchor={RIGHT} at={[232, 36]} />;

/**
 * The three sets of answers lie on the same spot, so one at most should show at a time. `sure` is
 * the right button and `no` sends 'close'. In the `exit` set, `sure` therefore means leaving,
 * drawn in red, and 'close' means playing on.
 */
const Answers = ({ name, yes, no, tone = 'go' }: { name: string; yes: string; no: string; tone?: 'go' | 'red' }) => (
  <node name={name} at={[0, -92]}>
    <TextButton name="no" tone="blue" text={no} at={[-110, 0]} onClick={answer('close')} />
    <TextButton name="sure" tone={tone} text={yes} at={[110, 0]} onClick={answer('sure')} />
  </node>
);

/**
 * Later nodes lie over earlier ones: the question covers the ring screen, and `DrawMask` comes
 * last so that it can block everything. `layer`, `freeInfo`, `vipTip`, `status` and `question`
 * start hidden. `info` and `freeInfo` are the same `DrawPanel` in the same place, one for paid and
 * one for free draws, so they are meant to take turns. The second free button sends 'any' where
 * the paid one sends '10'.
 */
export default (
  <node name="dragonTreasure">
    <Treasure
      {...RING_NODES}
      primaryBtn="level1"
      intermediateBtn="level2"
      seniorBtn="level3"
      primaryNode="level1/chosen"
      intermediateNode="level2/chosen"
      seniorNode="level3/chosen"
      layerNode="layer"
      todayDrawCtn="info/today"
      leftRefreshCtn="info/refresh"
      freeInfoNode="freeInfo"
      ydbCntLab="freeInfo/today"
      freeCtnLab="freeCount"
      freeTips="freeInfo/tips"
      freeLeftRefreshCtn="freeInfo/refresh"
      hideLab="status"
      exchange="."
    />
    <ExchangeNode
      exchangeNode="question"
      tipFrameGoOn="goOn"
      tipFrameRecharge="recharge"
      tipFrameExit="exit"
      exchangeRich="asked"
      tip_vip="vipTip"
    />
    <RingScreen look={TREASURE} onClose={call(Treasure, 'onClickClose')}>
      <node name="layer" active={false}>
        {LEVELS.map(([text, tone], index) => (
          <button
            name={`level${index + 1}`}
            size={[190, 124]}
            autoGrey={false}
            at={[SIDE_X, 140 - 130 * index]}
            onClick={call(Treasure, 'onClickLevel', `${index + 1}`)}
          >
            <node name="chosen">
              <Glow size={[280, 200]} />
              <sprite spriteFrame="theme/chosen" size={[200, 134]} />
            </node>
            <sprite spriteFrame={`theme/card-${tone}`} size={[180, 114]} />
            <Icon picture={`${RES}level${index + 1}`} side={62} at={[0, 18]} />
            <Outlined text={text} fontSize={26} at={[0, -30]} />
          </button>
        ))}
        <PageButtons pages={['rule', 'rank', 'record']} onClick={page => call(Treasure, 'onClickFrame', page)} />
        <Ring look={TREASURE} cell={`${RES}greenItem`}>
          <DrawPanel onOne={call(Treasure, 'onClickDraw', '1')} onTen={call(Treasure, 'onClickDraw', '10')}>
            <Purses
              token={`fish/bag/icon/${PropId.TREASURE_CARD}`}
              onCards={call(ExchangeNode, 'onClickCards')}
              onBeans={call(ExchangeNode, 'onClickBeans')}
            />
            <Outlined name="today" fontSize={20} anchor={LEFT} at={[-236, 36]} />
            <Refresh />
            <SignButton sign="help" side={36} at={[250, -96]} onClick={call(ExchangeNode, 'onClickTip')} />
          </DrawPanel>
          <DrawPanel
            name="freeInfo"
            texts={['免费抽一次', '一键全抽']}
            active={false}
            onOne={call(Treasure, 'onClickFreeDraw', '1')}
            onTen={call(Treasure, 'onClickFreeDraw', 'any')}
          >
            <Outlined text="剩余免费次数" fontSize={30} color="#ffe680" anchor={RIGHT} at={[50, 86]} />
            <Digits name="freeCount" tone="gold" fontSize={46} anchor={LEFT} at={[64, 86]} />
            <Outlined name="today" fontSize={20} anchor={LEFT} at={[-236, 36]} />
            <Refresh />
          </DrawPanel>
          <Toast name="vipTip" size={[440, 40]} at={[0, -96]} active={false}>
            <Outlined text="VIP等级越高，每日可购买夺宝卡的次数越多" fontSize={20} />
          </Toast>
        </Ring>
      </node>
    </RingScreen>
    <label name="status" active={false} />
    <node name="question" active={false}>
      <Dim />
      <EventPanel look={TREASURE} title="提示" size={[580, 380]}>
        <Well size={[490, 150]} color="#12406a" at={[0, 46]} />
        <Rich name="asked" color="#dce0ff" fontSize={22} lineHeight={38} align="center" size={[460, 0]} at={[0, 46]} />
        <Answers name="goOn" yes="补足" no="取消" />
        <Answers name="recharge" yes="去充值" no="取消" />
        <Answers name="exit" yes="退出" no="继续夺宝" tone="red" />
      </EventPanel>
    </node>
    <DrawMask />
  </node>
);
