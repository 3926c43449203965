import { Router } from 'backbone';
import _ from 'underscore';
import { Collection, Model, View } from '@/lib/framework';
import { format } from '@/lib/utilities';

// biome-ignore-start lint/suspicious/noExplicitAny: these helpers accept objects with any members
type Members = Record<string, any>;
type Operation = (...args: any[]) => any;
// biome-ignore-end lint/suspicious/noExplicitAny: as above

/** Copies the members that the target doesn't have yet. An empty member counts as missing. */
function lend(target: Members, members: Members): void {
  for (const [name, member] of Object.entries(members)) target[name] ||= member;
}

/** The root of the class helpers in `R`. The constructor runs `init`. */
export class Class {
  constructor(...args: unknown[]) {
    this.init(...args);
  }

  init(..._args: unknown[]): void {}

  /** Adds static members to the class, unless it has them already. Then runs `members.included`. */
  static include(members: Members): void {
    lend(this, members);
    members['included']?.(this);
  }

  /** Adds members to all instances of the class, unless they have them already. Then runs `members.mixed`. */
  static mixin(members: Members): void {
    lend(this.prototype, members);
    members['mixed']?.(this);
  }
}

interface Subscription {
  callback: Operation;
  context: object | undefined;
}

interface Observed {
  subscribers: Map<string, Subscription[]>;
}

/**
 * Adds events to a class: `Feeder.mixin(Observable)`. Callbacks for the event "*" run at every event, and get its
 * name as their first argument.
 */
export const Observable = {
  mixed(target: typeof Class): void {
    const { init } = target.prototype;
    target.prototype.init = function (this: Class & Observed, ...args: unknown[]) {
      this.subscribers = new Map();
      init.apply(this, args);
    };
  },

  /** Subscribes one callback, or several: `on({ fed: callback, walked: callback }, context)`. */
  on(
    this: Observed,
    event: string | Record<string, Operation>,
    callback?: Operation | object,
    context?: object,
  ): void {
    const entries = typeof event === 'string' ? [[event, callback] as const] : Object.entries(event);
    const owner = typeof event === 'string' ? context : callback;
    for (const [name, operation] of entries) {
      const subscription = { callback: operation as Operation, context: owner };
      this.subscribers.set(name, [...(this.subscribers.get(name) ?? []), subscription]);
    }
  },

  /** Removes the subscriptions that match all given arguments. Without arguments, removes all subscriptions. */
  off(this: Observed, event?: string, callback?: Operation, context?: object): void {
    for (const name of event ? [event] : [...this.subscribers.keys()]) {
      const kept = this.subscribers
        .get(name)
        ?.filter((one) => (callback && callback !== one.callback) || (context && context !== one.context));
      this.subscribers.set(name, kept ?? []);
    }
  },

  trigger(this: Observed, event: string, ...args: unknown[]): void {
    const run = (name: string, values: unknown[]): void => {
      for (const { callback, context } of this.subscribers.get(name) ?? [])
        callback.apply(context ?? {}, values);
    };
    run(event, args);
    run('*', [event, ...args]);
  },
};

/** Receives the events of several objects, so that these objects don't have to refer to each other. */
export class Mediator extends Class {
  declare on: typeof Observable.on;
  declare off: typeof Observable.off;
  declare trigger: typeof Observable.trigger;
  declare subscribers: Observed['subscribers'];

  /** `describe` gets the new mediator, and can subscribe all callbacks there. */
  constructor(describe?: (mediator: Mediator) => void) {
    super(describe);
  }

  override init(describe?: (mediator: Mediator) => void): void {
    describe?.call({}, this);
  }

  add(...elements: { setMediator?(mediator: Mediator): void }[]): void {
    for (const element of elements) element.setMediator?.(this);
  }

  static {
    Mediator.mixin(Observable);
  }
}

/** The methods with which an object sends events to its mediator: `const bowl = { ...Mediable }`. */
export const Mediable = {
  setMediator(this: Members, mediator: Mediator): void {
    this['mediator'] = mediator;
  },

  notify(this: Members, event: string, ...args: unknown[]): void {
    this['mediator'].trigger(event, ...args);
  },
};

/** Compiles a template, in which the data is `this`: `Template('Hi <%= this.name %>')({ name: 'Rex' })`. */
export function Template(text: string): (data: object) => string {
  const clean = text.replace(/\s+/g, ' ').replaceAll('##', '');
  const render = _.template(clean, { interpolate: /<%=([\s\S]+?);?\s*%>/g, variable: 'data' });
  return (data) => render.call(data, data);
}

/** Compiles the template that an element of the document contains. */
Template.byId = (id: string) => {
  const element = document.getElementById(id);
  return element ? Template(element.innerHTML) : undefined;
};

export const bind = (context: object, operation: Operation): Operation => operation.bind(context);
export const augment = <T extends object>(target: T, ...sources: object[]): T =>
  Object.assign(target, ...sources);
export const merge = (...sources: object[]): Members => augment({}, ...sources);
export const clone = <T extends object>(record: T): T => Object.create(record);

export const pick = (record: Members, ...names: string[]): Members =>
  Object.fromEntries(Object.entries(record).filter(([name]) => names.includes(name)));

/** Returns a random whole number from `a` to `b`, or from 0 to `a`. The upper limit itself is never returned. */
export const rand = (a: number, b?: number): number =>
  b ? a + Math.floor(Math.random() * (b - a)) : Math.floor(Math.random() * a);

/** Returns random letters and digits. Don't use them for secrets, because they can be guessed. */
export const randString = (length = 10): string => rand(36 ** length).toString(36);

export function keys(record: object, inherited = false): string[] {
  if (record !== Object(record)) throw new TypeError('Invalid object');
  return inherited ? _.allKeys(record) : Object.keys(record);
}

/**
 * Runs a function with the object at a path in `R`, such as "clinic.rooms". Creates the missing objects of the path.
 */
export function namespace<T>(path: string, sandbox: (record: Members) => T): T {
  let record: Members = R;
  for (const name of path.split('.')) {
    record[name] ??= {};
    record = record[name];
  }
  return sandbox(record);
}

/**
 * All helpers of this file under one name. The pages and managers of the app use the classes in `framework.ts` instead.
 */
export const R: Members = {
  Class,
  Model,
  Collection,
  View,
  Router,
  Observable,
  Mediable,
  Mediator,
  Template,
  namespace,
  format,
  bind,
  augment,
  merge,
  clone,
  pick,
  rand,
  randString,
  keys,
};
