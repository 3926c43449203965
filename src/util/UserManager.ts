import { type AccountKind, config } from '@/config';
import { api, get, send } from '@/lib/api';
import { ResponseCache } from '@/lib/responseCache';
import type { AccountRecord } from '@/records/account';
import { TokenManager } from '@/tokenmanager';

/** The stored account record; an early or older one can lack some of it. */
export type User = Partial<AccountRecord>;

type Flag =
  | 'has_covenda_insurance'
  | 'has_hollenby_insurance'
  | 'has_membership'
  | 'has_wellness_plan'
  | 'wellness_setup_complete';

/** An expert's profile answer holds the account record as its `user`. */
export type ProfileAnswer = { data: User & { user?: User } };

/** Who is signed in. Reads local storage at every call. */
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

  /** Whether an owner or an expert is signed in. */
  getKind(): AccountKind | null {
    return localStorage.getItem('kind') as AccountKind | null;
  },

  isExpert(): boolean {
    return UserManager.getKind() === config.constants.STYLER_KIND;
  },

  /** Whether this is the reviewer account. */
  isUserMordor(): boolean {
    return UserManager.getUserId() === Number(config.constants.MORDOR);
  },

  getPractice(): User['practice'] | null {
    return UserManager.getUser().practice ?? null;
  },

  hasPractice(): boolean {
    return UserManager.getPractice() !== null;
  },

  /** A programme flag of the account; owners who belong to a practice have none. */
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

  /** What the ask-a-vet pages show of the account: the flags as the record has them, practice or not. */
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

  /** Fetches the account record anew and stores it. */
  async requestUser(): Promise<User> {
    const { data } = await get<ProfileAnswer>(api`/api/me/profile.json`);
    const user = data.user ?? data;
    if (isStillSignedIn(user)) UserManager.saveUser(user);
    return user;
  },

  /** Whether the insurance pays at this moment: whoever has lost it sees a price before anything is charged. */
  async isInsured(): Promise<boolean> {
    if (!UserManager.hasHollenbyInsurance()) return false;
    return UserManager.requestUser().then(UserManager.hasHollenbyInsurance, () => false);
  },

  /**
   * After a change of pets, practice or programmes: the record and the next own profile come from the server. False when
   * nobody is signed in, or no answer comes: then the stored record serves on.
   */
  async reloadUser(): Promise<User | false> {
    if (!UserManager.hasUser()) return false;
    ResponseCache.remove(config.urls.users.profile, config.urls.stylers.profile);
    return UserManager.requestUser().catch(() => false);
  },

  updateLastLogin(): void {
    if (!TokenManager.tokenExists()) return;
    // Nobody asked for this request, so nobody hears of its failure.
    send(api`/api/users/me/updatelastlogin.json`, {}, { method: 'GET', quiet: true });
  },
};

/** False when the person signed out, or someone else signed in, while the record was on its way. */
function isStillSignedIn(user: User): boolean {
  return TokenManager.tokenExists() && [undefined, user.id].includes(UserManager.getUserId());
}
