/*
 * Announces a new skill level over the whole backdrop, which is itself one button, so a tap
 * anywhere runs `onClickOk`. The fanfare plays on load, and the three unnamed lines in `gains`
 * wait for the script's text.
 */
import { BACKDROP_SIZE, Digits, Outlined, pictureFont } from '@game/assets/theme';
import { KongFuLevelUpTips } from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/practice/KongFuLevelUpTips';
import { Animation, call } from '@game/engine';
import { Golden, Night } from '../../parts/pieces';
import { FANFARE, Fanfare, TurningSigil } from '../../parts/popUps';

/**
 * `dips` and `autoGrey` are off because the button holds the entire screen, which would otherwise
 * react as one piece.
 */
export default (
  <button
    name="kongfuLevelUp"
    size={BACKDROP_SIZE}
    dips={false}
    autoGrey={false}
    onClick={call(KongFuLevelUpTips, 'onClickOk')}
  >
    <KongFuLevelUpTips layout="gains" />
    <Animation clips={[FANFARE]} playOnLoad />
    <Fanfare heading="mastered">
      <Night size={[620, 290]} at={[0, -16]} />
      <TurningSigil scale={0.72} at={[-140, -16]} />
      <Digits name="level" font={pictureFont({ j: '级' }, 'gold')} fontSize={64} at={[-140, -16]} />
      <layout name="gains" type="column" gap={14} at={[146, -16]}>
        {[0, 1, 2].map(() => (
          <Outlined fontSize={36} color="#a4f56f" />
        ))}
      </layout>
      <layout gap={6} at={[0, -204]}>
        <Golden name="timmer" fontSize={26} />
        <Outlined text="后自动关闭" fontSize={24} />
      </layout>
    </Fanfare>
  </button>
);
