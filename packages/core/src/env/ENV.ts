/**
 * Address of the server that delivers the page in a browser, and an empty text on phones. It stands for every
 * site that the build doesn't name.
 */
const servingOrigin = globalThis.location?.origin ?? '';

const site = process.env.EXPO_PUBLIC_SITE_URL ?? servingOrigin;
const website = process.env.EXPO_PUBLIC_WEBSITE_URL ?? servingOrigin;
// The partner's pages need a path of their own. The address without a path is that of the application.
const cashback = process.env.EXPO_PUBLIC_CASHBACK_URL ?? `${servingOrigin}/cashback`;
const cashbackApi = process.env.EXPO_PUBLIC_CASHBACK_API_URL ?? `${servingOrigin}/cashback`;
const prospects = process.env.EXPO_PUBLIC_PROSPECTS_URL ?? servingOrigin;
const prospectsInBranch = process.env.EXPO_PUBLIC_PROSPECTS_BRANCH_URL ?? servingOrigin;
const cardNetwork = process.env.EXPO_PUBLIC_CARD_NETWORK_URL ?? servingOrigin;
const securityAdvice = process.env.EXPO_PUBLIC_SECURITY_ADVICE_URL ?? servingOrigin;
const cookieCharter = process.env.EXPO_PUBLIC_COOKIE_CHARTER_URL ?? servingOrigin;
const privateBanking = process.env.EXPO_PUBLIC_PRIVATE_BANKING_URL ?? servingOrigin;
const branchLocator = process.env.EXPO_PUBLIC_BRANCH_LOCATOR_URL ?? servingOrigin;
const professionals = process.env.EXPO_PUBLIC_PROFESSIONALS_URL ?? servingOrigin;
const deafServices = process.env.EXPO_PUBLIC_DEAF_SERVICES_URL ?? servingOrigin;
const signingHosts = (process.env.EXPO_PUBLIC_SIGNING_HOSTS ?? '').split(',').filter(Boolean);

/**
 * Settings of the build, above all the addresses that the application uses. `zqSiteBaseUrl` can change, so
 * read it again each time.
 */
export const ENV = {
  ENV: process.env.EXPO_PUBLIC_ENV ?? 'production',
  useCboMocks: false as boolean,
  oobSiteBaseUrl: process.env.EXPO_PUBLIC_OOB_SITE_URL ?? servingOrigin,
  /** Hosts whose pages may ask the customer to sign, in addition to the sites of this build. */
  signingHosts,
  /** Last characters of the serial number of the out-of-band server's certificate. */
  oobCertSnLastChar: process.env.EXPO_PUBLIC_OOB_CERTIFICATE_END ?? '',
  zqSiteBaseUrl: site,
  zqSiteBaseUrlDemo: process.env.EXPO_PUBLIC_DEMO_SITE_URL ?? servingOrigin,
  zqStaticsBaseUrl: process.env.EXPO_PUBLIC_STATICS_URL ?? servingOrigin,
  zqWebsiteBaseUrl: website,
  zqReviveUrl: process.env.EXPO_PUBLIC_AD_SERVER_URL ?? servingOrigin,
  userAgentPrefix: "Z'Idade-OOB-DUDO-PRI-MOB",
  /** True to show the entry of the developers' tools. */
  showTest: process.env.EXPO_PUBLIC_SHOW_TEST === '1',
  urlApiCashback: `${cashbackApi}/ZQCagnotte_Rest/api/ZQcashback/`,
  urlRedirectionCashbackCagnotteInf20: `${cashback}/`,
  urlRedirectionCashbackCagnotteSup20: `${cashback}/User/WF_MyCBAccount.aspx`,
  prospectsUrl: `${prospects}/EERAD/s/`,
  prospectsConnexionUrl: `${prospects}/EERAD/s/connexion-eerad`,
  eerpriUrl: `${prospectsInBranch}/icd/eprpri/index-authsec.html`,
  url15Experts: `${website}/nos-conseils`,
  urlConvertisseurVisa: `${cardNetwork}/aide-visa/consommateur/services-de-voyage-visa/exchange-rate-calculator.html`,
  urlVelbrio: `${process.env.EXPO_PUBLIC_VELBRIO_URL ?? servingOrigin}/`,
  urlSecurityAdvice: `${securityAdvice}/securite/code-client-et-code-secret`,
  urlCookieCharter: `${cookieCharter}/charte-cookies-zorvan`,
  /** Name of the other video service, besides YouTube, whose videos the application plays. */
  videoPartnerName: process.env.EXPO_PUBLIC_VIDEO_PARTNER_NAME ?? 'Autre service de vidéos',
  /** Privacy pages of the companies whose content the application shows. */
  privacyPages: {
    facebook: process.env.EXPO_PUBLIC_FACEBOOK_PRIVACY_URL ?? 'https://www.facebook.com/privacy/policy/',
    twitter: process.env.EXPO_PUBLIC_TWITTER_PRIVACY_URL ?? 'https://twitter.com/fr/privacy',
    linkedIn: process.env.EXPO_PUBLIC_LINKEDIN_PRIVACY_URL ?? 'https://www.linkedin.com/legal/privacy-policy',
    youtube: process.env.EXPO_PUBLIC_YOUTUBE_PRIVACY_URL ?? 'https://policies.google.com/privacy?hl=fr',
    videoPartner:
      process.env.EXPO_PUBLIC_VIDEO_PARTNER_PRIVACY_URL ?? `${cookieCharter}/charte-cookies-zorvan`,
  },
  urlPelagioNews: `${privateBanking}/fr/actualites/pelagio/`,
  urlBranchLocator: `${branchLocator}/banque-assurance/`,
  /** Page that presents the application for business customers. */
  urlProfessionals: `${professionals}/professionnels`,
  urlDeafServices: `${deafServices}/?hash=${process.env.EXPO_PUBLIC_DEAF_SERVICES_HASH ?? ''}`,
  /** The bank's application for paying with the phone, and its page in the store. */
  paymentApp: {
    packageId: process.env.EXPO_PUBLIC_PAYMENT_APP_ID ?? '',
    storeUrl: process.env.EXPO_PUBLIC_PAYMENT_APP_STORE_URL ?? `${servingOrigin}/application-paiement`,
  },
  /** Sites with the documents about the cards of business customers. */
  otherMarkets: {
    statics: process.env.EXPO_PUBLIC_MARKET_STATICS_URL ?? servingOrigin,
    professionals,
    companies: process.env.EXPO_PUBLIC_COMPANIES_URL ?? servingOrigin,
  },
  /** Customer numbers for demonstrations, each with the number by which the test site knows it. */
  demoUsers: new Map([
    ['67243801', '58316427'],
    ['67243802', '61570394'],
    ['67243803', '79026153'],
  ]),
  firebaseWebPerfConfig: {
    apiKey: process.env.EXPO_PUBLIC_WEB_PERF_API_KEY ?? '',
    authDomain: process.env.EXPO_PUBLIC_WEB_PERF_AUTH_DOMAIN ?? '',
    databaseURL: process.env.EXPO_PUBLIC_WEB_PERF_DATABASE_URL ?? '',
    projectId: process.env.EXPO_PUBLIC_WEB_PERF_PROJECT_ID ?? '',
    storageBucket: process.env.EXPO_PUBLIC_WEB_PERF_STORAGE_BUCKET ?? '',
    messagingSenderId: process.env.EXPO_PUBLIC_WEB_PERF_SENDER_ID ?? '',
    appId: process.env.EXPO_PUBLIC_WEB_PERF_APP_ID ?? '',
    measurementId: process.env.EXPO_PUBLIC_WEB_PERF_MEASUREMENT_ID ?? '',
  },
  /** Address of the libraries that measure the bank's pages. It includes their version. */
  webPerfLibraries: [
    process.env.EXPO_PUBLIC_WEB_PERF_HOST ?? 'https://www.gstatic.com/firebasejs',
    process.env.EXPO_PUBLIC_WEB_PERF_VERSION ?? '10.13.1',
  ].join('/'),
  adjustAppEUDataResidency: process.env.EXPO_PUBLIC_ATTRIBUTION_EU_HOST ?? '',
  adjustAppToken: process.env.EXPO_PUBLIC_ATTRIBUTION_APP_TOKEN ?? '',
  adjustFbAppId: process.env.EXPO_PUBLIC_ATTRIBUTION_SOCIAL_APP_ID ?? '',

  /** Switches `zqSiteBaseUrl` to the test site until the program ends. */
  changeZqSiteBaseUrlForDemoUsers: (): string => {
    ENV.zqSiteBaseUrl = ENV.zqSiteBaseUrlDemo;
    return ENV.zqSiteBaseUrl;
  },
};
