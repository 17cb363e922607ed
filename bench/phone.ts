import {createContext, runInContext} from 'node:vm';

/** Stands for any native thing: it can be called, extended, and asked for more of its kind. */
const anything: object = new Proxy(class {}, {
  get: (target, name) => {
    if (name === Symbol.toPrimitive) return () => 0;
    return typeof name === 'symbol' || /^(then|prototype)$/.test(name) ? Reflect.get(target, name) : anything;
  },
  apply: () => anything,
});

/** Only the given parts are like a phone's. */
const withAnything = (parts: Record<string, unknown>) =>
  new Proxy(parts, {get: (_, name: string) => (name in parts ? parts[name] : anything)});

const emptyStorage = {
  multiGet: (keys: string[], answer: (error: null, pairs: unknown[]) => void) =>
    answer(
      null,
      keys.map((key) => [key, null]),
    ),
};
const initialWindowMetrics = {
  frame: {x: 0, y: 0, width: 400, height: 800},
  insets: {top: 0, right: 0, bottom: 0, left: 0},
};

/**
 * Starts an app's Android bundle where every native part is made up, and counts the files evaluated until a text box is
 * drawn, which is on the login screen. Phones do this work at every start.
 */
export function countFilesUntilLogin(bundle: string) {
  return new Promise<number>((resolve, reject) => {
    let count = 0;
    let hasTextBox = false;
    let isOver = false;
    const later = (work: () => void, delay = 0) => setTimeout(() => isOver || work(), delay);
    const world = createContext({
      performance,
      TextEncoder,
      queueMicrotask,
      clearTimeout,
      setTimeout: later,
      setInterval() {},
      requestAnimationFrame: later,
      RN$Bridgeless: true,
      RN$registerCallableModule() {},
      RN$handleException: reject,
      nativePerformanceNow: () => performance.now(),
      nativeLoggingHook() {},
      nativeModuleProxy: withAnything({
        NativeMicrotasksCxx: {queueMicrotask},
        PlatformLocalStorage: emptyStorage,
        RNCSafeAreaContext: {getConstants: () => ({initialWindowMetrics})},
      }),
      nativeFabricUIManager: withAnything({
        unstable_DefaultEventPriority: 1,
        unstable_getCurrentEventPriority: () => 1,
        createNode(_tag: number, name: string) {
          hasTextBox ||= name.endsWith('TextInput');
          return anything;
        },
        completeRoot() {
          isOver = hasTextBox;
          if (isOver) resolve(count);
        },
      }),
      expo: withAnything({
        modules: withAnything({ExpoFontLoader: withAnything({getLoadedFonts: () => ['AppIcons']})}),
      }),
      __workletsModuleProxy: withAnything({createShareable: () => withAnything({})}),
      __reanimatedModuleProxy: anything,
      countFile: () => count++,
    });
    runInContext('var global = globalThis', world);
    runInContext(bundle.replace('moduleObject.id = moduleId;', '$& countFile();'), world);
    runInContext(
      "RN$AppRegistry.runApplication('main', {rootTag: 1, initialProps: {}, fabric: true})",
      world,
    );
  });
}
