/*
 * Frames the chances popup; PlayRule gets no lines here, because QianPaoGL is given the "text"
 * node to fill.
 */
import { QianPaoGL } from '@game/client/handle/Game/roomPlay/qianpao/QianPaoGL';
import { call } from '@game/engine';
import { PlayRule } from '../../parts/frames';
import { look } from '../parts/look';

export default (
  <node name="lotteryProbability">
    <QianPaoGL content="text" />
    <PlayRule look={look} title="概率公示" onClose={call(QianPaoGL, 'clickCloseCb')} />
  </node>
);
