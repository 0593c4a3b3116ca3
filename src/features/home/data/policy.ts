// Not through the account's index, which would bring its forms into every start.
export { getPoliticsUser, type Policy, setPoliticsUser } from '@/features/account/data/policy';
