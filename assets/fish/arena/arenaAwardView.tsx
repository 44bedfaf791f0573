/*
 * Lays out the arena award window, with a weekly and a daily column of ranked rewards.
 * `ArenaAwardView` receives the paths of both row containers and a row template, while the columns
 * hold only empty scroll areas.
 */
import { LEFT, Outlined, Snug } from '@game/assets/theme';
import { WordedAwardRow } from '@game/assets/widgets/parts/awards';
import { ArenaAwardItemView } from '@game/client/handle/layerScript/arena/ArenaAwardItemView';
import { ArenaAwardView } from '@game/client/handle/layerScript/arena/ArenaAwardView';
import { call } from '@game/engine';
import { ArenaPanel, Strip, Gold } from './parts/pieces';

/**
 * The scroll area is named after the column, so `week` yields `weekRows`, the name that the layout
 * paths and `Snug` rely on.
 */
const Column = ({ name, text, x }: { name: string; text: string; x: number }) => (
  <node name={name} at={[x, 0]}>
    <Gold text={text} fontSize={30} at={[0, 206]} />
    <scrollView name={`${name}Rows`} size={[400, 404]} at={[0, -26]}>
      <layout name="content" type="column" gap={8} />
    </scrollView>
  </node>
);

/**
 * In the row template the `award` text and the award icons share one anchor point. The columns at
 * -210 and 210 leave 20 units between their 400-wide scroll areas.
 */
export default (
  <node name="arenaAwardView">
    <ArenaAwardView
      p_weekLayout="weekRows/view/content"
      p_dayLayout="dayRows/view/content"
      p_labelPrefab={
        <Strip size={[396, 72]}>
          <ArenaAwardItemView p_rank="rank" p_award="award" />
          <Gold name="rank" fontSize={26} size={[150, 36]} at={[-112, 0]} />
          <Outlined name="award" lineHeight={28} anchor={LEFT} size={[210, 62]} at={[-20, 0]} />
          <WordedAwardRow words="award" side={60} anchor={LEFT} at={[-20, 0]} />
        </Strip>
      }
    />
    <Snug pages={['weekRows', 'dayRows']} />
    <ArenaPanel title="排行奖励" size={[900, 560]} onClose={call(ArenaAwardView, 'backClick')}>
      <Column name="week" text="周榜奖励" x={-210} />
      <Column name="day" text="日榜奖励" x={210} />
    </ArenaPanel>
  </node>
);
