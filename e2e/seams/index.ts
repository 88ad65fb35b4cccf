// Brings what loads modules late, as the app's own entry does.
import 'expo';
import './page';
