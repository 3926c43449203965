// Stands in for the browser scripts of Facebook, Apple and Google, with only the functions that the app uses.
(() => {
  /**
   * Opens a provider's window.
   * Resolves to the person who was chosen there, or to undefined when the window is canceled or closed.
   */
  function ask(provider) {
    const address = new URL(`ask?provider=${provider}`, script);
    const popup = window.open(address, '_blank', 'width=480,height=640');
    return new Promise((resolve) => {
      const finish = (person) => {
        clearInterval(watch);
        removeEventListener('message', listen);
        popup?.close();
        resolve(person);
      };
      const listen = ({ source, data }) => source === popup && finish(data);
      const watch = setInterval(() => (!popup || popup.closed) && finish(), 200);
      addEventListener('message', listen);
    });
  }

  const script = document.currentScript.src;

  window.FB = {
    init() {},
    async login(done) {
      const person = await ask('Facebook');
      done({ authResponse: person && { accessToken: person.token } });
    },
  };

  window.AppleID = {
    auth: {
      init(settings) {
        this.state = settings.state;
      },
      async signIn() {
        const person = await ask('Apple');
        if (!person) throw { error: 'popup_closed_by_user' };
        const detail = {
          authorization: { state: this.state, code: person.token, id_token: person.token },
          user: { email: person.email, name: { firstName: person.firstName, lastName: person.lastName } },
        };
        document.dispatchEvent(new CustomEvent('AppleIDSignInOnSuccess', { detail }));
        return detail;
      },
    },
  };

  const google = {
    async signIn() {
      const person = await ask('Google');
      if (!person) throw { error: 'popup_closed_by_user' };
      return { getAuthResponse: () => ({ id_token: person.token }) };
    },
  };

  window.gapi = {
    load: (_part, done) => setTimeout(done),
    auth2: { init: async () => google },
  };
})();
