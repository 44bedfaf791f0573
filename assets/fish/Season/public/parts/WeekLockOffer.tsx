import { colors, Icon, Padlock, RedDot, Text, TextButton } from '@game/assets/theme';
import { ChallengeLock } from '@game/client/handle/Season/season_1/ChallengeLock';
import { call, type HandlerCall, type Pair } from '@game/engine';

/** The bindings of a `ChallengeLock` beside a `WeekLockOffer`. */
export const WEEK_LOCK_NODES = { desc: 'desc', rightCostNode: 'cost' };

/** Over the tab of a week: "mask" while it is locked, and "rp". */
export const weekMarks =
  ([width, height]: Pair, onClick: (week: string) => HandlerCall) =>
  (week: number) => (
    <>
      <button name="mask" size={[width, height]} active={false} onClick={onClick(String(week))}>
        <Padlock on={height} at={[width / 2 - 12, height / 2 - 8]} />
      </button>
      <RedDot name="rp" at={[width / 2 - 6, height / 2 - 6]} active={false} />
    </>
  );

/** What unlocking a week costs, on a small panel. */
export const WeekLockOffer = () => (
  <>
    <Text name="desc" fontSize={24} size={[520, 34]} at={[0, 106]} />
    <Text text="每周一自动解锁下一周" fontSize={20} color={colors.faded} at={[0, 78]} />
    <node name="cost" at={[0, 2]}>
      <sprite spriteFrame="theme/cell" size={[104, 104]} />
      <Icon name="icon" side={84} />
    </node>
    <TextButton text="解锁" at={[0, -110]} onClick={call(ChallengeLock, 'clickBtnCb')} />
  </>
);
