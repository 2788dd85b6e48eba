import { actionBound, makeObservable, observable } from 'mobx';

/** State of the search in an account's booked operations. The subclass changes the list itself. */
export abstract class OperationsSearch {
  /** True while the screen shows the search field, with only booked operations below it. */
  isSearchActivated = false;
  isSearchVisible = false;
  /** True while the list matches the text in the search field. */
  isSearchOn = false;
  /** Label of the last search. If it isn't empty, the booked list only contains the result. */
  libelleSearch = '';
  /** True if the customer has opened an operation from the list. The search then continues. */
  hasBeenOnDetailOpe = false;
  /** Label from another page, to search for at the first load. */
  defaultValueSearch = '';

  constructor() {
    makeObservable(this, {
      isSearchActivated: observable,
      isSearchVisible: observable,
      isSearchOn: observable,
      libelleSearch: observable,
      hasBeenOnDetailOpe: observable,
      defaultValueSearch: observable,
      setIsSearchActivated: actionBound,
      setIsSearchVisible: actionBound,
      setIsSearchOn: actionBound,
      setHasBeenOnDetailOpe: actionBound,
      setDefaultValueSearch: actionBound,
      setLibelleSearch: actionBound,
      setValuesForSearch: actionBound,
      typeSearch: actionBound,
      submitSearch: actionBound,
      cancelSearch: actionBound,
      endSearch: actionBound,
      resetSearch: actionBound,
    });
  }

  /** Shows the operations that match a label, or all of them if it is empty. */
  protected abstract showOperations(label: string): void;

  /** Clears the booked operations. */
  protected abstract forgetBooked(): void;

  setIsSearchActivated(isActivated: boolean): void {
    this.isSearchActivated = isActivated;
  }

  setIsSearchVisible(isVisible: boolean): void {
    this.isSearchVisible = isVisible;
  }

  setIsSearchOn(isOn: boolean): void {
    this.isSearchOn = isOn;
  }

  setHasBeenOnDetailOpe(hasBeen: boolean): void {
    this.hasBeenOnDetailOpe = hasBeen;
  }

  setDefaultValueSearch(label: string): void {
    this.defaultValueSearch = label;
  }

  setLibelleSearch(label: string): void {
    this.libelleSearch = label;
  }

  setValuesForSearch(
    isSearchActivated: boolean,
    isSearchOn: boolean,
    libelleSearch: string,
    defaultValueSearch: string,
  ): void {
    this.isSearchActivated = isSearchActivated;
    this.isSearchOn = isSearchOn;
    this.libelleSearch = libelleSearch;
    this.defaultValueSearch = defaultValueSearch;
  }

  /**
   * Runs when the customer types. The list only matches the field while the field contains the last label
   * that was searched for.
   */
  typeSearch(text: string): void {
    this.isSearchOn = text !== '' && text === this.libelleSearch;
    this.defaultValueSearch = '';
  }

  submitSearch(label: string): void {
    if (!label.trim() || label === this.libelleSearch) {
      return;
    }
    this.isSearchOn = true;
    this.libelleSearch = label;
    this.showOperations(label);
  }

  /** Returns to the whole list. The list only loads again if a search had replaced it. */
  cancelSearch(): void {
    const hadLabel = !!this.libelleSearch;
    this.setValuesForSearch(false, false, '', '');
    if (hadLabel) {
      this.showOperations('');
    }
  }

  /** Ends the search because the customer leaves the list. The next list opens without a search. */
  endSearch(): void {
    if (this.libelleSearch) {
      this.resetSearch();
    } else {
      this.setValuesForSearch(false, false, '', '');
    }
  }

  resetSearch(): void {
    this.forgetBooked();
    this.setValuesForSearch(false, false, '', '');
    this.hasBeenOnDetailOpe = false;
  }
}
