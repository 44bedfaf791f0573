/*
 * Lays out the page of the medal draw: a wheel of prize cells on the left, and on the right the
 * record of draws, the two draw buttons and a panel of odds. The cells, their icons and their
 * counts are generated from CELLS and handed to Page as lists of names in the same order, so that
 * one index means the same cell in each list. Touches on cells and buttons go back to Page with
 * the cell or the count as a string.
 */
import {
  BACKDROP_SIZE,
  Glow,
  Icon,
  LEFT,
  Outlined,
  Rays,
  Rich,
  TextButton,
  Title,
  Toast,
  Well,
} from '@game/assets/theme';
import { CELLS } from '@game/client/handle/layerScript/Activity/323/wheelCourse';
import { XunZhangDuoBao323 as Page } from '@game/client/handle/layerScript/Activity/323/XunZhangDuoBao323';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Animation, call, type Clip, type Pair } from '@game/engine';
import { PAGE_SIZE, PageScene } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * From the middle of the wheel to the middle of a cell; with half a cell, 49, the wheel reaches
 * out to 217.
 */
const RADIUS = 168;
const CELL_SIDE = 98;
/**
 * Opacities of the lights, the brightest first. The length also decides how many light nodes are
 * made and named to the page.
 */
const TRAIL = [255, 170, 105, 55];
const PANEL: Pair = [300, 250];
/**
 * The right column hangs on this x: the panel runs from 64 to 364, and the title, buttons and odds
 * are offset from it.
 */
const PANEL_X = 214;

const named = (prefix: string) => Array.from({ length: CELLS }, (_, cell) => `${prefix}${cell}`);

/** Clockwise from the top. */
function cellAt(cell: number): Pair {
  // Sine gives x and cosine gives y, which moves the start from the right to the top: cell 0 lies
  // at [0, 168], and a quarter of the way round is [168, 0].
  const angle = (2 * Math.PI * cell) / CELLS;
  return [RADIUS * Math.sin(angle), RADIUS * Math.cos(angle)];
}

/**
 * The glow ends at opacity 120, not at 0, so it stays visible until its node is made inactive.
 */
const FLASH: Clip = {
  name: 'flash',
  seconds: 0.5,
  events: [[0, 'playEffect', `${look}/prize`]],
  nodes: { shine: { scale: [0.4, 1.1, 0.9, 1], opacity: [0, 255, 255, 120] } },
};

const Cell = ({ cell }: { cell: number }) => (
  <button
    name={`cell${cell}`}
    spriteFrame={`${look}/wheelCell`}
    size={[CELL_SIDE, CELL_SIDE]}
    at={cellAt(cell)}
    onClick={call(Page, 'clickBtnPropItem', `${cell}`)}
  >
    <Icon name={`prize${cell}`} side={62} at={[0, 8]} />
    <Outlined name={`count${cell}`} fontSize={20} at={[0, -28]} />
  </button>
);

/**
 * The count also builds the node names: draw1, medal1 and cost1, draw10, medal10 and cost10 are
 * listed in Page's attributes, so another count needs entries there too.
 */
const Draw = ({ count, x }: { count: number; x: number }) => (
  <node at={[x, -176]}>
    <TextButton
      name={`draw${count}`}
      tone={count > 1 ? 'gold' : 'go'}
      text={`夺宝${count}次`}
      size={[142, 60]}
      fontSize={25}
      onClick={call(Page, 'clickBtnDuoBao', `${count}`)}
    />
    <Icon name={`medal${count}`} side={34} at={[-22, 48]} />
    <Outlined name={`cost${count}`} fontSize={22} anchor={LEFT} at={[0, 48]} />
  </node>
);

/**
 * Later children lie over earlier ones: the odds open over the records, and the shield comes last
 * so that it covers the whole page while active. The odds hang from the panel's right edge, 214 +
 * 150 = 364, and their ground extends 476 to the left of it.
 */
export default (
  <node name="xunzhangduobao_323" size={PAGE_SIZE}>
    <Page
      spr_icon_list={named('prize')}
      lb_count_list={named('count')}
      node_bg_list={named('cell')}
      node_select_list={TRAIL.map((_, index) => `light${index}`)}
      node_light="flash"
      node_zhezhao="shield"
      lb_jifen="held"
      lb_one_use="cost1"
      lb_ten_use="cost10"
      spr_jifen_list={['medal', 'medal1', 'medal10']}
      richlb_record="record"
      scrollview_record="records"
      node_tips="odds"
      spr_tips_bg="odds/ground"
      richlb_left="odds/left"
      richlb_right="odds/right"
      btn_list={['draw1', 'draw10']}
    />
    <PageScene picture={`${look}/night`} />
    <node name="wheel" at={[-152, 0]}>
      <Rays size={[330, 330]} opacity={130} />
      <node name="flash" active={false}>
        <Animation clips={[FLASH]} />
        <ClipSound />
        <Glow name="shine" color="#fff0a0" size={[190, 190]} />
      </node>
      {named('').map((_, cell) => (
        <Cell cell={cell} />
      ))}
      {TRAIL.map((opacity, index) => (
        <sprite name={`light${index}`} spriteFrame={`${look}/wheelHead`} opacity={opacity} active={false} />
      ))}
      <Icon name="medal" side={92} at={[0, 22]} />
      <Toast size={[130, 38]} at={[0, -44]}>
        <Outlined name="held" fontSize={24} />
      </Toast>
    </node>
    <Title text="夺宝记录" fontSize={26} anchor={LEFT} at={[PANEL_X - 144, 206]} />
    <TextButton
      name="showOdds"
      tone="blue"
      text="概率公示"
      size={[126, 46]}
      fontSize={21}
      at={[PANEL_X + 82, 206]}
      onClick={call(Page, 'clickBtnGongShi')}
    />
    <Well size={PANEL} at={[PANEL_X, 48]} />
    <scrollView name="records" size={[PANEL[0] - 16, PANEL[1] - 16]} at={[PANEL_X, 48]}>
      <layout name="content" type="column">
        <Rich name="record" align="left" fontSize={20} lineHeight={26} size={[PANEL[0] - 28, 0]} />
      </layout>
    </scrollView>
    <Draw count={1} x={PANEL_X - 76} />
    <Draw count={10} x={PANEL_X + 76} />
    <node name="odds" at={[PANEL_X + 150, 176]} active={false}>
      <sprite name="ground" spriteFrame="theme/row" size={[476, 160]} anchor={[1, 1]} />
      <Rich name="left" fontSize={20} lineHeight={34} size={[222, 0]} anchor={[0, 1]} at={[-462, -10]} />
      <Rich name="right" fontSize={20} lineHeight={34} size={[222, 0]} anchor={[0, 1]} at={[-232, -10]} />
    </node>
    <blocker name="shield" size={BACKDROP_SIZE} active={false} />
  </node>
);
