/** The demo service answers beside the pages of the app. */
export const demoServiceUrl = () => `${window.location.origin}/service/`;
