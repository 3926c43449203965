import '@/styles/main.scss';
import { app } from '@/app';
import { addElementOperations } from '@/lib/loading';

// Start-up: everything that runs once, in order.
addElementOperations();
app.init();
