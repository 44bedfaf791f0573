/*
 * Lays out the archery page: the player holds and drags down to draw the bow, then lets go to
 * shoot. The script gets the names of the nodes it works with, among them the arrow, both halves
 * of the string, the strength bar and the touch area. The page is shifted down so that its origin
 * suits the script's counting, and the scene and touch area are shifted back by the same amount.
 */
import { Bar, colors, Glow, LEFT, Outlined, Paper, SignButton, Text, Toast } from '@game/assets/theme';
import { Activity419Bow } from '@game/client/handle/layerScript/Activity/419/Activity419Bow';
import { call, type Pair } from '@game/engine';
import { PAGE_SIZE, PageScene } from '../../kit/parts/frames';
import { Held, ThrowMask } from './pieces';
import { look } from './look';

/** The page's origin lies below its paper's middle, from where the script counts. */
const MIDDLE = 230;
/**
 * Both side columns use it: the count and the rules on the left, the strength on the right.
 */
const SIDE_X = 262;
/** The ends of the bow, from its middle. */
const [TIP_X, TIP_Y] = [125, -84];
/**
 * The size of the `bowString` picture. The tips are 250 apart and two strings measure 272, so at
 * rest the halves overlap by 22 in the middle.
 */
const STRING: Pair = [136, 8];

/**
 * Each string is anchored at its outer end, on the tip of the bow, so turning or stretching it
 * leaves that end in place. `TIP_Y` is negative because heights count upwards here, while the
 * drawing counts them downwards.
 */
const bow = (
  <node name="bow" at={[2, 182]}>
    <sprite name="left" spriteFrame={`${look}/bowString`} size={STRING} anchor={LEFT} at={[-TIP_X, TIP_Y]} />
    <sprite name="right" spriteFrame={`${look}/bowString`} size={STRING} anchor={[1, 0.5]} at={[TIP_X, TIP_Y]} />
    <sprite spriteFrame={`${look}/bow`} at={[0, 0]} />
  </node>
);

/**
 * Heights count from 230 below the paper's middle: the target at 349 is 119 above that middle. The
 * arrow is a bare node around its picture, as the script takes `arrow` and `arrow/shaft`
 * separately. `hit` and `result` start hidden, and `mask` comes from `ThrowMask`.
 */
export const bowPage = (
  <node name="bowPage" at={[0, -MIDDLE]}>
    <Activity419Bow
      p_countLb="count"
      p_arrowNode="arrow"
      arrowShaft="arrow/shaft"
      hitMark="hit"
      p_bowNode="bow"
      p_leftBowLine="bow/left"
      p_rightBowLine="bow/right"
      p_tipsNode="hint"
      p_strengthProgress="strength"
      p_strengthLb="percent"
      p_maks="mask"
      p_circleTipsNode="result"
      p_tipsLb="result/ring"
      p_ruleLb="ruleText"
      p_touchListen="touchArea"
    />
    <node at={[0, MIDDLE]}>
      <PageScene picture={`${look}/range`} />
    </node>
    <sprite name="target" spriteFrame={`${look}/target`} at={[2, 349]} />
    {bow}
    <node name="hit" active={false}>
      <Glow color="#ffffff" size={[64, 64]} />
      <Glow color="#ffffff" size={[44, 44]} />
    </node>
    <node name="arrow">
      <sprite name="shaft" spriteFrame={`${look}/arrow`} />
    </node>
    <Toast name="hint" size={[330, 40]} at={[2, 26]}>
      <Outlined text="按住并向下拖动拉弓，松手射箭" fontSize={20} />
    </Toast>
    <node name="touchArea" size={PAGE_SIZE} at={[0, MIDDLE]} />
    <Held
      name="count"
      icon="fish/bag/icon/141901"
      at={[-SIDE_X, 436]}
      onMore={call(Activity419Bow, 'onClickGetMore')}
    />
    <Paper size={[210, 236]} at={[-SIDE_X, 286]}>
      <Text text="射箭玩法" fontSize={24} at={[0, 92]} />
      <Text name="ruleText" fontSize={20} lineHeight={27} size={[186, 170]} wrap color={colors.ink} at={[0, -14]} />
    </Paper>
    <SignButton sign="help" side={52} at={[340, 436]} onClick={call(Activity419Bow, 'onClickRule')} />
    <node at={[SIDE_X, 70]}>
      <Outlined text="力度" anchor={[1, 0.5]} at={[6, 32]} />
      <Outlined name="percent" text="0" fontSize={30} color="#ffe680" anchor={LEFT} at={[14, 33]} />
      <Bar name="strength" dark tone="gold" size={[200, 26]} />
    </node>
    <Toast name="result" size={[300, 64]} at={[2, 226]} active={false}>
      <Outlined name="ring" fontSize={34} color="#ffe680" />
    </Toast>
    <ThrowMask />
  </node>
);
