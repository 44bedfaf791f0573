/*
 * Lays out the ranking page: five prizes to redeem on top, then a switch between the total and the
 * daily board. Yxxlh_rank receives the names of both lists and both own rows, which Board derives
 * from its name prop. One listCall renders the rows of either list.
 */
import { ButtonFace, colors, Icon, RIGHT, Row, Text } from '@game/assets/theme';
import { RankListRow } from '@game/assets/widgets/parts/rankListRow';
import { RankView, Yxxlh_rank } from '@game/client/handle/layerScript/Activity/342/pages/Yxxlh_rank';
import { call, type Pair } from '@game/engine';
import { NamedCell } from './pieces';

/**
 * Five prizes of width 142 at steps of 149 also span exactly this: 2 * 149 + 71 = 369, which is
 * half of 738.
 */
const WIDTH = 738;
const PRIZES = [0, 1, 2, 3, 4];
const FACE: Pair = [116, 40];
const TOGGLE: Pair = [116, 40];

/**
 * Only the redeem face starts visible, with the lock and the redeemed text hidden. The score may
 * wrap to two lines, since 2 * 21 = 42 fits its height of 44.
 */
const prize = (index: number) => (
  <Row name={`prize${index}`} size={[142, 148]} at={[(index - 2) * 149, 162]}>
    <NamedCell side={62} width={130} at={[0, 38]} />
    <button name="state" size={FACE} at={[0, -46]}>
      <node name="lock" active={false}>
        <Icon picture="theme/lock" side={28} at={[-50, 0]} />
        <Text name="score" fontSize={20} lineHeight={21} size={[74, 44]} wrap at={[12, 0]} />
      </node>
      <ButtonFace name="duihuan" text="兑换" size={FACE} />
      <Text name="already_dh" text="已兑换" color={colors.faded} active={false} />
    </button>
  </Row>
);

/**
 * Only the total view starts checked. The view number is sent as a string.
 */
const toggle = (name: string, text: string, view: number, x: number) => (
  <toggle
    name={name}
    spriteFrame="widgets/chip"
    isChecked={view === RankView.TOTAL}
    size={TOGGLE}
    at={[x, 0]}
    onToggle={call(Yxxlh_rank, 'clickOptionCb', `${view}`)}
  >
    <sprite name="checkmark" spriteFrame="widgets/chip-chosen" size={TOGGLE} />
    <Text name="label" text={text} />
  </toggle>
);

/**
 * Name "total" gives rank_total, list_total and own_total, so a new name must also be passed to
 * Yxxlh_rank. The own row sits outside the rank_ node. Both use WIDTH - 6, which keeps its columns
 * in line with the list.
 */
const Board = ({ name }: { name: string }) => (
  <>
    <node name={`rank_${name}`} at={[0, -56]}>
      <list
        name={`list_${name}`}
        size={[WIDTH, 196]}
        gap={4}
        row={<RankListRow width={WIDTH - 6} awards={3} />}
        render={call(Yxxlh_rank, 'listCall')}
      />
    </node>
    <node at={[0, -196]}>
      <RankListRow name={`own_${name}`} width={WIDTH - 6} awards={3} own noAward="无" />
    </node>
  </>
);

export const rankPage = (
  <node name="rank">
    <Yxxlh_rank
      p_list_total="list_total"
      p_list_every="list_every"
      my_RankInfo_total="own_total"
      my_RankInfo_every="own_every"
      exList="prizes"
    />
    <node name="prizes">{PRIZES.map(prize)}</node>
    <toggleGroup name="options" at={[0, 65]}>
      {toggle('total_rank', '总榜', RankView.TOTAL, -308)}
      {toggle('everyday_rank', '日榜', RankView.DAY, -180)}
    </toggleGroup>
    <layout gap={6} anchor={RIGHT} at={[360, 65]}>
      <Text text="当前剩余积分" fontSize={20} />
      <Text name="leftScore" fontSize={28} color="#d2521b" />
    </layout>
    <Board name="total" />
    <Board name="every" />
  </node>
);
