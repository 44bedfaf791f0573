import { host, log } from '@game/engine';
import { BasePlatform } from './BasePlatform/BasePlatform';
import { choosePlatform, PLATFORM_CLASSES } from './choosePlatform';
import type { Platform } from './Platform';

/** Names that `await`, JSON and inspectors probe for. Answering them would pass the object off as something else. */
const PROBED_NAMES = new Set(['then', 'toJSON']);
const HOOKS_OF_NO_CLASS = ['BeforeOnLoad', 'AfterOnLoad', 'setDollarIcon'];

/** Hands out the one object that adapts money texts, layout and switches to the host. */
export class PlatformAPI {
  private static _instance: Platform | undefined;

  static get instance(): Platform {
    return (this._instance ??= createPlatform());
  }

  /** Lets one process play another host: the next read of `instance` chooses again. */
  static reset(): void {
    this._instance = undefined;
  }
}

function createPlatform(): Platform {
  const platform = typeof Proxy === 'function' ? forgiving(new (choosePlatform(host))()) : padded(new BasePlatform());
  log.info(`当前平台: ${platform.platformName}`);
  return platform;
}

/** Answers every operation that the class lacks with one that only logs. */
function forgiving(platform: BasePlatform): Platform {
  return new Proxy(platform as Platform, {
    get(target, name) {
      const value: unknown = Reflect.get(target, name);
      // Bound to the bare object, so that a method may read a field of its own that holds 0 without a complaint.
      if (typeof value === 'function' && name !== 'constructor') return value.bind(target);
      if (value || typeof name === 'symbol' || PROBED_NAMES.has(name)) return value;
      if (value === undefined)
        return (...args: unknown[]) => log.info('empty functions:', name, 'args:', args.map(forLog));
      log.error('平台方法不应该拥有一个布尔值为假的属性!', name);
      return value;
    },
  });
}

/** For runtimes without proxies: adds every operation that some class has as one that does nothing. */
function padded(platform: BasePlatform): Platform {
  const names = [...HOOKS_OF_NO_CLASS, ...PLATFORM_CLASSES.flatMap(({ prototype }) => operationNames(prototype))];
  const missing = names.filter(name => !(name in platform));
  return Object.assign(platform, Object.fromEntries(missing.map(name => [name, () => {}]))) as unknown as Platform;
}

function operationNames(prototype: object | null): string[] {
  return prototype
    ? [...Object.getOwnPropertyNames(prototype), ...operationNames(Object.getPrototypeOf(prototype))]
    : [];
}

/** A view leads to all that the player has typed into it, so the log gets only its class. */
function forLog(argument: unknown): unknown {
  return argument instanceof Object ? argument.constructor.name : argument;
}
