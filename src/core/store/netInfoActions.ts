/** Shows the network banner, by default with the words for a missing connection. */
export const showNetInfo = (title?: string) => ({ type: 'ALERT_NETWORK_ERROR', title }) as const;
export const closeNetInfo = () => ({ type: 'CLOSE_NETWORK_ERROR' }) as const;
