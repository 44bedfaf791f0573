/*
 * Lays out the dialog for choosing how many to make. The count can be typed, stepped with the
 * minus and plus signs or dragged on the slider. These paths meet in Activity412MakeSubView, and
 * `sure` confirms through the same controller.
 */
import { Icon, SignButton, SliderBar, Text, TextButton, TextField } from '@game/assets/theme';
import {
  Activity412MakeSubView,
  CountButton,
} from '@game/client/handle/layerScript/Activity/412/Activity412MakeSubView';
import { call } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from '../parts/look';

/**
 * Sets the bar and its end labels together: they sit at -160 and 160, under the ends of the bar.
 */
const LENGTH = 320;

/**
 * Both signs call `clickBtnCb`, and the CountButton value gives the direction. The text field
 * reports through `onEnd`, apart from the slider's `onSlide`.
 */
export default (
  <node name="make_sub_view">
    <Activity412MakeSubView countSlider="slider" />
    <EventPanel look={look} title="制作数量" size={[640, 430]} onClose={call(Activity412MakeSubView, 'clickCloseCb')}>
      <Text name="totalCount" fontSize={46} at={[-150, 104]} />
      <TextField
        name="countEditBox"
        placeholder="输入数量"
        inputMode="numeric"
        maxLength={4}
        size={[220, 58]}
        at={[90, 104]}
        onEnd={call(Activity412MakeSubView, 'endChangeCb')}
      />
      <SignButton sign="minus" at={[-226, 16]} onClick={call(Activity412MakeSubView, 'clickBtnCb', CountButton.LESS)} />
      <SliderBar
        tone="gold"
        size={[LENGTH, 24]}
        at={[0, 16]}
        handle="handle"
        onSlide={call(Activity412MakeSubView, 'clickSliderCb')}
      >
        <node name="handle" size={[64, 64]}>
          <Icon name="slide_icon" side={64} />
        </node>
      </SliderBar>
      <SignButton sign="plus" at={[226, 16]} onClick={call(Activity412MakeSubView, 'clickBtnCb', CountButton.MORE)} />
      <Text name="minCount" fontSize={20} at={[-LENGTH / 2, -32]} />
      <Text name="maxCount" fontSize={20} at={[LENGTH / 2, -32]} />
      <TextButton name="sure" text="确定" at={[0, -104]} onClick={call(Activity412MakeSubView, 'clickSureMake')} />
    </EventPanel>
  </node>
);
