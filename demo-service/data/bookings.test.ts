/*
 * Walks one small store through booking, leaving, moving and refusal, and counts the places of
 * both days.
 */
import { type Booking, Bookings } from './bookings';
import { createMembers } from './members';

test('a place is taken by whoever books, and free again when they leave, move or are refused', () => {
  const [first, second] = createMembers() as [Booking['member'], Booking['member']];
  const bookings = new Bookings<Booking>([], { applied: '待確認', rejected: '已拒絕' }, ['rejected']);
  const book = (member = first) => bookings.add({ member, status: 'applied', spot: 'monday' });
  const [one, two, three] = [book(), book(second), book(second)];
  expect(bookings.taken('monday')).toBe(3);
  expect(bookings.of(second)).toEqual([two, three]);
  // The id exists but belongs to the second member, so find refuses it like an unknown one.
  expect(() => bookings.find(first, two.id)).toThrow('Nothing was booked');

  bookings.remove(one);
  two.spot = 'tuesday';
  bookings.decide(three.id, 'rejected');
  expect([bookings.taken('monday'), bookings.taken('tuesday')]).toEqual([0, 1]);
  // A removed booking's id isn't used again: this one gets 4.
  expect(book().id).toBeGreaterThan(three.id);
});
