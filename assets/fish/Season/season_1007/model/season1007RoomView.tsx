/*
 * Builds the season's page of the hall as one exported tree: the sea behind, a figure and title at
 * the left, the climb button, the door to the fishing room, and a shelf of five view buttons.
 * Presses go to the Season1007HallRoom on the root node, through clickBtnCb with a ClimbButton
 * value; only the help sign calls clickRule instead.
 */
import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import { Caption, grown, Icon, Outlined, RedDot, SignButton } from '@game/assets/theme';
import { ClimbButton, Season1007HallRoom } from '@game/client/handle/Season/season_1007/Season1007HallRoom';
import { call, type Pair } from '@game/engine';
import { SeasonDoor } from '../../public/parts/SeasonDoor';
import { SeasonSea } from '../../public/parts/SeasonSea';
import { look, res } from '../parts/look';

const press = (button: string) => call(Season1007HallRoom, 'clickBtnCb', button);

/**
 * Each name serves as the button's node name, as its key in ClimbButton and as the first part of
 * its path in DOTS, so a renamed entry must change in all three.
 */
const VIEWS = [
  { name: 'pass', text: '寻师之路', icon: `${res}/road` },
  { name: 'tasks', text: '任务', icon: `${res}/tasks` },
  { name: 'gift', text: '礼包', icon: `${res}/gift` },
  { name: 'exchange', text: '兑换', icon: `${res}/exchange` },
  { name: 'rank', text: '排行', icon: `${res}/rank` },
] as const;
/** As the server lists the dots. */
const DOTS = ['pass', 'rank', 'exchange', 'gift', 'tasks'].map(name => `${name}/rp`);

/**
 * Button and mask share this size, so the picture of heaven is cut to the area that can be
 * pressed, and the frame is grown from it.
 */
const CLIMB: Pair = [400, 340];

/**
 * Later children are drawn over earlier ones: the sea must come first, and the shelf before the
 * buttons that stand on it.
 */
export default (
  <node name="seasonNode">
    <Season1007HallRoom rps={DOTS} />
    <SeasonSea look={look} />
    <Figure look={look} at={[-410, -112]} scale={0.62} />
    <Icon name="title" picture={`${look}/look/title`} size={[330, 78]} at={[-410, -222]} />
    <button name="climb" size={CLIMB} at={[-40, 0]} onClick={press(ClimbButton.climb)}>
      <sprite spriteFrame={`${look}/look/frame`} size={grown(CLIMB, 34)} />
      <mask size={CLIMB} radius={22}>
        <sprite spriteFrame={`${res}/heaven`} scale={0.72} at={[0, 16]} />
      </mask>
      <sprite spriteFrame="theme/button-gold" size={[220, 74]} at={[0, -118]}>
        <Caption tone="gold" text="登天闯关" fontSize={34} at={[0, 4]} />
      </sprite>
    </button>
    <SeasonDoor
      name="sea"
      look={look}
      tone="blue"
      title="赛季渔场"
      promise="捕鱼攒金丹"
      room={0}
      at={[304, 0]}
      onClick={press(ClimbButton.sea)}
    />
    <sprite name="shelf" spriteFrame={`${look}/look/band`} size={[690, 70]} at={[76, -262]} />
    <layout name="views" gap={34} at={[76, -238]}>
      {VIEWS.map(({ name, text, icon }) => (
        <button name={name} size={[104, 104]} onClick={press(ClimbButton[name])}>
          <Icon picture={icon} side={84} at={[0, 10]} />
          <Outlined text={text} fontSize={24} at={[0, -40]} />
          <RedDot name="rp" at={[36, 42]} active={false} />
        </button>
      ))}
    </layout>
    <SignButton sign="help" at={[500, -262]} onClick={call(Season1007HallRoom, 'clickRule')} />
  </node>
);
