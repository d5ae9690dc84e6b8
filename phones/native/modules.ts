import { answers, expoAnswers, expoObjects, type Own } from './answers';

/** The functions that a native module has, and when each answers. */
type Functions = Record<string, 'now' | 'later'>;
type ExpoModule = {
  functions: Functions;
  classes: Record<string, Functions>;
  props: string[];
  events: string[];
};
declare const NATIVE_MODULES: Record<string, Functions>;
declare const EXPO_MODULES: Record<string, ExpoModule>;

/** Gives an object the functions that are installed, and no others. One without an answer of its own does nothing. */
function equip<Target extends object>(target: Target, functions: Functions, own: Own = {}) {
  for (const [name, when] of Object.entries(functions)) {
    Object.assign(target, { [name]: when === 'now' ? () => undefined : async () => undefined });
  }
  for (const [name, property] of Object.entries(Object.getOwnPropertyDescriptors(own))) {
    if (typeof property.value === 'function' && !(name in target)) {
      throw new Error(`phones/native/answers.ts answers ${name}, which no phone has any more.`);
    }
    Object.defineProperty(target, name, property);
  }
  return target;
}

/** Makes each module when it is first asked for. */
function modulesBy(make: (name: string) => object | undefined) {
  const made = new Map<string, object | undefined>();
  return new Proxy({} as Record<string, Own>, {
    get(_, name: string) {
      if (!made.has(name)) made.set(name, make(name));
      return made.get(name);
    },
  });
}

export const nativeModules = modulesBy((name) => {
  const functions = NATIVE_MODULES[name];
  const constants = functions?.getConstants && { getConstants: () => ({}) };
  return functions && equip({}, functions, { ...constants, ...answers[name] });
});

export const expoModules = modulesBy((name) => {
  const installed = EXPO_MODULES[name];
  if (!installed) return;
  const { NativeModule, SharedObject } = globalThis.expo;
  const module = equip(new NativeModule(), installed.functions, expoAnswers[name]);
  for (const [type, functions] of Object.entries(installed.classes)) {
    const own = expoObjects[name]?.[type];
    const Class = class extends SharedObject {
      constructor(...given: unknown[]) {
        super();
        own?.made?.apply(this, given);
      }
    };
    equip(Class.prototype, { ...functions, made: 'now' }, own);
    Object.assign(module, { [type]: Class });
  }
  return Object.assign(module, { __expo_module_name__: name });
});

/** The props and events of the view that an Expo module has. */
export function expoView(name: string) {
  const { props, events } = EXPO_MODULES[name] as ExpoModule;
  return {
    validAttributes: Object.fromEntries([...props, ...events].map((prop) => [prop, true])),
    directEventTypes: Object.fromEntries(
      events.map((event) => [event.replace(/^on/, 'top'), { registrationName: event }]),
    ),
  };
}
