export { RemoteDataComponent } from './RemoteDataComponent';
export { RemoteDataFlatListComponent, RemoteDataSectionListComponent } from './RemoteDataLists';
