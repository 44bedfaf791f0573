/*
 * Builds the lucky draw page: the tickets left in the head, a grid for the prizes, a drum, and
 * buttons for one draw or five. `LuckyDraw` receives the grid's name together with the `prize`
 * prefab, so the grid itself is empty here. The odds open in a layer that belongs to this page,
 * hidden at first and switched by the handlers on the help sign and on the panel's close button.
 */
import {
  Badge,
  colors,
  Dim,
  Glow,
  Icon,
  LEFT,
  Outlined,
  Paragraph,
  Row,
  SignButton,
  Text,
  TextButton,
} from '@game/assets/theme';
import { LuckyDraw } from '@game/client/handle/layerScript/Activity/309/SubContents/LuckyDraw';
import { props } from '@game/common/props/activity309';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../../kit/parts/frames';
import { res } from './look';
import { HEAD, PAGE_AT, propIcon } from './pieces';

/**
 * Also sets the grid below: 5 * (116 + 8) = 620 has room for five prizes, which need 612, and the
 * height of 262 takes two rows of 126 with their gap of 8.
 */
const PRIZE_SIZE = [116, 126] as const;

/**
 * The button is as large as the cell and comes last, so a press anywhere on the prize reaches it
 * and not the picture or labels beneath.
 */
const prize = (
  <Row name="prize" size={PRIZE_SIZE}>
    <Glow size={[110, 100]} at={[0, 14]} />
    <Icon side={66} at={[0, 20]} />
    <Outlined name="countLabel" fontSize={20} outline="#5a2b00" size={[106, 24]} at={[0, -18]} />
    <Text name="nameLabel" fontSize={20} size={[106, 24]} at={[0, -44]} />
    <button name="detailsBtn" size={PRIZE_SIZE} dips={false} />
  </Row>
);

/**
 * The `chances` layer is moved by the opposite of `PAGE_AT`. The page stands at (112, -78) in the
 * hub, so (-112, 78) brings the layer back to the hub's centre, and the dimming and panel are
 * centred on the window instead of the page.
 */
export const drawPage = (look: string) => (
  <node name="luckyDraw">
    <LuckyDraw
      probabilityTipsNode="chances"
      probabilityTipsLabel="chancesText"
      drawCostLabel="cost"
      leftTimesLabel="leftTimes"
      awardShowList="prizes"
      awardItemPrefab={prize}
      freeDrawTipNode="free"
    />
    <PageHead look={look} text="剩余抽奖次数:" {...HEAD}>
      <Icon picture={propIcon(props.TICKET)} side={50} at={[-166, 2]} />
      <Outlined name="leftTimes" fontSize={28} color={colors.gold} anchor={LEFT} at={[-134, 2]} />
      <Outlined text="概率公示" fontSize={22} at={[312, 2]} />
      <SignButton sign="help" side={50} at={[390, 1]} onClick={call(LuckyDraw, 'onClickShowProbabilityTips')} />
    </PageHead>
    <layout name="prizes" type="grid" gap={8} size={[5 * (PRIZE_SIZE[0] + 8), 262]} at={[-112, 10]} />
    <sprite spriteFrame={res('drum')} at={[318, 22]} />
    <Text name="cost" fontSize={22} color={colors.faded} at={[-280, -178]} />
    <TextButton name="drawOne" text="抽1次" tone="gold" at={[60, -176]} onClick={call(LuckyDraw, 'onClickDrawOne')}>
      <Badge name="free" text="免费" size={[58, 30]} at={[70, 28]} />
    </TextButton>
    <TextButton name="drawFive" text="抽5次" at={[280, -176]} onClick={call(LuckyDraw, 'onClickDrawFiveTimes')} />
    <node name="chances" at={[-PAGE_AT[0], -PAGE_AT[1]]} active={false}>
      <Dim />
      <EventPanel
        look={look}
        title="概率公示"
        size={[520, 460]}
        onClose={call(LuckyDraw, 'onClickHideProbabilityTips')}
      >
        <Paragraph name="chancesText" fontSize={22} lineHeight={32} size={[440, 350]} />
      </EventPanel>
    </node>
  </node>
);
