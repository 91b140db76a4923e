/** How many reports of the user's efforts are on their way. */
let underWay = 0;

/** Until a report has ended, the service's copy of points and badges may lack what it tells. */
export async function followReport(report: Promise<unknown>): Promise<void> {
  underWay += 1;
  try {
    await report;
  } catch {
    // The phone's own record stands until the service's next copy.
  } finally {
    underWay -= 1;
  }
}

export const isReportUnderWay = (): boolean => underWay > 0;
