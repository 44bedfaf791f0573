/*
 * Announces that a monster has appeared, in a panel with its head and name. Start gets the node
 * names and the two picture lists, and both clicks, on the panel and on its close button, go to
 * Start's methods.
 */
import { colors, Outlined, SignButton } from '@game/assets/theme';
import { northSeaMonsterStart as Start } from '@game/client/handle/Game/northSea/northSeaMonsterStart';
import { call } from '@game/engine';
import { ofEachMonster, RES } from './parts/look';

/**
 * The panel is what starts hidden, not the outer node, so Start itself stays active and can bring
 * the panel up.
 */
export default (
  <node name="startTips" at={[340, 130]}>
    <Start
      p_node="panel"
      p_nameSp="name"
      p_nameSpf={ofEachMonster('title')}
      p_headSp="head"
      p_headSpf={ofEachMonster('head')}
    />
    <button
      name="panel"
      spriteFrame={`${RES}wall`}
      size={[350, 104]}
      at={[440, 0]}
      active={false}
      dips={false}
      onClick={call(Start, 'bossClick')}
    >
      <sprite spriteFrame={`${RES}iciclesShort`} size={[346, 22]} at={[0, 46]} />
      <sprite name="head" at={[-122, 10]} />
      <sprite name="name" at={[44, 10]} />
      <Outlined text="已现身，点击前往讨伐" fontSize={20} color={colors.gold} at={[46, -28]} />
      <SignButton sign="close" side={40} at={[164, 46]} onClick={call(Start, 'onClick')} />
    </button>
  </node>
);
