/*
 * Lays out the drawing game: a sheet of paper in the middle, a two-column award pool on either
 * side, and controls for starting, handing in and choosing how many to draw. The handler receives
 * by name the pieces it switches between: the begin and submit buttons, the painted mask, the
 * touch area and the cover. The order of the siblings matters, because the later ones lie over the
 * earlier.
 */
import { BACKDROP_SIZE, buttonSizes, Icon, Outlined, TextButton, Toast } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity447Draw } from '@game/client/handle/layerScript/Activity/447/Activity447Draw';
import { call, type HandlerCall, type Pair } from '@game/engine';
import { Purse } from '../kit/parts/frames';
import { look, PAPER_AT } from './parts/look';
import { PlayScene } from './parts/PlayScene';

/**
 * Size of the painted mask. The touch area is 640 by 330, which leaves a margin of 25 inside each
 * edge.
 */
const PAPER: Pair = [690, 380];
/** From the middle of the screen. */
const AT: Pair = [PAPER_AT[0] - 568, PAPER_AT[1] - 320];
/**
 * The begin and submit buttons, the count choice and the price all stand at this height.
 */
const BUTTON_Y = -252;
/**
 * Two cells and the gap of 4 take 168 of the list's 172, so a larger cell soon stops two columns
 * from fitting.
 */
const CELL = 82;

const Row = () => (
  <sprite name="prize" spriteFrame={`${look}/party/plain`} size={[CELL, CELL]}>
    <AwardCell side={68} />
  </sprite>
);

/**
 * Both pools share this layout and differ in name, heading, side and render callback. The name has
 * to match p_lList or p_rList on the handler.
 */
const Pool = ({ name, text, x, render }: { name: string; text: string; x: number; render: HandlerCall }) => (
  <node at={[x, 0]}>
    <sprite spriteFrame={`${look}/look/band`} size={[168, 46]} at={[0, 192]}>
      <Outlined text={text} fontSize={24} color="#ffe9a0" at={[0, 2]} />
    </sprite>
    <list name={name} size={[172, 384]} at={[0, -28]} columns={2} gap={4} row={<Row />} render={render} />
  </node>
);

/**
 * The panel of counts starts hidden and opens above the button. The handler reaches the button's
 * caption by the path "count/label", so renaming the button breaks that path as well.
 */
const CountChoice = () => (
  <node at={[AT[0] - 236, BUTTON_Y]}>
    <TextButton
      name="count"
      tone="blue"
      text="画1次"
      size={[150, 54]}
      onClick={call(Activity447Draw, 'onClickShowNumPanel')}
    >
      <Icon name="arrow" picture={`${look}/arrow`} side={24} at={[58, 2]} />
    </TextButton>
    <sprite name="counts" spriteFrame="theme/paper" size={[164, 132]} at={[0, 100]} active={false}>
      <TextButton text="画1次" size={[140, 50]} at={[0, 29]} onClick={call(Activity447Draw, 'onClickNum', '1')} />
      <TextButton
        tone="gold"
        text="画全部"
        size={[140, 50]}
        at={[0, -29]}
        onClick={call(Activity447Draw, 'onClickNum', '10')}
      />
    </sprite>
  </node>
);

/**
 * The cover stands after the pools and the count choice but before the canvas, the touch area and
 * both large buttons; when active it lies over the former and leaves the latter within reach.
 * Begin and submit occupy the same place, with submit inactive at first, so they should not be
 * shown together. The time label is hidden through its parent Toast, not by a flag of its own.
 */
export default (
  <node name="447Draw">
    <Activity447Draw
      p_btnNodeAry={['begin', 'submit']}
      p_useNode="stock"
      p_costNodes="price"
      p_mask="canvas"
      p_touchNode="touch"
      p_timeTips="timeLeft"
      p_lList="lifelike"
      p_rList="plain"
      p_dragon="painting"
      p_spf={[`${look}/choice1`, `${look}/choice2`, `${look}/choice3`]}
      p_touming="cover"
      p_lotteryNumPanel="counts"
      p_lotteryNumLb="count/label"
      p_arrowNode="arrow"
    />
    <PlayScene scene="studio">
      <Pool name="lifelike" text="惟妙惟肖" x={-434} render={call(Activity447Draw, 'onOneListCall')} />
      <Pool name="plain" text="平平无奇" x={478} render={call(Activity447Draw, 'onTwoListCall')} />
      <Purse name="price" width={120} at={[AT[0] + 200, BUTTON_Y]} />
    </PlayScene>
    <sprite name="paper" spriteFrame={`${look}/party/paper`} at={AT} />
    <sprite name="painting" spriteFrame={`${look}/party/painting`} at={AT} />
    <CountChoice />
    <blocker name="cover" size={BACKDROP_SIZE} active={false} />
    <mask name="canvas" shape="painted" size={PAPER} at={AT} active={false}>
      <sprite spriteFrame={`${look}/party/painting`} />
    </mask>
    <blocker name="touch" size={[640, 330]} at={AT} active={false} />
    <Toast size={[340, 44]} at={[AT[0], 212]} active={false}>
      <Outlined name="timeLeft" fontSize={24} color="#ffe9a0" />
    </Toast>
    <TextButton
      name="begin"
      text="开始画龙"
      size={buttonSizes.large}
      at={[AT[0], BUTTON_Y]}
      onClick={call(Activity447Draw, 'onDraw')}
    />
    <TextButton
      name="submit"
      tone="gold"
      text="画好了"
      size={buttonSizes.large}
      at={[AT[0], BUTTON_Y]}
      active={false}
      onClick={call(Activity447Draw, 'onSubmit')}
    />
  </node>
);
