import { startErrorReporting } from '@/shell/reporting';

startErrorReporting();

/** Uses neither the app's texts nor its styles, because their files may be what failed. */
function offerAnotherTry() {
  const splash = document.getElementById('splash');
  if (!splash || document.getElementById('root')?.hasChildNodes()) return;
  const button = document.createElement('button');
  button.textContent = 'Try again';
  button.onclick = () => window.location.reload();
  splash.replaceChildren('Something went wrong', button);
  splash.classList.add('failed');
}

// If the start fails while only the splash shows, this is the only code that can tell the member.
window.addEventListener('error', offerAnotherTry);
