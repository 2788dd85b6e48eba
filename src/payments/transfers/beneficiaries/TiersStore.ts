import { Either, RemoteData, RemoteField, createSessionCheck } from '@zq/core';
import { action, computed, makeObservable } from 'mobx';
import {
  checkBeneficiariesService,
  deleteBeneficiaryService,
  listBeneficiariesService,
  type BeneficiaryPage,
  type BeneficiaryRow,
} from '../services/beneficiaries';

/** Beneficiaries of all pages loaded so far. The other fields come from the newest page. */
export type BeneficiaryList = BeneficiaryPage & { pages: number };

/** Store of the pages on which customers manage their beneficiaries. */
export class TiersStore {
  private readonly list = new RemoteField<BeneficiaryList>();
  private readonly deletion = new RemoteField<unknown>();

  constructor() {
    makeObservable(this, { beneficiaryList: computed, reset: action });
  }

  get beneficiaryList(): RemoteData<BeneficiaryList> {
    return this.list.data;
  }

  get isBeneficiaryListRefreshing(): boolean {
    return this.list.isExtending;
  }

  get isBeneficiaryLastPage(): boolean {
    const { pages, lastPage } = this.loaded ?? {};
    return pages === undefined || !(pages < Number(lastPage));
  }

  /** True while the bank doesn't verify the names of payees (VOP). */
  get vopDisabled(): boolean {
    return this.loaded?.vopDisabled ?? false;
  }

  get dataDeleteTiersInter(): RemoteData<unknown> {
    return this.deletion.data;
  }

  fetchBeneficiaryList = () => this.list.load(() => fetchPage(1));

  fetchMoreBeneficiaryList = async (): Promise<void> => {
    if (this.loaded && !this.isBeneficiaryLastPage) {
      const next = this.loaded.pages + 1;
      await this.list.extend(
        () => fetchPage(next),
        (current, page) => ({ ...page, beneficiaries: [...rowsOf(current), ...rowsOf(page)] }),
      );
    }
  };

  /**
   * Deletes a beneficiary. `an200_codeAccount` is their identifier or account number.
   * After a failure, the list decides whether they are deleted. The answer can have got lost, or the bank can
   * have refused only a second copy that the phone sent by itself.
   */
  deleteTiersInter = (an200_codeAccount: string, beneficiary: Identity) =>
    this.deletion.load(async () => {
      const isCustomerThere = createSessionCheck();
      const answer = await deleteBeneficiaryService({ an200_codeAccount });
      const isOpen = Either.isLeft(answer) && isCustomerThere(answer);
      return isOpen && (await isGone(beneficiary)) ? Either.right(undefined) : answer;
    });

  /** Clears the list. It loads again when the customer next opens it. */
  resetBeneficiaryList = (): void => this.list.reset();

  resetDeleteTiersInter = (): void => this.deletion.reset();

  /**
   * Drops the outcome of a deletion that has succeeded. One under way and a failure stay until the customer has
   * read them. They would otherwise take the beneficiary for deleted.
   */
  forgetConfirmedDeletion = (): void => {
    if (RemoteData.isSuccess(this.deletion.data)) {
      this.resetDeleteTiersInter();
    }
  };

  reset(): void {
    this.resetBeneficiaryList();
    this.resetDeleteTiersInter();
  }

  private get loaded(): BeneficiaryList | undefined {
    return RemoteData.getValue(this.list.data);
  }
}

const fetchPage = async (page: number): Promise<Either<Error, BeneficiaryList>> => {
  const answer = await listBeneficiariesService({ an200_page: page });
  return Either.isRight(answer) ? Either.right({ ...answer.right.donnees, pages: page }) : answer;
};

type Identity = Pick<BeneficiaryRow, 'encryptedId' | 'codeAccount'>;

/** True if no page of the list contains the beneficiary. False if the list can't be loaded. */
const isGone = async (beneficiary: Identity, an200_page = 1): Promise<boolean> => {
  const answer = await checkBeneficiariesService({ an200_page });
  if (Either.isLeft(answer)) {
    return false;
  }
  const { donnees } = answer.right;
  const isListed = rowsOf(donnees).some(
    ({ encryptedId, codeAccount }) =>
      encryptedId === beneficiary.encryptedId || (!!codeAccount && codeAccount === beneficiary.codeAccount),
  );
  const isLast = !(an200_page < Number(donnees.lastPage));
  return !isListed && (isLast || isGone(beneficiary, an200_page + 1));
};

const rowsOf = ({ beneficiaries }: BeneficiaryPage): BeneficiaryRow[] => beneficiaries ?? [];
