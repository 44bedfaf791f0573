/*
 * Lays out the drinking screen: four jars to choose from, the tokens held, and two buttons that
 * pay for one or ten rounds. The Main component is given the names of the nodes it fills, such as
 * "time" and "held/value", so those nodes cannot be renamed on their own. Jars report their index
 * through clickWineCb, and the other buttons report a DrinkButton value through clickBtnCb. The
 * toast of two bowls waits in an inactive overlay, where its clip finds the bowls, the splash and
 * the cheers by node name.
 */
import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import {
  BACKDROP_SIZE,
  CloseButton,
  colors,
  Dim,
  Glow,
  Icon,
  LEFT,
  Outlined,
  Pill,
  SignButton,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { DrinkButton, season2DrinkMainView as Main } from '@game/client/handle/Season/season_2/season2DrinkMainView';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { call, type Clip, ease, Skeleton } from '@game/engine';
import { look, WINES } from './parts/look';

/**
 * Ties a click to clickBtnCb on Main, with the button's value as the argument that tells the
 * buttons apart.
 */
const press = (button: string) => call(Main, 'clickBtnCb', button);

/** Two bowls meet, splash and are emptied. */
const TOAST: Clip = {
  name: 'animation',
  seconds: 1.5,
  events: [[0, 'playEffect', 'fish/Season/season_2/toast']],
  nodes: {
    left: {
      x: [
        [0, -460],
        [0.5, -74, ease.backIn],
        [0.7, -110],
        [1.5, -110],
      ],
      angle: [
        [0, 0],
        [0.5, 8],
        [0.9, 0],
        [1.3, -70],
      ],
    },
    right: {
      x: [
        [0, 460],
        [0.5, 74, ease.backIn],
        [0.7, 110],
        [1.5, 110],
      ],
      angle: [
        [0, 0],
        [0.5, -8],
        [0.9, 0],
        [1.3, 70],
      ],
    },
    splash: {
      scale: [
        [0.48, 0],
        [0.75, 1.3, ease.quadOut],
      ],
      opacity: [
        [0.6, 255],
        [0.95, 0],
      ],
    },
    cheers: {
      scale: [
        [0.5, 0],
        [0.8, 1, ease.backOut],
      ],
    },
  },
};

/**
 * The cost field is the name of the label inside the button, left without text here. With buttons
 * 270 wide, the centres 60 and 352 leave a gap of 22 between them.
 */
const COSTS = [
  { name: 'once', text: '对饮1次', cost: 'oneCost', button: DrinkButton.once, x: 60, tone: 'gold' },
  { name: 'ten', text: '对饮10次', cost: 'tenCost', button: DrinkButton.ten, x: 352, tone: 'go' },
] as const;

/**
 * The jars stand 176 apart, from x -148 to 380, and the first one starts out with its "eff"
 * highlight on. The root has an "eff" of its own, the toast overlay, so a lookup by that name has
 * to start from the right parent. The overlay's parts rest where the clip's first keys put them,
 * bowls at -460 and 460 and splash and cheers at scale 0, so nothing jumps when it starts.
 */
export default (
  <blocker name="inn" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    <Main actTime="time" score="held/value" />
    <Icon name="title" picture={`${look}/look/title`} size={[400, 90]} at={[-330, 268]} />
    <Toast size={[330, 40]} at={[70, 276]}>
      <Outlined name="time" fontSize={20} size={[310, 30]} />
    </Toast>
    <Figure look={look} at={[-404, -60]} scale={1.05} />
    <node name="wines">
      {WINES.map(({ name }, index) => (
        <button
          name={`wine${index}`}
          size={[164, 210]}
          at={[-148 + index * 176, 20]}
          onClick={call(Main, 'clickWineCb', String(index))}
        >
          <node name="eff" active={index === 0}>
            <Glow size={[260, 290]} blend="add" />
            <sprite spriteFrame="theme/chosen" size={[172, 226]} at={[0, -6]} />
          </node>
          <sprite name="jar" spriteFrame={`${look}/wine${index}`} at={[0, 8]} />
          <Outlined name="name" text={name} fontSize={26} color={colors.gold} at={[0, -96]} />
        </button>
      ))}
    </node>
    <Pill name="held" icon={`${look}/look/token`} width={180} at={[-190, -216]} onAdd={press(DrinkButton.gifts)}>
      <button name="wine" size={[60, 60]} at={[-75, 0]} onClick={press(DrinkButton.wine)} />
    </Pill>
    {COSTS.map(({ name, text, cost, button, x, tone }) => (
      <TextButton name={name} tone={tone} size={[270, 78]} at={[x, -216]} onClick={press(button)}>
        <Outlined text={text} fontSize={30} at={[-60, 3]} />
        <Icon picture={`${look}/look/token`} side={46} at={[34, 3]} />
        <Outlined name={cost} fontSize={28} anchor={LEFT} size={[68, 36]} at={[58, 3]} />
      </TextButton>
    ))}
    <TextButton text="排行" tone="gold" size={[110, 56]} at={[330, 274]} onClick={press(DrinkButton.rank)} />
    <SignButton sign="help" at={[440, 272]} onClick={press(DrinkButton.rule)} />
    <CloseButton at={[520, 272]} onClick={press(DrinkButton.close)} />
    <node name="eff" active={false}>
      <Dim opacity={120} />
      <node name="spine">
        <Skeleton clips={[TOAST]} />
        <ClipSound />
        <sprite name="left" spriteFrame={`${look}/bowl`} scale={1.3} at={[-460, -20]} />
        <sprite name="right" spriteFrame={`${look}/bowl`} scale={1.3} at={[460, -20]} />
        <sprite name="splash" spriteFrame={`${look}/splash`} at={[0, 60]} scale={0} />
        <sprite name="cheers" spriteFrame={`${look}/cheers`} at={[0, 170]} scale={0} />
      </node>
    </node>
  </blocker>
);
