/** What line and bar charts draw: one label for each value of the first data set. */
export interface Series {
  labels: string[];
  datasets: { data: number[] }[];
}

/** The chart in words: "1 May: 72 kg, 8 May: 71 kg". */
export const inWords = (labels: string[], values: number[], unit = ''): string =>
  values.map((value, index) => `${labels[index] ?? ''}: ${value} ${unit}`.trim()).join(', ');
