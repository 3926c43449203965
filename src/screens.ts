import { config, type Toggle } from '@/config';

/** What a screen's line says about it. A toggle's name: the page exists while that toggle is on. */
export type Mark =
  | Toggle
  /** Needs a signed-in user. */
  | 'private'
  /** Only there for getting in: whoever comes back to it signed in is led on. */
  | 'entrance'
  /** A full page has the window to itself: no aside, and no header or footer unless marked so. A landing is one, without a back button. */
  | 'landing'
  | 'full'
  | 'header'
  | 'footer'
  /** The page floats over the whole window. */
  | 'floating'
  /** The header has no back button here; or not on the page that follows this one. */
  | 'noBack'
  | 'noBackTo'
  /** The phone app's tab bar is away. */
  | 'noTabs'
  | 'freeShipping'
  /** In place of the default aside: nothing, a table of contents, the page's filters, or the component of this name. */
  | `aside:${'none' | 'breed' | 'condition' | 'filters' | `${string}${'Component' | 'View'}`}`
  | 'noAds'
  /** The page has banners even without a record, and always those of this category. */
  | `ads:${string}`
  /** Search engines may list the page and follow its links; 'follow': only follow them. */
  | 'index'
  | 'follow'
  /** The page writes its own title and description, its own robots tag, or its own canonical address when it has its content. */
  | 'ownHead'
  | 'ownRobots'
  | 'ownAddress'
  /** Its canonical address ends with the slug of its record. */
  | 'slugAddress';

type Screen = [name: string, module: string, ...marks: Mark[]];

/**
 * Every page of the app: its name, which is its path, then the module under `src/` that makes it, then its marks.
 */
// biome-ignore format: one line a page
const screens: Screen[] = [
  // Front pages
  ['ask-a-vet',                                      'modules/ask-a-vet/home/AskAVetHomePage',                                         'landing', 'header', 'footer', 'noAds', 'index'],
  ['home',                                           'pages/home',                                                                     'landing', 'header', 'footer', 'noAds'],
  ['what-to-do-next',                                'pages/whatToDoNext',                                                             'private'],

  // Signing in and up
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

  // Search in the educational centre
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

  // Reading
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

  // Partners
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

  // When there is nothing to show
  ['404',                                            'pages/404'],
  ['503',                                            'pages/503'],
];

const { toggleConfig } = config;
const available = screens.filter(([, , ...marks]) =>
  marks.every((mark) => !(mark in toggleConfig) || toggleConfig[mark as Toggle]),
);
const marksOf = new Map(available.map(([name, , ...marks]) => [name, marks]));
const marked = (mark: Mark): string[] =>
  available.filter(([, , ...marks]) => marks.includes(mark)).map(([name]) => name);

/** The page names, and position for position the modules that make them. */
export const Routes = available.map(([name]) => name);
export const Pages = available.map(([, module]) => module);
export const PrivatedPages = marked('private');
export const LandingPages = marked('landing');

/** The page of the site's root. */
export const frontPage = toggleConfig.SHOP ? 'home' : 'ask-a-vet';

/** Whether the line of a page has this mark; a page that isn't in the table has none. */
export const isMarked = (pageName: string, mark: Mark): boolean => !!marksOf.get(pageName)?.includes(mark);

/** What the line of a page says after "aside:" or "ads:". */
export const markedAs = (pageName: string, kind: 'aside' | 'ads'): string | undefined =>
  marksOf
    .get(pageName)
    ?.find((mark) => mark.startsWith(`${kind}:`))
    ?.slice(kind.length + 1);
