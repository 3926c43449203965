import Backbone from 'backbone';

/**
 * The event bus of the app: `eventBus.trigger('name')` and `view.listenTo(eventBus, 'name', …)`. `EventsManager` is
 * the same object, with the functions that the app runs when a page is ready.
 */
export const eventBus: Backbone.Events = Object.assign({} as Backbone.Events, Backbone.Events);
