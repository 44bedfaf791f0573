/*
 * Lays out the window for choosing how many balls to make. The count can be changed by the minus
 * and plus buttons or by dragging the slider, and all of these report to Yxxlh_makeTy, which also
 * takes the final make click. The number texts are empty in the markup.
 */
import { buttonSizes, Icon, SignButton, SliderBar, Text, TextButton } from '@game/assets/theme';
import { CountButton, Yxxlh_makeTy } from '@game/client/handle/layerScript/Activity/342/pages/Yxxlh_makeTy';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';
import { MakeShow } from './parts/pieces';

/**
 * The end labels are placed from this too, at -160 and 160, so they stay under the ends of the bar
 * when it changes.
 */
const LENGTH = 320;

/**
 * The handle prop of the bar names its own child node, so the two strings must stay equal.
 */
export default (
  <node name="make_sub_view">
    <Yxxlh_makeTy countSlider="slider" />
    <EventPanel look={look} title="制作汤圆" size={[640, 420]} onClose={call(Yxxlh_makeTy, 'clickCloseCb')}>
      <Text name="totalCount" fontSize={52} color="#d2521b" at={[0, 108]} />
      <SignButton sign="minus" at={[-226, 20]} onClick={call(Yxxlh_makeTy, 'clickBtnCb', CountButton.LESS)} />
      <SliderBar
        tone="gold"
        size={[LENGTH, 24]}
        at={[0, 20]}
        handle="handle"
        onSlide={call(Yxxlh_makeTy, 'clickSliderCb')}
      >
        <node name="handle" size={[72, 72]}>
          <Icon name="slide_icon" side={72} />
        </node>
      </SliderBar>
      <SignButton sign="plus" at={[226, 20]} onClick={call(Yxxlh_makeTy, 'clickBtnCb', CountButton.MORE)} />
      <Text name="minCount" fontSize={20} at={[-LENGTH / 2, -30]} />
      <Text name="maxCount" fontSize={20} at={[LENGTH / 2, -30]} />
      <TextButton
        name="make"
        text="开始制作"
        size={buttonSizes.large}
        at={[0, -104]}
        onClick={call(Yxxlh_makeTy, 'clickMakeCb')}
      />
    </EventPanel>
    <MakeShow picture={`${look}/ball`} />
  </node>
);
