import { BACKDROP_SIZE, Rich } from '@game/assets/theme';
import { FestivalHub } from '@game/client/handle/layerScript/Activity/314/FestivalHub';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call } from '@game/engine';
import { HUB_NODES, HubHead, HubPages, HubTabs, type Looks } from '../../kit/parts/frames';

/** The bindings of a `FestivalHub`. */
export const festivalNodes = (tabs: readonly string[]) => ({
  ...HUB_NODES,
  timeLab: 'time',
  rpNodeArr: tabs.map((_, tab) => `dot${tab}`),
});

interface FestivalFrameProps extends Looks {
  tabs: readonly string[];
  /** It lies behind the time, whose colours are the script's. */
  plate: string;
  /** What stands in the place of the time until that is known. */
  motto?: string;
}

/** The whole screen of a `FestivalHub`. */
export const FestivalFrame = ({ look, tabs, plate, motto }: FestivalFrameProps) => (
  <>
    <DestroyUnLockPopViewList />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <HubPages look={look} />
      <HubTabs look={look} tabs={tabs} />
      <HubHead look={look} onRule={call(FestivalHub, 'onRuleClick')} />
      <sprite spriteFrame={plate} size={[350, 42]} at={[205, 240]}>
        <Rich name="time" font="font/display" fontSize={20} wrap={false} text={motto} />
      </sprite>
    </blocker>
  </>
);
