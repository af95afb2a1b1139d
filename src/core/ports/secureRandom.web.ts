// Browsers bring their own source of secure random numbers.
export {};
