import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import { Poster, POSTER_SIZE, type PosterLook } from '@game/assets/fish/room/parts/Poster';
import { Float } from '@game/assets/fish/room/parts/motion';
import { colors, Icon, Outlined } from '@game/assets/theme';
import { seasonHallRoomList as SeasonHallRoomList } from '@game/client/handle/Season/hall/seasonHallRoomList';
import { SeasonDress } from '@game/client/handle/Season/SeasonDress';
import { call, type HandlerCall, type TagProps } from '@game/engine';
import { look } from '../public/parts/look';

type DoorProps = TagProps<'button'> & PosterLook & { trophy: string; onClick: HandlerCall };

const Door = ({ tone, title, trophy, ...props }: DoorProps) => (
  <button size={POSTER_SIZE} {...props}>
    <Poster tone={tone} title={title}>
      <sprite spriteFrame={`fish/Season/hall/res/${trophy}`} at={[0, 72]}>
        <Float y={72} seconds={3} />
      </sprite>
      <Outlined name="noLimit" text="无战力限制" fontSize={20} color={colors.gold} at={[0, -68]} active={false} />
      <Outlined name="limit" fontSize={24} color={colors.gold} at={[30, -68]} active={false}>
        <Outlined text="战力" fontSize={20} at={[-54, 0]} />
      </Outlined>
    </Poster>
  </button>
);

export default (
  <node name="seasonNode">
    <SeasonDress />
    <SeasonHallRoomList
      p_noLimit={['junior/poster/noLimit', 'senior/poster/noLimit']}
      p_limitLb={['junior/poster/limit', 'senior/poster/limit']}
    />
    <Figure look={look} at={[-316, 10]} scale={0.86} />
    <Icon name="title" picture={`${look}/look/title`} size={[360, 84]} at={[-316, -172]} />
    <Door
      name="junior"
      tone="blue"
      title="初级场"
      trophy="junior"
      at={[-10, -34]}
      onClick={call(SeasonHallRoomList, 'onClickCjc')}
    />
    <Door
      name="senior"
      tone="purple"
      title="高级场"
      trophy="senior"
      at={[230, -34]}
      onClick={call(SeasonHallRoomList, 'onClickGjc')}
    />
  </node>
);
