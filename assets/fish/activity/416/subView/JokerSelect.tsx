/*
 * Lays out the game of picking one of three cards. The component gets the card holder and the
 * lists of face and type pictures. Cards start with the board showing and the face, type, result
 * and glow hidden. Two tips share one place, and only the one asking for a choice is shown at
 * first.
 */
import { Dim, Outlined, Title } from '@game/assets/theme';
import { Activity416Select } from '@game/client/handle/layerScript/Activity/416/Activity416Select';
import { call, type Pair } from '@game/engine';
import { look } from '../parts/look';

/**
 * Counted from 1, since the numbers also name the nodes and the pictures `face1` to `face3`.
 */
const CARDS = [1, 2, 3];
const PITCH = 250;
/**
 * 750 by 400, which takes in the three cards whole: they reach from -345 to 345.
 */
const TABLE: Pair = [CARDS.length * PITCH, 400];

/**
 * The face lies at `icon/icon`, inside the node that also holds the board, so both can be moved or
 * turned as one.
 */
const Card = ({ card }: { card: number }) => (
  <button
    name={`card${card}`}
    size={[190, 260]}
    at={[(card - 2) * PITCH, 0]}
    onClick={call(Activity416Select, 'clickSelectJoker', String(card))}
  >
    <sprite name="eff" spriteFrame={`${look}/burst`} size={[430, 430]} active={false} />
    <node name="icon">
      <sprite name="board" spriteFrame={`${look}/board`} />
      <sprite name="icon" spriteFrame={`${look}/face1`} active={false} />
    </node>
    <node name="type" at={[0, 152]} active={false}>
      <sprite name="icon" />
    </node>
    <Outlined name="result" fontSize={34} color="#ffe680" at={[0, -156]} active={false} />
  </button>
);

/**
 * `time` is a node name, not a duration; its text is only a starting value.
 */
const Tips = ({ name, text, time, shown }: { name: string; text: string; time: string; shown: boolean }) => (
  <layout name={name} gap={8} at={[0, -248]} active={shown}>
    <Outlined text={text} fontSize={28} />
    <Outlined name={time} text="( 5s )" fontSize={28} color="#ffe680" />
  </layout>
);

export default (
  <node name="JokerSelect">
    <Activity416Select
      jokerNode="cards"
      jokerSp={CARDS.map(type => `${look}/face${type}`)}
      jokerType={CARDS.map(type => `${look}/type${type}`)}
    />
    <Dim name="mask" />
    <node name="selectArea" size={TABLE} />
    <Title text="哪张牌里藏着幸运小丑？" fontSize={40} at={[0, 246]} />
    <node name="cards">
      {CARDS.map(card => (
        <Card card={card} />
      ))}
    </node>
    <Tips name="selectTips" text="请选择一张小丑牌" time="selectTime" shown />
    <Tips name="closeTips" text="点击空白处关闭" time="closeTime" shown={false} />
  </node>
);
