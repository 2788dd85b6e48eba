import { openProtectedKeyValueStore } from '@zq/platform';
import { Storage } from './Storage';
import { USER_VALUES, type UserValues } from './userValues';

export type CustomerTiers = Record<string, string>;

/** Where the customer's rights and tiers are kept; the application decides. */
export type UserInfoModule = {
  setUserRights: (rights: string[]) => void;
  getUserRights: () => string[];
  setProfilTiers: (tiers: CustomerTiers) => void;
  getProfilTiers: () => CustomerTiers;
};

/** What the application knows of the customer of the current profile. Encrypted on phones: it holds their tokens. */
export class UserStorage extends Storage<UserValues> {
  private UserInfoModule?: UserInfoModule;
  private demoUsers?: ReadonlyMap<string, string>;

  constructor() {
    super('@UserStore', USER_VALUES, openProtectedKeyValueStore);
  }

  readonly utils = {
    hasRight: (right: string): boolean => this.getRights().includes(right),
    hasOneOfTheseRights: (...rights: string[]): boolean => rights.some(this.utils.hasRight),
    /** The bank writes "true": nothing else counts. */
    hasProfile: (tier: string): boolean => this.getProfilTiers()[tier] === 'true',
    hasTheseProfiles: (tiers: readonly string[]): boolean => tiers.every(this.utils.hasProfile),
    hasHabilitation: (code: string): boolean =>
      (this.getItem('habilitations') ?? '').split('-').includes(code),
  };

  setUserInfoModule(module: UserInfoModule): void {
    this.UserInfoModule = module;
  }

  setRights(rights: string[]): void {
    this.UserInfoModule?.setUserRights(rights);
  }

  getRights(): string[] {
    return this.UserInfoModule?.getUserRights() ?? [];
  }

  setProfilTiers(tiers: CustomerTiers): void {
    this.UserInfoModule?.setProfilTiers(tiers);
  }

  getProfilTiers(): CustomerTiers {
    return this.UserInfoModule?.getProfilTiers() ?? {};
  }

  /** "HI401-HI96": the tiers that the customer belongs to. */
  getProfilTiersFormatted(): string {
    return Object.keys(this.getProfilTiers()).filter(this.utils.hasProfile).join('-');
  }

  setDemoUsers(demoUsers: ReadonlyMap<string, string>): void {
    this.demoUsers = demoUsers;
  }

  isDemoUser(customerNumber: string): boolean {
    return this.demoUsers?.has(customerNumber) ?? false;
  }

  /** The number that the test site knows a demo customer by. */
  getDemoUser(customerNumber: string): string {
    if (!this.isDemoUser(customerNumber)) {
      throw new Error(`'${customerNumber}' not a valid demo user`);
    }
    return this.demoUsers?.get(customerNumber) ?? '';
  }

  override clearAll(): void {
    try {
      this.setRights([]);
      this.setProfilTiers({});
    } catch {
      // Erasing the store matters more.
    }
    super.clearAll();
  }
}

export const userStorageInstance = new UserStorage();
