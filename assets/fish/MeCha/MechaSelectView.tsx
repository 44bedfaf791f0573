/*
 * Lays out the panel for a one-time choice of mecha, which its title says cannot be changed later.
 * The list copies the card for its rows and has MeChaSelect's listCall render them.
 */
import { TextButton } from '@game/assets/theme';
import { MeChaSelect } from '@game/client/handle/MeCha/MeChaSelect';
import { call } from '@game/engine';
import { EventPanel } from '../activity/kit/parts/frames';
import { image, look } from './parts/look';
import { MechaPortrait } from './parts/MechaPortrait';

/**
 * The portrait's figure is centred at 56 − 28 = 28, above the bay's lift; btn carries no onClick
 * in this template.
 */
const card = (
  <sprite name="card" spriteFrame={`${image}/bay`}>
    <MechaPortrait at={[0, 56]} stature={1.28} y={-28} />
    <TextButton name="btn" text="选择" at={[0, -148]} />
  </sprite>
);

/**
 * Three bays of 234 with two gaps of 12 take 726 of the list's 742.
 */
export default (
  <node name="mechaSelectView">
    <MeChaSelect mechaList="list" />
    <EventPanel look={look} title="选择你的机甲，选定后不可更改" size={[800, 486]} onClose={call(MeChaSelect, 'close')}>
      <list
        name="list"
        direction="horizontal"
        size={[742, 384]}
        at={[0, 0]}
        gap={12}
        lackCenter
        row={card}
        render={call(MeChaSelect, 'listCall')}
      />
    </EventPanel>
  </node>
);
