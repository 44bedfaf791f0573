/*
 * Lays out the reward odds as a scrolling list in a small panel. The controller fills one row at a
 * time through its render callback, and finds the list by name.
 */
import { panelSizes, paperOf, Rich, Row } from '@game/assets/theme';
import { Activity409ProbDescView } from '@game/client/handle/layerScript/Activity/409/Activity409ProbDescView';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * Taken from the panel's paper, so the list and its rows follow if the small panel changes size.
 */
const [WIDTH, HEIGHT] = paperOf(panelSizes.small).size;

/**
 * Text is anchored at its left edge and starts 15 inside the row: with a width of 500 the row
 * begins at -237 and the text at -222.
 */
export default (
  <node name="409ProbDescView">
    <Activity409ProbDescView p_list="list" />
    <EventPanel look={look} title="奖励概率" size={panelSizes.small} onClose={call(Activity409ProbDescView, 'onClose')}>
      <list
        name="list"
        size={[WIDTH - 20, HEIGHT - 16]}
        gap={4}
        row={
          <Row name="line" size={[WIDTH - 26, 44]}>
            <Rich name="text" fontSize={23} anchor={[0, 0.5]} size={[WIDTH - 60, 0]} at={[28 - WIDTH / 2, 0]} />
          </Row>
        }
        render={call(Activity409ProbDescView, 'listCall')}
      />
    </EventPanel>
  </node>
);
