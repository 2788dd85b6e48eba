import { actionBound, makeObservable, observable } from 'mobx';

/** The search of one account's booked operations. What it does to their list is its owner's. */
export abstract class OperationsSearch {
  /** The screen shows the search bar, and the booked list alone. */
  isSearchActivated = false;
  isSearchVisible = false;
  /** The list on screen answers what the search field says. */
  isSearchOn = false;
  /** The label last searched for; not empty: the booked list holds a search's result. */
  libelleSearch = '';
  /** The search outlives a visit to an operation's detail. */
  hasBeenOnDetailOpe = false;
  /** A label to search for at the first load. */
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

  /** Shows the operations that bear a label; without one, all of them. */
  protected abstract showOperations(label: string): void;

  /** What was found is there no more. */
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

  /** The list answers the search field as long as the field holds what was searched for. */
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

  /** Back to the whole list, which is still there when nothing was searched for. */
  cancelSearch(): void {
    const hadLabel = !!this.libelleSearch;
    this.setValuesForSearch(false, false, '', '');
    if (hadLabel) {
      this.showOperations('');
    }
  }

  /** The list is left: the next one opens without a search. */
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
