import { perMember } from '../service';

/** Whose data differ from what a company has of everybody. */
const GIVEN: Record<
  string,
  {
    emailOffice?: string;
    mobile?: string;
    Emp_address?: string;
    emergencyName?: string;
    jobTitle?: string;
    deptCode?: string;
    dept?: string;
    section?: string;
  }
> = {
  demo: { jobTitle: '產品經理' },
  large: {
    emailOffice: 'li-hua.lai.occupational-health@safety.qingchuan.example',
    Emp_address:
      '臺北市信義區示範路三段 1234 巷 56 弄 78 號 12 樓之 3（示範大樓 B 棟，由中庭側門進入，請先向管理員登記）',
    emergencyName: 'Alexandra Konstantinopoulou-Lai',
    jobTitle: '資深職業安全衛生管理師暨員工健康促進專案負責人',
    section: '職業安全衛生與員工健康促進推動辦公室',
  },
  colleague2: { deptCode: 'HR', dept: '人力資源處', section: '員工關係部' },
  // The setup asks this one for both, the second factor that one for the number.
  setup2: { emailOffice: '', mobile: '' },
  number: { mobile: '' },
};

/** How a member is reached, and where they work. */
export const contactOf = perMember(({ accountUID, accountId, accountName, companyId }) => {
  const number = accountUID.slice(0, 2);
  const isSecure = companyId === 'secure';
  return {
    emailOffice: `${accountId}@${isSecure ? 'hengan' : 'qingchuan'}.example`,
    emailOther: '',
    phone: `02-5550-01${number}`,
    mobile: `09000001${number}`,
    officeTelExt: `21${number}`,
    Emp_PostalNo: isSecure ? '300' : '110',
    Emp_address: isSecure ? `新竹市東區示範路 ${Number(number)} 號` : `臺北市信義區示範路 ${Number(number)} 號`,
    emergencyName: `${accountName.slice(0, 1)}先生`,
    emrRelationship: 'family',
    emergencyPhone: `09000002${number}`,
    location: isSecure ? '新竹廠' : '臺北總公司',
    locationCode: isSecure ? 'HSC' : 'TPE',
    deptCode: isSecure ? 'MFG' : 'DIG',
    dept: isSecure ? '製造中心' : '數位服務事業群',
    section: isSecure ? '品質管理部' : '產品發展部',
    jobTitle: '工程師',
    ...GIVEN[accountId],
  };
});
