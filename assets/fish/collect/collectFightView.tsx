import { colors, LEFT, Outlined, Panel, Paper, Row, SignButton, Text, TextButton, Well } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { CollectFightView } from '@game/client/handle/layerScript/collect/CollectFightView';
import { CollectItemScript } from '@game/client/handle/layerScript/collect/CollectItemScript';
import { call, type MethodName } from '@game/engine';

const on = (method: MethodName<CollectFightView>) => call(CollectFightView, method);
const MATERIAL = [330, 96] as const;
const TARGET = [166, 196] as const;

const material = (
  <button name="material" size={MATERIAL} dips={false} onClick={on('onClickMaterial')}>
    <CollectItemScript propName="name" stateNode="state" />
    <node name="state">
      <Row name="unselect" look="dark" size={MATERIAL} />
      <Row name="select" look="chosen" size={MATERIAL} />
    </node>
    <AwardCell side={76} at={[-116, 1]} />
    <Text name="name" fontSize={24} anchor={LEFT} at={[-68, 2]} />
    <TextButton name="goto" tone="gold" text="前往" size={[104, 50]} at={[102, 0]} onClick={on('onClickGoto')} />
  </button>
);

const target = (
  <button name="target" spriteFrame="theme/row" size={TARGET} dips={false} onClick={on('onClickTarget')}>
    <Row name="select" look="chosen" size={TARGET} />
    <AwardCell side={92} at={[0, 36]} />
    <Text name="name" fontSize={24} size={[150, 30]} at={[0, -34]} />
    <Text name="times" fontSize={20} color={colors.good} at={[0, -66]} />
  </button>
);

export default (
  <node name="collectFightView">
    <CollectFightView need_item={<AwardCell side={92} />} />
    <Panel title="收集大战" size={[960, 560]} paper={false} onClose={on('onClickClose')} />
    <Well size={[350, 420]} at={[-286, 14]} />
    <list name="sv1" size={[336, 404]} at={[-286, 14]} gap={5} row={material} render={on('renderMaterial')} />
    <Paper size={[560, 420]} at={[180, 14]}>
      <list
        name="sv2"
        direction="horizontal"
        size={[536, 202]}
        at={[0, 98]}
        gap={6}
        row={target}
        render={on('renderTarget')}
      />
      <Text text="所需材料" fontSize={24} anchor={LEFT} at={[-256, -34]} />
      <layout name="sv3" gap={10} anchor={LEFT} at={[-256, -104]} />
      <TextButton name="btn_compose" text="合成" size={[170, 64]} at={[172, -104]} onClick={on('onClickBtnCompose')} />
      <Text name="lb_tips" fontSize={20} color={colors.faded} size={[520, 28]} at={[0, -180]} />
    </Paper>
    <SignButton name="btn_rule" sign="help" side={50} at={[-430, -232]} onClick={on('onClickBtnRule')} />
    <Outlined name="lb_time" anchor={LEFT} at={[-394, -232]} />
    <TextButton
      name="btn_get"
      tone="gold"
      text="提升VIP"
      size={[160, 52]}
      at={[378, -232]}
      onClick={on('onClickBtnGet')}
    />
  </node>
);
