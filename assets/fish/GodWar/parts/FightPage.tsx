/*
 * Builds the page on which a player attacks or defends. Each camp's view holds two arms panels
 * with their queues, the two action buttons and the fight animation. AttackDefenseView fills the
 * queues through its render calls, takes the button presses and receives the result banners as
 * props.
 */
import { Cell, Glow, Icon, Outlined, Text, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { AttackDefenseView } from '@game/client/handle/layerScript/GodWar/AttackDefenseView';
import { GodWarResultTips } from '@game/client/handle/layerScript/GodWar/GodWarResultTips';
import { GodWarOpt } from '@game/common/data/godWar';
import { call, type HandlerCall, type Pair } from '@game/engine';
import { CampViews } from './CampViews';
import { Clash } from './Clash';
import type { CampLook } from './look';

/**
 * Side of a queue cell. The list's height is derived from it as 68, and the faint arm picture
 * takes four fifths of it, 51.2.
 */
const CELL = 64;

/** An empty one shows faintly what it is for. */
const QueueCell = ({ arm }: { arm: string }) => (
  <node size={[CELL, CELL]}>
    <Cell side={CELL} />
    <Icon picture={`fish/GodWar/image/${arm}`} side={CELL * 0.8} opacity={90} />
    <AwardCell side={CELL} />
  </node>
);

/**
 * What differs between the attack and the defence panel; the layout itself is the same.
 */
interface ArmsProps {
  /**
   * Node name of the upper part with icon, name and count.
   */
  name: string;
  /**
   * Node name of the scrolling queue. The list is a sibling of the upper part, not its child, so
   * it has to be looked up separately.
   */
  list: string;
  caption: string;
  /**
   * Called to fill the rows of the list; it must be the call that belongs to the same queue as
   * `list`.
   */
  render: HandlerCall;
  /**
   * Picture file shown faintly in the cells, taken from the arms of the camp's look.
   */
  arm: string;
  look: CampLook;
  /**
   * Centre of the upper part. The queue's plate and list hang below it: from y 112 they come to
   * -98 and -114.
   */
  at: Pair;
}

/** A queue of the camp, and what the player has to add to it. */
const Arms = ({ name, list, caption, render, arm, look: { look, edge }, at: [x, y] }: ArmsProps) => (
  <>
    <node name={name} at={[x, y]}>
      <sprite spriteFrame={`${look}/stage`} at={[0, -8]} />
      <Glow size={[260, 260]} color="#fff3b0" at={[-80, -8]} />
      <sprite name="icon" at={[-82, -8]} scale={1.16} />
      <sprite name="name" at={[74, 72]} />
      <layout name="layout" type="row" gap={4} at={[74, 24]}>
        <Outlined text="拥有:" fontSize={24} outline={edge} />
        <Outlined name="count" text="0" fontSize={28} color="#ffe680" outline={edge} />
      </layout>
    </node>
    <sprite name="queue" spriteFrame={`${look}/row`} size={[362, 124]} at={[x, y - 210]}>
      <Outlined text={caption} fontSize={22} color="#ffe680" outline={edge} at={[0, 42]} />
    </sprite>
    <list
      name={list}
      direction="horizontal"
      size={[360, CELL + 4]}
      gap={8}
      at={[x + 4, y - 226]}
      row={<QueueCell arm={arm} />}
      render={render}
    />
  </>
);

/**
 * Both outcomes carry a text called "tips", so it has to be reached through "success" or "failed".
 * The heading is fixed here, while the line below it is left empty for the script.
 */
const FightTip = ({ won, lost }: Record<'won' | 'lost', string>) => (
  <node name="fightTip" size={[680, 110]}>
    <GodWarResultTips />
    {[
      { name: 'success', text: won, plate: 'theme/button-gold', outline: '#7a3b00' },
      { name: 'failed', text: lost, plate: 'theme/button-grey', outline: '#2a3444' },
    ].map(({ name, text, plate, outline }) => (
      <sprite name={name} spriteFrame={plate} size={[680, 110]}>
        <Outlined text={text} fontSize={36} outline={outline} at={[0, 26]} />
        <Outlined name="tips" fontSize={26} size={[630, 36]} outline={outline} at={[0, -16]} />
      </sprite>
    ))}
  </node>
);

/**
 * The two tips are handed over as props instead of being placed in the tree, so they don't appear
 * with the page. The buttons share one handler and differ in the GodWarOpt value, which the
 * template string passes as text. Clash comes last in the view so that its dimming lies over the
 * arms and buttons.
 */
export const FightPage = () => (
  <node name="attackDefense">
    <AttackDefenseView
      attackTip={<FightTip won="进攻成功" lost="进攻失败" />}
      defenseTip={<FightTip won="防守成功" lost="防守失败" />}
    />
    <CampViews
      view={look => (
        <>
          <Arms
            name="attackWeapon"
            list="attackList"
            caption="进攻队列"
            render={call(AttackDefenseView, 'listCallAttack')}
            arm={look.arms.attack}
            look={look}
            at={[-184, 112]}
          />
          <Arms
            name="defenseProp"
            list="defenseList"
            caption="防守队列"
            render={call(AttackDefenseView, 'listCallDefense')}
            arm={look.arms.defence}
            look={look}
            at={[184, 112]}
          />
          <node name="btns" at={[-2, 60]}>
            <TextButton
              name="attack"
              text="进攻"
              size={[140, 56]}
              at={[-108, 0]}
              onClick={call(AttackDefenseView, 'clickBtnCb', `${GodWarOpt.ATTACK}`)}
            />
            <TextButton
              name="defense"
              text="防守"
              tone="blue"
              size={[140, 56]}
              at={[260, 0]}
              onClick={call(AttackDefenseView, 'clickBtnCb', `${GodWarOpt.DEFEND}`)}
            />
          </node>
          <Text
            text="进攻武器和防守武器每周一0点重置,请及时使用"
            fontSize={20}
            color={look.accent}
            size={[720, 28]}
            at={[0, -208]}
          />
          <Clash at={[16, 50]} />
        </>
      )}
    />
  </node>
);
