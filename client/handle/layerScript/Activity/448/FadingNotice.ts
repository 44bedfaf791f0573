/*
 * Fades a text, a picture and a background in and out together, then closes the popup they belong
 * to.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { act, bind, Sprite } from '@game/engine';

const FADE = 0.5;
const _closeTime = 2.5;
/**
 * Three seconds in all: 0.5 in, 2 of rest and 0.5 out.
 */
const COME_AND_GO = act.sequence(act.fadeIn(FADE), act.delay(_closeTime - FADE), act.fadeOut(FADE));

/** Shows a text and a picture for three seconds. */
export abstract class FadingNotice extends WebsocketComponent {
  p_zi = bind(Sprite);
  p_tu = bind(Sprite);
  p_bg = bind(Sprite);

  override onLoad(): void {
    // All start unseen; the picture waits 0.2 seconds and would otherwise show before its fade.
    for (const { node } of [this.p_zi, this.p_tu, this.p_bg]) node.opacity = 0;
    this.p_zi.node.run(COME_AND_GO);
    this.p_tu.node.run(act.sequence(act.delay(0.2), COME_AND_GO));
    // The background's run alone decides when the view closes.
    this.p_bg.node.run(
      act.sequence(
        COME_AND_GO,
        act.call(() => PopDataLayer.of(this).close()),
      ),
    );
  }
}
