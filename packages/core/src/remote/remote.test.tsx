/*
 * Renders the three components in each state of a remote value and compares the texts on screen,
 * in their order. A last test counts mounts, to prove that the flat list survives a reload instead
 * of being built again.
 */
import { render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { FlatList, SectionList, Text } from 'react-native';
import { RemoteDataComponent, RemoteDataFlatListComponent, RemoteDataSectionListComponent } from '.';
import { RemoteData } from '../result';

type Data = RemoteData<string[]>;

const pieces = {
  LoadingComponent: () => <Text>chargement</Text>,
  FailureComponent: ({ failure }: { failure: Error }) => <Text>{failure.message}</Text>,
};
/**
 * An empty success is listed apart from the loading states, because a list has no rows in either
 * and only its empty component tells them apart.
 */
const states: Record<string, Data> = {
  initial: RemoteData.initial(),
  pending: RemoteData.pending(Promise.resolve()),
  failure: RemoteData.failure(new Error('panne')),
  empty: RemoteData.success([]),
  success: RemoteData.success(['A', 'B']),
};
const renderRow = ({ item }: { item: string }) => <Text>{item}</Text>;

const Plain = ({ data }: { data: Data }) => (
  <RemoteDataComponent
    {...pieces}
    remoteData={data}
    HeaderComponent={() => <Text>titre</Text>}
    SuccessComponent={({ data: values }) => <Text>{values.join()}</Text>}
  />
);
const Flat = ({ data }: { data: Data }) => (
  <RemoteDataFlatListComponent
    {...pieces}
    remoteData={data}
    ListComponent={FlatList}
    ListHeaderComponent={<Text>titre</Text>}
    ListEmptyComponent={<Text>aucun</Text>}
    renderItem={renderRow}
  />
);
const Sections = ({ data }: { data: Data }) => (
  <RemoteDataSectionListComponent
    {...pieces}
    remoteData={data}
    ListComponent={SectionList}
    generateSections={(values) => [{ data: values }]}
    successHeaderComponent={<Text>titre</Text>}
    renderItem={renderRow}
  />
);

// After the state come the texts of `Plain`, `Flat` and `Sections`. On a failure, `Flat` loses its
// title because the list that holds it is gone, whereas `Plain` keeps it. `Sections` has its title
// only on success, and there shows nothing else for an empty array, since it gets no empty
// component.
test.each([
  ['initial', ['titre', 'chargement'], ['titre', 'chargement'], ['chargement']],
  ['pending', ['titre', 'chargement'], ['titre', 'chargement'], ['chargement']],
  ['failure', ['titre', 'panne'], ['panne'], ['panne']],
  ['empty', ['titre', ''], ['titre', 'aucun'], ['titre']],
  ['success', ['titre', 'A,B'], ['titre', 'A', 'B'], ['titre', 'A', 'B']],
])('shows the right parts for the state "%s"', (state, ...expected) => {
  const data = states[state];
  const texts = [Plain, Flat, Sections].map((Variant) => {
    render(<Variant data={data} />);
    // The pattern also matches an empty text. That is why `Plain` gives `['titre', '']` for an
    // empty array, whose `join()` is ''.
    return screen.queryAllByText(/.*/).map((node) => node.props.children as string);
  });
  expect(texts).toEqual(expected);
});

test('keeps the same list on screen from the first load to the next', () => {
  const arrived = jest.fn();
  const List = () => {
    // With no dependencies, the effect runs once for each mount, so `arrived` counts how often the
    // list was built.
    useEffect(arrived, []);
    return null;
  };
  const list = (data: Data) => (
    <RemoteDataFlatListComponent {...pieces} remoteData={data} ListComponent={List} />
  );
  const { rerender } = render(list(RemoteData.initial()));
  rerender(list(RemoteData.pending(Promise.resolve())));
  rerender(list(RemoteData.success(['A'])));
  // A reload after a success goes back to the pending state, and the list must stay mounted there
  // too.
  rerender(list(RemoteData.pending(Promise.resolve())));
  expect(arrived).toHaveBeenCalledTimes(1);
});
