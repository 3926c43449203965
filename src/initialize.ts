import '@/styles/main.scss';
import { app } from '@/app';
import { addElementOperations } from '@/lib/loading';
import { startTemplates } from '@/templates/startTemplates';

// Start-up: everything that runs once, in order.
addElementOperations();
startTemplates();
app.init();
