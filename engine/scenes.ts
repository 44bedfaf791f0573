import type { Progress } from './assets/Asset';
import { assets } from './assets/assets';
import { Emitter } from './core/Emitter';
import { phases } from './core/frame';
import { DESIGN } from './core/geometry';
import { guard } from './core/log';
import { Node } from './core/Node';
import { stage } from './core/stage';
import { Prefab } from './prefab/Prefab';

const pathOf = (name: string) => `scenes/${name}`;

/** One scene runs at a time. A scene is the prefab "scenes/<name>"; its root has its origin at the bottom left. */
class Scenes extends Emitter<{ beforeLaunch: [scene: Node]; launched: [scene: Node]; failed: [name: string] }> {
  /** The root of the running scene. */
  current: Node | null = null;
  private loading = false;

  /** The scene's child whose origin is the centre; missing while a scene is being left. */
  get canvas(): Node | null {
    return this.current?.child('Canvas') ?? null;
  }

  exists(name: string): boolean {
    return assets.exists(pathOf(name), Prefab);
  }

  /** Null unless it is loaded. */
  prefabOf(name: string): Prefab | null {
    return assets.get(pathOf(name), Prefab);
  }

  /** Null if the scene can't be loaded. */
  preload(name: string, progress?: Progress): Promise<Prefab | null> {
    return assets.load(pathOf(name), Prefab, progress);
  }

  /**
   * Answers whether the load was accepted: not for an unknown scene, nor while another is on its way. Then: the old
   * scene is destroyed → every `onLoad` → `onLaunched` → every `start`.
   */
  load(name: string, onLaunched?: (scene: Node) => unknown): boolean {
    if (this.loading || !this.exists(name)) return false;
    this.loading = true;
    guard(`scene "${name}"`, async () => {
      const prefab = await this.preload(name);
      this.loading = false;
      if (prefab) this.launch(prefab.instantiate(), name, onLaunched);
      else this.emit('failed', name);
    });
    return true;
  }

  /** Runs a tree as the scene. A tree without a "Canvas" gets one. */
  launch(scene: Node, name = scene.name, onLaunched?: (scene: Node) => unknown): void {
    scene.name = name;
    scene.setAnchor(0, 0);
    scene.setSize(DESIGN.width, DESIGN.height);
    const canvas = scene.child('Canvas') ?? scene.addChild(new Node('Canvas'));
    canvas.setPosition(DESIGN.width / 2, DESIGN.height / 2);
    canvas.setSize(DESIGN.width, DESIGN.height);

    this.current?.destroy();
    phases.sweep.run();
    this.current = scene;
    this.emit('beforeLaunch', scene);
    stage.root.addChild(scene);
    if (onLaunched) guard(scene, onLaunched, undefined, [scene]);
    this.emit('launched', scene);
  }
}

export const scenes = new Scenes();
