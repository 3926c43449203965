import Backbone from 'backbone';

/** The app-wide event bus. */
export const EventsManager: Backbone.Events = { ...Backbone.Events } as Backbone.Events;
