import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppGlobal } from '../../core/AppGlobal';
import { DataGrant } from '../../features/dataGrant/screens/DataGrant';
import { DiarySetting } from '../../features/diary/screens/DiarySetting';
import { DataSync } from '../../features/profile/screens/DataSync';
import { renderScreen } from '../../test/app';
import { playService } from '../../test/service';

const GRANT = 'api/dataGrant/saveSelfDataGrant';
const SYMPTOMS = 'api/diary/saveDiaryPersonalItem';
const CONSENT = 'api/updatePersonalPartialData';

const passbook = (permission: boolean) => [{ resource: 'MHB', resourceName: 'Passbook', permission }];
const symptoms = ['Cough', 'Fever'].map((itemName) => ({
  ...{ id: itemName, itemCode: itemName, itemName, selected: true },
  ...{ category: 'DiaryC-Symptom', itemGroup: 'DiaryGS-Cold' },
}));

test.each([
  {
    what: 'their caregivers’ view',
    editor: DataGrant,
    path: GRANT,
    replies: { 'api/dataGrant/get/settings': passbook(false), [GRANT]: passbook(true) },
    // What the service tells once it has saved.
    later: { 'api/dataGrant/get/settings': passbook(true) },
    control: { role: 'switch', name: 'Passbook' },
    isOn: true,
  },
  {
    what: 'the symptoms of their diary',
    editor: DiarySetting,
    path: SYMPTOMS,
    replies: { 'api/diary/queryDiaryItem': { diaryGroup: {}, dataList: symptoms }, [SYMPTOMS]: true },
    control: { role: 'checkbox', name: 'Cough' },
    isOn: false,
  },
  {
    what: 'their consent',
    editor: DataSync,
    path: CONSENT,
    replies: { 'api/getUserInfo': { isIot: '0' }, [CONSENT]: {} },
    later: { 'api/getUserInfo': { isIot: true } },
    control: { role: 'switch', name: '數據同步' },
    isOn: true,
  },
])('whoever changes $what twice begins with what they saved first', async (given) => {
  const { editor, path, replies, later = {}, control, isOn } = given;
  AppGlobal.userOnlineLogin({}, ['HealthBookNavigator'], { tfaFlag: false });
  const service = playService(replies);
  const release = service.hold(path);
  const { leave, comeBack } = renderScreen(editor);
  const find = (checked: boolean) => screen.findByRole(control.role, { name: control.name, checked });
  if (control.role === 'switch') fireEvent(await find(!isOn), 'valueChange', isOn);
  else fireEvent.press(await find(!isOn));
  const save = screen.queryByRole('button', { name: '儲存' });
  if (save) fireEvent.press(save);
  await waitFor(() => expect(service.count(path)).toBe(1));

  leave();
  comeBack();
  expect(screen.queryByRole(control.role)).toBeNull();
  for (const [place, reply] of Object.entries(later)) service.answer(place, reply);
  release();
  // Where the screen stays after a save, a note tells of it.
  if (control.role === 'switch') fireEvent.press(await screen.findByRole('button', { name: '確認' }));
  await find(isOn);
});
