/** Long enough for a flick to come to rest in browsers, which tell of no end of a scroll. */
const REST = 120;

const byHand = new Map<ReturnType<typeof setTimeout>, () => void>();

/** Reports once a wheel seems to rest. Gives what calls that off. */
export function reportAtRest(report: () => void, isByHand: boolean) {
  const timer = setTimeout(() => {
    byHand.delete(timer);
    report();
  }, REST);
  if (isByHand) byHand.set(timer, report);
  return () => {
    clearTimeout(timer);
    byHand.delete(timer);
  };
}

/** Takes what the wheels show now: whoever confirms it doesn't wait for the report. */
export function settleWheels() {
  const reports = [...byHand];
  byHand.clear();
  for (const [timer, report] of reports) {
    clearTimeout(timer);
    report();
  }
}
