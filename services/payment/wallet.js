// The browser script of the wallet. Its functions have their types in `src/platform/payment.ts`.
(() => {
  const script = document.currentScript.src;

  async function post(path, body = {}) {
    const headers = { 'Content-Type': 'application/json' };
    const answer = await fetch(new URL(path, script), {
      method: 'POST',
      headers,
      body: JSON.stringify(body),
    });
    if (!answer.ok) throw new Error('The wallet refused.');
    return answer.json();
  }

  /**
   * Opens the wallet's window.
   * Resolves to true when the person agrees to pay, and to false when they cancel or close it.
   */
  function ask() {
    const popup = window.open(new URL('wallet', script), '_blank', 'width=480,height=640');
    return new Promise((resolve) => {
      const finish = (word) => {
        clearInterval(watch);
        removeEventListener('message', listen);
        popup?.close();
        resolve(word === 'approved');
      };
      const listen = ({ source, data }) => source === popup && finish(data);
      const watch = setInterval(() => (!popup || popup.closed) && finish(), 200);
      addEventListener('message', listen);
    });
  }

  window.walletPayments = {
    drawButtons(element, { createOrder, onApprove }) {
      const button = document.createElement('button');
      button.type = 'button';
      button.textContent = 'Pay with PayPal';
      button.style.cssText =
        'width: 100%; min-height: 3rem; color: #fff; font: 700 1rem system-ui; background: #1546a0; border-radius: 2rem;';
      button.onclick = async () => {
        const [isApproved, { id }] = await Promise.all([ask(), post('orders', createOrder())]);
        if (isApproved) onApprove({ orderID: id }, () => post(`orders/${id}/authorize`));
      };
      element.replaceChildren(button);
    },
  };
})();
