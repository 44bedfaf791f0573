/*
 * Builds the shop where contribution points are exchanged for goods. The shop script fills a
 * scrolling grid from the Good template, and a tap on a good goes to the item script on that cell.
 * Exchanging runs from the button under the grid to a confirm overlay, with a second overlay for
 * too few points. A help button opens a board on earning points.
 */
import { colors, Glow, Icon, LEFT, Paragraph, Pill, RIGHT, SignButton, Text, TextButton } from '@game/assets/theme';
import { ClubMalLayerlScript } from '@game/client/handle/layerScript/club/shops/ClubMalLayerlScript';
import { ClubMallItemScript } from '@game/client/handle/layerScript/club/shops/ClubMallItemScript';
import { call } from '@game/engine';
import { Answer, ClubPanel, CONTRIBUTION, Notice, Overlay, RES } from './parts/pieces';

/**
 * Sized to fit the grid: 4 * 180 + 3 * 8 + 2 * 2 = 748, the grid's full width. A wider cell or gap
 * would drop the fourth column. Two rows take 2 * 160 + 8 + 4 = 332 of the 334 visible.
 */
const CELL = [180, 160] as const;

/**
 * itemBtn is ".", the button the script itself stands on. As with the side tabs of the club
 * window, the disabled picture is the chosen look, so a selected good is a disabled button and
 * cannot be tapped again until it is enabled.
 */
const Good = () => (
  <button
    name="good"
    spriteFrame="theme/row"
    disabledSprite="theme/row-chosen"
    size={CELL}
    onClick={call(ClubMallItemScript, 'onClickItem')}
  >
    <ClubMallItemScript itemBtn="." nameLab="name" leftCnt="stock" activieScoreLab="price" iconSp="icon" />
    <Text name="name" size={[160, 28]} at={[0, 60]} />
    <Icon side={80} at={[0, 2]} />
    <Icon name="medal" picture={CONTRIBUTION} side={34} at={[-66, -56]} />
    <Text name="price" fontSize={24} anchor={LEFT} size={[62, 30]} at={[-48, -56]} />
    <Text name="stock" font="font/body" fontSize={20} color={colors.faded} anchor={RIGHT} at={[78, -56]} />
  </button>
);

/**
 * Extract keeps just the names that exist on the script and match the pattern, so renaming a
 * method there turns its use here into a compile error.
 */
const on = (method: Extract<keyof ClubMalLayerlScript, `onClick${string}` | 'hideGetActiveTip'>) =>
  call(ClubMalLayerlScript, method);

/**
 * "ground" fills the panel and closes the earning board on a tap beside it; it must stay first, or
 * it would lie over the other controls and take their taps. The board closes itself the same way.
 * "ready" is a glow placed before the exchange button so that it shines from behind. The confirm
 * text needs its full path because the failure overlay has a notice with words of its own. The
 * failure text ends in a blank line, kept free for "held".
 */
export default (
  <node name="clubMall">
    <ClubMalLayerlScript
      itemLay="goods"
      itemPre={<Good />}
      sureBtn="exchange"
      sureBtnSp="ready"
      sureNode="confirm"
      sureNodeLab="confirm/notice/panel/body/words"
      selfActiveLab="pill/value"
      getActiveTipNode="earning"
      errorTipNode="failure"
      errorTipLab="held"
    />
    <ClubPanel title="贡献度商城" size={[820, 570]}>
      <button name="ground" size={[780, 494]} dips={false} silent onClick={on('hideGetActiveTip')} />
      <Text text="我的贡献度" anchor={LEFT} at={[-368, 208]} />
      <Pill icon={CONTRIBUTION} width={160} at={[-166, 208]} />
      <SignButton sign="help" side={52} at={[-52, 208]} onClick={on('onClickGetActiveTip')} />
      <TextButton text="兑换记录" tone="blue" size={[140, 48]} at={[300, 208]} onClick={on('onClickAwardRecord')} />
      <scrollView size={[748, 334]} at={[0, 6]}>
        <layout name="content" type="column">
          <layout name="goods" type="grid" size={[748, 0]} gap={8} padding={2} />
        </layout>
      </scrollView>
      <Glow name="ready" size={[320, 110]} at={[0, -202]} />
      <TextButton name="exchange" text="兑换" size={[220, 64]} at={[0, -202]} onClick={on('onClickSure')} />
      <button
        name="earning"
        spriteFrame={`${RES}board`}
        size={[320, 320]}
        at={[130, 16]}
        dips={false}
        active={false}
        onClick={on('hideGetActiveTip')}
      >
        <Paragraph name="rule" lineHeight={28} color={colors.white} align="left" size={[284, 292]} />
      </button>
    </ClubPanel>
    <Overlay name="confirm">
      <Notice title="兑换">
        <Answer name="cancel" text="取消" tone="blue" x={-110} onClick={on('onClickSureNodeClose')} />
        <Answer x={110} onClick={on('onClickSureNodeSure')} />
      </Notice>
    </Overlay>
    <Overlay name="failure">
      <Notice text="兑换失败,您的贡献度不足<br/> ">
        <Text name="held" font="font/body" color={colors.gold} at={[0, 20]} />
        <Answer onClick={on('onClickErrorTipNodeSure')} />
      </Notice>
    </Overlay>
  </node>
);
