/*
 * Lays out the page on which a manual is bought: a showcase of the premium rewards above two
 * packs, each with its own rewards and buy button. SeaGodOpenManual is given just the two
 * containers, "showcase" and "packs", so what lies inside them has to be found by the names set
 * here. Each pack's button calls its own handler.
 */
import { buttonSizes, Caption, Card, Outlined, Row, Text, TextButton, type ToneName } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { SeaGodOpenManual } from '@game/client/handle/layerScript/seaGodRoad/manual/SeaGodOpenManual';
import { call, type HandlerCall, type NodeProps } from '@game/engine';
import { Figure } from '../../kit/parts/frames';
import { look } from './look';
import { Golden, PAGE_AT, PaperPage } from './pieces';

/**
 * The name and place of a pack arrive through NodeProps and are passed on to the card untouched.
 */
interface PackProps extends NodeProps {
  tone: ToneName;
  title: string;
  onBuy: HandlerCall;
}

/**
 * The names inside are the same in both packs, so they tell nothing apart without the pack's node.
 * The grid's size fits three cells by two: 3 * 76 + 2 * 6 = 240 and 2 * 76 + 6 = 158, so five
 * awards fall into rows of three and two. Price and bought text share a spot and must not show
 * together.
 */
const Pack = ({ tone, title, onBuy, ...props }: PackProps) => (
  <Card tone={tone} size={[306, 276]} {...props}>
    <Golden text={title} fontSize={28} at={[0, 112]} />
    <AwardRow name="Awards" type="grid" justify="center" count={5} side={76} gap={6} size={[240, 158]} at={[0, 14]} />
    <TextButton name="BuyBtn" tone="gold" size={buttonSizes.medium} at={[0, -102]} onClick={onBuy}>
      <Caption name="price" tone="gold" fontSize={26} size={[150, 44]} at={[0, 3]} />
      <Outlined name="bought" text="已购买" fontSize={26} at={[0, 3]} />
    </TextButton>
  </Card>
);

/**
 * The packs stand 318 apart and are 306 wide, which leaves a gap of 12.
 */
export const openManualPage = (
  <node name="openManual" at={PAGE_AT}>
    <SeaGodOpenManual awardsContainerNode="showcase" ticketsContainerNode="packs" />
    <PaperPage title="开启手册">
      <Figure look={look} at={[-322, -10]} scale={0.9} />
      <Row size={[624, 128]} at={[130, 142]}>
        <Text text="手册高级奖励总览（购买任意一本即可全部解锁）" fontSize={22} at={[0, 46]} />
        <AwardRow name="showcase" count={6} side={80} gap={14} at={[0, -14]} />
      </Row>
      <node name="packs" at={[130, -66]}>
        <Pack
          name="primary"
          tone="blue"
          title="初级海神手册"
          at={[-159, 0]}
          onBuy={call(SeaGodOpenManual, 'onClickBuyPrimary')}
        />
        <Pack
          name="advanced"
          tone="purple"
          title="高级海神手册"
          at={[159, 0]}
          onBuy={call(SeaGodOpenManual, 'onClickBuyAdvanced')}
        />
      </node>
    </PaperPage>
  </node>
);
