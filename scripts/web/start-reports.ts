import { startErrorReporting } from '@/shell/reporting';

startErrorReporting();

/** What failed may be the texts or the look, so this needs neither. */
function offerAnotherTry() {
  const splash = document.getElementById('splash');
  if (!splash || document.getElementById('root')?.hasChildNodes()) return;
  const button = document.createElement('button');
  button.textContent = 'Try again';
  button.onclick = () => window.location.reload();
  splash.replaceChildren('Something went wrong', button);
  splash.classList.add('failed');
}

// While the splash is all there is, nobody else can tell the member that the start has failed.
window.addEventListener('error', offerAnotherTry);
