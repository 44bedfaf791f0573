/*
 * Lays out the page of the coin pot, whose multiplier grows through tasks and whose coins can be
 * bought for tickets. Yxxlh_coin gets the task row as a template and "tasks" as the name of the
 * empty column for it. The purchase area stacks three states in one place, and a hidden node over
 * the pot holds the crit animation.
 */
import { ButtonFace, colors, Icon, Outlined, Row, Text, TextButton } from '@game/assets/theme';
import { YXXLH_BAOJI_TITCK_STATE } from '@game/client/handle/layerScript/Activity/342/Activity_342_data';
import { Yxxlh_coin } from '@game/client/handle/layerScript/Activity/342/pages/Yxxlh_coin';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Animation, call, type Clip, ease, type Pair } from '@game/engine';
import { PageHead } from '../../kit/parts/frames';
import { look } from './look';

/**
 * Shared by the still pot and the animated node, so the moving copy starts exactly over the still
 * one.
 */
const POT_AT: Pair = [-196, 34];
const FACE: Pair = [118, 48];
const BUY: Pair = [236, 68];

/**
 * Keys under nodes must match the child names of baoJiAnimate. Tracks are either bare values or
 * [second, value, ease] entries. The word stays at scale 0 until 0.3 s, when the bomb in the crit
 * sound begins, overshoots to 1.3 at 0.5 s and fades from 1.1 s. The burst is gone at 1.3 s as
 * well, so both have vanished when the clip ends.
 */
const CRIT: Clip = {
  name: 'crit',
  seconds: 1.3,
  events: [[0, 'playEffect', `${look}/crit`]],
  nodes: {
    burst: {
      scale: [
        [0, 0],
        [0.35, 1.2, ease.backOut],
        [1.3, 1.3],
      ],
      angle: [0, 24],
      opacity: [
        [0, 255],
        [0.9, 255],
        [1.3, 0],
      ],
    },
    pot: { angle: [0, -8, 8, -8, 8, -4, 0], scale: [1, 1.15, 0.95, 1.12, 1.05, 1] },
    crit: {
      scale: [
        [0, 0],
        [0.3, 0],
        [0.5, 1.3, ease.backOut],
        [1.3, 1],
      ],
      opacity: [
        [0, 255],
        [1.1, 255],
        [1.3, 0],
      ],
    },
  },
};

/**
 * The text starts at -164 and is 214 wide, so it ends at 50, just before the button's left edge at
 * 112 - 59 = 53. Longer text or a wider face would make them meet.
 */
const task = (
  <Row name="task" size={[356, 62]}>
    <Text name="task_desc" fontSize={20} anchor={[0, 0.5]} size={[214, 32]} at={[-164, 0]} />
    <button name="state" size={FACE} at={[112, 0]}>
      <ButtonFace name="baoji" text="暴击" size={FACE} />
      <ButtonFace name="goto" tone="gold" text="前往" size={FACE} />
      <Text name="over" text="已结束" color={colors.faded} active={false} />
    </button>
  </Row>
);

/**
 * Used in both the grey and the live buy button, so there are two nodes named "price", one under
 * each parent.
 */
const Price = () => (
  <>
    <Icon picture="theme/ticket" side={42} at={[-84, 3]} />
    <Outlined name="price" fontSize={28} at={[-36, 3]} />
    <Outlined text="买下" fontSize={28} at={[46, 3]} />
  </>
);

/**
 * Of the three purchase states only the grey one starts visible, and it is a plain sprite with no
 * click. The live button sends its state as a string, hence the template literal.
 */
export const coinPage = (
  <node name="coin">
    <Yxxlh_coin taskItem={task} taskLayout="tasks" />
    <PageHead look={look} text="买下后当日不能再暴击，福罐每日0点复原">
      <layout gap={4} at={[300, 2]}>
        <Icon picture="theme/ticket" side={36} />
        <Outlined name="titckPrice" fontSize={24} />
      </layout>
    </PageHead>
    <sprite spriteFrame={`${look}/pot`} at={POT_AT} />
    <layout gap={6} at={[-196, 148]}>
      <Text text="当前" fontSize={24} />
      <Text name="curBaoJiMult" fontSize={40} color="#d2321b" />
      <Text text="倍" fontSize={24} />
    </layout>
    <layout gap={6} at={[-196, -104]}>
      <Icon picture="theme/coin" side={44} />
      <Text name="totalCoin" fontSize={40} color="#d2521b" />
    </layout>
    <layout gap={4} at={[-196, -144]}>
      <Text text="基础福豆" fontSize={20} />
      <Text name="baseCoin" fontSize={20} />
    </layout>
    <Text name="maxBaoJiMult" fontSize={20} color={colors.good} at={[-196, -172]} />
    <layout name="tasks" type="column" gap={4} at={[184, -1]} />
    <node name="titckNode" at={[184, -204]}>
      <sprite name="un_buy" spriteFrame="theme/button-grey" size={BUY}>
        <Price />
      </sprite>
      <TextButton
        name="can_buy"
        tone="go"
        size={BUY}
        active={false}
        onClick={call(Yxxlh_coin, 'clickTitckCb', `${YXXLH_BAOJI_TITCK_STATE.UN_BUY}`)}
      >
        <Price />
      </TextButton>
      <Text name="already_buy" text="今日已买下" fontSize={28} color={colors.good} active={false} />
    </node>
    <node name="baoJiAnimate" at={POT_AT} active={false}>
      <Animation clips={[CRIT]} />
      <ClipSound />
      <sprite name="burst" spriteFrame={`${look}/burst`} />
      <sprite name="pot" spriteFrame={`${look}/pot`} />
      <sprite name="crit" spriteFrame={`${look}/crit`} at={[0, 20]} />
    </node>
  </node>
);
