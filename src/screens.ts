import { config, type Toggle } from '@/config';

/** A property of a page. The page table below lists the marks of each page. */
export type Mark =
  /** The name of a toggle, such as "SHOP". The page exists only while this toggle is on. */
  | Toggle
  /** Only signed-in people can see the page. Others have to log in or register first. */
  | 'private'
  /** A page for logging in or registering. When signed-in people go back to it, the app opens another page instead. */
  | 'entrance'
  /** The page has the whole width of the window, and no aside. */
  | 'full'
  /** Like 'full', and the header has no back button. */
  | 'landing'
  /** A 'full' or 'landing' page has a header or a footer only with these marks. All other pages always have both. */
  | 'header'
  | 'footer'
  /** For pages without a header: the page is at least as high as the window, and messages appear at its top edge. */
  | 'floating'
  /** The header has no back button on this page. */
  | 'noBack'
  /** The header has no back button on the page that people open from this one. */
  | 'noBackTo'
  /** The phone app hides its tab bar. */
  | 'noTabs'
  /** A banner below the header offers free shipping. */
  | 'freeShipping'
  /**
   * Replaces the usual content of the aside, the column next to the page: with nothing, with a table of contents
   * ('breed' and 'condition'), with the filters of the page, or with the component of this name.
   */
  | `aside:${'none' | 'breed' | 'condition' | 'filters' | `${string}${'Component' | 'View'}`}`
  /** The page never has sponsored banners. */
  | 'noAds'
  /** The category of the sponsored banners. By default, it is the category of the page's record, such as an article. */
  | `ads:${string}`
  /** Search engines may list the page and follow its links. */
  | 'index'
  /** Search engines may follow the links of the page, but not list the page itself. */
  | 'follow'
  /** The view of the page sets the title and the description. */
  | 'ownHead'
  /** The view of the page decides whether search engines may list it. */
  | 'ownRobots'
  /** The view of the page sets the canonical address, under which search engines list the page. */
  | 'ownAddress'
  /** The canonical address ends with the slug of the page's record, as in /article/fleas/. */
  | 'slugAddress';

type Screen = [name: string, module: string, ...marks: Mark[]];

/**
 * Every page of the app, one per line: its name, the module under `src/` that creates it, and its properties (see
 * `Mark`). The name is also the address: "pet/profile" is at /pet/profile/. Addresses that contain a slug or id, such
 * as /breed/beagle/, are in `src/navigation/routes.ts`.
 */
// biome-ignore format: one line for each page
const screens: Screen[] = [
  // Front pages
  ['ask-a-vet',                                      'modules/ask-a-vet/home/AskAVetHomePage',                                         'landing', 'header', 'footer', 'noAds', 'index'],
  ['home',                                           'pages/home',                                                                     'landing', 'header', 'footer', 'noAds'],
  ['what-to-do-next',                                'pages/whatToDoNext',                                                             'private'],

  // Logging in and registering
  ['login',                                          'modules/login/LoginPage',                                                        'entrance', 'landing', 'floating', 'noBack', 'noBackTo', 'noTabs', 'index'],
  ['register',                                       'pages/register',                                                                 'entrance', 'landing', 'floating', 'noTabs', 'index'],
  ['user/register',                                  'pages/userRegister',                                                             'entrance', 'noBack', 'noTabs', 'index'],
  ['expert/register',                                'modules/expert/expertRegister/ExpertRegisterPage',                               'noTabs'],
  ['covenda/register',                               'pages/covendaRegister',                                                          'noTabs', 'follow'],
  ['user/request-invite',                            'pages/userRequestInvite'],
  ['forgot-password',                                'pages/forgotPassword',                                                           'noTabs', 'index'],
  ['reset-password',                                 'pages/resetPassword',                                                            'index'],
  ['create-password',                                'modules/brindlo/pages/createPassword/createPassword',                            'landing', 'header', 'footer', 'noAds'],

  // Profiles and settings
  ['profile',                                        'modules/profile/privateProfile/PrivateProfilePage',                              'private'],
  ['profile/edit',                                   'modules/profile/editUserProfile/EditUserProfilePage',                            'private'],
  ['user/profile',                                   'modules/profile/userProfile/UserProfilePage',                                    'private'],
  ['expert/profile',                                 'modules/expert/expertProfile/ExpertProfilePage',                                 'ads:profile', 'index', 'ownHead', 'ownRobots'],
  ['settings',                                       'pages/settings',                                                                 'private'],
  ['profile/shipping-billing',                       'pages/myAccount/shippingAndBillingInformations',                                 'private'],
  ['profile/address/shipping/new',                   'pages/myAccount/newAddress',                                                     'private'],
  ['profile/address/shipping/edit',                  'pages/myAccount/editAddress',                                                    'private'],
  ['profile/address/billing/new',                    'pages/myAccount/newAddress',                                                     'private'],
  ['profile/address/billing/edit',                   'pages/myAccount/editAddress',                                                    'private'],
  ['profile/payment-method/new',                     'pages/myAccount/newPaymentMethod',                                               'private'],

  // Pets
  ['pet/new',                                        'modules/pet/newPet/NewPetPage',                                                  'private', 'noBack'],
  ['pet/profile',                                    'modules/pet/petProfile/PetProfilePage',                                          'private'],
  ['pet/profile/edit',                               'modules/pet/editPet/EditPetPage',                                                'private'],
  ['pet/medicalhistory',                             'modules/medical/medicalHistories/MedicalHistoriesPage',                          'private'],
  ['pet/reminders',                                  'modules/pet/reminder/RemindersPage',                                             'private'],
  ['pet/reminder/new',                               'modules/pet/reminder/NewReminderPage',                                           'private'],
  ['reminder',                                       'modules/pet/reminder/ReminderPage',                                              'private'],

  // Health records
  ['medicalhistory',                                 'modules/medical/medicalHistory/MedicalHistoryPage',                              'private'],
  ['pet/prescriptions',                              'modules/pet-prescriptions/PetPrescriptionsPage',                                 'private'],
  ['prescription',                                   'modules/prescription/PrescriptionPage',                                          'private'],
  ['pet/labworks',                                   'pages/labworks',                                                                 'private'],
  ['labwork',                                        'pages/labwork',                                                                  'private'],

  // Asking a question
  ['pet/choose',                                     'modules/ask-a-vet/choosePet/ChoosePetPage',                                      'private'],
  ['ask-an-expert/options',                          'modules/ask-a-vet/askAVetOptions/AskAVetOptionsPage',                            'private', 'aside:none'],
  ['question/new',                                   'modules/questions/newQuestion/NewQuestionPage',                                  'index'],
  ['ask-an-expert',                                  'modules/questions/newQuestion/NewQuestionPage',                                  'follow'],
  ['similar-questions',                              'modules/questions/similarQuestions/SimilarQuestionsPage',                        'private'],
  ['question/related',                               'modules/questions/relatedQuestions/RelatedQuestionsPage',                        'private'],
  ['question',                                       'modules/questions/question/QuestionPage',                                        'index', 'ownHead', 'ownRobots', 'ownAddress'],
  ['question/sent',                                  'modules/questions/questionSent/QuestionSentPage',                                'private', 'noBack'],
  ['question/payment',                               'pages/payment',                                                                  'private', 'noBack'],

  // Experts
  ['expert/request-invite',                          'modules/expert/expertRequest/ExpertRequestInvitePage',                           'noTabs', 'index'],
  ['experts/choose',                                 'modules/expert/chooseExpert/ChooseExpertPage',                                   'private'],
  ['dashboard',                                      'pages/dashboard',                                                                'private'],
  ['become-an-expert',                               'modules/expert/becomeAnExpert/BecomeAnExpertPage',                               'landing', 'header', 'footer', 'index'],
  ['become-a-house-call-veterinarian',               'pages/houseCallsExpert',                                                         'landing', 'floating', 'index'],
  ['vet-terms',                                      'pages/vetTerms',                                                                 'index'],

  // Consultations
  ['consultations',                                  'modules/consultations/pubnub/textConsultation/ConsultationsPage',                'private', 'ads:profile'],
  ['consultation',                                   'modules/consultations/pubnub/textConsultation/ConsultationPage',                 'private', 'noTabs'],
  ['consultation/new',                               'modules/consultations/newConsultation/NewConsultationPage',                      'private', 'noTabs'],
  ['consultation/payment',                           'pages/payment',                                                                  'private', 'noBack', 'noTabs'],
  ['call/payment',                                   'pages/payment',                                                                  'private', 'noBack'],
  ['call/confirmation',                              'pages/callConfirmation',                                                         'private', 'aside:none'],

  // Search in the educational center
  ['search',                                         'modules/educational-center/home/EducationalCenterHomePage',                      'aside:EducationalCenterFiltersView', 'follow'],
  ['search/questions',                               'modules/educational-center/home/EducationalCenterHomePage',                      'aside:EducationalCenterFiltersView', 'index'],
  ['search/articles',                                'modules/educational-center/home/EducationalCenterHomePage',                      'aside:EducationalCenterFiltersView', 'index'],
  ['search/experts',                                 'modules/educational-center/home/EducationalCenterHomePage',                      'aside:EducationalCenterFiltersView', 'index'],
  ['search/breeds',                                  'modules/educational-center/home/EducationalCenterHomePage',                      'aside:EducationalCenterFiltersView', 'index'],
  ['search/conditions',                              'modules/educational-center/home/EducationalCenterHomePage',                      'aside:EducationalCenterFiltersView', 'index'],
  ['search/medications',                             'modules/educational-center/home/EducationalCenterHomePage',                      'aside:EducationalCenterFiltersView', 'index'],
  ['search/canigive',                                'modules/educational-center/home/EducationalCenterHomePage',                      'aside:EducationalCenterFiltersView', 'index'],
  ['search/cat',                                     'modules/educational-center/home/EducationalCenterHomePage',                      'aside:EducationalCenterFiltersView', 'index'],
  ['search/dog',                                     'modules/educational-center/home/EducationalCenterHomePage',                      'aside:EducationalCenterFiltersView', 'index'],
  ['search/fish',                                    'modules/educational-center/home/EducationalCenterHomePage',                      'aside:EducationalCenterFiltersView', 'index'],
  ['search/reptile',                                 'modules/educational-center/home/EducationalCenterHomePage',                      'aside:EducationalCenterFiltersView', 'index'],
  ['search/bird',                                    'modules/educational-center/home/EducationalCenterHomePage',                      'aside:EducationalCenterFiltersView', 'index'],
  ['search/small-animal',                            'modules/educational-center/home/EducationalCenterHomePage',                      'aside:EducationalCenterFiltersView', 'index'],

  // Articles and other texts
  ['educational-center',                             'modules/coe/home/CoeHomePage',                                                   'full', 'header', 'footer', 'aside:EducationalCenterFiltersView', 'index', 'ownHead'],
  ['educational-center/categories',                  'modules/coe/category/CoeCategoryPage',                                           'full', 'header', 'footer', 'aside:EducationalCenterFiltersView', 'index', 'ownHead'],
  ['educational-center/categories/subcategory',      'modules/coe/subcategory/CoeSubcategoryPage',                                     'full', 'header', 'footer', 'aside:EducationalCenterFiltersView', 'index', 'ownHead'],
  ['article',                                        'modules/articles/article/ArticlePage',                                           'index', 'ownHead', 'ownRobots', 'slugAddress'],
  ['breed',                                          'modules/breeds/breed/BreedPage',                                                 'aside:breed', 'index', 'ownHead'],
  ['condition',                                      'pages/condition',                                                                'aside:condition', 'index', 'ownHead'],
  ['medication',                                     'modules/medications/medication/MedicationPage',                                  'index', 'ownHead'],
  ['canigive',                                       'modules/canigive/canigive/CanigivePage',                                         'index', 'ownHead'],
  ['feed',                                           'modules/feed/feed/FeedPage',                                                     'aside:none', 'ads:myfeed', 'follow'],
  ['symptom-checker',                                'pages/symptomChecker',                                                           'index'],

  // Questionnaire tools
  ['kibblewise',                                     'modules/kibblewise/home/KibblewiseHomePage',                                     'landing', 'header', 'footer', 'noAds'],
  ['kibblewise/question',                            'modules/kibblewise/question/QuestionPage',                                       'full', 'header', 'footer', 'noAds'],
  ['kibblewise/results',                             'modules/kibblewise/results/ResultsPage',                                         'header', 'footer', 'aside:filters', 'noAds'],
  ['healthy-weight-calculator',                      'modules/healthy-weight-calculator/home/HealthyWeightCalculatorHomePage',         'ads:healthy-weight-calculator', 'index'],
  ['healthy-weight-calculator/question',             'modules/healthy-weight-calculator/question/HealthyWeightCalculatorQuestionPage'],
  ['healthy-weight-calculator/results',              'modules/healthy-weight-calculator/result/HealthyWeightCalculatorResultsPage'],

  // Practices and appointments
  ['practices',                                      'modules/practice/practices/PracticesPage',                                       'private'],
  ['practices/match',                                'modules/practice/searchPractice/SearchPracticesPage',                            'private', 'noBack'],
  ['practices/search',                               'modules/practice/searchPractice/SearchPracticesPage',                            'private'],
  ['practice',                                       'modules/practice/practice/PracticePage',                                         'index', 'ownHead'],
  ['pet/appointments',                               'modules/appointments/home/AppointmentsPage',                                     'private'],
  ['appointment',                                    'modules/appointments/appointment/AppointmentPage',                               'private'],
  ['appointment/new',                                'modules/appointments/newAppointment/NewAppointmentPage'],
  ['appointment/location',                           'modules/appointments/appointmentLocation/AppointmentLocationPage'],
  ['appointment/service',                            'modules/appointments/appointmentService/AppointmentServicePage'],
  ['appointment/provider',                           'modules/appointments/appointmentServiceProvider/AppointmentServiceProviderPage'],
  ['appointment/date',                               'modules/appointments/appointmentDate/AppointmentDatePage'],
  ['appointment/contact',                            'modules/appointments/appointmentContact/AppointmentContactPage'],

  // Membership
  ['membership',                                     'modules/membership/home/HomePage',                                               'landing', 'header', 'footer', 'index'],
  ['membership/thank-you',                           'modules/membership/thank-you/ThankYouPage',                                      'private', 'landing', 'header', 'footer', 'follow'],
  ['membership/enroll-in-store',                     'modules/membership/home/HomePage',                                               'landing', 'header', 'footer'],
  ['membership/dashboard',                           'modules/membership/dashboard/DashboardPage',                                     'private', 'aside:MembershipAsideComponent'],
  ['membership/card/new',                            'modules/membership/new-card/NewCardPage',                                        'private'],
  ['membership/payment/update',                      'modules/membership/update-payment/UpdatePaymentPage',                            'private', 'aside:none'],

  // Wellness plan
  ['hollenby-pet-wellness-plan',                     'modules/wellness-plan/home/HomePage',                                            'landing', 'header', 'footer', 'noAds', 'index'],
  ['hollenby-pet-wellness-plan/dashboard',           'modules/wellness-plan/dashboard/DashboardPage',                                  'private', 'header', 'footer', 'aside:WellnessDashboardAsideComponent', 'noAds'],
  ['hollenby-pet-wellness-plan/submit-claim',        'modules/wellness-plan/submit-claim/SubmitClaimPage',                             'private', 'header', 'footer', 'aside:WellnessDashboardAsideComponent', 'noAds'],
  ['hollenby-pet-wellness-plan/claim',               'modules/wellness-plan/claim-detail/ClaimDetailPage',                             'private', 'landing', 'header', 'footer', 'noAds'],
  ['hollenby-pet-wellness-plan/claims',              'modules/wellness-plan/claims-history/ClaimsHistoryPage',                         'private', 'landing', 'header', 'footer', 'noAds'],
  ['hollenby-pet-wellness-plan/thank-you',           'modules/wellness-plan/thank-you/ThankYouPage',                                   'private', 'header', 'footer', 'aside:none', 'noAds'],
  ['hollenby-pet-wellness-plan/onboarding',          'modules/wellness-plan/onboarding/OnboardingPage',                                'private', 'full', 'header', 'noAds'],
  ['hollenby-pet-wellness-plan/onboarding/finished', 'modules/wellness-plan/onboarding-finished/FinishedPage',                         'private', 'full', 'header', 'footer', 'noAds'],

  // Orders
  ['order-history',                                  'modules/shop/history/HistoryPage',                                               'aside:none', 'noAds'],
  ['shop/order',                                     'modules/shop/order/OrderPage',                                                   'aside:none', 'noAds'],
  ['shop/shipping-address',                          'modules/shop/shippingAddress/ShippingAddressPage',                               'aside:OrderSummaryComponent', 'noAds'],
  ['shop/shipping-address/update',                   'modules/shop/shippingAddress/ShippingAddressPage',                               'aside:OrderSummaryComponent', 'noAds'],
  ['shop/shipping-address/edit',                     'modules/shop/checkout/NewShippingAddressPage',                                   'aside:OrderSummaryComponent', 'noAds'],
  ['shop/shipping-address/update/new',               'modules/shop/shippingAddress/ShippingAddressPage',                               'aside:OrderSummaryComponent', 'noAds'],
  ['shop/shipping-address/new',                      'modules/shop/checkout/NewShippingAddressPage',                                   'aside:OrderSummaryComponent', 'noAds'],
  ['auto-delivery/subscriptions',                    'modules/autoDelivery/subscriptions/subscriptions',                               'private'],

  // The shop
  ['shop',                                           'modules/shop/home/ShopHomePage',                                                 'SHOP', 'freeShipping', 'aside:none', 'noAds', 'index'],
  ['shop/categories',                                'modules/shop/categories/CategoriesPage',                                         'SHOP', 'freeShipping', 'aside:none', 'noAds', 'index'],
  ['shop/brands',                                    'modules/shop/brands/BrandsPage',                                                 'SHOP', 'freeShipping', 'aside:none', 'noAds', 'index'],
  ['shop/catalog',                                   'modules/shop/catalog/CatalogPage',                                               'SHOP', 'freeShipping', 'aside:SearchFiltersComponent', 'noAds', 'index'],
  ['shop/catalog/search',                            'modules/shop/search/SearchPage',                                                 'SHOP', 'freeShipping', 'aside:SearchFiltersComponent', 'noAds'],
  ['shop/product',                                   'modules/shop/product/ProductPage',                                               'SHOP', 'freeShipping', 'aside:none', 'noAds', 'index'],
  ['shop/cart',                                      'modules/shop/cart/CartPage',                                                     'SHOP', 'freeShipping', 'aside:OrderSummaryComponent', 'noAds'],
  ['shop/login',                                     'modules/login/LoginPage',                                                        'SHOP', 'landing', 'floating', 'noTabs', 'freeShipping', 'noAds'],
  ['shop/payment',                                   'modules/shop/payment/paymentMethodPage/PaymentMethodPage',                       'SHOP', 'freeShipping', 'aside:OrderSummaryComponent', 'noAds'],
  ['shop/payment/update',                            'modules/shop/payment/paymentMethodPage/PaymentMethodPage',                       'SHOP', 'freeShipping', 'aside:OrderSummaryComponent', 'noAds'],
  ['shop/payment/new',                               'modules/shop/payment/newPaymentMethodPage/NewPaymentMethodPage',                 'SHOP', 'freeShipping', 'aside:OrderSummaryComponent', 'noAds'],
  ['shop/payment/update/new',                        'modules/shop/payment/newPaymentMethodPage/NewPaymentMethodPage',                 'SHOP', 'freeShipping', 'aside:OrderSummaryComponent', 'noAds'],
  ['shop/prescription',                              'modules/shop/prescription/PrescriptionPage',                                     'SHOP', 'freeShipping', 'aside:OrderSummaryComponent', 'noAds'],
  ['shop/review',                                    'modules/shop/checkout/ReviewOrderPage',                                          'SHOP', 'freeShipping', 'aside:OrderSummaryComponent', 'noAds'],
  ['shop/confirmation',                              'modules/shop/checkout/OrderConfirmationPage',                                    'SHOP', 'freeShipping', 'aside:none', 'noAds'],
  ['shop/shipping-method/update',                    'modules/shop/updateShippingMethod/UpdateShippingMethodPage',                     'SHOP', 'freeShipping', 'aside:OrderSummaryComponent', 'noAds'],

  // Local services and stores
  ['services',                                       'modules/services/ServicesHomePage',                                              'SERVICES', 'landing', 'header', 'footer', 'noAds', 'index', 'ownHead'],
  ['services/vet-services',                          'modules/services/vet-services/VetServicesHomePage',                              'SERVICES', 'landing', 'header', 'footer', 'noAds', 'index', 'ownHead'],
  ['services/grooming',                              'modules/services/grooming/GroomingHomePage',                                     'SERVICES', 'landing', 'header', 'footer', 'noAds', 'index', 'ownHead'],
  ['services/dog-training',                          'modules/services/dog-training/DogTrainingHomePage',                              'SERVICES', 'landing', 'header', 'footer', 'noAds', 'index', 'ownHead'],
  ['services/day-care',                              'modules/services/day-care/DayCareHomePage',                                      'SERVICES', 'landing', 'header', 'footer', 'noAds', 'index', 'ownHead'],
  ['services/house-call-veterinarians',              'modules/services/house-calls-new/HouseCallsHomePage',                            'SERVICES', 'landing', 'header', 'footer', 'noAds', 'index', 'ownHead'],
  ['services/house-calls',                           'modules/services/house-calls/houseCallsUserHomePage',                            'SERVICES', 'landing', 'header', 'footer', 'noAds', 'ownHead'],
  ['locations/poway',                                'modules/locations/poway/PowayPage',                                              'SERVICES', 'landing', 'header', 'footer', 'noAds', 'index', 'ownHead'],
  ['locations/san-marcos',                           'modules/locations/san-marcos/SanMarcosPage',                                     'SERVICES', 'landing', 'header', 'footer', 'noAds', 'index', 'ownHead'],

  // Partners and offers
  ['brands/products/tarnexa',                        'modules/brands/velmora/tarnexa/TarnexaHomePage',                                 'landing', 'header', 'footer', 'noAds', 'index', 'ownHead'],
  ['quillmarkpets',                                  'modules/qmk/landing/LandingPage',                                                'landing', 'header', 'footer', 'noAds'],
  ['deals',                                          'pages/deals'],
  ['thanks-for-subscribing',                         'pages/thanksForSubscribing',                                                     'landing', 'floating', 'noAds', 'follow'],

  // About Brindlo
  ['about',                                          'modules/brindlo/about/AboutPage',                                                'index'],
  ['advertisers',                                    'modules/brindlo/advertisers/AdvertiserPage',                                     'index'],
  ['contact-us',                                     'modules/brindlo/contactUs/ContactUsPage',                                        'index'],
  ['faqs',                                           'modules/brindlo/faqs/FaqsPage',                                                  'index'],
  ['return-policy',                                  'modules/brindlo/returnPolicy/ReturnPolicyPage',                                  'index'],
  ['privacy-policy',                                 'modules/brindlo/privacyPolicy/PrivacyPolicyPage',                                'index'],
  ['disclaimer',                                     'modules/brindlo/disclaimer/DisclaimerPage',                                      'index'],
  ['tos',                                            'pages/tos',                                                                      'index'],

  // Error pages
  ['404',                                            'pages/404'],
  ['503',                                            'pages/503'],
];

const { toggleConfig } = config;
const available = screens.filter(([, , ...marks]) =>
  marks.every((mark) => !(mark in toggleConfig) || toggleConfig[mark as Toggle]),
);
const marksOf = new Map(available.map(([name, , ...marks]) => [name, marks]));
const pagesWith = (mark: Mark): string[] =>
  available.filter(([, , ...marks]) => marks.includes(mark)).map(([name]) => name);

/** The names of all pages whose toggles are on. */
export const Routes = available.map(([name]) => name);
/** The modules of these pages, in the same order. */
export const Pages = available.map(([, module]) => module);
export const PrivatedPages = pagesWith('private');
export const LandingPages = pagesWith('landing');

/** The page at the address `/`. */
export const frontPage = toggleConfig.SHOP ? 'home' : 'ask-a-vet';

/** Returns whether a page has this mark. A page that isn't in the table has no marks. */
export const isMarked = (pageName: string, mark: Mark): boolean => !!marksOf.get(pageName)?.includes(mark);

/** Returns the part after the colon of a page's mark `aside:…` or `ads:…`, or undefined without such a mark. */
export const markedAs = (pageName: string, kind: 'aside' | 'ads'): string | undefined =>
  marksOf
    .get(pageName)
    ?.find((mark) => mark.startsWith(`${kind}:`))
    ?.slice(kind.length + 1);
