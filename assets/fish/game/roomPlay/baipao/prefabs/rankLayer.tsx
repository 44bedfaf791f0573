import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, Icon, Row, Text } from '@game/assets/theme';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { BaiPaoRankLayer } from '@game/client/handle/Game/roomPlay/baipao/BaiPaoRankLayer';
import { call } from '@game/engine';
import { RewardRow } from '../../parts/rewards';
import { look } from '../parts/look';

const X = { rank: -296, name: -116, score: 90, awards: 272 };
const ROW_SIZE = [736, 68] as const;

const Columns = () => (
  <>
    <Text name="rankLabel" fontSize={28} size={[120, 40]} at={[X.rank, 0]} />
    <Icon name="rankSf" size={[90, 56]} at={[X.rank, 0]} />
    <Text name="name" font="font/body" size={[220, 34]} at={[X.name, 0]} />
    <Text name="score" fontSize={26} size={[170, 34]} at={[X.score, 0]} />
    <RewardRow cells={3} at={[X.awards, 0]} />
  </>
);

export default (
  <node name="rankLayer">
    <BaiPaoRankLayer
      rankSf={[`${look}/res/unranked`, 'theme/rank-1', 'theme/rank-2', 'theme/rank-3']}
      rankBg={[0, 1, 2, 3].map(rank => `${look}/res/row${rank}`)}
      rankItemList="list"
      scoreDesc="scoreDesc"
      daySf={`${look}/res/day`}
      weekSf={`${look}/res/week`}
      title="title"
      tagList="tagList"
      ownRow="ownRow"
    />
    <TabList texts={['日榜', '周榜']} tabSize={[130, 62]} at={[-404, 150]} />
    <EventPanel look={look} at={[56, 0]} onClose={call(BaiPaoRankLayer, 'clickClose')}>
      <sprite name="title" spriteFrame={`${look}/res/day`} at={[0, 270]} />
      <node name="heads" at={[0, 216]}>
        <Text text="排名" color={colors.faded} at={[X.rank, 0]} />
        <Text text="昵称" color={colors.faded} at={[X.name, 0]} />
        <Text name="scoreDesc" text="积分" color={colors.faded} at={[X.score, 0]} />
        <Text text="奖励" color={colors.faded} at={[X.awards, 0]} />
      </node>
      <list
        name="list"
        size={[ROW_SIZE[0], 350]}
        at={[0, 20]}
        gap={6}
        row={
          <sprite name="rank" spriteFrame={`${look}/res/row0`} size={ROW_SIZE}>
            <Columns />
          </sprite>
        }
        render={call(BaiPaoRankLayer, 'renderEvent')}
      />
      <Row name="ownRow" look="chosen" size={ROW_SIZE} at={[0, -198]}>
        <Columns />
        <Text name="noRewardTag" text="无" color={colors.faded} at={[X.awards, 0]} active={false} />
      </Row>
    </EventPanel>
  </node>
);
