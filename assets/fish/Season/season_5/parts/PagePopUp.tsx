import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { SeasonDress } from '@game/client/handle/Season/SeasonDress';
import { seasonLook } from '@game/common/data/seasons';
import type { Children, HandlerCall } from '@game/engine';

interface PagePopUpProps {
  name: string;
  title: string;
  page: Children;
  onClose: HandlerCall;
}

/** A page of the centre as a view of its own, in the look of the fifth season. */
export const PagePopUp = ({ name, title, page, onClose }: PagePopUpProps) => (
  <node name={name}>
    <SeasonDress />
    <EventPanel look={seasonLook(5)} title={title} onClose={onClose}>
      {page}
    </EventPanel>
  </node>
);
