import { configureStore } from '../../app/store/configureStore';
import { I18n } from '../../i18n/I18n';
import { ask } from '../../test/app';
import { dropped, playService, status } from '../../test/service';
import { categoryOptions, getParams, newFilter } from './filter';
import { getQuestionnaireCategoryAction } from './questionnaireActions';
import { getQuestionnaireData } from './questionnaireService';

const CATEGORIES = 'client/questionnaire/getDNoteCategoryList';

test('the list begins with the last year, from the first moment of a day to the last of another', async () => {
  jest.useFakeTimers({ now: new Date(2024, 1, 29, 15) });
  const params = getParams(newFilter());
  jest.useRealTimers();
  const start = new Date(2023, 1, 28).getTime();
  const end = new Date(2024, 2, 1).getTime() - 1;
  const list = `client/questionnaire/findByModifiedTimeAndDCategory/${start}/${end}`;
  const service = playService({ [`${list}/null/0`]: null, [`${list}/A%2FB/2`]: null });
  expect(await getQuestionnaireData(params)).toEqual([]);
  await getQuestionnaireData({ ...params, id: 'A/B', status: 2 });
  expect(service.calls).toHaveLength(2);
});

test('no older failure speaks once the banner of the network does', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const service = playService({ [CATEGORIES]: status(500) });
  const store = configureStore();
  const messageAfter = async (reply: unknown) => {
    service.answer(CATEGORIES, reply);
    await ask(store, getQuestionnaireCategoryAction());
    return store.getState().questionnaire.errorMsg;
  };
  expect(await messageAfter(status(500))).toBe(I18n.t('common.error_getData'));
  expect(await messageAfter(dropped)).toBe('');
});

test.each([[null], [[]], [{}]])('where the service answers %p, there is no category but all', async (answer) => {
  playService({ [CATEGORIES]: answer });
  const store = configureStore();
  await ask(store, getQuestionnaireCategoryAction());
  expect(categoryOptions(store.getState().questionnaire.questCategory)).toHaveLength(1);
});
