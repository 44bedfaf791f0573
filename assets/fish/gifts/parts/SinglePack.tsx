/*
 * Builds a page that sells one pack: the figure and slogan on the left, and on the right a sheet
 * with up to five awards, a struck-out old price and the buy button. The slots start hidden, and
 * the script gets their names along with the two currency signs. The page that uses it chooses the
 * look, the texts and which pay method the button calls.
 */
import type { Looks } from '@game/assets/fish/activity/kit/parts/frames';
import { Cry, Sheet, StagePanel } from '@game/assets/fish/activity/kit/parts/stage';
import { Cell, colors, Icon, LEFT, PriceButton, RIGHT, Text } from '@game/assets/theme';
import { Strike } from '@game/assets/widgets/parts/buy';
import { GoodLucndkAndSeaGodGiftLayerScript as Script } from '@game/client/handle/layerScript/gifts/GoodLucndkAndSeaGodGiftLayerScript';
import { PropSlot } from '@game/client/util/Components/awards/PropSlot';
import { call } from '@game/engine';

/**
 * The first three names form the upper row and the rest the lower one, so a sixth would land
 * beside slot3 and slot4. The same list goes to the script.
 */
const SLOTS = ['slot0', 'slot1', 'slot2', 'slot3', 'slot4'];
/**
 * Both currency signs start with this picture; the script also receives their two nodes and the
 * ticket picture.
 */
const YUAN = 'fish/gifts/packs/yuan';

/**
 * The label follows the cell's size. With a side of 104 the node is 142 high, the cell's lower
 * edge is at 17 - 52 = -35, and the label, 30 high, is centred at -54.
 */
const Slot = ({ name, side }: { name: string; side: number }) => (
  <node name={name} size={[170, side + 38]} active={false}>
    <PropSlot count="text" />
    <Cell side={side} at={[0, 17]} />
    <Text name="text" fontSize={22} size={[168, 30]} at={[0, -side / 2 - 2]} />
  </node>
);

interface SinglePackProps extends Looks {
  /**
   * These are method names on the script, passed to `call` unchanged.
   */
  pay: 'payGoodLuck' | 'paySeaGod';
  slogan: string;
  note: string;
  /** How large each award is shown. */
  side?: number;
}

export const SinglePack = ({ look, pay, slogan, note, side = 104 }: SinglePackProps) => (
  <node name="singlePack">
    <Script slots={SLOTS} moneySigns={['oldSign', 'buy/icon']} ticketFrame="theme/ticket" />
    <StagePanel look={look} host={[-284, 0, 1.24]} onClose={call(Script, 'onClickClose')}>
      <Cry look={look} text={slogan} at={[-284, -200]} />
      <Sheet look={look} size={[552, 446]} at={[148, -4]}>
        <Text text={note} fontSize={30} at={[0, 186]} />
        <layout type="column" gap={2} at={[0, 22]}>
          <layout gap={8}>
            {SLOTS.slice(0, 3).map(name => (
              <Slot name={name} side={side} />
            ))}
          </layout>
          <layout gap={8}>
            {SLOTS.slice(3).map(name => (
              <Slot name={name} side={side} />
            ))}
          </layout>
        </layout>
        <node at={[-120, -172]}>
          <Text text="原价" fontSize={26} color={colors.faded} anchor={RIGHT} at={[-20, 0]} />
          <Icon name="oldSign" picture={YUAN} side={34} at={[4, 0]} />
          <Text name="oldPrice" fontSize={30} color={colors.faded} anchor={LEFT} at={[26, 0]}>
            <Strike />
          </Text>
        </node>
        <PriceButton name="buy" icon={YUAN} size={[220, 72]} at={[124, -170]} onClick={call(Script, pay)} />
      </Sheet>
    </StagePanel>
  </node>
);
