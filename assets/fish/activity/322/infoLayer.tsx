/*
 * Builds the ranking window, which holds two pages under one pair of tabs: the level ranking and
 * the log of robberies. RabbitInfoLayer gets the page names in the same order as the tab captions,
 * and each page carries its own component that renders its lists. Both pages start inactive, so
 * nothing shows until one is switched on. Names passed as props, such as own, robs and suffered,
 * must match nodes below.
 */
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import { colors, LEFT, Outlined, Rich, Row, type SpriteProps, Text, TextButton } from '@game/assets/theme';
import { RabbitBerobbedItem } from '@game/client/handle/layerScript/Activity/322/side/RabbitBerobbedItem';
import { RabbitInfoLayer } from '@game/client/handle/layerScript/Activity/322/side/RabbitInfoLayer';
import { RabbitLevelRankLayer as Ranks } from '@game/client/handle/layerScript/Activity/322/side/RabbitLevelRankLayer';
import { RabbitRobLogLayer as Log } from '@game/client/handle/layerScript/Activity/322/side/RabbitRobLogLayer';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look, pictureOf } from './parts/look';
import { MEDALS, Place } from './parts/Place';

const WIDTH = 736;

/**
 * Serves both as the template of the ranking list and as the player's own row beneath it. Props
 * are spread after the size, so a caller can override it, and children are drawn on top, which is
 * how the own row adds its note. That note sits at x 254, over the middle of the three prize
 * frames, and like them starts inactive.
 */
const Ranking = ({ children, ...props }: SpriteProps & { look?: 'chosen' }) => (
  <Row size={[WIDTH, 72]} {...props}>
    <Place x={-316} />
    <Text name="name" fontSize={24} anchor={LEFT} size={[210, 32]} at={[-264, 0]} />
    <Text name="level" fontSize={24} color="#6928a5" at={[40, 0]} />
    <node name="awards">
      {[190, 254, 318].map(x => (
        <PropFrame at={[x, 1]} active={false} />
      ))}
    </node>
    {children}
  </Row>
);

/**
 * Starts 18 inside the left edge of a row (-368 to -350) and ends at x 210, which leaves room for
 * the revenge button, whose left edge is at 235.
 */
const Info = () => (
  <Rich name="infoLabel" font="font/display" wrap={false} anchor={LEFT} size={[560, 32]} at={[-350, 0]} />
);

const ownRob = (
  <Row size={[WIDTH, 48]}>
    <Info />
  </Row>
);

/**
 * The revenge button and the protection time occupy almost the same spot, x 290 and 288, so
 * showing both at once would make them overlap.
 */
const sufferedRob = (
  <Row size={[WIDTH, 62]}>
    <RabbitBerobbedItem />
    <Info />
    <TextButton
      name="revenge"
      tone="red"
      text="复仇"
      size={[110, 46]}
      at={[290, 0]}
      onClick={call(RabbitBerobbedItem, 'cRevenge')}
    />
    <Text name="protectTime" fontSize={20} lineHeight={23} color="#1f7fd0" align="center" at={[288, 0]} />
  </Row>
);

const Heading = ({ text, y }: { text: string; y: number }) => (
  <sprite spriteFrame={pictureOf('look/band')} size={[WIDTH, 38]} at={[0, y]}>
    <Outlined text={text} at={[0, 2]} />
  </sprite>
);

/**
 * Tab x positions come from index * 212 - 106, giving -106 and 106, so two tabs of width 200 stand
 * 12 apart around the centre. The chosen look is the button's disabled picture. Each note for an
 * empty log lies at the centre of its list and starts inactive.
 */
export default (
  <node name="infoLayer">
    <RabbitInfoLayer subNode={['rankTab', 'logTab']} />
    <EventPanel look={look} title="玉兔风云榜" onClose={call(RabbitInfoLayer, 'cClose')}>
      <node name="tagList" at={[0, 206]}>
        <TagList />
        {['等级排行', '掠夺记录'].map((text, index) => (
          <button
            name={`tab${index}`}
            spriteFrame={pictureOf('tab')}
            disabledSprite={pictureOf('tabChosen')}
            size={[200, 52]}
            at={[index * 212 - 106, 0]}
            onClick={call(TagList, 'clickTag')}
          >
            <Text name="label" text={text} fontSize={26} at={[0, 2]} />
          </button>
        ))}
      </node>
      <node name="rankTab" active={false}>
        <Ranks myInfoNode="own" rankSf={MEDALS} />
        <list
          name="list"
          size={[WIDTH + 4, 326]}
          at={[0, 10]}
          gap={4}
          row={<Ranking />}
          render={call(Ranks, 'renderEvent')}
        />
        <Ranking name="own" look="chosen" at={[0, -196]}>
          <Text name="noAwardsTag" text="暂无奖励" color={colors.faded} at={[254, 0]} active={false} />
        </Ranking>
      </node>
      <node name="logTab" active={false}>
        <Log robList="robs" beRobList="suffered" />
        <Heading text="谁抢了我" y={154} />
        <list
          name="suffered"
          size={[WIDTH + 4, 186]}
          at={[0, 39]}
          gap={4}
          row={sufferedRob}
          render={call(Log, 'renderEvent_beRobbed')}
        />
        <Text name="noneSuffered" text="还没有人抢过你的玉兔" color={colors.faded} at={[0, 39]} active={false} />
        <Heading text="我抢了谁" y={-78} />
        <list
          name="robs"
          size={[WIDTH + 4, 132]}
          at={[0, -166]}
          gap={4}
          row={ownRob}
          render={call(Log, 'renderEvent_rob')}
        />
        <Text name="noRobs" text="还没有掠夺过玉兔" color={colors.faded} at={[0, -166]} active={false} />
      </node>
    </EventPanel>
  </node>
);
