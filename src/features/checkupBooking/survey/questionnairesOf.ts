import type { ParamsOf } from '../../../navigation/params';

/** Which questionnaires a step asks, in their order. Only a checkup on tour takes several. */
export function questionnairesOf(model: ParamsOf<'BookingSurvey'>['model']) {
  if (model.step === 5) return [model.hospitalDnoteId];
  const all = [...(model.companyDnoteId ? [model.companyDnoteId] : []), ...model.specialDNotes];
  return model.isTour ? all : all.slice(0, 1);
}
