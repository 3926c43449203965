import { config, type Toggle } from '@/config';

/** What a screen's line says about it. A toggle's name: the page exists while that toggle is on. */
type Mark =
  | Toggle
  /** Needs a signed-in user. */
  | 'private'
  /** Laid out over the full page, and without the header's back button. */
  | 'landing'
  /** A full page that keeps the header, or the footer. */
  | 'header'
  | 'footer'
  /** The page floats over the whole window. */
  | 'floating'
  /** The free-shipping banner shows here and on every page below. */
  | 'freeShipping'
  | 'noAds'
  /** Search engines may list the page and follow its links; 'follow': only follow them. */
  | 'index'
  | 'follow'
  /** The page writes its own title and description once it has its content. */
  | 'ownHead';

type Screen = [name: string, module: string, ...marks: Mark[]];

/**
 * Every page of the app: its name, which is its path, then the module under `src/` that makes it, then its marks.
 * A page that belongs to two groups stands in both.
 */
// biome-ignore format: one line a page
const screens: Screen[] = [
  // Front pages
  ['ask-a-vet',                                      'modules/ask-a-vet/home/AskAVetHomePage',                                         'landing', 'header', 'footer', 'noAds', 'index'],
  ['home',                                           'pages/home',                                                                     'landing', 'header', 'footer', 'noAds'],
  ['what-to-do-next',                                'pages/whatToDoNext',                                                             'private'],

  // Signing in and up
  ['login',                                          'modules/login/LoginPage',                                                        'landing', 'floating', 'index'],
  ['register',                                       'pages/register',                                                                 'landing', 'floating', 'index'],
  ['user/register',                                  'pages/userRegister',                                                             'index'],
  ['expert/register',                                'modules/expert/expertRegister/ExpertRegisterPage'],
  ['covenda/register',                               'pages/covendaRegister',                                                          'follow'],
  ['user/request-invite',                            'pages/userRequestInvite'],
  ['forgot-password',                                'pages/forgotPassword',                                                           'index'],
  ['reset-password',                                 'pages/resetPassword',                                                            'index'],
  ['create-password',                                'modules/brindlo/pages/createPassword/createPassword',                            'landing', 'header', 'footer', 'noAds'],

  // Profiles and settings
  ['profile',                                        'modules/profile/privateProfile/PrivateProfilePage',                              'private'],
  ['profile/edit',                                   'modules/profile/editUserProfile/EditUserProfilePage',                            'private'],
  ['user/profile',                                   'modules/profile/userProfile/UserProfilePage',                                    'private'],
  ['expert/profile',                                 'modules/expert/expertProfile/ExpertProfilePage',                                 'index', 'ownHead'],
  ['settings',                                       'pages/settings',                                                                 'private'],
  ['profile/shipping-billing',                       'pages/myAccount/shippingAndBillingInformations',                                 'private'],
  ['profile/address/shipping/new',                   'pages/myAccount/newAddress',                                                     'private'],
  ['profile/address/shipping/edit',                  'pages/myAccount/editAddress',                                                    'private'],
  ['profile/address/billing/new',                    'pages/myAccount/newAddress',                                                     'private'],
  ['profile/address/billing/edit',                   'pages/myAccount/editAddress',                                                    'private'],
  ['profile/payment-method/new',                     'pages/myAccount/newPaymentMethod',                                               'private'],

  // Pets
  ['pet/new',                                        'modules/pet/newPet/NewPetPage',                                                  'private'],
  ['pet/profile',                                    'modules/pet/petProfile/PetProfilePage',                                          'private'],
  ['pet/profile/edit',                               'modules/pet/editPet/EditPetPage',                                                'private'],
  ['pet/medicalhistory',                             'modules/medical/medicalHistories/MedicalHistoriesPage',                          'private'],
  ['pet/reminders',                                  'modules/pet/reminder/RemindersPage',                                             'private'],
  ['pet/reminder/new',                               'modules/pet/reminder/NewReminderPage',                                           'private'],
  ['reminder',                                       'modules/pet/reminder/ReminderPage',                                              'private'],

  // Health records
  ['pet/medicalhistory',                             'modules/medical/medicalHistories/MedicalHistoriesPage',                          'private'],
  ['medicalhistory',                                 'modules/medical/medicalHistory/MedicalHistoryPage',                              'private'],
  ['pet/prescriptions',                              'modules/pet-prescriptions/PetPrescriptionsPage',                                 'private'],
  ['prescription',                                   'modules/prescription/PrescriptionPage',                                          'private'],
  ['pet/labworks',                                   'pages/labworks',                                                                 'private'],
  ['labwork',                                        'pages/labwork',                                                                  'private'],

  // Asking a question
  ['pet/choose',                                     'modules/ask-a-vet/choosePet/ChoosePetPage',                                      'private'],
  ['ask-an-expert/options',                          'modules/ask-a-vet/askAVetOptions/AskAVetOptionsPage',                            'private'],
  ['question/new',                                   'modules/questions/newQuestion/NewQuestionPage',                                  'index'],
  ['ask-an-expert',                                  'modules/questions/newQuestion/NewQuestionPage',                                  'follow'],
  ['similar-questions',                              'modules/questions/similarQuestions/SimilarQuestionsPage',                        'private'],
  ['question/related',                               'modules/questions/relatedQuestions/RelatedQuestionsPage',                        'private'],
  ['question',                                       'modules/questions/question/QuestionPage',                                        'index', 'ownHead'],
  ['question/sent',                                  'modules/questions/questionSent/QuestionSentPage',                                'private'],
  ['question/payment',                               'pages/payment',                                                                  'private'],

  // Experts
  ['expert/profile',                                 'modules/expert/expertProfile/ExpertProfilePage',                                 'index', 'ownHead'],
  ['expert/register',                                'modules/expert/expertRegister/ExpertRegisterPage'],
  ['expert/request-invite',                          'modules/expert/expertRequest/ExpertRequestInvitePage',                           'index'],
  ['experts/choose',                                 'modules/expert/chooseExpert/ChooseExpertPage',                                   'private'],
  ['dashboard',                                      'pages/dashboard',                                                                'private'],
  ['become-an-expert',                               'modules/expert/becomeAnExpert/BecomeAnExpertPage',                               'landing', 'header', 'footer', 'index'],
  ['become-a-house-call-veterinarian',               'pages/houseCallsExpert',                                                         'landing', 'floating', 'index'],
  ['vet-terms',                                      'pages/vetTerms',                                                                 'index'],

  // Consultations
  ['consultations',                                  'modules/consultations/pubnub/textConsultation/ConsultationsPage',                'private'],
  ['consultation',                                   'modules/consultations/pubnub/textConsultation/ConsultationPage',                 'private'],
  ['consultation/new',                               'modules/consultations/newConsultation/NewConsultationPage',                      'private'],
  ['consultation/payment',                           'pages/payment',                                                                  'private'],
  ['call/payment',                                   'pages/payment',                                                                  'private'],
  ['call/confirmation',                              'pages/callConfirmation',                                                         'private'],

  // Search in the educational centre
  ['search',                                         'modules/educational-center/home/EducationalCenterHomePage',                      'follow'],
  ['search/questions',                               'modules/educational-center/home/EducationalCenterHomePage',                      'index'],
  ['search/articles',                                'modules/educational-center/home/EducationalCenterHomePage',                      'index'],
  ['search/experts',                                 'modules/educational-center/home/EducationalCenterHomePage',                      'index'],
  ['search/breeds',                                  'modules/educational-center/home/EducationalCenterHomePage',                      'index'],
  ['search/conditions',                              'modules/educational-center/home/EducationalCenterHomePage',                      'index'],
  ['search/medications',                             'modules/educational-center/home/EducationalCenterHomePage',                      'index'],
  ['search/canigive',                                'modules/educational-center/home/EducationalCenterHomePage',                      'index'],
  ['search/cat',                                     'modules/educational-center/home/EducationalCenterHomePage',                      'index'],
  ['search/dog',                                     'modules/educational-center/home/EducationalCenterHomePage',                      'index'],
  ['search/fish',                                    'modules/educational-center/home/EducationalCenterHomePage',                      'index'],
  ['search/reptile',                                 'modules/educational-center/home/EducationalCenterHomePage',                      'index'],
  ['search/bird',                                    'modules/educational-center/home/EducationalCenterHomePage',                      'index'],
  ['search/small-animal',                            'modules/educational-center/home/EducationalCenterHomePage',                      'index'],

  // Reading
  ['educational-center',                             'modules/coe/home/CoeHomePage',                                                   'footer', 'index', 'ownHead'],
  ['educational-center/categories',                  'modules/coe/category/CoeCategoryPage',                                           'footer', 'index', 'ownHead'],
  ['educational-center/categories/subcategory',      'modules/coe/subcategory/CoeSubcategoryPage',                                     'footer', 'index', 'ownHead'],
  ['article',                                        'modules/articles/article/ArticlePage',                                           'index', 'ownHead'],
  ['breed',                                          'modules/breeds/breed/BreedPage',                                                 'index', 'ownHead'],
  ['condition',                                      'pages/condition',                                                                'index', 'ownHead'],
  ['medication',                                     'modules/medications/medication/MedicationPage',                                  'index', 'ownHead'],
  ['canigive',                                       'modules/canigive/canigive/CanigivePage',                                         'index', 'ownHead'],
  ['feed',                                           'modules/feed/feed/FeedPage',                                                     'follow'],
  ['symptom-checker',                                'pages/symptomChecker',                                                           'index'],

  // Questionnaire tools
  ['kibblewise',                                     'modules/kibblewise/home/KibblewiseHomePage',                                     'landing', 'header', 'footer', 'noAds'],
  ['kibblewise/question',                            'modules/kibblewise/question/QuestionPage',                                       'header', 'footer', 'noAds'],
  ['kibblewise/results',                             'modules/kibblewise/results/ResultsPage',                                         'header', 'footer', 'noAds'],
  ['healthy-weight-calculator',                      'modules/healthy-weight-calculator/home/HealthyWeightCalculatorHomePage',         'index'],
  ['healthy-weight-calculator/question',             'modules/healthy-weight-calculator/question/HealthyWeightCalculatorQuestionPage'],
  ['healthy-weight-calculator/results',              'modules/healthy-weight-calculator/result/HealthyWeightCalculatorResultsPage'],

  // Practices and appointments
  ['practices',                                      'modules/practice/practices/PracticesPage',                                       'private'],
  ['practices/match',                                'modules/practice/searchPractice/SearchPracticesPage',                            'private'],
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
  ['membership/dashboard',                           'modules/membership/dashboard/DashboardPage',                                     'private'],
  ['membership/card/new',                            'modules/membership/new-card/NewCardPage',                                        'private'],
  ['membership/payment/update',                      'modules/membership/update-payment/UpdatePaymentPage',                            'private'],

  // Wellness plan
  ['hollenby-pet-wellness-plan',                     'modules/wellness-plan/home/HomePage',                                            'landing', 'header', 'footer', 'noAds', 'index'],
  ['hollenby-pet-wellness-plan/dashboard',           'modules/wellness-plan/dashboard/DashboardPage',                                  'private', 'header', 'footer', 'noAds'],
  ['hollenby-pet-wellness-plan/submit-claim',        'modules/wellness-plan/submit-claim/SubmitClaimPage',                             'private', 'header', 'footer', 'noAds'],
  ['hollenby-pet-wellness-plan/claim',               'modules/wellness-plan/claim-detail/ClaimDetailPage',                             'private', 'landing', 'header', 'footer', 'noAds'],
  ['hollenby-pet-wellness-plan/claims',              'modules/wellness-plan/claims-history/ClaimsHistoryPage',                         'private', 'landing', 'header', 'footer', 'noAds'],
  ['hollenby-pet-wellness-plan/thank-you',           'modules/wellness-plan/thank-you/ThankYouPage',                                   'private', 'header', 'footer'],
  ['hollenby-pet-wellness-plan/onboarding',          'modules/wellness-plan/onboarding/OnboardingPage',                                'private', 'header', 'noAds'],
  ['hollenby-pet-wellness-plan/onboarding/finished', 'modules/wellness-plan/onboarding-finished/FinishedPage',                         'private', 'header', 'footer', 'noAds'],

  // Orders
  ['order-history',                                  'modules/shop/history/HistoryPage',                                               'noAds'],
  ['shop/order',                                     'modules/shop/order/OrderPage',                                                   'noAds'],
  ['shop/shipping-address',                          'modules/shop/shippingAddress/ShippingAddressPage',                               'noAds'],
  ['shop/shipping-address/update',                   'modules/shop/shippingAddress/ShippingAddressPage',                               'noAds'],
  ['shop/shipping-address/edit',                     'modules/shop/checkout/NewShippingAddressPage',                                   'noAds'],
  ['shop/shipping-address/update/new',               'modules/shop/shippingAddress/ShippingAddressPage',                               'noAds'],
  ['shop/shipping-address/new',                      'modules/shop/checkout/NewShippingAddressPage',                                   'noAds'],
  ['auto-delivery/subscriptions',                    'modules/autoDelivery/subscriptions/subscriptions',                               'private'],

  // The shop
  ['shop',                                           'modules/shop/home/ShopHomePage',                                                 'SHOP', 'freeShipping', 'noAds', 'index'],
  ['shop/categories',                                'modules/shop/categories/CategoriesPage',                                         'SHOP', 'noAds', 'index'],
  ['shop/brands',                                    'modules/shop/brands/BrandsPage',                                                 'SHOP', 'noAds', 'index'],
  ['shop/catalog',                                   'modules/shop/catalog/CatalogPage',                                               'SHOP', 'noAds', 'index'],
  ['shop/catalog/search',                            'modules/shop/search/SearchPage',                                                 'SHOP', 'noAds'],
  ['shop/product',                                   'modules/shop/product/ProductPage',                                               'SHOP', 'noAds', 'index'],
  ['shop/cart',                                      'modules/shop/cart/CartPage',                                                     'SHOP', 'noAds'],
  ['shop/login',                                     'modules/login/LoginPage',                                                        'SHOP', 'landing', 'floating', 'noAds'],
  ['shop/payment',                                   'modules/shop/payment/paymentMethodPage/PaymentMethodPage',                       'SHOP', 'noAds'],
  ['shop/payment/update',                            'modules/shop/payment/paymentMethodPage/PaymentMethodPage',                       'SHOP', 'noAds'],
  ['shop/payment/new',                               'modules/shop/payment/newPaymentMethodPage/NewPaymentMethodPage',                 'SHOP', 'noAds'],
  ['shop/payment/update/new',                        'modules/shop/payment/newPaymentMethodPage/NewPaymentMethodPage',                 'SHOP', 'noAds'],
  ['shop/prescription',                              'modules/shop/prescription/PrescriptionPage',                                     'SHOP', 'noAds'],
  ['shop/review',                                    'modules/shop/checkout/ReviewOrderPage',                                          'SHOP', 'noAds'],
  ['shop/confirmation',                              'modules/shop/checkout/OrderConfirmationPage',                                    'SHOP', 'noAds'],
  ['shop/shipping-method/update',                    'modules/shop/updateShippingMethod/UpdateShippingMethodPage',                     'SHOP', 'noAds'],

  // Local services and stores
  ['services',                                       'modules/services/ServicesHomePage',                                              'SERVICES', 'landing', 'header', 'footer', 'noAds', 'index'],
  ['services/vet-services',                          'modules/services/vet-services/VetServicesHomePage',                              'SERVICES', 'landing', 'header', 'footer', 'noAds', 'index'],
  ['services/grooming',                              'modules/services/grooming/GroomingHomePage',                                     'SERVICES', 'landing', 'header', 'footer', 'noAds', 'index'],
  ['services/dog-training',                          'modules/services/dog-training/DogTrainingHomePage',                              'SERVICES', 'landing', 'header', 'footer', 'noAds', 'index'],
  ['services/day-care',                              'modules/services/day-care/DayCareHomePage',                                      'SERVICES', 'landing', 'header', 'footer', 'noAds', 'index'],
  ['services/house-call-veterinarians',              'modules/services/house-calls-new/HouseCallsHomePage',                            'SERVICES', 'landing', 'header', 'footer', 'noAds', 'index'],
  ['locations/poway',                                'modules/locations/poway/PowayPage',                                              'SERVICES', 'landing', 'header', 'footer', 'noAds', 'index'],
  ['locations/san-marcos',                           'modules/locations/san-marcos/SanMarcosPage',                                     'SERVICES', 'landing', 'header', 'footer', 'noAds', 'index'],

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
const marked = (mark: Mark): string[] =>
  available.filter(([, , ...marks]) => marks.includes(mark)).map(([name]) => name);
const paths = (mark: Mark): string[] => marked(mark).map((name) => `/${name}/`);

/** The page names, and position for position the modules that make them. */
export const Routes = available.map(([name]) => name);
export const Pages = available.map(([, module]) => module);
export const PrivatedPages = marked('private');
export const LandingPages = marked('landing');

/** The page of the site's root. */
export const frontPage = toggleConfig.SHOP ? 'home' : 'ask-a-vet';

/** Layout, by path; the root is laid out as its page is. */
export const Landings = ['/', ...paths('landing')];
export const HasHeaders = ['/', ...paths('header')];
export const HasFooters = ['/', ...paths('footer')];
export const FloatingPages = paths('floating');
export const HasFreeShippingBannerPages = paths('freeShipping');
export const NoAds = paths('noAds');

/** What search engines may do, by page name, and the pages that write their own head tags. */
export const indexedSeo = marked('index');
export const followedSeo = [...indexedSeo, ...marked('follow')];
export const dynamicSeo = marked('ownHead');
