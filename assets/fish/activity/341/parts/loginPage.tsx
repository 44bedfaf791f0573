/*
 * Lays out a seven-day login calendar: six small cells in a grid and a tall panel for the last day
 * beside it. Small cells report to clickDayCb and the panel to clickBigAwardCb. The nodes for the
 * claimable, claimed and locked states are all present and active in the layout.
 */
import { ButtonFace, colors, Glow, Icon, Row, Text, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { TurningLight } from '@game/assets/widgets/parts/motion';
import { bzqxc_login as LoginPage } from '@game/client/handle/layerScript/Activity/341/bzqxc_login';
import { call, type Pair } from '@game/engine';
import { BELOW_HEAD, PageHead } from '../../kit/parts/frames';
import { look } from './look';

/**
 * Sets the picture list, the grid (DAYS - 1 = 6 cells) and two texts. The big panel names day/7
 * and sevenDay outright, so another value needs those changed as well.
 */
const DAYS = 7;
const CELL: Pair = [158, 194];
const GAP = 8;
/**
 * The width is what three columns leave over: 3 * (158 + 8) = 498 is taken off. The height equals
 * two rows and their gap, 2 * 194 + 8 = 396, and has to be changed by hand if CELL or GAP changes.
 */
const LAST: Pair = [BELOW_HEAD.size[0] - 3 * (CELL[0] + GAP), 396];

/**
 * Serves as the mapping function of Array.from, whose first argument is undefined here. Index 0
 * becomes day1, so the names run from day1 to day6.
 */
const day = (_: unknown, index: number) => (
  <Row name={`day${index + 1}`} size={CELL}>
    <sprite spriteFrame={`${look}/look/band`} size={[CELL[0] - 10, 42]} at={[0, 70]} />
    <sprite name="day" at={[0, 72]} />
    <AwardCell side={84} at={[0, 2]} />
    <sprite name="mask" spriteFrame="theme/round" color="#6b3d14" opacity={70} size={[84, 84]} at={[0, 2]} />
    <Icon name="already_get_icon" picture="theme/tick" side={52} at={[26, 22]} />
    <button name="state" size={[140, 56]} at={[0, -68]} onClick={call(LoginPage, 'clickDayCb')}>
      <ButtonFace name="get" tone="go" text="领取" size={[128, 46]} fontSize={24} />
      <Text name="already_get" text="已领取" color={colors.good} />
      <Text name="un_get" text="未开启" color={colors.faded} />
    </button>
  </Row>
);

/**
 * Grid and panel fill the width between them. If it were 900, the panel would be 402 wide; the
 * grid, centred at -201, would span -450 to 48, and the panel, centred at 249, would span 48 to
 * 450.
 */
export const loginPage = (
  <node name="login">
    <LoginPage dayImages={Array.from({ length: DAYS }, (_, index) => `${look}/day/${index + 1}`)} />
    <PageHead look={look} text={`每天登录领一份好礼，累计${DAYS}天领新春大奖`} />
    <layout name="weekDay" type="grid" gap={GAP} size={[3 * (CELL[0] + GAP), 0]} at={[-LAST[0] / 2, BELOW_HEAD.at[1]]}>
      {Array.from({ length: DAYS - 1 }, day)}
    </layout>
    <Row name="sevenDay" look="chosen" size={LAST} at={[(BELOW_HEAD.size[0] - LAST[0]) / 2, BELOW_HEAD.at[1]]}>
      <sprite spriteFrame={`${look}/look/band`} size={[LAST[0] - 12, 48]} at={[0, 166]} />
      <sprite spriteFrame={`${look}/day/7`} at={[0, 168]} scale={1.1} />
      <Glow color="#ffffff" size={[260, 260]} at={[0, 26]} />
      <TurningLight side={250} at={[0, 26]} />
      <AwardCell side={140} at={[0, 26]} />
      <node name="state" at={[0, -138]}>
        <TextButton name="get_btn" text="领取" onClick={call(LoginPage, 'clickBigAwardCb')} />
        <Text name="un_get_btn" text={`累计登录${DAYS}天可领`} color={colors.faded} />
        <Text name="already_get_btn" text="已领取" color={colors.good} />
      </node>
    </Row>
  </node>
);
