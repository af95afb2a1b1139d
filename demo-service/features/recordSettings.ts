import * as v from 'valibot';
import { expectShape, memberOf, perMember, type Feature, sayOK } from '../service';

const order = v.record(v.string(), v.pipe(v.unknown(), v.toNumber(), v.integer()));
const glucoseSettings = v.record(v.string(), v.pipe(v.unknown(), v.toString()));
const settings = v.strictObject({ healthRecordSeqDefines: order });
const question = v.strictObject({ glucose: v.boolean() });

const GLUCOSE = {
  DailySchedule: { Wakeup: '06:30', Breakfast: '07:30', Lunch: '12:00', Dinner: '18:30', Bed: '23:00' },
  BloodThreshold: { LowGlucose: '70', HighGlucose: '140' },
  ShowSchedule: {
    Wakeup: 'Y',
    Bed: 'Y',
    MidNight: 'Y',
    MealBefore: 'Y',
    MealAfter: 'Y',
    ExerciseBefore: 'Y',
    ExerciseAfter: 'Y',
    Other: 'Y',
  },
};

/** The order of the health cards and the settings of the glucose feature. */
export const feature: Feature = ({ signedIn }) => {
  const settingsOf = perMember(() => ({
    modifyDate: '2026-04-01T09:00:00+08:00',
    order: { Heartrate: 1, BloodPressure: 2, Exercise: 3, Sleep: 4, Glucose: 5 },
    glucose: Object.entries(GLUCOSE).flatMap(([defGroup, values]) =>
      Object.entries(values).map(([defType, defValue]) => ({ defGroup, defType, defValue })),
    ),
  }));
  type Settings = ReturnType<typeof settingsOf>;

  const saveOrder = (kept: Settings, given: Record<string, number>) => {
    kept.order = { ...kept.order, ...given };
    kept.modifyDate = new Date().toISOString();
  };
  const saveGlucose = (kept: Settings, given: Record<string, string>) => {
    for (const row of kept.glucose) {
      // Show flags go by group and type, everything else by type alone.
      const name = row.defGroup === 'ShowSchedule' ? `ShowSchedule_${row.defType}` : row.defType;
      row.defValue = given[name] ?? row.defValue;
    }
  };
  const orderRows = ({ order, modifyDate }: Settings) =>
    Object.entries(order).map(([defType, listseq]) => ({ defType, listseq, modifyDate }));

  signedIn.post('/api/getUserAccountInfo', (request, response) => {
    const member = memberOf(response);
    const kept = settingsOf(member);
    response.json({
      weight: member.weight,
      height: member.height,
      healthRecordSeqDefine: orderRows(kept),
      glucoseDefine: expectShape(request.body, question).glucose ? kept.glucose : [],
    });
  });

  signedIn.post('/api/userAccountInfo/update', (request, response) => {
    saveOrder(settingsOf(memberOf(response)), expectShape(request.body, settings).healthRecordSeqDefines);
    sayOK(response);
  });

  signedIn.post('/api/Glucose/updateSetting', (request, response) => {
    const kept = settingsOf(memberOf(response));
    saveGlucose(kept, expectShape(request.body, glucoseSettings));
    response.json(kept.glucose);
  });

  signedIn
    .get('/api/listLifeSeqSetting', (_request, response) => response.json(orderRows(settingsOf(memberOf(response)))))
    .post('/api/listLifeSeqUpdate', (request, response) => {
      saveOrder(settingsOf(memberOf(response)), expectShape(request.body, order));
      sayOK(response);
    });
};
