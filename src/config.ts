/** The settings, which the build or the local server has written into the HTML file. All values are strings. */
const settings: Record<string, string> = JSON.parse(document.getElementById('settings')?.textContent || '{}');
/**
 * Reads a setting as a string. The fallback applies only to a name that the settings lack, and
 * keeps the word 'undefined' out of the addresses that are built from the result.
 */
const text = (name: string): string => settings[name] ?? '';
/**
 * Parses the text, because `Boolean('false')` would be true. The setting must be valid JSON: on
 * other text, `JSON.parse` throws while this module loads, and then no module that imports it can
 * start. Nothing checks that the result is a boolean, so the settings should contain just `true`
 * or `false` here.
 */
const toggle = (name: string): boolean => JSON.parse(text(name));

/**
 * Must not end with a slash, because the paths below begin with one.
 */
const base = text('BASE');
const clientId = text('OAUTH_CLIENT_ID');
/**
 * Builds the address of a sign-in page. `path` comes directly before the query, so '/user' leads
 * to `/oauth/v2/auth/user?client_id=…`. With `response_type=token`, OAuth returns the token in the
 * fragment of the address to which it redirects, here `base`.
 */
const authorise = (path: string) =>
  `${base}/oauth/v2/auth${path}?client_id=${clientId}&response_type=token&redirect_uri=${base}`;

/**
 * The addresses are put together once, when the module loads. `%1` and `%2` are gaps that the
 * caller must fill: in `users.thread`, 'users' and 7 give `/api/users/me/threads/7.json`.
 * `register` has the two account kinds as its keys, so a kind can select its address directly.
 * `ownerLoginData` is only the fixed part of an OAuth password request, which also needs the
 * person's name and password.
 */
const urls = {
  base,
  chatServer: text('CHAT_SERVER'),
  nodeServer: text('NODE_SERVER'),
  preventiveCareBase: text('PREVENTIVE_CARE_BASE'),
  ecommerceBase: text('ECOMMERCE_BASE'),
  internalBase: text('INTERNAL_BASE'),
  kibblewiseBase: text('KIBBLEWISE_BASE'),
  citrusAdsBase: text('CITRUS_ADS_BASE'),
  citrusHollenbySharedSession: text('CITRUS_SHARED_SESSION'),
  messaging: text('MESSAGING_URL'),
  logs: text('LOG_URL'),
  analytics: text('ANALYTICS_URL'),
  redirect_uri: base,
  login: authorise(''),
  ownerLogin: `${base}/oauth/v2/token`,
  ownerLoginData: {
    grant_type: 'password',
    client_id: clientId,
    client_secret: text('OAUTH_CLIENT_SECRET'),
  },
  register: { users: authorise('/user'), stylers: authorise('/styler') },
  search: { list: `${base}/api/search.json` },
  users: {
    favoritedstylers: `${base}/api/users/me/favoritedstylers.json`,
    profile: `${base}/api/users/me/profile.json`,
    thread: `${base}/api/%1/me/threads/%2.json`,
  },
  stylers: {
    profile: `${base}/api/stylers/me/profile.json`,
    stats: `${base}/api/stylers/me/stats.json`,
  },
  pets: {
    list: `${base}/api/pets.json`,
    profile: `${base}/api/pets/%1.json`,
    gallery: `${base}/api/pets/%1/gallery/photos.json`,
    galleryaddphoto: `${base}/api/pets/%1/gallery/photos.json`,
  },
  forum: {
    questions: `${base}/api/forum/questions.json`,
    question: `${base}/api/forum/questions/%1.json`,
    priorityquestion: `${base}/api/forum/questions/%1/priority/%2.json`,
  },
  covenda: { requestquote: `${base}/api/covenda/requestquote/question/%1.json` },
  NEW_WELLNESS_PLAN_URL: text('NEW_WELLNESS_PLAN_URL'),
};

/**
 * Values from `text` are strings, even prices, sizes and numbers of days. Convert them before
 * calculating or comparing, because '10' < '9' is true for strings.
 * `MOBILE_LAYOUT_PIXELS_MAX_SIZE` is a real number. `USER_KIND` and `STYLER_KIND` must stay equal
 * to the two values of `AccountKind`. The paths of the avatar images are relative, so the browser
 * resolves them against the base address of the document.
 */
const constants = {
  ENV: text('ENV'),
  APP: text('APP'),
  APP_NAME: text('APP_NAME'),
  APP_URL: text('APP_URL'),
  PAYPAL_ENV: text('PAYPAL_ENV'),
  PAYPAL_ENV_NATIVE_APP: text('PAYPAL_ENV_NATIVE_APP'),
  PAYPAL_CLIENT_ID_PRODUCTION: text('PAYPAL_CLIENT_ID_PRODUCTION'),
  PAYPAL_CLIENT_ID_SANDBOX: text('PAYPAL_CLIENT_ID_SANDBOX'),
  CLIENT_VERSION: text('CLIENT_VERSION'),
  APP_VERSION: text('APP_VERSION'),
  DESCRIPTION: text('DESCRIPTION'),
  FULLDESCRIPTION: text('FULLDESCRIPTION'),
  USER_KIND: 'users',
  STYLER_KIND: 'stylers',
  STRIPE_KEY: text('STRIPE_KEY'),
  CARD_PAYMENT_SCRIPT: text('CARD_PAYMENT_SCRIPT'),
  WALLET_SCRIPT: text('WALLET_SCRIPT'),
  FACEBOOK_APP_ID: text('FACEBOOK_APP_ID'),
  FACEBOOK_URL: text('FACEBOOK_URL'),
  TWITTER_URL: text('TWITTER_URL'),
  TWITTER_NAME: text('TWITTER_NAME'),
  INSTAGRAM_URL: text('INSTAGRAM_URL'),
  YOUTUBE_URL: text('YOUTUBE_URL'),
  PINTEREST_URL: text('PINTEREST_URL'),
  GOOGLE_TRACKING_ID: text('GOOGLE_TRACKING_ID'),
  GOOGLE_COOKIE_DOMAIN: text('GOOGLE_COOKIE_DOMAIN'),
  GOOGLE_CONVERSION_ID: text('GOOGLE_CONVERSION_ID'),
  GOOGLE_CONVERSION_LABEL: text('GOOGLE_CONVERSION_LABEL'),
  GOOGLE_SIGNIN_CLIENT_ID: text('GOOGLE_SIGNIN_CLIENT_ID'),
  APPLE_CLIENT_ID: text('APPLE_CLIENT_ID'),
  APPLE_BUNDLE_ID: text('APPLE_BUNDLE_ID'),
  APPLE_SIGNIN_SCRIPT: text('APPLE_SIGNIN_SCRIPT'),
  GOOGLE_SIGNIN_SCRIPT: text('GOOGLE_SIGNIN_SCRIPT'),
  FACEBOOK_SCRIPT: text('FACEBOOK_SCRIPT'),
  ANDROID_GCM_SENDER_ID: text('ANDROID_GCM_SENDER_ID'),
  MORDOR: text('MORDOR'),
  APPLE_STORE_URL: text('APPLE_STORE_URL'),
  ANDROID_MARKET_URL: text('ANDROID_MARKET_URL'),
  APPLE_REVIEW_URL: text('APPLE_REVIEW_URL'),
  ANDROID_REVIEW_URL: text('ANDROID_REVIEW_URL'),
  INFO_EMAIL: text('INFO_EMAIL'),
  SUPPORT_EMAIL: text('SUPPORT_EMAIL'),
  ADVERTISING_EMAIL: text('ADVERTISING_EMAIL'),
  PRIVACY_EMAIL: text('PRIVACY_EMAIL'),
  /** The live chat on the contact page. Without a value for `LIVE_CHAT_SITE`, the page has no live chat. */
  LIVE_CHAT_SCRIPT: text('LIVE_CHAT_SCRIPT'),
  LIVE_CHAT_SITE: text('LIVE_CHAT_SITE'),
  /** The tool for privacy choices. It opens from the entry "Do Not Sell My Information" in the footer. */
  CONSENT_SCRIPT: text('CONSENT_SCRIPT'),
  DEFAULT_AVATAR_IMAGE: 'images/thumb.png',
  ALT_DEFAULT_AVATAR_IMAGE: 'images/thumb-alt.png',
  ASSETS_URL: text('ASSETS_URL'),
  LOGGLY_TAG: text('LOGGLY_TAG'),
  LOGGLY_TOKEN: text('LOGGLY_TOKEN'),
  COVENDA_CONSULTATION_PRICE: text('COVENDA_CONSULTATION_PRICE'),
  WELLNESS_CONSULTATION_PRICE: text('WELLNESS_CONSULTATION_PRICE'),
  HOLLENBY_INSURANCE_CONSULTATION_PRICE: text('HOLLENBY_INSURANCE_CONSULTATION_PRICE'),
  MEMBERSHIP_CONSULTATION_PRICE: text('MEMBERSHIP_CONSULTATION_PRICE'),
  PHONE_CALL_CONSULTATION: text('PHONE_CALL_CONSULTATION'),
  OAUTH_EXPIRATION: text('OAUTH_EXPIRATION'),
  MAX_DAYS_SHIPPING_SOON: text('MAX_DAYS_SHIPPING_SOON'),
  MOBILE_LAYOUT_PIXELS_MAX_SIZE: 992,
  MAX_FILE_UPLOAD_SIZE: text('MAX_FILE_UPLOAD_SIZE'),
  PUBNUB_PUBLISH_KEY: text('PUBNUB_PUBLISH_KEY'),
  PUBNUB_SUBSCRIBE_KEY: text('PUBNUB_SUBSCRIBE_KEY'),
  HOLLENBY_INSURANCE_HOME_PAGE: text('HOLLENBY_INSURANCE_HOME_PAGE'),
  HOLLENBY_VET_SERVICES_PAGE: text('HOLLENBY_VET_SERVICES_PAGE'),
  AMP_URL: text('AMP_URL'),
  MAP_SEARCH_URL: text('MAP_SEARCH_URL'),
  /** The address of the pictures that make up the maps, with {z}, {x} and {y} for the zoom and the position. */
  MAP_TILES_URL: text('MAP_TILES_URL'),
  /** The name of the maps' source, which every map shows. */
  MAP_CREDIT: text('MAP_CREDIT'),
  /** The service that finds the coordinates of addresses. */
  MAP_PLACES_URL: text('MAP_PLACES_URL'),
  /** The ids of the veterinary practices 1 and 2 in the map service. */
  PRACTICE_1_PLACE: text('PRACTICE_1_PLACE'),
  PRACTICE_2_PLACE: text('PRACTICE_2_PLACE'),
  WELLNESS_HELP_EMAIL: text('WELLNESS_HELP_EMAIL'),
  WELLNESS_HELP_PHONE: text('WELLNESS_HELP_PHONE'),
  WELLNESS_BENEFITS_SITE: text('WELLNESS_BENEFITS_SITE'),
  HOUSE_CALL_PHONE: text('HOUSE_CALL_PHONE'),
  HOUSE_CALL_PHONE_DISPLAY: text('HOUSE_CALL_PHONE_DISPLAY'),
  HOUSE_CALL_EMAIL: text('HOUSE_CALL_EMAIL'),
  HOUSE_CALL_REVIEWS_URL: text('HOUSE_CALL_REVIEWS_URL'),
  /** The script that replaces the phone numbers of the stores by ones that show from which page people call. */
  CALL_TRACKING_SCRIPT_URL: text('CALL_TRACKING_SCRIPT_URL'),
  PET_INSURANCE_QUOTES_URL: text('PET_INSURANCE_QUOTES_URL'),
};

/**
 * Frozen, so an assignment to a toggle throws a TypeError in a module instead of changing the app
 * halfway. The toggles are read once, so a changed setting takes effect at the next load of the
 * page. Each key is also the name of its setting; a new toggle needs an entry here and a value in
 * the settings.
 */
const toggleConfig = Object.freeze({
  SHOP: toggle('SHOP'),
  RX: toggle('RX'),
  RX_ADD_VET: toggle('RX_ADD_VET'),
  RX_PET_FILTER: toggle('RX_PET_FILTER'),
  AUTO_DELIVERY: toggle('AUTO_DELIVERY'),
  AUTO_DELIVERY_COUPON: toggle('AUTO_DELIVERY_COUPON'),
  AUTO_DELIVERY_ENABLE_SHIPPING_BUTTONS: toggle('AUTO_DELIVERY_ENABLE_SHIPPING_BUTTONS'),
  AUTO_DELIVERY_SHOW_REASON_INPUT: toggle('AUTO_DELIVERY_SHOW_REASON_INPUT'),
  FREE_SHIPPING_BANNER: toggle('FREE_SHIPPING_BANNER'),
  SHOP_PROMO_CODE: toggle('SHOP_PROMO_CODE'),
  NATIVE_GA: toggle('NATIVE_GA'),
  SIFT_SCIENCE: toggle('SIFT_SCIENCE'),
  MEGA_NAV: toggle('MEGA_NAV'),
  WELLNESS_PLAN: toggle('WELLNESS_PLAN'),
  ENABLE_QMK_LANDING_PAGE: toggle('ENABLE_QMK_LANDING_PAGE'),
  ENABLE_CONSULTATIONS: toggle('ENABLE_CONSULTATIONS'),
  ENABLE_PREVENTIVE_CARE: toggle('ENABLE_PREVENTIVE_CARE'),
  NEW_WELLNESS_PLAN: toggle('NEW_WELLNESS_PLAN'),
  SERVICES: toggle('SERVICES'),
  ENABLE_DISPLAY_LOCATION_INFO: toggle('ENABLE_DISPLAY_LOCATION_INFO'),
});

/**
 * Derived from the object, so a new toggle is accepted at once and a misspelled name fails at
 * compile time.
 */
export type Toggle = keyof typeof toggleConfig;
/**
 * These words are also data: they are stored under `kind` and form part of addresses such as
 * `/api/stylers/me/profile.json`. Renaming one would therefore affect the service's paths and the
 * accounts of people who are already signed in.
 */
export type AccountKind = 'users' | 'stylers';

/** The settings of the app: the addresses of the services, the constants and the toggles. */
export const config = {
  urls,
  constants,
  toggleConfig,
  api: {
    version: '3.8',
    appleStoreItms: text('APPLE_STORE_ITMS'),
    googleStoreUrl: text('GOOGLE_STORE_URL'),
  },
  session: {
    // A getter, unlike the settings above, so that each access sees the present value after
    // someone signs in or out. It returns null when no kind is stored. The cast checks nothing, so
    // any other stored text would be returned as it is.
    get kind(): AccountKind | null {
      return localStorage.getItem('kind') as AccountKind | null;
    },
  },
  cache: { chat: true, thread: true },
};
