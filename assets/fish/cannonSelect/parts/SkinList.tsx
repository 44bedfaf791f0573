/*
 * Lays out the scrolling list of cannon skins and the card that serves as its item. CannonSelect
 * receives the card as an element, and the names of the row, its content and the two tips; these
 * strings must match the nodes' names below, as must those given to CannonSelectItem. The children
 * come before the row, so a caller's backdrop stays behind it, while the tips come last to lie on
 * top and start inactive.
 */
import { Card, colors, Glow, Icon, Outlined, Rays, Rich, TextButton, Well } from '@game/assets/theme';
import { CannonSelect } from '@game/client/handle/Game/cannon/select/CannonSelect';
import { CannonSelectItem } from '@game/client/handle/Game/cannon/select/CannonSelectItem';
import { call, type NodeProps, type Pair } from '@game/engine';

/**
 * No leading slash here, unlike the folder name in the art module, as these are sprite names.
 */
const RES = 'fish/cannonSelect/res/';
/**
 * `as const` keeps this a pair of fixed length, which a plain array literal would lose.
 */
const CARD = [186, 300] as const;

/**
 * The two picture lists go in step: gold with get, go with set, grey with setOk, so reorder them
 * together. The condition hangs inside the lock and shares its visibility; its offset undoes the
 * lock's place, 62 - 62 = 0 across and 70 - 190 = -120 up, which is exactly where the remaining
 * time sits.
 */
const SkinItem = () => (
  <node name="skin" size={[CARD[0], 380]}>
    <CannonSelectItem
      cannonName="skinName"
      pNew="new"
      button="state"
      buttonName="stateName"
      buttonSpriteFrame={['gold', 'go', 'grey'].map(tone => `theme/button-${tone}`)}
      buttonNameSpriteFrame={['get', 'set', 'setOk'].map(state => RES + state)}
      btnSkill="skill"
      p_Remain="remain"
      p_RemainTimeLb="remainTime"
      spr_buff="buff"
    />
    <node name="picture" at={[0, 38]}>
      <Card size={CARD} />
      <Card name="inUse" tone="gold" size={CARD}>
        <Rays size={[200, 200]} color={colors.white} />
      </Card>
      <Glow size={[190, 190]} color={colors.foam} opacity={150} />
      <node name="cannon" at={[0, -22]} scale={1.12} />
      <sprite name="cover" spriteFrame="theme/round" color={colors.night} opacity={90} size={CARD} />
      <Outlined name="skinName" fontSize={28} size={[170, 40]} at={[0, 118]} />
      <Icon name="lock" picture="theme/lock" side={44} at={[62, 70]}>
        <Well size={[174, 36]} at={[-62, -190]}>
          <Outlined name="condition" color={colors.gold} fontSize={20} size={[164, 30]} />
        </Well>
      </Icon>
      <sprite name="new" spriteFrame={`${RES}new`} at={[-72, 146]} />
      <Well name="remain" size={[130, 32]} at={[0, -120]}>
        <Outlined name="remainTime" fontSize={20} />
      </Well>
      <button
        name="skill"
        spriteFrame={`${RES}skill`}
        at={[-62, 70]}
        onClick={call(CannonSelectItem, 'onClickBtnSkill')}
      />
      <button name="buff" spriteFrame={`${RES}buff`} at={[-62, 16]} onClick={call(CannonSelectItem, 'onClickBuff')} />
    </node>
    <TextButton name="state" size={[160, 56]} at={[0, -152]} onClick={call(CannonSelectItem, 'click')}>
      <sprite name="stateName" at={[0, 3]} />
    </TextButton>
  </node>
);

/** Its bubble lies `shift` from the place that the list gives it, beside the mark that was touched. */
const Tip = ({ name, shift }: { name: string; shift: Pair }) => (
  <node name={name} active={false}>
    <Well spriteFrame="theme/row-dark" size={[280, 110]} at={shift}>
      <Rich name={`${name}Text`} color={colors.white} size={[250, 94]} />
    </Well>
  </node>
);

/** The page of the cannon skins. */
export const SkinList = ({ size, children, ...props }: NodeProps) => (
  <node name="skins" {...props}>
    <CannonSelect
      scrollView="row"
      layout="content"
      slectItem={<SkinItem />}
      tipLayout="skillTip"
      tipLabel="skillTipText"
      layout_buff="buffTip"
      rich_lb_buff="buffTipText"
    />
    {children}
    <scrollView name="row" direction="horizontal" size={size}>
      <layout name="content" gap={12} padding={10} />
    </scrollView>
    <Tip name="skillTip" shift={[-40, -165]} />
    <Tip name="buffTip" shift={[-23, -15]} />
  </node>
);
