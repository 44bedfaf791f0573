import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { Icon, Text } from '@game/assets/theme';
import { RankRow } from '@game/assets/widgets/parts/rankRow';
import { Season5Rank } from '@game/client/handle/Season/season_5/Season5Rank';
import { call, type Pair } from '@game/engine';
import { PLAY_RANK_NODES } from '../public/parts/PlayRank';
import { look } from './boats/parts/look';

const PANEL: Pair = [1040, 560];
const ROW = { width: 660, awards: 3 };

/** In the order of the ranks. */
const PLACES: readonly Pair[] = [
  [0, 50],
  [-88, 14],
  [88, 14],
];

export default (
  <node name="season5Rank">
    <Season5Rank {...PLAY_RANK_NODES} cupNode="cups" />
    <EventPanel look={look} size={PANEL} title="草船借箭排行" onClose={call(Season5Rank, 'clickCloseCb')}>
      <node name="podium" at={[-346, -60]}>
        <sprite spriteFrame={`${look}/podium`} at={[0, -40]} />
        <node name="cups">
          {PLACES.map((at, place) => (
            <node name={`cup${place}`} at={at}>
              <Icon picture="theme/cell" side={78} />
              <Icon name="icon" side={66} />
              <Icon picture={`theme/rank-${place + 1}`} side={40} at={[30, -28]} />
              <Text name="name" font="font/body" fontSize={20} size={[116, 26]} at={[0, 54]} />
            </node>
          ))}
        </node>
      </node>
      <list
        name="list"
        size={[672, 364]}
        at={[148, 42]}
        gap={4}
        row={<RankRow {...ROW} />}
        render={call(Season5Rank, 'listCall')}
      />
      <node name="own" at={[148, -190]}>
        <RankRow own {...ROW} />
      </node>
    </EventPanel>
  </node>
);
