// The browser script of the card service. Its functions have their types in `src/platform/payment.ts`.
(() => {
  const service = new URL('cards', document.currentScript.src);
  let key;

  window.cardPayments = {
    setKey(given) {
      key = given;
    },

    async makeToken(card) {
      const answer = await fetch(service, { method: 'POST', body: new URLSearchParams({ ...card, key }) });
      const said = await answer.json();
      if (!answer.ok) throw said;
      return said.id;
    },
  };
})();
