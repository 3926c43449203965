import { loadSettings } from '../../tools/settings.ts';

// The host page's settings block, which the configuration reads when it loads.
const block = document.createElement('script');
block.id = 'settings';
block.type = 'application/json';
block.textContent = JSON.stringify(loadSettings('local', 'https://brindlo.test'));
document.head.append(block);
globalThis.assets_url = '';
