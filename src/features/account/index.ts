export { getPoliticsUser, type Policy, setPoliticsUser } from './data/policy';
