/*
 * Builds the shop view for the tower's swords or its stamina, with three packs side by side. The
 * kind picks the wording and pictures here, the amounts from TOWER_PACKS and the gift type for
 * QianPaoNewGift, which also handles closing.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { Card, colors, Glow, Outlined, panelSizes } from '@game/assets/theme';
import { CostButton } from '@game/assets/widgets/parts/buy';
import { QianPaoNewGift } from '@game/client/handle/Game/roomPlay/qianpao/QianPaoNewGift';
import { TOWER_PACKS, TowerGiftType } from '@game/common/data/caveBosses';
import { call } from '@game/engine';
import { look, texture } from './look';

/**
 * The keys are also used on TowerGiftType and on the entries of TOWER_PACKS, so a new kind must
 * exist there too. The names need a numbered picture and a TOWER_PACKS entry apiece.
 */
const KINDS = {
  swords: { goods: '诛邪剑', heap: 'swords', names: ['一小捆宝剑', '一捆宝剑', '一大捆宝剑'] },
  stamina: { goods: '体力', heap: 'potions', names: ['一瓶药水', '一堆药水', '一大堆药水'] },
};

/** The whole view that sells one of the two things that the tower takes. */
export function TowerPacks({ kind }: { kind: keyof typeof KINDS }) {
  const { goods, heap, names } = KINDS[kind];
  // For stamina, index 2 gives the card "gift2", the picture potions2 with five bottles and the
  // amount TOWER_PACKS[2].stamina. The cards start hidden.
  return (
    <node name="towerPacks">
      <QianPaoNewGift giftType={TowerGiftType[kind]} />
      <EventPanel
        look={look}
        title={`${goods}礼包`}
        size={panelSizes.medium}
        onClose={call(QianPaoNewGift, 'clickCloseCb')}
      >
        <layout name="gifts" gap={14}>
          {names.map((name, index) => (
            <Card name={`gift${index}`} tone="purple" size={[220, 388]} active={false}>
              <Outlined text={name} fontSize={28} at={[0, 156]} />
              <Glow size={[220, 220]} at={[0, 50]} />
              <sprite spriteFrame={texture(heap + index)} at={[0, 50]} />
              <Outlined text={`${goods} x${TOWER_PACKS[index][kind]}`} fontSize={26} at={[0, -48]} />
              <Outlined name="desc" color={colors.gold} size={[200, 30]} at={[0, -84]} />
              <CostButton name="buyBtnPlus" icon="theme/ticket" at={[0, -142]} />
            </Card>
          ))}
        </layout>
      </EventPanel>
    </node>
  );
}
