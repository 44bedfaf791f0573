/*
 * Shows the results of a quick run of challenges as a list of lines, which `Quick` fills through
 * `renderEvent`, with separate handlers for closing and for ending.
 */
import { LEFT, Paragraph, Row, TextButton } from '@game/assets/theme';
import { ShanHaiChallengeAttackQuick as Quick } from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/challenge/ShanHaiChallengeAttackQuick';
import { call } from '@game/engine';
import { res } from '../parts/look';
import { Notice } from '../parts/popUps';

/**
 * "won" and "lost" share one spot and both start active, so filling a row has to hide one of them.
 */
const row = (
  <Row size={[680, 60]}>
    <sprite name="won" spriteFrame={res('won')} at={[-302, 0]} angle={10} />
    <sprite name="lost" spriteFrame={res('lost')} at={[-302, 0]} angle={10} />
    <Paragraph name="line" fontSize={22} wrap={false} anchor={LEFT} size={[590, 34]} at={[-266, 0]} />
  </Row>
);

export default (
  <node name="challengeAttackQuickView">
    <Quick p_scroll="list" />
    <Notice title="一键挑战" size={[760, 520]} onClose={call(Quick, 'onClickClose')}>
      <list name="list" size={[700, 340]} at={[0, 40]} gap={6} row={row} render={call(Quick, 'renderEvent')} />
      <TextButton text="结束" at={[0, -176]} onClick={call(Quick, 'onClickEnd')} />
    </Notice>
  </node>
);
