/** In a browser the bank's sites are the origin that serves the page, unless the build says otherwise. */
const servingOrigin = globalThis.location?.origin ?? '';

const site = process.env.EXPO_PUBLIC_SITE_URL ?? servingOrigin;
const website = process.env.EXPO_PUBLIC_WEBSITE_URL ?? servingOrigin;
// Its pages are nobody's place in the application, which the origin alone would open.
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
const signingHosts: string[] = (process.env.EXPO_PUBLIC_SIGNING_HOSTS ?? '').split(',').filter(Boolean);

/** What the application talks to: fixed by the build, but for the bank's site, so read it at each use. */
export const ENV = {
  ENV: process.env.EXPO_PUBLIC_ENV ?? 'production',
  useCboMocks: false as boolean,
  oobSiteBaseUrl: process.env.EXPO_PUBLIC_OOB_SITE_URL ?? servingOrigin,
  /** Further hosts, besides the bank's sites, whose pages may have their customer sign. */
  signingHosts,
  /** End of the serial number of the out-of-band server's certificate. */
  oobCertSnLastChar: process.env.EXPO_PUBLIC_OOB_CERTIFICATE_END ?? '',
  zqSiteBaseUrl: site,
  zqSiteBaseUrlDemo: process.env.EXPO_PUBLIC_DEMO_SITE_URL ?? servingOrigin,
  zqStaticsBaseUrl: process.env.EXPO_PUBLIC_STATICS_URL ?? servingOrigin,
  zqWebsiteBaseUrl: website,
  zqReviveUrl: process.env.EXPO_PUBLIC_AD_SERVER_URL ?? servingOrigin,
  userAgentPrefix: "Z'Idade-OOB-DUDO-PRI-MOB",
  /** Shows developers the way to their tools. */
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
  /** Whose videos the application plays, besides Youtube's. */
  videoPartnerName: process.env.EXPO_PUBLIC_VIDEO_PARTNER_NAME ?? 'Autre service de vidéos',
  /** Where the companies whose contents the application shows tell what they do with their visitors' data. */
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
  /** Where customers learn of the application for their business. */
  urlProfessionals: `${professionals}/professionnels`,
  urlDeafServices: `${deafServices}/?hash=${process.env.EXPO_PUBLIC_DEAF_SERVICES_HASH ?? ''}`,
  /** The bank's application for paying with the phone, and its page in the store. */
  paymentApp: {
    packageId: process.env.EXPO_PUBLIC_PAYMENT_APP_ID ?? '',
    storeUrl: process.env.EXPO_PUBLIC_PAYMENT_APP_STORE_URL ?? `${servingOrigin}/application-paiement`,
  },
  /** Where customers have a card stopped by phone. */
  cardServiceNumber: process.env.EXPO_PUBLIC_CARD_SERVICE_NUMBER ?? '',
  /** Sites on which documents about cards of the bank's other applications lie. */
  otherMarkets: {
    statics: process.env.EXPO_PUBLIC_MARKET_STATICS_URL ?? servingOrigin,
    professionals,
    companies: process.env.EXPO_PUBLIC_COMPANIES_URL ?? servingOrigin,
  },
  /** Customer numbers that show the application to visitors, and the ones that the test site knows them by. */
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
  /** Where the bank's pages find what measures them, of one version. */
  webPerfLibraries: [
    process.env.EXPO_PUBLIC_WEB_PERF_HOST ?? 'https://www.gstatic.com/firebasejs',
    process.env.EXPO_PUBLIC_WEB_PERF_VERSION ?? '10.13.1',
  ].join('/'),
  adjustAppEUDataResidency: process.env.EXPO_PUBLIC_ATTRIBUTION_EU_HOST ?? '',
  adjustAppToken: process.env.EXPO_PUBLIC_ATTRIBUTION_APP_TOKEN ?? '',
  adjustFbAppId: process.env.EXPO_PUBLIC_ATTRIBUTION_SOCIAL_APP_ID ?? '',

  /** Sends everything to the test site until the program ends. */
  changeZqSiteBaseUrlForDemoUsers: (): string => {
    ENV.zqSiteBaseUrl = ENV.zqSiteBaseUrlDemo;
    return ENV.zqSiteBaseUrl;
  },
};
