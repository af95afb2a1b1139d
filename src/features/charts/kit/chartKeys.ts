interface ChartKeys {
  onStep: (step: 1 | -1) => void;
  onClose: () => void;
}

/** Phones have no keys; the chart's name tells its figures. */
export const chartKeys = (_keys: ChartKeys): object => ({});
