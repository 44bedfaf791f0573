/*
 * Offers two pages to whatever shows samples: the finished `showcase` and `pieces`, a board with
 * the theme's parts side by side. Both are plain elements built once when the module loads.
 * `shown` wraps each in a `show` that turns the element into a prefab and puts a new instance on
 * the given canvas.
 */
import { Prefab, type Element, type Node } from '@game/engine';
import type { Samples } from '../Sample';
import {
  Badge,
  Bar,
  Card,
  Cell,
  CheckBox,
  Digits,
  Icon,
  IconButton,
  Outlined,
  Paper,
  Paragraph,
  Pill,
  PriceButton,
} from '.';
import {
  Rays,
  RoundButton,
  Sea,
  SignButton,
  SliderBar,
  Spinner,
  SquareButton,
  Switch,
  Tabs,
  TextButton,
  TextField,
} from '.';
import { Title, Toast, Well } from '.';
import showcase from './showcase';

/**
 * Positions are set by hand, except for the two mapped rows, which step by 184 from -455. The four
 * tones of buttons thus stand at -455, -271, -87 and 97, and the sold-out button at 281 and the
 * price button at 465 continue the same grid, as the six `Digits` below do. A button of the
 * default width 170 leaves a gap of 14, so a longer tone list would run into the two fixed
 * buttons.
 */
const pieces = (
  <node name="pieces">
    <Sea />
    <Pill text="1,286,400" at={[-440, 285]} />
    <Pill icon="theme/gem" text="3,520" width={150} at={[-240, 285]} />
    <Tabs kind="top" texts={['日榜', '周榜']} at={[-40, 285]} />
    <SquareButton icon="theme/lock" at={[270, 285]} />
    <RoundButton icon="fish/bag/icon/100202" tone="frame" at={[350, 285]} />
    <Badge text="12" at={[376, 305]} />
    <IconButton icon="fish/bag/icon/Icon_99" text="礼包" at={[460, 278]} />
    {(['go', 'gold', 'blue', 'red'] as const).map((tone, index) => (
      <TextButton tone={tone} text="开始游戏" at={[-455 + index * 184, 200]} />
    ))}
    <TextButton text="已售完" interactable={false} at={[281, 200]} />
    <PriceButton text="12,800" at={[465, 200]} />
    {(['white', 'gold', 'silver', 'go', 'blue', 'red'] as const).map((tone, index) => (
      <Digits tone={tone} text="+1,250万" fontSize={38} at={[-455 + index * 184, 125]} />
    ))}
    <Paper size={[520, 360]} at={[-280, -110]}>
      <Paragraph
        text="锁定之后，炮弹会紧追选中的鱼，直到它被捕获或者游出屏幕。Lock on 100%."
        size={[470, 0]}
        at={[0, 130]}
      />
      <TextField placeholder="请输入昵称" at={[-70, 50]} />
      <CheckBox text="记住密码" isChecked at={[-210, -20]} />
      <CheckBox text="每天提醒" round isChecked at={[-40, -20]} />
      <Switch isChecked at={[180, -20]} />
      <Switch isChecked={false} at={[180, 50]} />
      <SliderBar progress={0.6} at={[-80, -80]} />
      <Bar progress={0.03} tone="gold" at={[-115, -135]} />
      <SignButton sign="help" at={[180, -110]} />
    </Paper>
    <Card tone="purple" at={[100, -50]}>
      <Rays at={[0, 25]} scale={0.7} />
      <Icon picture="fish/bag/icon/100267" side={110} at={[0, 25]} />
      <Title text="黄金弹头" at={[0, -75]} />
    </Card>
    <Well size={[330, 240]} at={[375, -50]}>
      <Cell dark icon="fish/bag/icon/100203" text="x3" side={96} at={[-95, 45]} />
      <Icon picture="theme/rank-1" side={72} at={[10, 45]} />
      <Spinner at={[105, 45]} />
      <Bar dark progress={0.62} text="Lv.26" at={[0, -60]} />
    </Well>
    <Toast at={[275, -230]}>
      <Outlined text="金币不足，请先充值" />
    </Toast>
  </node>
);

const shown = (element: Element) => ({
  // The prefab is awaited before `addChild` runs, so a failed build rejects the promise and leaves
  // the canvas as it was.
  show: async (canvas: Node) => canvas.addChild((await Prefab.from(element)).instantiate()),
});

export const samples: Samples = { showcase: shown(showcase), pieces: shown(pieces) };
