/** Completes app.json with what a command chooses. */
module.exports = ({config}) => ({
  ...config,
  // "." lets the browser build work at any address. Phones need none.
  experiments: {baseUrl: process.env.WEB_BASE_URL},
  // There is no Expo Router: src/app is a room like the others.
  extra: {router: {root: 'none'}},
});
