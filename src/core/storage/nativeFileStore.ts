import { RNOzvinFileSystem } from '../ports/RNOzvinFileSystem';
import { decodeText, encodeText } from './base64';

const write = async (name: string, key: string, text: string) => {
  try {
    const answer = await RNOzvinFileSystem.setStringByKey(key, encodeText(text));
    console.log(`[${name}] key: ${key}, result:`, answer);
    return true;
  } catch (error) {
    console.log(`[${name}] key: ${key}, error:`, error);
    return false;
  }
};

/** Plain texts that outlive logouts. Nothing secret belongs here. What takes time never fails, and says how it went. */
export const nativeFileStore = {
  async getStringByKey(key: string): Promise<{ result: string } | false> {
    try {
      const result = decodeText(await RNOzvinFileSystem.getStringByKey(key));
      console.log('[getStringByKey] key:', key, ', result:', result);
      return { result };
    } catch (error) {
      console.log('[getStringByKey] error key:', key, ', error:', error);
      return false;
    }
  },
  setStringByKey: (key: string, text: string) => write('setStringByKey', key, text),
  setLanguagesToFile: (text: string) => write('setLanguagesToFile', 'languages', text),
  /** Keeps one of the ten newest login diagnostics. */
  setAccountInfoLogsToFile: (index: number, text: string) =>
    write('setAccountInfoLogsToFile', `log_account_info${index}`, text),
  /** The language list as it was when the app started; throws when it was damaged. */
  getLanguagesFromDevice(): string {
    const base64 = RNOzvinFileSystem.languages;
    if (!base64) {
      console.log('languages:', base64);
      return base64;
    }
    const text = decodeText(base64);
    console.log('languages decode:', text);
    return text;
  },
};
