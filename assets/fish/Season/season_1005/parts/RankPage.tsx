/*
 * Lays out the ranking tab: three camp buttons on top, a list of ranked rows below and the
 * player's own row under it. A pressed camp button passes its camp number, as a string, to
 * Season5PreRank, whose listCall also renders the list's rows. The controller is given nodes by
 * name or path, so those strings and the node names must change together.
 */
import { colors, Icon, Outlined, Row, Text } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { RankRow } from '@game/assets/widgets/parts/rankRow';
import { Season5PreConfig } from '@game/client/handle/Season/season_5_pre/Season5PreData';
import { Season5PreRank } from '@game/client/handle/Season/season_5_pre/Season5PreRank';
import { call } from '@game/engine';
import { CAMP_NAMES, look } from './look';

const WIDTH = 690;
const EXTRA = 108;
/**
 * The centre is 345 + 60 = 405, so the 108 wide box runs from 351 to 459 and leaves 6 free after
 * the row's edge at 345. The list is 2 * 405 + 108 = 918 wide: its half is 459, which just takes
 * in the box while the row stays centred.
 */
const EXTRA_AT = WIDTH / 2 + 60;

/** What the place wins if the camp leads stands apart, at its right. */
const Line = ({ own }: { own?: boolean }) => (
  <RankRow name={own ? 'myRank' : 'rank'} width={WIDTH} awards={2} own={own}>
    <Row size={[EXTRA, 76]} at={[EXTRA_AT, 0]} />
    <AwardCell name="award2" side={62} at={[EXTRA_AT, 0]} />
    <Text name="wdc" text="未达成" fontSize={20} color={colors.faded} at={[EXTRA_AT, 0]} active={false} />
  </RankRow>
);

/**
 * Leaving out the first name, han, makes index + 1 the camp's number: wei becomes camp1, sends '1'
 * and stands at x = -278. The tips start hidden and share the height of the own row.
 */
export const RankPage = () => (
  <node name="warRank">
    <Season5PreRank rankList="list" campMaskNodes={['maskwei', 'maskshu', 'maskwu']} myRank="own/myRank" />
    {CAMP_NAMES.slice(1).map((camp, index) => (
      <button
        name={`camp${index + 1}`}
        spriteFrame={`${look}/${camp}1`}
        size={[230, 68]}
        at={[(index - 1) * 250 - 28, 222]}
        onClick={call(Season5PreRank, 'clickCampBtnCb', String(index + 1))}
      >
        <Icon picture={`${look}/${camp}`} side={64} at={[-64, 10]} />
        <Outlined
          text={Season5PreConfig.getShowNameByCamp(index + 1).zh}
          fontSize={36}
          outline="#3a1010"
          at={[14, 0]}
        />
        <sprite name={`mask${camp}`} spriteFrame={`${look}/${camp}1`} color="#2a1a1a" opacity={120} size={[230, 68]} />
      </button>
    ))}
    <Text text="领先阵营奖励" fontSize={20} at={[EXTRA_AT - 28, 176]} />
    {/* Rows lie in the list's middle, and it must not reach over the hub's tabs. */}
    <node at={[-28, 0]}>
      <list
        name="list"
        size={[2 * EXTRA_AT + EXTRA, 322]}
        gap={5}
        row={<Line />}
        render={call(Season5PreRank, 'listCall')}
      />
      <node name="own" at={[0, -210]}>
        <Line own />
      </node>
    </node>
    <Text name="tips" text="加入该阵营的玩家才能参与此排行" fontSize={22} at={[0, -210]} active={false} />
  </node>
);
