/*
 * Builds the poster page for the online reward bonus: a slogan, a large multiplier that is itself
 * the button, and the event's time.
 */
import { buttonSizes, Outlined, Title, Well } from '@game/assets/theme';
import { Activity425MainView } from '@game/client/handle/layerScript/Activity/425/Activity425MainView';
import { call } from '@game/engine';
import { COLUMN_WIDTH, COLUMN_X, Poster, Slogan } from '../centre/parts/pages';

/**
 * The names "multiple" and "time" must match the props given to the script. The 2 is a starting
 * text in a node of its own, so the signs around it stay put when it changes.
 */
export default (
  <Poster type={425} isUndated>
    <Activity425MainView multLab="multiple" actTime="time" />
    <Slogan text="渔场在线奖励，幸运豆加倍" at={[COLUMN_X, 76]} />
    <Well size={[COLUMN_WIDTH, 170]} at={[COLUMN_X, -44]}>
      <button size={buttonSizes.large} dips={false} silent onClick={call(Activity425MainView, 'clickGetCb')}>
        <Outlined text="×" fontSize={64} at={[-74, 12]} />
        <Title name="multiple" text="2" fontSize={120} at={[0, 10]} />
        <Outlined text="倍" fontSize={54} at={[76, 4]} />
      </button>
      <Outlined text="在渔场内领取在线奖励时生效" fontSize={21} at={[0, -62]} />
    </Well>
    <Outlined name="time" fontSize={22} at={[0, -214]} />
  </Poster>
);
