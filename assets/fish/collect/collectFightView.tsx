/*
 * Lays out the main view of a collecting event: a list of materials on the left, and on the right
 * a sideways list of targets above the materials that the chosen target needs. There is no logic
 * in the layout. Taps and the filling of both lists go by method name to CollectFightView, while
 * each row carries its own CollectItemScript or plain nodes to be filled in.
 */
import { Sheet, StagePanel } from '@game/assets/fish/activity/kit/parts/stage';
import { colors, LEFT, Outlined, Row, SignButton, Text, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { CollectFightView } from '@game/client/handle/layerScript/collect/CollectFightView';
import { CollectItemScript } from '@game/client/handle/layerScript/collect/CollectItemScript';
import { call, type MethodName } from '@game/engine';

/**
 * The parameter admits just method names of CollectFightView, so a misspelt or renamed handler
 * fails to compile instead of failing on a tap.
 */
const on = (method: MethodName<CollectFightView>) => call(CollectFightView, method);
const LOOK = 'fish/activity/233';
/**
 * Four rows of 96 with three gaps of 5 take 399, which fits the list's height of 404.
 */
const MATERIAL = [296, 96] as const;
/**
 * Three columns of 140 with two gaps of 6 take 432, which fits the list's width of 434.
 */
const TARGET = [140, 196] as const;

/**
 * CollectItemScript is told its label and state node by name, so a renamed child must be renamed
 * in its props too. The goto button lies inside the row's button and has a handler of its own.
 */
const material = (
  <button name="material" size={MATERIAL} dips={false} onClick={on('onClickMaterial')}>
    <CollectItemScript propName="name" stateNode="state" />
    <node name="state">
      <sprite name="unselect" spriteFrame={`${LOOK}/look/tab`} size={MATERIAL} />
      <Row name="select" look="chosen" size={MATERIAL} />
    </node>
    <AwardCell side={76} at={[-100, 1]} />
    <Text name="name" fontSize={24} size={[100, 32]} anchor={LEFT} at={[-56, 2]} />
    <TextButton name="goto" tone="gold" text="前往" size={[92, 50]} at={[92, 0]} onClick={on('onClickGoto')} />
  </button>
);

const target = (
  <button name="target" spriteFrame="theme/row" size={TARGET} dips={false} onClick={on('onClickTarget')}>
    <Row name="select" look="chosen" size={TARGET} />
    <AwardCell side={92} at={[0, 36]} />
    <Text name="name" fontSize={24} size={[130, 30]} at={[0, -34]} />
    <Text name="times" fontSize={20} color={colors.good} size={[134, 26]} at={[0, -66]} />
  </button>
);

export default (
  <node name="collectFightView">
    <CollectFightView need_item={<AwardCell side={88} />} />
    <StagePanel look={LOOK} size={[1060, 560]} host={[-412, 8, 0.94]} onClose={on('onClickClose')}>
      <SignButton name="btn_rule" sign="help" side={50} at={[-474, 202]} onClick={on('onClickBtnRule')} />
      <TextButton
        name="btn_get"
        tone="gold"
        text="提升VIP"
        size={[160, 52]}
        at={[-398, -200]}
        onClick={on('onClickBtnGet')}
      />
      <Sheet look={LOOK} size={[316, 424]} at={[-124, 22]}>
        <list name="sv1" size={[300, 404]} gap={5} row={material} render={on('renderMaterial')} />
      </Sheet>
      <Sheet look={LOOK} size={[454, 424]} at={[270, 22]}>
        <list
          name="sv2"
          direction="horizontal"
          size={[434, 202]}
          at={[0, 100]}
          gap={6}
          row={target}
          render={on('renderTarget')}
        />
        <Text text="所需材料" fontSize={24} anchor={LEFT} at={[-208, -24]} />
        <layout name="sv3" gap={6} anchor={LEFT} at={[-212, -94]} />
        <TextButton name="btn_compose" text="合成" size={[130, 64]} at={[146, -94]} onClick={on('onClickBtnCompose')} />
        <Text name="lb_tips" fontSize={20} color={colors.faded} size={[430, 28]} at={[0, -176]} />
      </Sheet>
      <Outlined name="lb_time" at={[106, -214]} />
    </StagePanel>
  </node>
);
