import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '../../../test/app';
import { playService } from '../../../test/service';
import { BookingContent } from './screens/BookingContent';

const CONTENT = 'client/booking/reservContent/7';

test('what people have typed outlasts a second look at something else, while the form still loads', async () => {
  const service = playService({ [CONTENT]: { id: 7, status: 'CR-PENDING', resvDate: '2027/01/15' } });
  const model = { ruleId: 1, companySurvey: { resvId: 7 }, isTour: false };
  const { leave, comeBack } = renderScreen(BookingContent, { params: { model } });
  fireEvent.changeText(await screen.findByLabelText(/^郵寄地址/), 'Taipei');
  leave();
  const release = service.hold(CONTENT);
  comeBack();
  expect(screen.queryByLabelText(/^郵寄地址/)).toBeNull();
  leave();
  release();
  comeBack();
  expect((await screen.findByLabelText(/^郵寄地址/)).props.value).toBe('Taipei');
});
