const instances = new WeakMap<object, Singleton>();

/** Each class derived from this has one instance of its own, made when it is first asked for. */
export class Singleton {
  static getInstance<T extends Singleton>(this: new () => T): T {
    if (!instances.has(this)) instances.set(this, new this());
    return instances.get(this) as T;
  }
}
