import { readFileSync } from 'node:fs';
import { join } from 'node:path';

export const FILES = join(__dirname, '../files');
export const readPhoto = (name: string) => readFileSync(join(FILES, name), 'base64');

interface Company {
  companyShortName: string;
  /** Base64 of a JPEG. */
  companyPhoto: string;
  /** The company demands a second factor. */
  tfaFlag: boolean;
  emergencyPhone: string;
  emergencyServiceHours: string;
}

/** By the code that people type at the login, in small letters. */
export const COMPANIES: Record<string, Company> = {
  demo: {
    companyShortName: '晴川科技',
    companyPhoto: readPhoto('companies/demo.jpg'),
    tfaFlag: false,
    emergencyPhone: '02-5550-0119',
    emergencyServiceHours: '週一至週五 08:30 – 17:30',
  },
  secure: {
    companyShortName: '恆安生技',
    companyPhoto: readPhoto('companies/secure.jpg'),
    tfaFlag: true,
    emergencyPhone: '03-5550-0119',
    emergencyServiceHours: '每日 24 小時',
  },
};

export const companyOf = (code: string) => COMPANIES[code.toLowerCase()];
