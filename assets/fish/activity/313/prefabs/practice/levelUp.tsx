/*
 * Sets the values before and after a stage rise side by side, with the awards and a confirm button
 * below. The rows come from the script's own `RAISE_LINES`, so both sides agree on the node names
 * and a new entry gets its row here.
 */
import { Icon, LEFT, Outlined, TextButton } from '@game/assets/theme';
import {
  RAISE_LINES,
  StageUpTips,
} from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/practice/StageUpTips';
import { Animation, call } from '@game/engine';
import { res } from '../../parts/look';
import { Golden, Slots } from '../../parts/pieces';
import { FANFARE, Fanfare } from '../../parts/popUps';

const yOf = (line: number) => 98 - line * 46;

export default (
  <node name="levelUp">
    <StageUpTips lines="news" />
    <Animation clips={[FANFARE]} />
    <Fanfare heading="risen">
      <blocker spriteFrame={res('night')} size={[620, 320]} at={[0, -24]} />
      {RAISE_LINES.map(([, before, after], index) => (
        <>
          <Outlined name={before} fontSize={28} anchor={LEFT} at={[-230, yOf(index)]} />
          <Icon picture={res('promotable')} side={28} angle={-90} at={[0, yOf(index)]} />
          <Outlined name={after} fontSize={28} color="#a4f56f" anchor={LEFT} at={[70, yOf(index)]} />
        </>
      ))}
      <Slots name="levelAwardLayout" count={5} side={88} dark at={[0, -122]} />
      <TextButton text="确定" at={[0, -236]} onClick={call(StageUpTips, 'onClickOk')} />
      <Golden name="timmer" fontSize={28} at={[130, -234]} />
    </Fanfare>
  </node>
);
