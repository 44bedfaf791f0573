/*
 * Shows the free relief money: a card for everyone, a card for VIPs, and a tip below. Several
 * nodes share a place, and the script gets three lists of names to switch between them. Taken as
 * nodes to hide, each list leaves one node per place: without "topVip", "topTip", "vipGold" and
 * "goldTip", the VIP card keeps "upgrade" and "moreTakes", and "takesTip" stands below.
 */
import { Card, colors, Digits, Icon, LEFT, Outlined, Panel, Rays, RIGHT, Text, TextButton } from '@game/assets/theme';
import { JiuJiJinScript } from '@game/client/handle/layerScript/gifts/JiuJiJinScript';
import { call } from '@game/engine';

/**
 * Two cards and their gap take 2 × 260 + 36 = 556 of the panel's 680.
 */
const CARD = [260, 270] as const;
const CARD_Y = 42;
/**
 * Measured from the panel's middle, but the buttons are children of the cards, so CARD_Y is
 * subtracted: -132 - 42 = -174. The card ends at -135 from its own middle, which puts the button
 * just below it.
 */
const BUTTON_Y = -132;
/**
 * Both tips and the text for the highest level lie at this height, so one of them may show at a
 * time.
 */
const TIP_Y = -198;

/**
 * Returns a fragment, so its parts become direct children of the card and their positions count
 * from the card's middle.
 */
const Prize = ({ title, picture }: { title: string; picture: string }) => (
  <>
    <Rays size={[230, 230]} at={[0, 12]} opacity={150} />
    <Outlined text={title} fontSize={28} at={[0, 104]} />
    <Icon picture={`fish/gifts/relief/${picture}`} side={150} at={[0, 12]} />
  </>
);

/**
 * The value's node is named after the tip: "goldTip" holds "goldTipValue", the name that the
 * script is given. The sentence ends at x = 110 and the value starts at 116, so either can change
 * its length without touching the other.
 */
const Tip = ({ name, text }: { name: string; text: string }) => (
  <node name={name} at={[0, TIP_Y]}>
    <Text text={text} anchor={RIGHT} at={[110, 0]} />
    <Text name={`${name}Value`} color={colors.good} fontSize={26} anchor={LEFT} at={[116, 0]} />
  </node>
);

// The two cards lie in a row, so that the VIP's stands in the middle when it is alone.
export default (
  <node name="jiujijin">
    <JiuJiJinScript
      p_viewNode="terms"
      leftBtn="take"
      rightBtn="vipTake"
      p_normal_btn_numberLb="takes"
      p_normal_bg_scoreLb="gold"
      p_vip_btn_numberLb="vipTakes"
      p_vip_btn_levelLb="vipLevel"
      p_vip_bg_scoreLb="vipGold"
      p_vip_bg_countLb="vipCount"
      p_tipsScoreLb="goldTipValue"
      p_tipsNumberLb="takesTipValue"
      p_vip_tips_nextMaxVipAry={['normal', 'upgrade', 'moreTakes', 'goldTip', 'takesTip']}
      p_vip_tips_nextGetNumberAry={['topVip', 'topTip', 'vipGold', 'goldTip']}
      p_vip_tips_nextGetScoreAry={['topVip', 'topTip', 'moreTakes', 'takesTip']}
    />
    <Panel title="救济金" size={[680, 500]} onClose={call(JiuJiJinScript, 'closeClick')} />
    <node name="terms">
      <layout name="cards" gap={36} at={[0, CARD_Y]}>
        <Card name="normal" tone="teal" size={CARD}>
          <Prize title="免费领取" picture="gold" />
          <Digits name="gold" tone="gold" fontSize={44} at={[0, -92]} />
          <TextButton
            name="take"
            size={[220, 64]}
            at={[0, BUTTON_Y - CARD_Y]}
            onClick={call(JiuJiJinScript, 'normalGetClick')}
          >
            <Outlined text="领取" fontSize={30} at={[-52, 3]} />
            <Outlined name="takes" fontSize={20} size={[90, 26]} at={[40, 2]} />
          </TextButton>
        </Card>
        <Card name="vip" tone="purple" size={CARD}>
          <Prize title="VIP专享" picture="vipGold" />
          <Digits name="vipGold" tone="gold" fontSize={44} at={[0, -92]} />
          <node name="moreTakes" at={[0, -92]}>
            <Outlined text="每天" fontSize={28} at={[-50, 0]} />
            <Digits name="vipCount" tone="gold" fontSize={44} at={[8, 0]} />
            <Outlined text="次" fontSize={28} at={[54, 0]} />
          </node>
          <TextButton
            name="vipTake"
            tone="gold"
            size={[220, 64]}
            at={[0, BUTTON_Y - CARD_Y]}
            onClick={call(JiuJiJinScript, 'vipGetClick')}
          >
            <node name="upgrade" at={[0, 3]}>
              <Text text="成为VIP" fontSize={30} anchor={RIGHT} at={[44, 0]} />
              <Text name="vipLevel" fontSize={30} anchor={LEFT} at={[46, 0]} />
            </node>
            <node name="topVip" at={[0, 3]}>
              <Text text="领取" fontSize={30} at={[-52, 0]} />
              <Text name="vipTakes" fontSize={20} size={[90, 26]} at={[40, 0]} />
            </node>
          </TextButton>
        </Card>
      </layout>
      <Tip name="goldTip" text="提升VIP等级，每次可领取" />
      <Tip name="takesTip" text="提升VIP等级，每天可领取" />
      <Text name="topTip" text="您已享有最高等级的救济金" at={[0, TIP_Y]} />
    </node>
  </node>
);
