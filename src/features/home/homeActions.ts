export const fetchBookCalendarList = () => ({ type: 'GET_BOOK_HEALTH_REQUEST' }) as const;
export const fetchUnReadMessageCount = () => ({ type: 'GET_UNREAD_PUSH_MESSAGES_COUNT_REQUEST' }) as const;
