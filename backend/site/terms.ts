import type { Context } from 'hono';
import { html } from 'hono/html';
import { showPage } from './layout';

interface Terms {
  title: string;
  lead: string;
  points: [heading: string, text: string][];
}

const terms: Record<string, Terms> = {
  en: {
    title: 'Terms of use',
    lead: 'The short version is the whole version.',
    points: [
      [
        'Your membership',
        'It is personal. Only you check in with it, and it lasts while your plan does.',
      ],
      [
        'At our partners',
        'Their house rules apply. Cancel a class in time and nothing is charged.',
      ],
      ['Paying', 'Your plan renews every month until you end it. You can end it in the app.'],
      [
        'Your data',
        'We keep what the service needs, and your employer never sees where you train.',
      ],
    ],
  },
  es: {
    title: 'Términos de uso',
    lead: 'La versión corta es la versión completa.',
    points: [
      ['Tu membresía', 'Es personal. Solo tú haces check-in con ella y dura lo que dure tu plan.'],
      ['En nuestros socios', 'Valen sus normas. Cancela una clase a tiempo y no se cobra nada.'],
      ['Pagos', 'Tu plan se renueva cada mes hasta que lo termines. Puedes hacerlo en la app.'],
      ['Tus datos', 'Guardamos lo que el servicio necesita; tu empresa nunca ve dónde entrenas.'],
    ],
  },
  pt: {
    title: 'Termos de uso',
    lead: 'A versão curta é a versão inteira.',
    points: [
      [
        'Sua assinatura',
        'É pessoal. Só você faz check-in com ela, e ela dura enquanto o plano durar.',
      ],
      ['Nos parceiros', 'Valem as regras da casa. Cancele a aula a tempo e nada é cobrado.'],
      ['Pagamento', 'O plano se renova todo mês até você encerrar, e isso se faz no app.'],
      ['Seus dados', 'Guardamos o que o serviço precisa; sua empresa nunca vê onde você treina.'],
    ],
  },
  de: {
    title: 'Nutzungs\u00adbedingungen',
    lead: 'Die kurze Fassung ist die ganze Fassung.',
    points: [
      [
        'Deine Mitgliedschaft',
        'Sie ist persönlich. Nur du checkst damit ein, und sie gilt so lange wie dein Tarif.',
      ],
      [
        'Bei unseren Partnern',
        'Es gilt die Hausordnung. Sagst du rechtzeitig ab, kostet der Kurs nichts.',
      ],
      ['Bezahlen', 'Dein Tarif läuft monatlich weiter, bis du ihn in der App beendest.'],
      [
        'Deine Daten',
        'Wir speichern, was der Dienst braucht. Dein Arbeitgeber sieht nie, wo du trainierst.',
      ],
    ],
  },
};

export function termsPage(c: Context) {
  const tag = c.req.param('language') ?? c.req.header('accept-language') ?? 'en';
  const language = tag.split(/[-,;]/)[0]?.toLowerCase() ?? 'en';
  const known = Object.hasOwn(terms, language) ? language : 'en';
  const text = terms[known];
  if (!text) return c.notFound();
  return showPage(c, {
    title: text.title,
    language: known,
    body: html`<h1>${text.title}</h1>
<p class="lead">${text.lead}</p>
${text.points.map(([heading, point]) => html`<section class="card"><h2>${heading}</h2><p>${point}</p></section>`)}
<small>Kestova ${(c.req.param('country') ?? '').toUpperCase()}</small>`,
  });
}
