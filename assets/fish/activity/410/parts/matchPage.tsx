/*
 * Builds the page for matches against other teams: a heading with countdown, refresh button and
 * ticket count, and below it a list of teams. The list repeats the row template and has listCall
 * of Activity410PK fill it. The buttons in the heading all go through clickBtnCb of the same
 * class, told apart by a MatchButton value.
 */
import { ButtonFace, colors, Icon, LEFT, Outlined, Row, SignButton, Text, TextButton } from '@game/assets/theme';
import { Activity410PK, MatchButton } from '@game/client/handle/layerScript/Activity/410/Activity410PK';
import { call } from '@game/engine';
import { BELOW_HEAD, PageHead } from '../../kit/parts/frames';
import { look } from './look';

/**
 * Six units narrower than the list that holds the rows.
 */
const WIDTH = BELOW_HEAD.size[0] - 6;

/**
 * Template for one row of the list; listCall finds its parts by these names. The texts weak and
 * strong lie on the same spot, as do the three faces of the state button, so showing two of them
 * at once would print one over the other.
 */
const team = (
  <Row name="team" size={[WIDTH, 76]}>
    <Icon name="icon" size={[84, 56]} at={[-312, 0]} />
    <Text name="name" fontSize={24} anchor={LEFT} size={[210, 30]} at={[-256, 15]} />
    <Text name="score" fontSize={20} color={colors.faded} anchor={LEFT} at={[-256, -16]} />
    <Text text="推荐评分" fontSize={20} color={colors.faded} at={[4, 15]} />
    <node name="tjScore" at={[4, -14]}>
      <Text name="weak" fontSize={24} color={colors.bad} />
      <Text name="strong" fontSize={24} color={colors.good} />
    </node>
    <Text name="result" fontSize={24} color="#d2521b" at={[130, 0]} />
    <button name="state" size={[140, 56]} at={[WIDTH / 2 - 86, 0]}>
      <ButtonFace name="pk" tone="gold" text="切磋" />
      <node name="pking" active={false}>
        <Text text="比赛中" fontSize={20} at={[0, 14]} />
        <Text name="time" fontSize={20} color={colors.good} at={[0, -12]} />
      </node>
      <ButtonFace name="get" tone="go" text="领取" />
    </button>
  </Row>
);

/**
 * Binds a button to the shared handler, with the MatchButton value as its argument.
 */
const press = (button: string) => call(Activity410PK, 'clickBtnCb', button);

/**
 * The refreshBtn string repeats the name of the refresh button below, so rename both together.
 */
export const matchPage = (
  <node name="match">
    <Activity410PK refreshBtn="refresh" />
    <PageHead look={look} text="挑战各国球队">
      <node name="countDownNode" at={[-30, 2]} active={false}>
        <Outlined name="countDownTime" fontSize={22} />
      </node>
      <TextButton
        name="refresh"
        text="换一批"
        tone="blue"
        autoGrey
        size={[124, 46]}
        at={[94, 1]}
        onClick={press(MatchButton.REFRESH)}
      />
      <button name="propInfo" size={[50, 50]} at={[204, 2]} onClick={press(MatchButton.DESCRIBE)}>
        <Icon name="propIcon" side={50} />
      </button>
      <Outlined name="ticket" text="0" fontSize={26} color="#ffe680" anchor={LEFT} at={[236, 2]} />
      <SignButton sign="plus" side={50} at={[340, 1]} onClick={press(MatchButton.MORE)} />
    </PageHead>
    <list name="teamList" {...BELOW_HEAD} gap={5} row={team} render={call(Activity410PK, 'listCall')} />
  </node>
);
