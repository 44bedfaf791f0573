import { CloseButton, grown, Icon, Outlined, TextButton, Toast, buttonSizes } from '@game/assets/theme';
import { ActivityAdComponent } from '@game/client/handle/layerScript/Activity/ActivityAdComponent';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call, type Pair } from '@game/engine';
import { Figure, type Looks } from './frames';

interface AdvertProps extends Looks {
  /** The key of the event's view. */
  view: string;
  /** A few short lines on what the event offers. */
  lines: readonly string[];
  /** A page of the activity centre, in the place of a pop-up. */
  inCentre?: boolean;
  size?: Pair;
}

/** An event's whole advert. */
export const EventAdvert = ({ look, view, lines, inCentre, size = [820, 470] }: AdvertProps) => (
  <node name="advert">
    <ActivityAdComponent p_viewName={view} p_timeLb="time" />
    {!inCentre && <DestroyUnLockPopViewList />}
    {!inCentre && <blocker name="frame" spriteFrame={`${look}/look/frame`} size={grown(size, 32)} />}
    <mask size={size} radius={24}>
      <sprite spriteFrame={`${look}/look/backdrop`} scale={size[1] / 640} />
    </mask>
    <Figure look={look} at={[size[0] / 2 - 150, -24]} />
    <node at={[240 - size[0] / 2, 0]}>
      <Icon name="title" picture={`${look}/look/title`} size={[440, 110]} at={[0, 150]} />
      <layout type="column" gap={8} at={[0, 14]}>
        {lines.map(text => (
          <sprite spriteFrame={`${look}/look/band`} size={[380, 48]}>
            <Outlined text={text} fontSize={24} size={[350, 36]} at={[0, 2]} />
          </sprite>
        ))}
      </layout>
      <TextButton
        name="join"
        text="立即参与"
        size={buttonSizes.large}
        at={[0, -124]}
        onClick={call(ActivityAdComponent, 'onClick')}
      />
      <Toast size={[340, 36]} at={[0, -196]}>
        <Outlined name="time" fontSize={20} size={[316, 30]} />
      </Toast>
    </node>
    {!inCentre && <CloseButton at={[size[0] / 2, size[1] / 2]} onClick={call(ActivityAdComponent, 'onClickClse')} />}
  </node>
);
