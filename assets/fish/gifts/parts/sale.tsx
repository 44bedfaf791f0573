import { StagePanel } from '@game/assets/fish/activity/kit/parts/stage';
import { Caption, Icon, Outlined, Rays, type ToneName } from '@game/assets/theme';
import { TimeLimitSale } from '@game/client/handle/layerScript/gifts/sale/TimeLimitSale';
import { call, type Children } from '@game/engine';

export const STATE_SIZE = [196, 62] as const;

export const clickOf = (index: number) => call(TimeLimitSale, 'clickGiftBtnCb', String(index));

/** The panel of either layout: the figure stands at its left. */
export const SaleStage = ({ children }: { children: Children }) => (
  <StagePanel
    look="fish/activity/101"
    size={[1060, 560]}
    host={[-412, -34, 0.94]}
    onClose={call(TimeLimitSale, 'onClickClose')}
  >
    {children}
  </StagePanel>
);

/** What stands in a cell's "state": it takes no touch of its own, and has a plate only where the cell can be pressed. */
export const StatePlate = ({ name, text, tone }: { name: string; text: string; tone?: ToneName }) =>
  tone ? (
    <sprite name={name} spriteFrame={`theme/button-${tone}`} size={STATE_SIZE} active={false}>
      <Caption tone={tone} text={text} fontSize={28} at={[0, 3]} />
    </sprite>
  ) : (
    <Outlined name={name} text={text} fontSize={28} active={false} />
  );

export const Goods = ({ picture }: { picture: string }) => (
  <>
    <Rays size={[210, 210]} at={[0, 22]} opacity={160} />
    <Icon picture={`fish/gifts/packs/${picture}`} side={176} at={[0, 22]} />
  </>
);

/** "剩余 N 份", by the names of its three nested nodes. */
export const Stock = ({ names: [outer, line, count] }: { names: readonly string[] }) => (
  <node name={outer} at={[0, -88]} active={false}>
    <layout name={line} gap={4}>
      <Outlined text="剩余" fontSize={22} />
      <Outlined name={count} fontSize={26} />
      <Outlined text="份" fontSize={22} />
    </layout>
  </node>
);
