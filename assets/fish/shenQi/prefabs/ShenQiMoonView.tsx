/*
 * Lays out a page for browsing cannons and wings, with a bonus panel on the left, a list in the
 * middle and a preview of the chosen gear on the right. The two lists share one place and one row
 * design but have separate render callbacks. The smaller buttons all go through clickBtnCb, told
 * apart by a MoonButton value. View receives its nodes by name, so the names are part of its
 * contract.
 */
import { Preview } from '@game/assets/fish/cannon/parts/Preview';
import { Icon, LEFT, Outlined, RIGHT, TextButton, Well } from '@game/assets/theme';
import { MoonButton, ShenQiMoonView as View } from '@game/client/handle/layerScript/shenQi/ShenQiMoonView';
import { call, type NodeProps } from '@game/engine';
import { RES } from '../parts/look';
import { Plaque, Showcase, Sky, Stars } from '../parts/pieces';

/**
 * Binds one shared handler to a button's value, so a new button needs a MoonButton value that
 * clickBtnCb understands.
 */
const press = (button: string) => call(View, 'clickBtnCb', button);

/**
 * Row template for both lists. It holds an icon for a flat picture as well as an empty wing node,
 * so one layout can serve either kind of gear.
 */
const Gear = () => (
  <button spriteFrame="theme/well" size={[140, 128]} onClick={call(View, 'clickCannonWingCb')}>
    <Icon side={84} at={[0, 12]} />
    <node name="wing" scale={0.5} at={[0, 2]} />
    <Icon name="moon" picture={`${RES}moon`} side={24} at={[-52, 46]} />
    <Outlined name="count" anchor={LEFT} at={[-38, 46]} />
    <Outlined name="name" fontSize={20} size={[128, 26]} at={[0, -46]} />
    <sprite name="select" spriteFrame="theme/chosen" size={[152, 140]} />
  </button>
);

/**
 * Passed to View as buffItem, a template and not a node of the page, so its text is blank here.
 */
const Threshold = () => (
  <node size={[330, 36]}>
    <Icon picture={`${RES}moon`} side={26} at={[-140, 0]} />
    <Outlined name="text" anchor={LEFT} at={[-144, 0]} />
  </node>
);

/**
 * Builds the bonus panel in its folded and unfolded forms. The spread props come last, so a caller
 * can override the size or position set here.
 */
function Bonuses({ height, isOpen, ...props }: NodeProps & { height: number; isOpen?: boolean }) {
  // Keeps the heading 30 below the top edge: a height of 182 gives 61, and 380 gives 160.
  const top = height / 2 - 30;
  // The centre is at height / 2 - 300, which puts the bottom edge at -300 for either height.
  // Unfolding therefore grows the panel upwards: the centre moves from -209 to -110.
  return (
    <Plaque size={[380, height]} at={[-340, height / 2 - 300]} {...props}>
      <Outlined text="月轮" fontSize={26} anchor={LEFT} at={[-166, top]} />
      <Outlined name="count" fontSize={28} color="#ffe680" anchor={LEFT} at={[-104, top]} />
      <TextButton
        name={isOpen ? 'close' : 'open'}
        tone="blue"
        text={isOpen ? '收起' : '展开'}
        size={[96, 42]}
        at={[124, top]}
        onClick={press(isOpen ? MoonButton.fold : MoonButton.unfold)}
      />
      <scrollView name="lines" size={[350, height - 70]} at={[0, -24]}>
        <layout name="content" type="column" />
      </scrollView>
    </Plaque>
  );
}

/**
 * Stacks one button per pair of text and value. Both groups start hidden in the same place, so
 * only the one for the current kind of gear should show.
 */
const Ways = ({ name, ways }: { name: string; ways: [text: string, button: string][] }) => (
  <layout name={name} gap={10} active={false}>
    {ways.map(([text, button]) => (
      <TextButton text={text} tone={button === MoonButton.obtain ? 'go' : 'gold'} onClick={press(button)} />
    ))}
  </layout>
);

export default (
  <Sky name="ShenQiMoonView" onClose={call(View, 'onClickClose')}>
    <View
      sqNode="figure"
      cannonWingNode="preview"
      cannonList="cannons"
      wingList="wings"
      moons="stars"
      pageTypeName="kind"
      propCount="owned"
      buffItem={<Threshold />}
      cannonWingName="gearName"
    />
    <Showcase scale={0.8} at={[-340, 70]} />
    <Bonuses name="buffMin" height={182} />
    <Bonuses name="buffMax" height={380} isOpen active={false} />
    <Plaque size={[620, 540]} at={[190, -30]}>
      <Outlined name="kind" fontSize={30} anchor={RIGHT} at={[-150, 232]} />
      <Outlined name="owned" fontSize={26} color="#ffe680" anchor={LEFT} at={[-144, 232]} />
      <list
        name="cannons"
        size={[310, 376]}
        columns={2}
        gap={10}
        padding={8}
        at={[-142, 16]}
        active={false}
        row={<Gear />}
        render={call(View, 'listCallCannon')}
      />
      <list
        name="wings"
        size={[310, 376]}
        columns={2}
        gap={10}
        padding={8}
        at={[-142, 16]}
        active={false}
        row={<Gear />}
        render={call(View, 'listCallWing')}
      />
      <Well size={[270, 366]} at={[156, 16]}>
        <Icon name="gearName" size={[230, 52]} at={[0, 144]} />
        <Preview scale={0.85} at={[0, -6]} />
        <Stars side={40} picture="moon" at={[0, -144]} />
      </Well>
      <node name="btns" at={[0, -220]}>
        <Ways
          name="pt"
          ways={[
            ['炮台升星', MoonButton.raise],
            ['贵族兑换', MoonButton.nobles],
            ['获取炮台', MoonButton.obtain],
          ]}
        />
        <Ways
          name="cb"
          ways={[
            ['贵族兑换', MoonButton.nobles],
            ['获取翅膀', MoonButton.obtain],
          ]}
        />
      </node>
    </Plaque>
  </Sky>
);
