export const TYPE = {
  NAME: 'name',
  BIRTH: 'birth',
  ID: 'ID',
  PHONE: 'phone',
  EMAIL: 'email',
  ADDRESS: 'address',
  EMPTY: '',
} as const;

export type MaskType = (typeof TYPE)[keyof typeof TYPE];
type Value = string | null | undefined;

/** What the service sends as another type than expected is shown as it is. */
const guarded =
  <More extends unknown[]>(name: string, rule: (value: string, ...more: More) => string) =>
  (value: Value, ...more: More): Value => {
    if (!value) return value;
    try {
      return rule(value, ...more);
    } catch {
      console.warn(`[${name}] can't mask a ${typeof value}`);
      return value;
    }
  };

export const maskName = guarded('maskName', (name) => {
  if (/[\u4E00-\u9FA5]/.test(name)) {
    return name.length < 3 ? name : name.charAt(0) + '*'.repeat(name.length - 2) + name.slice(-1);
  }
  const [, front, back] = /^(.+)\s(.+)$/s.exec(name) ?? [];
  if (!front || !back) return `${name.charAt(0)}.`;
  return `${back.slice(0, back.length > 3 ? 3 : 2)}, ${front.charAt(0)}.`;
});

export const maskBirth = guarded('maskBirth', (birth, formatDate: string = 'YYYY/MM/DD') => {
  if (typeof birth !== 'string') return birth;
  return formatDate === 'MM/DD/YYYY'
    ? birth.replace(/\d\d(\D\d\d\D\d\d)\d\d/, '**$1**')
    : birth.replace(/(\d\d)\d\d(\D)\d\d(\D\d\d)/, '$1**$2**$3');
});

export const maskID = guarded('maskID', (id) => id.replace(/(\w{4})\d*(\d\d)/, '$1****$2'));

export const maskPhone = guarded('maskPhone', (phone) =>
  phone.length < 6 ? phone : `${phone.slice(0, 4)}****${phone.slice(-2)}`,
);

export const maskEmail = guarded('maskEmail', (email) =>
  email.replace(/([A-Za-z0-9.]+)(@[A-Za-z0-9.]+)/, (_, name: string, domain: string) =>
    name.length > 3 ? `${name.slice(0, 3)}*****${domain}` : `${name.charAt(0)}**${domain}`,
  ),
);

export const maskAddress = guarded('maskAddress', (address) => `${address.slice(0, address.length > 6 ? 6 : 2)}*****`);

export function getDisplayTxt(maskType: MaskType, value: Value, formatDate?: string): Value {
  switch (maskType) {
    case TYPE.NAME:
      return maskName(value);
    case TYPE.BIRTH:
      return maskBirth(value, formatDate);
    case TYPE.ID:
      return maskID(value);
    case TYPE.PHONE:
      return maskPhone(value);
    case TYPE.EMAIL:
      return maskEmail(value);
    case TYPE.ADDRESS:
      return maskAddress(value);
    default:
      return value;
  }
}
