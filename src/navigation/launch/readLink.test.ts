import { readLink } from './readLink';

const site = 'https://app.kestrelhealth.example';

it.each([
  [`${site}/passwordReset?token=abc`, { kind: 'resetPassword', code: 'abc' }],
  [`${site}/page/passwordReset?a=1&token=abc&b=2`, { kind: 'resetPassword', code: 'abc&b=2' }],
  [`${site}/passwordReset?token=`, { kind: 'resetPassword', code: undefined }],
  [`${site}/passwordReset`, { kind: 'resetPassword', code: undefined }],
  [`${site}/page/emailVerification/4711/`, { kind: 'emailVerification', code: '4711' }],
  [`${site}/page/emailVerificationHelp`, { kind: 'other' }],
  [`${site}/`, { kind: 'other' }],
  ['no address', undefined],
])('reads %s as %j', (address, link) => expect(readLink(address)).toEqual(link));
