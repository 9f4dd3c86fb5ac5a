/**
 * Builds the HTML of a sign-in form as a single string. Text from the caller passes through
 * `escaped` before it enters the page, in attributes as well as between tags, so a user name such
 * as `a"b` becomes `a&#34;b` and does not end the `value` attribute early. Both buttons post the
 * form to `action`, and only the second adds `refused=1`.
 */
const escaped = (text: string) => text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

interface LoginPage {
  action: string;
  userName: string;
  /**
   * Empty when there is nothing to report; the alert paragraph is then left out.
   */
  problem: string;
  /** The practice's own identity provider, where it has one. */
  through?: string | undefined;
}

/**
 * `formnovalidate` lets a user refuse with the required fields still empty.
 */
export const loginPage = ({ action, userName, problem, through }: LoginPage) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Sign in</title>
<style>
  body { font: 16px/1.5 system-ui, sans-serif; color: #2b2b33; background: #f4f2f8; margin: 0; }
  form { max-width: 320px; margin: 12vh auto; padding: 28px; background: #fff; border-radius: 12px; }
  h1 { font-size: 20px; margin: 0 0 16px; }
  label { display: block; margin: 12px 0; }
  input { box-sizing: border-box; width: 100%; padding: 10px; font: inherit; border: 1px solid #9a96a8; border-radius: 6px; }
  button { width: 100%; padding: 12px; font: inherit; color: #fff; background: #6a3fb0; border: 0; border-radius: 24px; }
  .quiet { margin-top: 8px; color: #6a3fb0; background: none; }
  [role=alert] { color: #b3261e; }
</style>
<form method="post" action="${escaped(action)}">
  <h1>Sign in${through ? ` with ${escaped(through)}` : ''}</h1>
  ${problem ? `<p role="alert">${escaped(problem)}</p>` : ''}
  <label>Username <input name="username" autocapitalize="none" autocomplete="username" value="${escaped(userName)}" required></label>
  <label>Password <input name="password" type="password" autocomplete="current-password" required autofocus></label>
  <button>Sign in</button>
  <button name="refused" value="1" formnovalidate class="quiet">I don’t allow this</button>
</form>
`;
