/*
 * Asks a question with two answers. The title and both buttons hold an empty sprite named
 * lettering for a caller's picture, and since the three share that name, TipsLayerTwo gets them by
 * path.
 */
import { Rich, TextButton, TitlePlate } from '@game/assets/theme';
import { TipsLayerTwo } from '@game/client/util/tips/TipsLayerTwo';
import { call } from '@game/engine';
import { BUTTON_Y, DialogPanel, dialogText } from './parts/dialog';

/**
 * Shared by the cancel button and the panel's close, so closing the question counts as a no.
 */
const cancel = call(TipsLayerTwo, 'cannelEvent');

/** Empty until a caller brings a picture for the text beside it. */
const Lettering = () => <sprite name="lettering" at={[0, 4]} />;

/**
 * The text is a Rich from the start, so there is no pair of texts to switch between.
 */
export default (
  <node name="tipsTwo">
    <TipsLayerTwo
      okbtn="ok"
      cannelbtn="cancel"
      closebtn="close"
      okTextSp="ok/lettering"
      cannleSpText="cancel/lettering"
      tipsSp="titlePlate/lettering"
    />
    <DialogPanel texts={['text']} onClose={cancel}>
      <TitlePlate text="温馨提示" width={324} at={[0, 194]}>
        <Lettering />
      </TitlePlate>
    </DialogPanel>
    <Rich name="text" {...dialogText} />
    <TextButton name="cancel" tone="blue" text="取消" at={[-120, BUTTON_Y]} onClick={cancel}>
      <Lettering />
    </TextButton>
    <TextButton name="ok" text="确定" at={[120, BUTTON_Y]} onClick={call(TipsLayerTwo, 'okEvent')}>
      <Lettering />
    </TextButton>
  </node>
);
