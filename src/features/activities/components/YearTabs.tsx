/*
 * Shows years as tabs, three or four to the width of the device, and translates between the
 * caller's year and the tabs' index.
 */
import { Tabs } from '../../../components/page/Tabs';
import { DEVICE_W, IS_SMALLER_DEVICE } from '../../../core/deviceConstants';

interface Props {
  years: readonly number[];
  year: number | undefined;
  onChange: (year: number) => void;
}

/**
 * The index is -1 while year is undefined or not among the years.
 */
export const YearTabs = ({ years, year, onChange }: Props) => (
  <Tabs
    tabs={years.map(String)}
    index={years.findIndex((each) => each === year)}
    tabWidth={DEVICE_W / (IS_SMALLER_DEVICE ? 3 : 4)}
    edge={0}
    onChange={(index) => {
      const chosen = years[index];
      if (chosen !== undefined) onChange(chosen);
    }}
  />
);
