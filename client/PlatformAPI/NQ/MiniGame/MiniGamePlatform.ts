import type { Component } from '@game/engine';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { FixRightTopUIOnStart } from '../../FixRightTopUIOnStart';
import { cFind } from '../../PlatformUtils';
import { H5Platform } from '../H5/H5Platform';

/** A host that draws its own buttons in the top right corner and brings its own customer service. */
export abstract class MiniGamePlatform extends H5Platform {
  fixUIOnStart(name: string, component: Component): void {
    FixRightTopUIOnStart(name, component);
    if (name === ConstantVals.LONGINSCENENAME) cFind('contentmask/topLayer/kefu', component.node).destroy();
  }
}
