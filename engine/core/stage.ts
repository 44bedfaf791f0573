import { Container } from 'pixi.js';
import { clock } from './clock';
import { LONGEST_FRAME_SECONDS, phases } from './frame';
import { DESIGN } from './geometry';
import { Node } from './Node';

/** The running tree and the frame that moves it. A browser or a test calls `frame`; only a browser draws. */
class Stage {
  /** Holds the scene, and what outlives scenes. Its origin is the bottom-left corner. */
  readonly root = Node.root('stage');
  /** For the renderer: the design area with its top-left corner at (0, 0). */
  readonly world = new Container();
  /** Frames per second that the game asks for. */
  frameRate = 60;

  constructor() {
    this.root.setAnchor(0, 0);
    this.root.setSize(DESIGN.width, DESIGN.height);
    this.world.pivot.y = -DESIGN.height;
    this.world.addChild(this.root.container);
  }

  frame(seconds: number): void {
    const dt = Math.min(seconds, LONGEST_FRAME_SECONDS);
    clock.countFrame();
    phases.start.run();
    phases.update.run(dt);
    phases.timers.run(dt);
    phases.actions.run(dt);
    phases.animations.run(dt);
    phases.sweep.run();
    // What was added since gets its start and its layout before it is first drawn.
    phases.start.run();
    phases.layout.run();
    phases.sweep.run();
  }
}

export const stage = new Stage();
