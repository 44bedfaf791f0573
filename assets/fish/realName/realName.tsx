/*
 * Sets the award on a card at the left beside the shared identity form at the right. The view
 * script receives the form's node names through FORM_FIELDS and the card's through its own
 * properties, and its commit method is passed down into the form.
 */
import { Preview } from '@game/assets/fish/cannon/parts/Preview';
import { Card, Outlined, Panel, Rays, Title } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { RealNameLayerScript2023 as View } from '@game/client/handle/login/account/realName/RealNameLayerScript2023';
import { call } from '@game/engine';
import { FORM_FIELDS, IdentityForm } from './parts/IdentityForm';

/**
 * The gift picture and the cannon preview occupy nearly the same spot, and both are handed to the
 * script.
 */
export default (
  <node name="realName">
    <View
      {...FORM_FIELDS}
      p_priceLb="price"
      p_awardNode="awards"
      p_loadCannon="preview"
      p_wingTipsLb="trial"
      p_giftNode="gift"
    />
    <Panel title="实名认证" onClose={call(View, 'onClickClose')} />
    <Card tone="blue" size={[330, 420]} at={[-250, -18]}>
      <Rays size={[280, 280]} at={[0, 16]} />
      <Outlined text="认证即送价值" fontSize={26} at={[-42, 166]} />
      <Title name="price" fontSize={36} size={[100, 50]} at={[100, 168]} />
      <sprite name="gift" spriteFrame="fish/login/gift" scale={1.2} at={[0, 20]} />
      <Preview at={[0, 14]} />
      <Outlined name="trial" text="专属认证礼包" fontSize={24} at={[0, -84]} />
      <AwardRow count={4} side={70} at={[0, -148]} />
    </Card>
    <IdentityForm at={[172, 0]} onCommit={call(View, 'onClickCommitBtn')} />
  </node>
);
