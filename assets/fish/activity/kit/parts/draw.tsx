import { AwardCell } from '@game/assets/widgets/parts/awards';
import { DrawPage } from '@game/client/handle/layerScript/Activity/kit/DrawPage';
import { call, type TagProps } from '@game/engine';
import { BELOW_HEAD } from './frames';

/** The "list" of a `DrawPage`: a strip of prizes below the head, which leaves the page to the event's own show. */
export const PrizeStrip = (props: TagProps<'list'>) => (
  <list
    name="list"
    direction="horizontal"
    size={[BELOW_HEAD.size[0], 84]}
    at={[0, 124]}
    gap={8}
    lackCenter
    row={<AwardCell side={78} />}
    render={call(DrawPage<unknown, unknown>, 'listCall')}
    {...props}
  />
);
