import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, Icon, Outlined, panelSizes, Rays, Row, Text } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { WorshipGift } from '@game/client/handle/layerScript/Activity/worship/WorshipGift';
import { WorshipSmallGift } from '@game/client/handle/layerScript/Activity/worship/WorshipSmallGift';
import { call, type NodeProps } from '@game/engine';
import { lookOf, scriptsOf } from './editions';

const PACK_NAMES = ['初阶礼包', '进阶礼包', '至尊礼包'];

const PriceFace = (props: NodeProps) => (
  <sprite spriteFrame="theme/button-gold" size={[178, 68]} {...props}>
    <layout name="content" gap={6} align="center" at={[0, 3]}>
      <Icon picture="theme/ticket" side={38} />
      <Text name="number" fontSize={30} />
    </layout>
  </sprite>
);

const Worth = (props: NodeProps) => (
  <sprite name="overflow" spriteFrame="theme/disc-red" size={[78, 78]} angle={-12} {...props}>
    <Outlined text="超值" fontSize={18} at={[0, 16]} />
    <Outlined name="value" at={[0, -6]} />
  </sprite>
);

export function giftOf(edition: number) {
  const look = lookOf(edition);
  const { Gift } = scriptsOf(edition);
  return (
    <node name="worshipGift">
      <Gift giftNodes="packs" />
      <EventPanel look={look} size={[900, 540]} onClose={call(WorshipGift, 'clickCloseCb')}>
        <node name="packs">
          {PACK_NAMES.map((title, place) => (
            <Row name={`pack${place}`} size={[266, 430]} at={[276 * (place - 1), 0]} active={false}>
              <Text text={title} fontSize={30} at={[-16, 180]} />
              <Rays size={[200, 200]} at={[0, 76]} />
              {place < 2 ? (
                <AwardRow name="icon" count={2} side={110} at={[0, 76]} />
              ) : (
                <Icon picture={`${look}/look/figure`} size={[170, 190]} at={[0, 76]} />
              )}
              <AwardRow name="give" count={4} side={place < 2 ? 74 : 60} gap={4} at={[0, -50]} />
              <Text name="price" fontSize={20} color={colors.faded} at={[0, -110]} />
              <button
                name="state"
                size={[178, 68]}
                at={[0, -164]}
                onClick={call(WorshipGift, 'clickBuyCb', `${place}`)}
              >
                <PriceFace name="price" />
                <Text name="over" text="已购买" fontSize={28} color={colors.faded} />
              </button>
              <Worth at={[102, 178]} />
            </Row>
          ))}
        </node>
      </EventPanel>
      <Icon picture={`${look}/look/title`} size={[400, 90]} at={[0, 256]} />
    </node>
  );
}

export function smallGiftOf(edition: number) {
  const look = lookOf(edition);
  const { SmallGift } = scriptsOf(edition);
  return (
    <node name="worshipGiftSmall">
      <SmallGift awards="awards" price="number" limit="limit" backValue="overflow/value" state="state" />
      <EventPanel look={look} title="姻缘福袋" size={panelSizes.small} onClose={call(WorshipSmallGift, 'clickClose')}>
        <AwardRow count={4} side={100} at={[0, 66]} />
        <Worth at={[220, 100]} />
        <layout gap={6} at={[0, -20]}>
          <Text text="每日限购" />
          <Text name="limit" color={colors.bad} />
        </layout>
        <button name="state" size={[178, 68]} at={[0, -90]} onClick={call(WorshipSmallGift, 'clickBuyGiftCb')}>
          <PriceFace name="get" active={false} />
          <Text name="no" text="已售罄" fontSize={28} color={colors.faded} active={false} />
        </button>
      </EventPanel>
    </node>
  );
}

export function ruleOf(edition: number) {
  const { Rule } = scriptsOf(edition);
  return (
    <node name="worshipRule">
      <Rule text="text" />
      <EventPanel
        look={lookOf(edition)}
        title="活动规则"
        size={panelSizes.medium}
        onClose={call(Rule, 'clickCloseCb')}
      />
      <RuleText panelSize={panelSizes.medium} />
    </node>
  );
}
