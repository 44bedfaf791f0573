/*
 * Lets the player pick a monster from a sideways list of cards, with tabs above it and the
 * player's own power beside them. Select gets the names of the outer nodes and the pictures for
 * titles, cards and buttons, while `listCall` handles the rows built from `card`.
 */
import { colors, CloseButton, Icon, LEFT, Outlined, SignButton } from '@game/assets/theme';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { northSeaMosterSelect as Select } from '@game/client/handle/Game/northSea/northSeaMosterSelect';
import { call } from '@game/engine';
import { LOOK, ofEachMonster, RES } from './parts/look';

/**
 * The row template of the list. No name inside it is passed to Select as a prop, so check
 * `listCall` before renaming one. Background, title and button have no picture here, since they
 * differ from card to card.
 */
const card = (
  <node size={[256, 386]}>
    <sprite name="kuang_03" />
    <Icon name="noble" side={58} at={[-88, 104]} />
    <sprite name="title" at={[0, 158]} />
    <Outlined text="所需战力" fontSize={20} color={colors.foam} at={[-46, -66]} />
    <Outlined name="powerLb" fontSize={26} color={colors.gold} anchor={LEFT} size={[110, 30]} at={[6, -66]} />
    <Outlined name="tips" fontSize={20} size={[232, 26]} at={[0, -100]} />
    <button name="btn_close" size={[170, 56]} at={[0, -150]}>
      <sprite />
    </button>
  </node>
);

/**
 * Titles and card pictures both come from ofEachMonster, so the same index means the same monster
 * in both. The list is 808 wide because three cards of 256 with two gaps of 20 fill it exactly.
 */
export default (
  <node name="northSeaMonsterSelect">
    <Select
      p_currentPower="power"
      p_list="list"
      p_titleSpf={ofEachMonster('title')}
      p_bgSpf={ofEachMonster('card')}
      p_btnSpf={[`${RES}enter`, `${RES}closed`]}
      p_tagList="tagList"
    />
    <blocker name="frame" spriteFrame={`${LOOK}/look/frame`} size={[900, 580]} at={[0, -16]} />
    <sprite spriteFrame={`${RES}iciclesLong`} size={[820, 40]} at={[0, 242]} />
    <Icon picture={`${LOOK}/look/title`} size={[430, 92]} at={[0, 262]} />
    <TabList texts={['全部BOSS', '贵族BOSS']} kind="top" at={[-316, 176]} />
    <Outlined text="我的战力" color={colors.foam} at={[150, 176]} />
    <Outlined name="power" fontSize={30} color={colors.gold} anchor={LEFT} size={[130, 36]} at={[204, 176]} />
    <SignButton name="rule" sign="help" at={[372, 178]} onClick={call(Select, 'onRule')} />
    <list
      name="list"
      direction="horizontal"
      size={[808, 390]}
      at={[0, -68]}
      gap={20}
      lackCenter
      row={card}
      render={call(Select, 'listCall')}
    />
    <CloseButton at={[426, 250]} onClick={call(Select, 'onClose')} />
  </node>
);
