// The base classes of Expo's modules.
(_phone, kit) => {
  class EventEmitter {
    addListener(name, listener) {
      this.listeners ??= {};
      // Makes a new array instead of pushing. An `emit` that is under way keeps walking the old
      // one, so a listener that is added or removed meanwhile counts from the next event on.
      this.listeners[name] = [...(this.listeners[name] ?? []), listener];
      return {
        remove: () => {
          this.listeners[name] = this.listeners[name].filter((one) => one !== listener);
        },
      };
    }
    emit(name, ...input) {
      for (const listener of this.listeners?.[name] ?? []) listener(...input);
    }
    removeListener() {}
    removeAllListeners() {}
    listenerCount(name) {
      // Zero also before the first `addListener`, which is what creates `listeners`.
      return this.listeners?.[name]?.length ?? 0;
    }
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter {
    release() {}
  }
  class SharedRef extends SharedObject {}

  Object.assign(kit, { EventEmitter, NativeModule, SharedObject, SharedRef });
};
