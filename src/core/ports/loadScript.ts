// Phones have the whole app in one script.
export {};
