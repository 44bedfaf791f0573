import { Cell, colors, Icon, LEFT, Panel, PriceButton, RIGHT, Text } from '@game/assets/theme';
import { GoodLucndkAndSeaGodGiftLayerScript as Script } from '@game/client/handle/layerScript/gifts/GoodLucndkAndSeaGodGiftLayerScript';
import { PropSlot } from '@game/client/util/Components/awards/PropSlot';
import { call } from '@game/engine';
import { Hero, type HeroProps } from './Hero';

const SLOTS = ['slot0', 'slot1', 'slot2', 'slot3', 'slot4'];
const YUAN = 'fish/gifts/packs/yuan';

const Slot = ({ name }: { name: string }) => (
  <node name={name} size={[170, 140]} active={false}>
    <PropSlot count="text" />
    <Cell side={104} at={[0, 16]} />
    <Text name="text" fontSize={22} size={[168, 30]} at={[0, -54]} />
  </node>
);

export const SinglePack = ({
  title,
  pay,
  ...hero
}: HeroProps & { title: string; pay: 'payGoodLuck' | 'paySeaGod' }) => (
  <node name={hero.picture}>
    <Script slots={SLOTS} moneySigns={['oldSign', 'buy/icon']} ticketFrame="theme/ticket" />
    <Panel title={title} onClose={call(Script, 'onClickClose')} />
    <Hero {...hero} />
    <layout type="column" gap={6} at={[142, 48]}>
      <layout gap={8}>
        {SLOTS.slice(0, 3).map(name => (
          <Slot name={name} />
        ))}
      </layout>
      <layout gap={8}>
        {SLOTS.slice(3).map(name => (
          <Slot name={name} />
        ))}
      </layout>
    </layout>
    <node at={[0, -176]}>
      <Text text="原价" fontSize={26} color={colors.faded} anchor={RIGHT} at={[-20, 0]} />
      <Icon name="oldSign" picture={YUAN} side={34} at={[4, 0]} />
      <Text name="oldPrice" fontSize={30} color={colors.faded} anchor={LEFT} at={[26, 0]} />
      <sprite spriteFrame="theme/white" color="#e0402f" size={[164, 3]} at={[4, 0]} angle={4} />
    </node>
    <PriceButton name="buy" icon={YUAN} size={[220, 72]} at={[240, -176]} onClick={call(Script, pay)} />
  </node>
);
