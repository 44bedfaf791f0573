/*
 * Lays out the dialog in which a player picks how many items to exchange. QQLExchangeLayer gets
 * the names of the slider, fill and chosen nodes as strings, so renaming one means changing both
 * places. Sliding goes to sliderEvent, while the three buttons share one click method.
 */
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import { LEFT, Panel, panelSizes, Text, TextButton } from '@game/assets/theme';
import { FILL_WIDTH, QQLExchangeLayer } from '@game/client/handle/layerScript/Activity/224/QQLExchangeLayer';
import { call } from '@game/engine';

/**
 * The string passed along is what tells the three buttons apart in the shared method.
 */
const press = (button: 'close' | 'max' | 'sure') => call(QQLExchangeLayer, 'onClickBtnEvent', button);
/**
 * Track and slider share this box, so the knob runs over the drawn track. The fill hangs by its
 * left edge from the track's left end, -FILL_WIDTH / 2.
 */
const TRACK = { size: [FILL_WIDTH, 20], at: [-70, -42] } as const;

export default (
  <node name="qqlExchange">
    <QQLExchangeLayer selectSlider="slider" progressSp="fill" selectLab="chosen" cell="propFrame" />
    <Panel title="兑换数量" size={panelSizes.small} onClose={press('close')} />
    <PropFrame at={[-70, 72]} />
    <Text text="×" fontSize={40} at={[20, 68]} />
    <Text name="chosen" text="0" fontSize={56} anchor={LEFT} at={[46, 68]} />
    <sprite spriteFrame="theme/track" {...TRACK}>
      <sprite name="fill" spriteFrame="theme/fill-go" size={TRACK.size} anchor={LEFT} at={[-FILL_WIDTH / 2, 0]} />
    </sprite>
    <slider
      name="slider"
      handleFrame="theme/knob"
      progress={0}
      {...TRACK}
      onSlide={call(QQLExchangeLayer, 'sliderEvent')}
    />
    <TextButton name="max" text="最大" tone="gold" size={[110, 50]} at={[160, -42]} onClick={press('max')} />
    <TextButton name="sure" text="确定" at={[0, -122]} onClick={press('sure')} />
  </node>
);
