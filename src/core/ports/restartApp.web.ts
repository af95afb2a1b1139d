export const restartApp = () => {
  window.location.reload();
  return Promise.resolve();
};
