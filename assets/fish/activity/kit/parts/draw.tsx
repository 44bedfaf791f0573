import { type ButtonProps, Icon, LEFT, Outlined, TextButton, type ToneName } from '@game/assets/theme';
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

interface DrawButtonProps extends Pick<ButtonProps, 'at' | 'onClick'> {
  name: string;
  text: string;
  tone: ToneName;
}

/** A draw's button, with what it costs above it: the currency's icon and the count, named after the button. */
export const DrawButton = ({ name, text, tone, at, onClick }: DrawButtonProps) => (
  <node at={at}>
    <TextButton name={name} text={text} tone={tone} size={[180, 62]} onClick={onClick} />
    <sprite spriteFrame="theme/pill" size={[104, 34]} at={[0, 50]}>
      <Icon name={`${name}Icon`} side={36} at={[-32, 0]} />
      <Outlined name={`${name}Cost`} fontSize={20} anchor={LEFT} at={[-8, 1]} />
    </sprite>
  </node>
);
