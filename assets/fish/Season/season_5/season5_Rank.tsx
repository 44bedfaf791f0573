/*
 * Lays out a ranking panel: a podium for the first three on the left, a list beside it and the
 * player's own row below the list. Season5Rank sits on the root and is told by name which nodes to
 * work with, so the name "cups" has to be the same in its prop and on the node. The list asks its
 * listCall for the rows, and closing the panel goes to its clickCloseCb.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { Icon, Outlined } from '@game/assets/theme';
import { RankRow } from '@game/assets/widgets/parts/rankRow';
import { Season5Rank } from '@game/client/handle/Season/season_5/Season5Rank';
import { call, type Pair } from '@game/engine';
import { PLAY_RANK_NODES } from '../public/parts/PlayRank';
import { look } from './boats/parts/look';
import { STEPS } from './boats/parts/podium';

const PANEL: Pair = [1040, 560];
/**
 * Shared by the list's rows and the own row, which also have the same x of 148, so that their
 * columns line up.
 */
const ROW = { width: 660, awards: 3 };

/**
 * Side of a cup's cell. Half of it is added to the height of a step, so the cell's lower edge
 * rests on the step. The icon is 12 smaller, which leaves a rim of 6 around it.
 */
const HEAD = 80;
/** In the order of the ranks. */
const PLACES = [0, -94, 94].map((x, place): Pair => [x, STEPS[place] + HEAD / 2]);

export default (
  <node name="season5Rank">
    <Season5Rank {...PLAY_RANK_NODES} cupNode="cups" />
    <EventPanel look={look} size={PANEL} title="草船借箭排行" onClose={call(Season5Rank, 'clickCloseCb')}>
      <node name="podium" at={[-344, -4]}>
        <sprite spriteFrame={`${look}/podium`} />
        <node name="cups">
          {PLACES.map((at, place) => (
            <node name={`cup${place}`} at={at}>
              <Icon picture="theme/cell" side={HEAD} />
              <Icon name="icon" side={HEAD - 12} />
              <Icon picture={`theme/rank-${place + 1}`} side={40} at={[32, -26]} />
              <Outlined
                name="name"
                font="font/body"
                fontSize={20}
                wrap
                verticalAlign="bottom"
                size={[94, 42]}
                at={[0, 66]}
              />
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
