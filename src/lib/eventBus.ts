import Backbone from 'backbone';

/** The app-wide event bus, without what the app itself does at an event: `EventsManager` is this object with that. */
export const eventBus: Backbone.Events = Object.assign({} as Backbone.Events, Backbone.Events);
