import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants: () => { scriptURL: string | null };
}

/** The demo service of the computer that serves the scripts, which alone know it in an app that was built for one phone. */
export function demoServiceUrl() {
  const { scriptURL } = TurboModuleRegistry.getEnforcing<SourceCode>('SourceCode').getConstants();
  const [computer] = /^https?:\/\/[^/]+/.exec(scriptURL ?? '') ?? ['http://localhost:8081'];
  return `${computer}/service/`;
}
