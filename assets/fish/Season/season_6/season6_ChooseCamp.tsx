/*
 * Lets the player choose one of four camps. The banners drop in one after another, and a click
 * passes the camp's number as text, from '1' to '4', to clickFlagCb. The descriptions and the
 * button that confirms start hidden; confirming goes to clickSureCb, apart from the choice itself.
 */
import { BACKDROP_SIZE, CloseButton, Outlined, TextButton, Title } from '@game/assets/theme';
import { season6ChooseCamp as ChooseCamp } from '@game/client/handle/Season/season_6/season6ChooseCamp';
import { Season6DataConfig } from '@game/client/handle/Season/season_6/season6Data';
import { seasonLook } from '@game/common/data/seasons';
import { range } from '@game/common/range';
import { Animation, call, type Clip, ease } from '@game/engine';
import { march } from './parts/look';

/**
 * In the order of the camp numbers, so index 0 belongs to camp 1. The banners and their clip are
 * built from this list. Its length is tied to other numbers: the fourth banner lands at 0.6 + 0.5
 * = 1.1 seconds, just the clip's length, and a fifth would land after it.
 */
const MOTTOS = ['铁骑踏雪，自辽东而来', '长江为堑，水陆并进', '剑阁天险，蜀道出奇兵', '西凉健马，东出潼关'];
/**
 * Centres four columns: -378, -126, 126 and 378. Banners are 236 wide, which leaves 16 between
 * them. The descriptions use the same columns.
 */
const placeOf = (index: number) => (index - 1.5) * 252;

/** One after another. */
const UNFURL: Clip = {
  name: 'unfurl',
  seconds: 1.1,
  nodes: Object.fromEntries(
    MOTTOS.map((_, index) => [
      `camp${index}`,
      {
        y: [
          [index * 0.2, 420],
          [index * 0.2 + 0.5, 0, ease.backOut],
        ],
      },
    ]),
  ),
};
/**
 * The dot stands for the node that carries the clip, so the descriptions fade in together.
 */
const APPEAR: Clip = { name: 'appear', seconds: 0.5, nodes: { '.': { opacity: [0, 255] } } };

export default (
  <blocker name="season6ChooseCamp" spriteFrame={`${seasonLook(6)}/look/backdrop`} size={BACKDROP_SIZE}>
    <ChooseCamp descNode="descriptions" />
    <Title text="选择你的阵营" fontSize={52} at={[0, 262]} />
    <node name="camps" at={[0, 44]}>
      <Animation clips={[UNFURL]} playOnLoad />
      {MOTTOS.map((_, index) => (
        <button
          name={`camp${index}`}
          size={[236, 300]}
          at={[placeOf(index), 0]}
          onClick={call(ChooseCamp, 'clickFlagCb', String(index + 1))}
        >
          <sprite name="normal" spriteFrame={`${march}/camp${index + 1}`} scale={0.92} />
          <sprite name="select" spriteFrame={`${march}/camp${index + 1}_chosen`} scale={0.96} active={false} />
        </button>
      ))}
    </node>
    <node name="descriptions" active={false} at={[0, -130]}>
      <Animation clips={[APPEAR]} playOnLoad />
      {range(1, 4).map(camp => (
        <node at={[placeOf(camp - 1), 0]}>
          <Title text={Season6DataConfig.getCampFlagInfo(camp).name} fontSize={32} />
          <Outlined text={MOTTOS[camp - 1]} fontSize={20} size={[240, 30]} at={[0, -36]} />
        </node>
      ))}
    </node>
    <node name="sure" active={false}>
      <TextButton text="加入阵营" size={[220, 72]} at={[0, -232]} onClick={call(ChooseCamp, 'clickSureCb')} />
      <Outlined text="阵营选定后，本赛季不可更改" fontSize={20} at={[0, -290]} />
    </node>
    <CloseButton at={[520, 268]} onClick={call(ChooseCamp, 'clickCloseCb')} />
  </blocker>
);
