import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { SurveyPageBridge } from '../../surveyPage/shared/SurveyPageBridge';
import { renderScreen } from '../../../test/app';
import { playService } from '../../../test/service';
import { BookingSurvey } from './screens/BookingSurvey';

const mockOpenStep = jest.fn<void, [step: string, params: object]>();
jest.mock('../useBookingSteps', () => ({ useBookingSteps: () => mockOpenStep, useStepBack: jest.fn() }));
jest.mock('../../surveyPage/shared/SurveyPageBridge', () => {
  const { Text } = jest.requireActual<typeof import('react-native')>('react-native');
  const MockPage: typeof SurveyPageBridge = ({ dnoteData, onAnswers }) => (
    <Text onPress={() => onAnswers({ answer: {} })}>{dnoteData.title as string}</Text>
  );
  return { SurveyPageBridge: MockPage };
});

const CREATE = 'client/questionnaire/createQuestionnaire';

beforeEach(() => mockOpenStep.mockClear());

test.each([true, false])(
  'answers that are under way as people leave are asked for once, back before: %s',
  async (isBack) => {
    const titles = ['First', 'Second'];
    const service = playService({
      'client/booking/getProfiles': {},
      ...Object.fromEntries(
        titles.map((title) => [`repo/dnoteversion/${title}/active`, { id: title, version: 1, title }]),
      ),
    });
    const model = { step: 2, ruleId: 1, companyDnoteId: 'First', specialDNotes: ['Second'], isTour: true };
    const { leave, comeBack } = renderScreen(BookingSurvey, { params: { model } });
    for (const title of titles) {
      service.answer(CREATE, { dnoteId: title });
      const release = service.hold(CREATE);
      fireEvent.press(await screen.findByText(title));
      leave();
      if (isBack) comeBack();
      release();
      if (isBack) continue;
      fireEvent.press(await screen.findByRole('button', { name: '確認' }));
      comeBack();
    }
    const surveys = { companySurvey: { dnoteId: 'First' }, specialSurvey: [{ dnoteId: 'Second' }] };
    await waitFor(() => expect(mockOpenStep).toHaveBeenCalled());
    expect(mockOpenStep.mock.lastCall).toMatchObject(['BookingProposal', { model: surveys }, {}]);
    expect(service.count(CREATE)).toBe(2);
  },
);
