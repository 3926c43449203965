import Backbone from 'backbone';

export class Router extends Backbone.Router {}
