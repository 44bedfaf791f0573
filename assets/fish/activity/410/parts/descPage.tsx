/*
 * Lays out the page that explains the activity in four steps, two by two under the heading. STEPS
 * supplies the texts and picture paths, and each entry becomes a row whose cell follows from its
 * index. The button below hands its click to clickGoto of Activity410Desc, which is mounted on the
 * same node.
 */
import { buttonSizes, Icon, LEFT, Paragraph, Row, Text, TextButton } from '@game/assets/theme';
import { Activity410Desc } from '@game/client/handle/layerScript/Activity/410/Activity410Desc';
import { LatePicture } from '@game/client/res/LatePicture';
import { ROOMS_IN_WORDS } from '@game/common/data/rooms';
import { props } from '@game/common/props/activity410';
import { call } from '@game/engine';
import { PageHead } from '../../kit/parts/frames';
import { look } from './look';

const iconOf = ({ displayid }: { displayid: string }) => `fish/bag/icon/${displayid}`;

/**
 * The order sets the place: index 0 lands at -188, 92 (upper left) and index 3 at 188, -62 (lower
 * right). A fifth entry would get -188, -62 and cover the third.
 */
const STEPS = [
  {
    icon: iconOf(props.SCOUT_CARD),
    title: '捕鱼寻才',
    text: `捕鱼得球探卡，${ROOMS_IN_WORDS}的企鹅球星送球员卡`,
  },
  { icon: `${look}/player/zf`, title: '组建球队', text: '11个位置各上阵1名球员，消耗多余的卡片提升等级' },
  { icon: `${look}/player/SSR`, title: '突破极限', text: '两张同位置的10级S卡，突破为1张SSR卡' },
  { icon: iconOf(props.CHALLENGE), title: '切磋夺冠', text: '射点球、与各国球队切磋，赢取奖励，冲击排行榜' },
];

export const descPage = (
  <node name="desc">
    <Activity410Desc />
    <PageHead look={look} text="四步打造最强球队" />
    {STEPS.map(({ icon, title, text }, index) => (
      <Row size={[366, 146]} at={[index % 2 ? 188 : -188, index < 2 ? 92 : -62]}>
        <Icon side={84} at={[-130, 0]}>
          <LatePicture path={icon} />
        </Icon>
        <Text text={title} fontSize={28} anchor={LEFT} at={[-78, 40]} />
        <Paragraph text={text} anchor={LEFT} size={[252, 84]} at={[-78, -22]} />
      </Row>
    ))}
    <TextButton
      name="goto"
      text="去捕鱼"
      size={buttonSizes.large}
      at={[0, -186]}
      onClick={call(Activity410Desc, 'clickGoto')}
    />
  </node>
);
