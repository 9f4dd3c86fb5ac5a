// Runs before each test file: the devices' own modules have no counterpart in Node.
