/*
 * Offers three first-recharge packs side by side, of which the player picks one. Each card is
 * built from an entry of OFFERS and carries its own FirstRechargeOffer, which is given names that
 * repeat from card to card, so they have to be looked up within the card. Buying goes to the
 * shared Script instead, with the card's index as text.
 */
import { StagePanel } from '@game/assets/fish/activity/kit/parts/stage';
import { Card, colors, Icon, IconButton, LEFT, Outlined, Rays, Rich, Title } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { BuyButton, Strike } from '@game/assets/widgets/parts/buy';
import { FirstRechargeOffer } from '@game/client/handle/layerScript/gifts/firstCharge/FirstRechargeOffer';
import { FirstRechargeThreeScript as Script } from '@game/client/handle/layerScript/gifts/firstCharge/FirstRechargeThreeScript';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call } from '@game/engine';

const LOOK = 'fish/activity/346';
/**
 * The row of cards takes 3 × 252 + 2 × 8 = 772 and is centred on x = 110, so it ends at 496,
 * within the half width of 530.
 */
const SIZE = [1060, 560] as const;
/**
 * The picture and the rays around it share this point, so they move together.
 */
const SHOWCASE = [0, 116] as const;
/**
 * The keys are node names. All three titles lie on the same spot in each card and start hidden, so
 * showing more than one would pile them up.
 */
const MARKS = { yjpt: '永久炮台', yjcb: '永久翅膀', yjsq: '永久神器' };

/**
 * What is left of an entry after tone and showcase is spread into FirstRechargeOffer: "cannonIcon"
 * for the second card, "wingNode" for the third, nothing for the first. Those two values must
 * equal the names of the empty nodes in their showcase.
 */
const OFFERS = [
  { tone: 'teal', showcase: <Icon picture="fish/gifts/packs/firstCharge" side={150} at={SHOWCASE} /> },
  { tone: 'orange', showcase: <node name="cannon" scale={0.8} at={SHOWCASE} />, cannonIcon: 'cannon' },
  { tone: 'purple', showcase: <node name="wing" scale={1.45} at={SHOWCASE} />, wingNode: 'wing' },
] as const;

/**
 * The list of offer names is written out, so it has to grow or shrink with OFFERS.
 */
export default (
  <node name="firstRecharge">
    <Script content="offers" offers={['offer0', 'offer1', 'offer2']} tipsNode="tips" />
    <DestroyUnLockPopViewList />
    <StagePanel look={LOOK} size={SIZE} host={[-400, -34, 0.98]} onClose={call(Script, 'onClickClose')}>
      <layout name="offers" gap={8} at={[110, 22]}>
        {OFFERS.map(({ tone, showcase, ...holder }, index) => (
          <Card name={`offer${index}`} tone={tone} size={[252, 404]}>
            <FirstRechargeOffer
              cells="awards"
              repeatLab="repeat"
              oldPriceLab="oldPrice"
              rebateLab="rebate"
              {...holder}
            />
            <Rays size={[190, 190]} at={SHOWCASE} opacity={160} />
            {showcase}
            <node at={[80, 166]} angle={-12}>
              <Outlined text="返利" fontSize={18} at={[0, 16]} />
              <Title name="rebate" fontSize={30} at={[0, -8]} />
            </node>
            <node name="marks" at={[0, 44]}>
              {Object.entries(MARKS).map(([name, text]) => (
                <Title name={name} text={text} fontSize={30} active={false} />
              ))}
            </node>
            <Rich
              name="desc"
              font="font/display"
              fontSize={22}
              color={colors.white}
              outline={colors.night}
              outlineWidth={2}
              at={[0, 10]}
            />
            <AwardRow count={3} side={74} at={[0, -44]} />
            <Outlined name="repeat" text="限购1次" fontSize={20} size={[244, 24]} at={[0, -96]} />
            <Outlined name="oldPrice" fontSize={20} at={[0, -121]}>
              <Strike />
            </Outlined>
            <BuyButton
              icon="theme/ticket"
              tone="go"
              size={[200, 56]}
              at={[0, -164]}
              onClick={call(Script, 'onClickBuy', String(index))}
            />
          </Card>
        ))}
      </layout>
      <IconButton name="box" icon="widgets/chest" side={44} at={[-230, -212]} onClick={call(Script, 'onClickBox')} />
      <Outlined
        name="tips"
        text="三个礼包任选其一，每日奖励登录即可领取"
        fontSize={22}
        anchor={LEFT}
        at={[-194, -211]}
        active={false}
      />
    </StagePanel>
  </node>
);
