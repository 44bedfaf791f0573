/*
 * Builds the sign-in page as a horizontal list of day cards. `day` is the row template: SignDayRow
 * is given the names of the award cells and of the marks for today and for signed days. The list
 * renders through `listCall`, and the card's two buttons also call Activity412SignView.
 */
import { ButtonFace, colors, Glow, Icon, Outlined, Row, Text, TextButton } from '@game/assets/theme';
import { awardNames, AwardRow } from '@game/assets/widgets/parts/awards';
import { Activity412SignView } from '@game/client/handle/layerScript/Activity/412/Activity412SignView';
import { SignDayRow } from '@game/client/handle/layerScript/Activity/kit/rows/SignDayRow';
import { call, type Pair } from '@game/engine';
import { BELOW_HEAD, PageHead } from '../../kit/parts/frames';
import { look } from './look';

/**
 * The band and the chosen frame are sized from this. The row around the card is as tall as the
 * whole list area, which leaves the 330-high card room to swing.
 */
const CARD: Pair = [176, 330];

/** The days lie along a winding path, so each card swings about the row's middle. */
const day = (
  <node name="row" size={[CARD[0], BELOW_HEAD.size[1]]}>
    <Row name="card" size={CARD}>
      <SignDayRow awards={awardNames(2)} todayMark="select" signedMark="signed" />
      <Row name="select" look="chosen" size={CARD} active={false}>
        <Glow color="#ffffff" size={[170, 220]} at={[0, 20]} />
      </Row>
      <sprite spriteFrame={`${look}/look/band`} size={[CARD[0] - 12, 46]} at={[0, 136]} />
      <Outlined name="day" fontSize={26} at={[0, 138]} />
      <AwardRow count={2} side={76} gap={6} at={[0, 60]} />
      <Icon name="signed" picture="theme/tick" side={64} at={[0, 56]} active={false} />
      <button name="state" size={[146, 60]} at={[0, -36]} onClick={call(Activity412SignView, 'clickSignBtnCb')}>
        <Text name="unget" text="待签到" color={colors.faded} active={false} />
        <ButtonFace name="get" size={[138, 52]} tone="go" text="签到" />
        <Text name="already" text="已签到" color={colors.good} active={false} />
      </button>
      <TextButton
        name="double"
        tone="gold"
        text="双倍领取"
        size={[146, 56]}
        at={[0, -112]}
        onClick={call(Activity412SignView, 'clickDoubleCb')}
      />
    </Row>
  </node>
);

/**
 * In a fresh row `get` is the only active caption of the three in `state`; `unget` and `already`
 * wait for their turn, as do the `select` and `signed` marks.
 */
export const signPage = (
  <node name="sign">
    <Activity412SignView p_list="list" />
    <PageHead look={look} text="当日先购买任意礼包再签到，奖励翻倍" />
    <list
      name="list"
      {...BELOW_HEAD}
      direction="horizontal"
      gap={10}
      padding={[6, 0]}
      row={day}
      render={call(Activity412SignView, 'listCall')}
    />
  </node>
);
