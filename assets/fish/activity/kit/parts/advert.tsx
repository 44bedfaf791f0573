import { CloseButton, grown, Icon, Outlined, TextButton, Toast, buttonSizes } from '@game/assets/theme';
import { ActivityAdComponent } from '@game/client/handle/layerScript/Activity/ActivityAdComponent';
import { AdvertButton, GalaAdvert } from '@game/client/handle/layerScript/Activity/kit/GalaAdvert';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call, type Children, type HandlerCall, type Pair } from '@game/engine';
import { Figure, type Looks } from './frames';

interface PosterProps extends Looks {
  /** A few short lines on what the event offers. */
  lines: readonly string[];
  size?: Pair;
}

interface PosterButtons {
  onJoin: HandlerCall;
  /** With it the poster is a pop-up of the login's queue. */
  onClose?: HandlerCall;
  /** What stands below the button. */
  children?: Children;
}

/** The face of an advert, for one with a script of its own. */
export const AdvertPoster = ({
  look,
  lines,
  size = [820, 470],
  onJoin,
  onClose,
  children,
}: PosterProps & PosterButtons) => (
  <>
    {onClose && <DestroyUnLockPopViewList />}
    {onClose && <blocker name="frame" spriteFrame={`${look}/look/frame`} size={grown(size, 32)} />}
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
      <TextButton name="join" text="立即参与" size={buttonSizes.large} at={[0, -124]} onClick={onJoin} />
      {children}
    </node>
    {onClose && <CloseButton at={[size[0] / 2, size[1] / 2]} onClick={onClose} />}
  </>
);

/** The face of a `GalaAdvert`. */
export const GalaPoster = (poster: PosterProps) => (
  <AdvertPoster
    {...poster}
    onJoin={call(GalaAdvert, 'clickBtnCb', AdvertButton.GO)}
    onClose={call(GalaAdvert, 'clickBtnCb', AdvertButton.CLOSE)}
  />
);

interface AdvertProps extends PosterProps {
  /** The key of the event's view. */
  view: string;
  /** A page of the activity centre, in the place of a pop-up. */
  inCentre?: boolean;
  script?: typeof ActivityAdComponent;
}

/** An event's whole advert. */
export const EventAdvert = ({ view, inCentre, script: Script = ActivityAdComponent, ...poster }: AdvertProps) => (
  <node name="advert">
    <Script p_viewName={view} p_timeLb="time" />
    <AdvertPoster
      {...poster}
      onJoin={call(ActivityAdComponent, 'onClick')}
      onClose={inCentre ? undefined : call(ActivityAdComponent, 'onClickClse')}
    >
      <Toast size={[340, 36]} at={[0, -196]}>
        <Outlined name="time" fontSize={20} size={[316, 30]} />
      </Toast>
    </AdvertPoster>
  </node>
);
