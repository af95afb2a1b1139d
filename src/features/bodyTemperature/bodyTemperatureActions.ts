import type { HealthStatement, Member, Temperature } from './bodyTemperatureService';

export const getBodyTempInfo = (params: Member) => ({ type: 'GET_BODY_TEMPERATURE_INFO_REQUEST', params }) as const;

export const saveTemperature = (params: Temperature) => ({ type: 'SAVE_TEMPERATURE_INFO_REQUEST', params }) as const;

export const saveHealthStatement = (params: HealthStatement) =>
  ({ type: 'SAVE_HEALTH_STATEMENT_REQUEST', params }) as const;
