/*
 * Lays out the main screen of activity 211: a seed board on the left, nine plots in the middle, a
 * ranking board on the right and the action buttons around them. QinLaoZhiFuView sits on the root,
 * receives the names of the nodes it works with and handles the clicks bound here. The pop-ups are
 * not part of the tree; they are passed to the view as templates, along with the popUps node as
 * node_content.
 */
import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import {
  BACKDROP_SIZE,
  buttonSizes,
  CloseButton,
  colors,
  Icon,
  IconButton,
  LEFT,
  Outlined,
  Paragraph,
  RIGHT,
  Row,
  SignButton,
  Text,
  TextButton,
  Title,
  Toast,
} from '@game/assets/theme';
import { QinLaoZhiFuRankItemScript } from '@game/client/handle/layerScript/Activity/211/QinLaoZhiFuRankItemScript';
import { QinLaoZhiFuView } from '@game/client/handle/layerScript/Activity/211/QinLaoZhiFuView';
import { call, type MethodName, type NodeProps } from '@game/engine';
import { CROP_NAMES, look, ofKinds, STOCK_LABELS } from './parts/look';
import { Plot } from './parts/Plot';
import { harvest, removalQuestion, seedChoice } from './parts/popUps';

/**
 * MethodName ties the handler's name to the view class, so a misspelt or renamed method is caught
 * by the type checker instead of at the click.
 */
const on = (method: MethodName<QinLaoZhiFuView>) => call(QinLaoZhiFuView, method);
/**
 * Counting starts at zero: numbered('plot', 9) gives plot0 to plot8.
 */
const numbered = (name: string, count: number) => Array.from({ length: count }, (_, index) => `${name}${index}`);

/**
 * Used twice, to name the plots and to build land_list paths such as plot0/land, so both keep the
 * same order.
 */
const PLOTS = numbered('plot', 9);
const PLACES = numbered('place', 6);

/** A wooden board beside the field. */
const Board = ({ title, children, ...props }: NodeProps & { title: string }) => (
  <node {...props}>
    <sprite spriteFrame={`${look}/look/frame`} size={[258, 470]} />
    <sprite spriteFrame={`${look}/look/paper`} size={[200, 366]} at={[0, -20]} />
    <Title text={title} fontSize={28} at={[0, 187]} />
    {children}
  </node>
);

/**
 * One index picks the picture, the crop name and the stock label, so CROP_NAMES has to follow the
 * order of ofKinds('seed'). Rows step down by 58 from 128, which leaves 2 between rows that are 56
 * high. The counts start at "0", and the empty seedDesc paragraph is the node the view receives as
 * lb_left_desc.
 */
const seeds = (
  <Board name="seeds" title="我的种子" at={[-452, -10]}>
    {ofKinds('seed').map((picture, index) => (
      <Row size={[186, 56]} at={[0, 128 - index * 58]}>
        <Icon picture={picture} side={50} at={[-62, 1]} />
        <Text text={CROP_NAMES[index]} anchor={LEFT} at={[-32, 0]} />
        <Text
          name={`stock${index}`}
          text="0"
          color={colors.good}
          fontSize={26}
          anchor={RIGHT}
          size={[44, 32]}
          at={[82, 0]}
        />
      </Row>
    ))}
    <Paragraph
      name="seedDesc"
      fontSize={18}
      lineHeight={28}
      wrap={false}
      align="left"
      size={[190, 116]}
      at={[0, -138]}
    />
  </Board>
);

/**
 * With a place it is a ranked row, with its own item script and a waiting text until a player
 * fills it. Without one it becomes the highlighted row named own, which has no script because the
 * main view gets own/no, own/name and own/score itself. Places count from 1, since the look and
 * the texts test for a truthy value. The medal and the number share one spot, so they are
 * alternatives for the same rank.
 */
const Place = ({ name = 'own', y, place }: { name?: string; y: number; place?: number }) => (
  <Row name={name} look={place ? undefined : 'chosen'} size={[188, 50]} at={[0, y]}>
    {place !== undefined && (
      <QinLaoZhiFuRankItemScript lb_rank_no="no" spr_rank_no="medal" lb_name="name" lb_score="score" />
    )}
    <Icon name="medal" side={42} at={[-64, 0]} />
    <Text name="no" text={place ? `${place}` : ''} size={[54, 30]} at={[-63, 0]} />
    <Text
      name="name"
      text={place ? '虚位以待' : ''}
      font="font/body"
      fontSize={20}
      anchor={LEFT}
      size={[118, 24]}
      at={[-32, 11]}
    />
    <Text name="score" color={colors.good} fontSize={19} anchor={LEFT} size={[118, 22]} at={[-32, -11]} />
  </Row>
);

/**
 * Six places run from 133 down to -117 in steps of 50. The own row at -172 is 55 further down,
 * which sets it slightly apart from the list.
 */
const rank = (
  <Board name="rank" title="积分排行" at={[452, -10]}>
    {PLACES.map((name, index) => (
      <Place name={name} place={index + 1} y={133 - index * 50} />
    ))}
    <Place y={-172} />
  </Board>
);

/**
 * The value stands 100 to the right of its caption's left edge, so a longer caption would run into
 * it. It has no text here, as the view receives it through lb_get_times or lb_speed_times.
 */
const Count = ({ name, text, x }: { name: string; text: string; x: number }) => (
  <>
    <Outlined text={text} anchor={LEFT} at={[x, 0]} />
    <Outlined name={name} color={colors.gold} anchor={LEFT} at={[x + 100, 0]} />
  </>
);

/**
 * Later siblings are drawn over earlier ones. The full-screen field button therefore comes first,
 * where it takes only the clicks that no control above it catches, and popUps comes last so that
 * its contents cover the whole screen.
 */
export default (
  <node name="qinlaoZhifuView">
    <QinLaoZhiFuView
      {...STOCK_LABELS}
      land_list={PLOTS.map(name => `${name}/land`)}
      lb_time="actTime"
      lb_left_desc="seedDesc"
      lb_right_desc="speedUpDesc"
      lb_speed_times="speedUps"
      lb_get_times="reaps"
      node_content="popUps"
      pre_plant={seedChoice}
      pre_remove={removalQuestion}
      pre_get_reward_view={harvest}
      node_rank_list={PLACES}
      spr_rank_list={[1, 2, 3].map(place => `theme/rank-${place}`)}
      lb_rank_no="own/no"
      lb_name="own/name"
      lb_score="own/score"
      shareBtn="share"
    />
    <button
      name="field"
      spriteFrame={`${look}/look/backdrop`}
      size={BACKDROP_SIZE}
      dips={false}
      silent
      onClick={on('onClickNode')}
    />
    <Figure look={look} at={[-274, 204]} scale={0.5} />
    <Icon name="title" picture={`${look}/look/title`} size={[420, 96]} at={[6, 266]} />
    <Toast size={[330, 34]} at={[6, 202]}>
      <Outlined name="actTime" fontSize={20} size={[306, 28]} />
    </Toast>
    {seeds}
    {rank}
    {PLOTS.map((name, index) => {
      // Rows further down are spread wider, which gives the field some perspective. Plot 5 is in
      // row 1, column 2, so it lands at x = 1 * 209 and y = 58 - 110 = -52, while plot 2 above it
      // is at x = 200.
      const row = Math.floor(index / 3);
      return <Plot name={name} at={[((index % 3) - 1) * (200 + row * 9), 58 - row * 110]} />;
    })}
    <TextButton text="更多种子" tone="gold" at={[-452, -272]} onClick={on('onClickBtnMoreSeeds')} />
    <TextButton
      text="一键播种"
      tone="blue"
      size={buttonSizes.large}
      at={[-216, -270]}
      onClick={on('onClickBtnOneKeySeeding')}
    />
    <TextButton text="一键收获" size={buttonSizes.large} at={[16, -270]} onClick={on('onClickBtnOneKeyReward')} />
    <sprite name="times" spriteFrame={`${look}/slate`} size={[410, 76]} at={[352, -272]}>
      <node at={[0, 14]}>
        <Count name="reaps" text="收获次数" x={-188} />
        <Count name="speedUps" text="加速次数" x={-24} />
      </node>
      <Outlined name="speedUpDesc" fontSize={20} color="#ffe2a8" anchor={LEFT} size={[310, 24]} at={[-188, -16]} />
      <SignButton sign="plus" side={56} at={[166, 0]} onClick={on('onClickBtnMoreTimes')} />
    </sprite>
    <TextButton name="share" text="分享" tone="teal" at={[-452, 268]} onClick={on('onClickBtnShare')} />
    <IconButton name="rankBtn" icon={`${look}/trophy`} text="排行榜" at={[360, 268]} onClick={on('onClickBtnRule')} />
    <SignButton sign="help" at={[442, 272]} onClick={on('onClickBtnHelp')} />
    <CloseButton at={[520, 272]} onClick={on('onClickBtnClose')} />
    <node name="popUps" />
  </node>
);
