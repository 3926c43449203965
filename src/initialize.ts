import '@/styles/main.scss';
import $ from 'jquery';

// Start-up: everything that runs once, in order.
$('.loading').hide();
