import { openProtectedKeyValueStore } from '@zq/platform';
import { Storage } from './Storage';
import { USER_VALUES, type UserValues } from './userValues';

export type CustomerTiers = Record<string, string>;

/** Functions that store the customer's rights and tiers. The application provides them. */
export type UserInfoModule = {
  setUserRights: (rights: string[]) => void;
  getUserRights: () => string[];
  setProfilTiers: (tiers: CustomerTiers) => void;
  getProfilTiers: () => CustomerTiers;
};

/**
 * Values that belong to the customer of the current profile. They include the customer's
 * tokens, so phones encrypt them.
 */
export class UserStorage extends Storage<UserValues> {
  private UserInfoModule?: UserInfoModule;
  private demoUsers?: ReadonlyMap<string, string>;

  constructor() {
    super('@UserStore', USER_VALUES, openProtectedKeyValueStore);
  }

  readonly utils = {
    hasRight: (right: string): boolean => this.getRights().includes(right),
    hasOneOfTheseRights: (...rights: string[]): boolean => rights.some(this.utils.hasRight),
    /** True if the bank has written "true" for this tier. No other value counts. */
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

  /** Returns the tiers to which the customer belongs, for example "HI401-HI96". */
  getProfilTiersFormatted(): string {
    return Object.keys(this.getProfilTiers()).filter(this.utils.hasProfile).join('-');
  }

  setDemoUsers(demoUsers: ReadonlyMap<string, string>): void {
    this.demoUsers = demoUsers;
  }

  isDemoUser(customerNumber: string): boolean {
    return this.demoUsers?.has(customerNumber) ?? false;
  }

  /** Returns the number by which the test site knows a demo customer. */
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
      // Clearing the store is more important than this failure.
    }
    super.clearAll();
  }
}

export const userStorageInstance = new UserStorage();
