/*
 * Shows a value from the bank in a list that the caller chooses. A failure replaces the whole
 * list, a success fills it, and the remaining states show it empty with the loading component
 * inside. The properties that these components don't use themselves go on to the list.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentType, ReactNode } from 'react';
import { RemoteData } from '../result';

type Common<A, E> = {
  remoteData: RemoteData<A, E>;
  // The caller chooses the list: a plain, virtualised or animated one, each with its own properties.
  // oxlint-disable-next-line typescript/no-explicit-any
  ListComponent: ComponentType<any>;
  LoadingComponent: ComponentType;
  FailureComponent: ComponentType<{ failure: E }>;
  /**
   * Lets the caller pass the properties of its own list. The compiler doesn't check them against
   * `ListComponent`.
   */
  [listProperty: string]: unknown;
};

/** List that stays on screen while its data loads, and so do its header and its pull-to-refresh. */
export const RemoteDataFlatListComponent = observer(
  <A, E>({ remoteData, ListComponent, LoadingComponent, FailureComponent, ...list }: Common<A[], E>) => {
    if (RemoteData.isFailure(remoteData)) {
      return <FailureComponent failure={remoteData.error} />;
    }
    // Both branches put the same component in the same place, so React keeps its instance when
    // loading ends. `LoadingComponent` comes after the spread and therefore replaces the caller's
    // `ListEmptyComponent`, which returns for an empty success.
    return RemoteData.isSuccess(remoteData) ? (
      <ListComponent {...list} data={remoteData.value} />
    ) : (
      <ListComponent {...list} data={NOTHING} ListEmptyComponent={LoadingComponent} />
    );
  },
) as <A, E>(props: Common<A[], E>) => ReactNode;

type SectionProps<A, E> = Common<A, E> & {
  generateSections: (data: A) => readonly unknown[];
  successHeaderComponent?: ComponentType | ReactNode;
};

export const RemoteDataSectionListComponent = observer(
  <A, E>({
    remoteData,
    ListComponent,
    LoadingComponent,
    FailureComponent,
    generateSections,
    successHeaderComponent,
    ...list
  }: SectionProps<A, E>) => {
    if (RemoteData.isFailure(remoteData)) {
      return <FailureComponent failure={remoteData.error} />;
    }
    // On success, `successHeaderComponent` overrides any `ListHeaderComponent` among the other
    // properties, even when it is undefined.
    return RemoteData.isSuccess(remoteData) ? (
      <ListComponent
        {...list}
        ListHeaderComponent={successHeaderComponent}
        sections={generateSections(remoteData.value)}
      />
    ) : (
      <ListComponent {...list} sections={NOTHING} ListEmptyComponent={LoadingComponent} />
    );
  },
) as <A, E>(props: SectionProps<A, E>) => ReactNode;

/**
 * One shared array, so the list gets the same reference at each render while it loads.
 */
const NOTHING: readonly never[] = [];
