import type { PageModule } from '@/lib/PageView';
import { CartModel } from '@/shared/models/CartModel';
import { ShippingAddressView } from './ShippingAddressView';

export default {
  onCreate() {
    if (!CartModel.getSingleton().isEmpty()) return new ShippingAddressView().renderPage();
    app.navigate('/shop/cart/', { replace: true });
    return undefined;
  },
} satisfies PageModule;
