module.exports = {
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/{src,backend}/**/*.test.{ts,tsx}'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@backend/(.*)$': '<rootDir>/backend/$1' },
  clearMocks: true,
};
