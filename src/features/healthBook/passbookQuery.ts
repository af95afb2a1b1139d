import { showDate } from '../../components/dateFormat';
import type { HealthBookState } from './healthBookReducer';
import type { FilterOption, PassbookQuery } from './healthBookService';

/** In a path "d" stands for no date, and so it may come back from the store. */
export const givenDate = (date: string) => (date === 'd' ? '' : date);

/** A date as a path takes it. */
export const dateSegment = (date: string) => showDate(givenDate(date), 'YYYY-MM-DD', 'd');

/** The choice of a filter as a path takes it. */
export const filterData = (options: readonly FilterOption[]) => options.map(({ value }) => value).join(',') || 'NA';

/** The conditions of the last query, to ask the same again. */
export const lastQuery = (state: HealthBookState): PassbookQuery => ({
  searchFilterStartDate: dateSegment(state.searchFilterStartDate || state.startDate),
  searchFilterEndDate: dateSegment(state.searchFilterEndDate || state.endDate),
  selectedSearchTypes: filterData(state.selectedSearchTypes),
  selectedHospitalIds: filterData(state.selectedHospitals),
  selectedDiseases: filterData(state.selectedDiseases),
  searchFilterType: state.searchFilterType,
  searchFilterRange: state.searchFilterRange,
});
