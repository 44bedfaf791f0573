import type { HandlerCall, NodeProps, Pair } from '@game/engine';
import { TabFace } from '../../boss/parts/overlay';
import { look } from './places';

/** The toggles "person" and "club", side by side. */
export const RankToggles = ({ tab, onToggle, ...props }: NodeProps & { tab: Pair; onToggle: HandlerCall }) => (
  <toggleGroup name="toggles" {...props}>
    {Object.entries({ person: '个人', club: '俱乐部' }).map(([name, text], index) => (
      <toggle name={name} size={tab} at={[(index - 0.5) * (tab[0] + 4), 0]} isChecked={index === 0} onToggle={onToggle}>
        <TabFace look={look} text={text} size={tab} />
      </toggle>
    ))}
  </toggleGroup>
);
