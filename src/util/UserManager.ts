import { type AccountKind, config } from '@/config';
import { api, get, send } from '@/lib/api';
import { ResponseCache } from '@/lib/responseCache';
import type { AccountRecord } from '@/records/account';
import { TokenManager } from '@/tokenmanager';

/** The stored account. Fields can be missing, for example in an account that an older version of the app has stored. */
export type User = Partial<AccountRecord>;

type Flag =
  | 'has_covenda_insurance'
  | 'has_hollenby_insurance'
  | 'has_membership'
  | 'has_wellness_plan'
  | 'wellness_setup_complete';

/** The response with the profile of the account. For an expert, `user` contains the account. */
export type ProfileAnswer = { data: User & { user?: User } };

/** The number of requests for the account so far, and the number of the one whose response was stored last. */
let requests = 0;
let lastStored = 0;

/** The signed-in account. Every call reads it from local storage. */
export const UserManager = {
  getUser(): User {
    return JSON.parse(localStorage.getItem('user') || 'null') ?? {};
  },

  hasUser(): boolean {
    return Object.keys(UserManager.getUser()).length > 0;
  },

  getUserId(): number | undefined {
    return UserManager.getUser().id;
  },

  /** Returns "users" for an owner, "stylers" for an expert and null for a visitor. */
  getKind(): AccountKind | null {
    return localStorage.getItem('kind') as AccountKind | null;
  },

  isExpert(): boolean {
    return UserManager.getKind() === config.constants.STYLER_KIND;
  },

  /** Returns whether the reviewer account is signed in. The app doesn't offer consultations to this account. */
  isUserMordor(): boolean {
    return UserManager.getUserId() === Number(config.constants.MORDOR);
  },

  getPractice(): User['practice'] | null {
    return UserManager.getUser().practice ?? null;
  },

  hasPractice(): boolean {
    return UserManager.getPractice() !== null;
  },

  /** Returns whether the account has a program, such as the membership. Owners who belong to a practice have none. */
  hasFlag(flag: Flag): boolean {
    return !UserManager.hasPractice() && UserManager.getUser()[flag] === true;
  },

  hasCovendaInsurance: (): boolean => UserManager.hasFlag('has_covenda_insurance'),
  hasHollenbyInsurance: (): boolean => UserManager.hasFlag('has_hollenby_insurance'),
  hasMembership: (): boolean => UserManager.hasFlag('has_membership'),
  hasWellnessPlan: (): boolean => UserManager.hasFlag('has_wellness_plan'),
  hasCompletedOnboardingSetup: (): boolean => UserManager.hasFlag('wellness_setup_complete'),

  isAskAVetSponsored(wellnessAvailableValue = 0): boolean {
    return UserManager.hasMembership() || wellnessAvailableValue > 0 || UserManager.hasHollenbyInsurance();
  },

  /** Returns the programs of the account for the ask-a-vet pages, also for owners who belong to a practice. */
  getAskAVetInformation() {
    const user = UserManager.getUser();
    return {
      hasWellnessPlan: user.has_wellness_plan,
      hasCovendaInsurance: user.has_covenda_insurance,
      hasHollenbyInsurance: user.has_hollenby_insurance,
      hasMembership: user.has_membership,
      isSponsored: UserManager.isAskAVetSponsored(),
    };
  },

  getUserPhoneNumber: (): string => UserManager.getUser().phone_number || '',
  getCountry: (): string | null => UserManager.getUser().country || null,
  getZipCode: (): string | null => UserManager.getUser().zip_code || null,

  saveUser(user: User): void {
    localStorage.setItem('user', JSON.stringify(user));
  },

  /** Loads the account again and stores it. */
  async requestUser(): Promise<User> {
    requests += 1;
    const request = requests;
    const { data } = await get<ProfileAnswer>(api`/api/me/profile.json`);
    const user = data.user ?? data;
    // The response to an earlier request can arrive later, and doesn't contain the latest changes.
    if (request > lastStored && isStillSignedIn(user)) {
      lastStored = request;
      UserManager.saveUser(user);
    }
    return user;
  },

  /**
   * Returns whether the insurance still pays. Loads the account again for this, so that people whose insurance has
   * ended see a price before they are charged.
   */
  async isInsured(): Promise<boolean> {
    if (!UserManager.hasHollenbyInsurance()) return false;
    return UserManager.requestUser().then(UserManager.hasHollenbyInsurance, () => false);
  },

  /**
   * Loads the account again after a change of its pets, practice or programs, and removes the cached profile. Returns
   * false if nobody is signed in, or if the request fails. A failure doesn't change the stored account.
   */
  async reloadUser(): Promise<User | false> {
    if (!UserManager.hasUser()) return false;
    ResponseCache.remove(config.urls.users.profile, config.urls.stylers.profile);
    return UserManager.requestUser().catch(() => false);
  },

  updateLastLogin(): void {
    if (!TokenManager.tokenExists()) return;
    // `quiet` hides a failure, because people haven't asked for this request.
    send(api`/api/users/me/updatelastlogin.json`, {}, { method: 'GET', quiet: true });
  },
};

/** Returns false if the person has signed out or changed accounts since the account was requested. */
function isStillSignedIn(user: User): boolean {
  return TokenManager.tokenExists() && [undefined, user.id].includes(UserManager.getUserId());
}
