import { BACKDROP_SIZE, CloseButton, LEFT, Outlined, panelSizes, SignButton, Title } from '@game/assets/theme';
import { Activity431Frame } from '@game/client/handle/layerScript/Activity/431/Activity431Frame';
import { call, type Children, type HandlerCall, type Pair } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from './look';

interface FrameProps {
  title: string;
  /** Where closing does more than that. */
  onClose?: HandlerCall;
  children?: Children;
}

const CLOSE = call(Activity431Frame, 'onClose');

/** A panel that holds a page, with the event's time and rule in its frame. Its children count from the paper's middle. */
export const PagePanel = ({ title, children }: FrameProps) => {
  const size: Pair = [800, panelSizes.large[1]];
  const y = size[1] / 2 - 28;
  return (
    <>
      <Activity431Frame p_timeLb="actTime" />
      <EventPanel look={look} title={title} size={size} onClose={CLOSE}>
        {children}
      </EventPanel>
      <Outlined name="actTime" fontSize={20} size={[200, 26]} anchor={LEFT} at={[-316, y]} />
      <SignButton sign="help" side={52} at={[300, y + 4]} onClick={call(Activity431Frame, 'onRule')} />
    </>
  );
};

/** A whole screen in the garden, with the event's time if it `tells` it. */
export const Garden = ({ title, onClose = CLOSE, tells, children }: FrameProps & { tells?: boolean }) => (
  <>
    <Activity431Frame p_timeLb={tells ? 'actTime' : undefined} />
    <blocker name="garden" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE} />
    <Title text={title} fontSize={40} anchor={LEFT} at={[-540, 284]} />
    {tells && <Outlined name="actTime" fontSize={20} size={[200, 30]} anchor={LEFT} at={[-280, 280]} />}
    {children}
    <SignButton sign="help" side={56} at={[442, 284]} onClick={call(Activity431Frame, 'onRule')} />
    <CloseButton at={[516, 284]} onClick={onClose} />
  </>
);

/** The light ground of a part of the garden's screens. */
export const Sheet = ({ size, at, children }: { size: Pair; at: Pair; children?: Children }) => (
  <sprite name="sheet" spriteFrame={`${look}/look/paper`} size={size} at={at}>
    {children}
  </sprite>
);
