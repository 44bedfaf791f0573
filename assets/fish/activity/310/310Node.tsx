/*
 * Builds the exchange page of activity 310: a poster with the time left, a list of offers, and a
 * rule layer over them. `WelfareExchange2020` is given the names of the list and of the rule text,
 * and its `renderEvent` serves the rows made from `row`. The layer for the rules comes last in the
 * tree so that it covers the rest.
 */
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import {
  buttonSizes,
  Dim,
  Outlined,
  Panel,
  panelSizes,
  Paragraph,
  Rich,
  RIGHT,
  Row,
  SignButton,
  Text,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { WelfareExchange2020 } from '@game/client/handle/layerScript/Activity/310/WelfareExchange2020';
import { call, type NodeProps } from '@game/engine';
import { PAGE_SIZE } from '../centre/measures';

const ART = 'fish/activity/310';

/**
 * The frame is raised by 13 to leave room for a label at -37. Children come after it and so are
 * drawn above it.
 */
const PropCell = ({ children, ...props }: NodeProps) => (
  <node {...props}>
    <node name="propNode" at={[0, 13]}>
      <PropFrame />
    </node>
    {children}
  </node>
);

/**
 * A cell for something to be given up. Its label is rich text, unlike the plain one of the
 * `exchange` cell, so parts of it can be styled apart.
 */
const Source = ({ children, ...props }: NodeProps) => (
  <PropCell {...props}>
    <Rich name="label" font="font/display" fontSize={22} at={[0, -37]} />
    {children}
  </PropCell>
);

/**
 * `need_1` stands to the left of `need_0` and owns the plus sign, at -274 + 68 = -206, midway
 * between them. Hiding `need_1` for an offer with a single need thus removes the plus too. The
 * count starts at 258, just after its caption, which ends at 252, so a longer number grows to the
 * right without moving the caption.
 */
const row = (
  <Row size={[696, 112]}>
    <node name="layout">
      <Source name="need_1" at={[-274, 0]}>
        <Text text="+" fontSize={44} at={[68, 13]} />
      </Source>
      <Source name="need_0" at={[-138, 0]} />
      <sprite spriteFrame={`${ART}/arrow`} at={[-44, 13]} />
      <PropCell name="exchange" at={[56, 0]}>
        <Text name="label" fontSize={20} at={[0, -37]} />
      </PropCell>
    </node>
    <TextButton
      name="exchangeBtn"
      text="兑换"
      size={buttonSizes.medium}
      at={[240, 14]}
      onClick={call(WelfareExchange2020, 'exchange')}
    />
    <Text text="剩余次数" fontSize={20} anchor={RIGHT} at={[252, -36]} />
    <Rich name="leftCountLabel" font="font/display" fontSize={22} anchor={[0, 0.5]} at={[258, -36]} />
  </Row>
);

/**
 * The rule layer's dimming uses the poster's own ground at `PAGE_SIZE`, so it covers this page
 * only and leaves what surrounds it visible.
 */
export default (
  <node name="310Node" size={PAGE_SIZE}>
    <WelfareExchange2020 list="offers" ruleLabel="rule" />
    <sprite spriteFrame={`${ART}/poster/ground`} />
    <Toast size={[252, 34]} at={[164, 186]}>
      <Outlined name="timeLabel" fontSize={20} size={[236, 28]} />
    </Toast>
    <SignButton sign="help" side={60} at={[324, 186]} onClick={call(WelfareExchange2020, 'onClickRule')} />
    <list
      name="offers"
      size={[696, 354]}
      at={[0, -57]}
      gap={4}
      row={row}
      render={call(WelfareExchange2020, 'renderEvent')}
    />
    <node name="ruleLayer">
      <Dim spriteFrame={`${ART}/poster/ground`} size={PAGE_SIZE} />
      <Panel
        title="活动规则"
        size={panelSizes.small}
        at={[0, -14]}
        onClose={call(WelfareExchange2020, 'onClickCloseRule')}
      >
        <Paragraph name="rule" fontSize={22} lineHeight={38} align="left" size={[510, 280]} at={[0, -22]} />
      </Panel>
    </node>
  </node>
);
