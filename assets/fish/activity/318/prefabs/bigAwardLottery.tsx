/*
 * Builds the frame of the lottery: a backdrop, three balances along the top, a tab for each cannon
 * on the left, and an empty `content` node for the chosen page. The buying and rules windows go to
 * `BigAwardLotteryMain` as prefabs, with `pop` named as their node. Tabs report to `TagList`,
 * while the balances and the close button report to the main script.
 */
import { BACKDROP_SIZE, CloseButton, Dim, Icon, Pill, Tab } from '@game/assets/theme';
import { BigAwardLotteryMain } from '@game/client/handle/layerScript/bigAwardLottery/BigAwardLotteryMain';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { LOTTERY_CANNONS } from '@game/common/data/lotteryCannons';
import { props } from '@game/common/props/bigAwardLottery';
import { call } from '@game/engine';
import { buyPanel } from '../parts/buyPanel';
import { look } from '../parts/look';
import { rulePanel } from '../parts/rulePanel';

/**
 * Shared by the three balances, which stand 212 apart and so keep 16 between them.
 */
const PURSE = { width: 196 };

/**
 * Order sets depth: `content` comes first in the hub, so the balances and tabs stay above it, and
 * `pop` comes after the hub, so its dimming covers everything else. `pop` starts hidden. Each tab
 * is named after its cannon's `type`, and all share one click handler, so the name is what tells
 * them apart.
 */
export default (
  <node name="bigAwardLottery">
    <BigAwardLotteryMain
      p_tagList="tagList"
      p_scoreCount="score/value"
      p_giftCount="gift/value"
      p_seaGodCount="seaGod/value"
      p_contentNode="content"
      p_popNode="pop"
      p_buyPropPre={buyPanel}
      p_rulePre={rulePanel}
    />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <node name="content" at={[62, -26]} />
      <Icon name="title" picture={`${look}/look/title`} size={[370, 92]} at={[-360, 266]} />
      <Pill name="score" {...PURSE} at={[-58, 272]} onAdd={call(BigAwardLotteryMain, 'onClickScore')} />
      <Pill
        name="gift"
        {...PURSE}
        icon="theme/ticket"
        at={[154, 272]}
        onAdd={call(BigAwardLotteryMain, 'onClickTicket')}
      />
      <Pill
        name="seaGod"
        {...PURSE}
        icon={`fish/bag/icon/${props.TOKEN.id}`}
        at={[366, 272]}
        onAdd={call(BigAwardLotteryMain, 'onClickSeaGod')}
      />
      <layout name="tagList" type="column" gap={10} anchor={[0.5, 1]} at={[-484, 190]}>
        <TagList />
        {LOTTERY_CANNONS.map(({ type, name }) => (
          <Tab
            name={`${type}`}
            text={name}
            spriteFrame={`${look}/look/tab`}
            size={[154, 66]}
            onClick={call(TagList, 'clickTag')}
          />
        ))}
      </layout>
      <CloseButton at={[520, 272]} onClick={call(BigAwardLotteryMain, 'onClickClose')} />
    </blocker>
    <node name="pop" active={false}>
      <Dim />
    </node>
  </node>
);
