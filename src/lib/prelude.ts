import { Router } from 'backbone';
import _ from 'underscore';
import { Collection, Model, View } from '@/lib/framework';
import { format } from '@/lib/utilities';

// biome-ignore-start lint/suspicious/noExplicitAny: these helpers work on members that only their callers know
type Members = Record<string, any>;
type Operation = (...args: any[]) => any;
// biome-ignore-end lint/suspicious/noExplicitAny: as above

/** Copies members to where the target has none, or an empty one. */
function lend(target: Members, members: Members): void {
  for (const [name, member] of Object.entries(members)) target[name] ||= member;
}

/** The root of plain services: making one runs its `init`. */
export class Class {
  constructor(...args: unknown[]) {
    this.init(...args);
  }

  init(..._args: unknown[]): void {}

  /** Gives the class itself the members it lacks, then runs the record's `included`. */
  static include(members: Members): void {
    lend(this, members);
    members['included']?.(this);
  }

  /** Gives all instances the members they lack, then runs the record's `mixed`. */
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

/** Events of plain objects, to mix into a class; "*" hears every event, its name first. */
export const Observable = {
  mixed(target: typeof Class): void {
    const { init } = target.prototype;
    target.prototype.init = function (this: Class & Observed, ...args: unknown[]) {
      this.subscribers = new Map();
      init.apply(this, args);
    };
  },

  /** Subscribes one callback, or a record of callbacks with their context. */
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

  /** Ends the subscriptions that match all that is given; without anything given, all. */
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

/** Hears what its elements report, so that they need not know each other. */
export class Mediator extends Class {
  declare on: typeof Observable.on;
  declare off: typeof Observable.off;
  declare trigger: typeof Observable.trigger;
  declare subscribers: Observed['subscribers'];

  /** `describe` may subscribe all handlers in one place. */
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

/** What lets an object report to a mediator. */
export const Mediable = {
  setMediator(this: Members, mediator: Mediator): void {
    this['mediator'] = mediator;
  },

  notify(this: Members, event: string, ...args: unknown[]): void {
    this['mediator'].trigger(event, ...args);
  },
};

/** A small template: its expressions reach the data as `this`. */
export function Template(text: string): (data: object) => string {
  const clean = text.replace(/\s+/g, ' ').replaceAll('##', '');
  const render = _.template(clean, { interpolate: /<%=([\s\S]+?);?\s*%>/g, variable: 'data' });
  return (data) => render.call(data, data);
}

/** The same from an element of the page. */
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

/** A whole number from `a` up to `b`, or from 0 up to `a`; the upper end never comes. */
export const rand = (a: number, b?: number): number =>
  b ? a + Math.floor(Math.random() * (b - a)) : Math.floor(Math.random() * a);

/** Not for secrets. */
export const randString = (length = 10): string => rand(36 ** length).toString(36);

export function keys(record: object, inherited = false): string[] {
  if (record !== Object(record)) throw new TypeError('Invalid object');
  return inherited ? _.allKeys(record) : Object.keys(record);
}

/** Runs a function with the record at a dotted path of `R`, made where it is missing. */
export function namespace<T>(path: string, sandbox: (record: Members) => T): T {
  let record: Members = R;
  for (const name of path.split('.')) {
    record[name] ??= {};
    record = record[name];
  }
  return sandbox(record);
}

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
