import { AppGlobal } from './AppGlobal';

test('whoever owes the second factor is not logged in yet', () => {
  AppGlobal.setAuthenticationType('7', null, '0912345678');
  expect(AppGlobal.isLoggedIn).toBe(false);
  AppGlobal.userOnlineLogin({ name: '林怡君' }, [], { tfaFlag: true });
  expect(AppGlobal.isLoggedIn).toBe(true);
  AppGlobal.resetUser();
  expect(AppGlobal.isLoggedIn).toBe(false);
});
