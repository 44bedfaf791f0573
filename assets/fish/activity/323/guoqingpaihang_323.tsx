/*
 * Lays out a ranking: a scrolling list of players and, below it, a fixed row for the player's own
 * place. Both are built from `Line`, so their columns match. They are filled by different scripts:
 * `Item` sits inside each list row and finds its labels by plain name, while `Page` reaches the
 * same labels through `own/`.
 */
import { colors, Icon, LEFT, Outlined, RIGHT, Row, type SpriteProps, Text } from '@game/assets/theme';
import { GuoQingPaiHang323 as Page } from '@game/client/handle/layerScript/Activity/323/GuoQingPaiHang323';
import { GuoQingPaiHangItem323 as Item } from '@game/client/handle/layerScript/Activity/323/GuoQingPaiHangItem323';
import { call } from '@game/engine';
import { BELOW_HEAD, PAGE_SIZE, PageHead } from '../kit/parts/frames';
import { look } from './parts/look';
import { PropCell } from './parts/PropCell';

const WIDTH = BELOW_HEAD.size[0] - 6;
/**
 * Right end of the awards, 14 in from the row's edge; they are anchored there and grow to the
 * left.
 */
const AWARDS_END = WIDTH / 2 - 14;
/**
 * One cell serves as `pre_prop` for the list rows and the own row alike.
 */
const cell = <PropCell side={60} />;

/**
 * `medal` and `place` share the same middle, so a row has room for one of them at a time. `props`
 * come after `size` and can override it; `children` lets the own row add its notice.
 */
const Line = ({ children, ...props }: SpriteProps & { look?: 'chosen' }) => (
  <Row size={[WIDTH, 74]} {...props}>
    <Icon name="medal" side={60} at={[48 - WIDTH / 2, 0]} />
    <Text name="place" fontSize={26} size={[86, 36]} at={[48 - WIDTH / 2, 0]} />
    <Text name="name" font="font/body" fontSize={22} anchor={LEFT} size={[216, 34]} at={[96 - WIDTH / 2, 0]} />
    <Text name="points" fontSize={25} color="#d2521b" size={[130, 34]} at={[28, 0]} />
    <layout name="awards" gap={6} anchor={RIGHT} at={[AWARDS_END, 0]} />
    {children}
  </Row>
);

const row = (
  <Line>
    <Item spr_rank="medal" lb_rank="place" lb_name="name" lb_jifen="points" lay_award="awards" pre_prop={cell} />
  </Line>
);

/**
 * The list ends at y 7 - 159 = -152 and the own row begins at -196 + 37 = -159, which leaves 7
 * between them.
 */
export default (
  <node name="guoqingpaihang_323" size={PAGE_SIZE}>
    <Page
      rank_item_list="list"
      lb_rank="own/place"
      spr_rank="own/medal"
      lb_name="own/name"
      lb_jifen="own/points"
      lb_jiangli="own/nothing"
      lay_my_Reward="own/awards"
      pre_prop={cell}
    />
    <PageHead look={look} text="祝福、燃放礼花、勋章夺宝均可获得庆典积分">
      <Outlined text="积分榜" fontSize={26} color="#fffbd8" at={[306, 2]} />
    </PageHead>
    <list
      name="list"
      size={[BELOW_HEAD.size[0], 318]}
      at={[0, 7]}
      gap={4}
      row={row}
      render={call(Page, 'renderEvent')}
    />
    <Line name="own" look="chosen" at={[0, -196]}>
      <Text name="nothing" text="暂无奖励" color={colors.faded} anchor={RIGHT} at={[AWARDS_END - 20, 0]} />
    </Line>
  </node>
);
