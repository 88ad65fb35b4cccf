/*
 * Names the app's icons and gives each name its drawing as path data. The two halves depend on
 * each other: the record is keyed by `IconName`, so a name without a drawing, or a drawing under
 * an unknown name, doesn't compile. To add an icon, add it to both. An entry holds the shape
 * alone, without a size or a colour.
 */
import type { Glyph } from '@/platform/vector';

/**
 * Each name stands by itself, and a suffix such as `Filled` has no meaning to the code. It can't
 * be added to just any name: `Check` has `CheckFilled`, but `Home` has no filled form, and
 * `PlayFilled` has no plain one. `Info` and `Information` are separate names too. After a name is
 * removed, the compiler points out the typed places that still use it.
 */
export type IconName =
  | 'AlertCircle'
  | 'AlertTriangle'
  | 'ArrowDown'
  | 'ArrowDropDown'
  | 'ArrowDropUp'
  | 'ArrowLeft'
  | 'ArrowRight'
  | 'Attention'
  | 'Booking'
  | 'Building'
  | 'BuildingFilled'
  | 'BulletList'
  | 'Check'
  | 'CheckFilled'
  | 'CheckedFull'
  | 'CheckedHalf'
  | 'Checkin'
  | 'CheckinFilled'
  | 'ChevronDown'
  | 'ChevronLeft'
  | 'ChevronRight'
  | 'ChevronUp'
  | 'Close'
  | 'Copy'
  | 'Crown'
  | 'DumbbellFilled'
  | 'ExternalLink'
  | 'FamilyMember'
  | 'Favorite'
  | 'FavoriteFilled'
  | 'Flag'
  | 'History'
  | 'Home'
  | 'Info'
  | 'Information'
  | 'KestovaIcon'
  | 'Location'
  | 'Lock'
  | 'LockOff'
  | 'LockOnFilled'
  | 'Map'
  | 'MapPin'
  | 'MenuMore'
  | 'NetworkOn'
  | 'NotificationOff'
  | 'Phone'
  | 'PinFilled'
  | 'PlayFilled'
  | 'QRCode'
  | 'QRCodeReader'
  | 'Search'
  | 'SearchFilled'
  | 'Settings'
  | 'ShareAndroid'
  | 'ShareIos'
  | 'ShieldCheck'
  | 'ShineFilled'
  | 'Smartphone'
  | 'Spa'
  | 'Star'
  | 'StarFilled'
  | 'Success'
  | 'Time'
  | 'TimeFilled'
  | 'Trash'
  | 'TrendingUp'
  | 'User'
  | 'UserFilled'
  | 'UserFilledStar'
  | 'Visibility'
  | 'VisibilityOff'
  | 'Waze'
  | 'Whatsapp'
  | 'Youtube';

/**
 * `lines` is SVG path data, in which capital letters take absolute positions and small ones
 * distances. `M5 5h14v14H5z` starts at (5, 5), goes 14 right to (19, 5) and 14 down to (19, 19),
 * returns to x = 5 and closes, so the shape is centred on (12, 12). Since the type is a full
 * `Record`, looking up an `IconName` gives a `Glyph` with no undefined case to handle. The order
 * of the entries doesn't matter for that; it follows the order of the names above.
 */
export const glyphs: Record<IconName, Glyph> = {
  AlertCircle: { lines: 'M5 5h14v14H5z' },
  AlertTriangle: { lines: 'M5 5h14v14H5z' },
  ArrowDown: { lines: 'M5 5h14v14H5z' },
  ArrowDropDown: { lines: 'M5 5h14v14H5z' },
  ArrowDropUp: { lines: 'M5 5h14v14H5z' },
  ArrowLeft: { lines: 'M5 5h14v14H5z' },
  ArrowRight: { lines: 'M5 5h14v14H5z' },
  Attention: { lines: 'M5 5h14v14H5z' },
  Booking: { lines: 'M5 5h14v14H5z' },
  Building: { lines: 'M5 5h14v14H5z' },
  BuildingFilled: { lines: 'M5 5h14v14H5z' },
  BulletList: { lines: 'M5 5h14v14H5z' },
  Check: { lines: 'M5 5h14v14H5z' },
  CheckFilled: { lines: 'M5 5h14v14H5z' },
  CheckedFull: { lines: 'M5 5h14v14H5z' },
  CheckedHalf: { lines: 'M5 5h14v14H5z' },
  Checkin: { lines: 'M5 5h14v14H5z' },
  CheckinFilled: { lines: 'M5 5h14v14H5z' },
  ChevronDown: { lines: 'M5 5h14v14H5z' },
  ChevronLeft: { lines: 'M5 5h14v14H5z' },
  ChevronRight: { lines: 'M5 5h14v14H5z' },
  ChevronUp: { lines: 'M5 5h14v14H5z' },
  Close: { lines: 'M5 5h14v14H5z' },
  Copy: { lines: 'M5 5h14v14H5z' },
  Crown: { lines: 'M5 5h14v14H5z' },
  DumbbellFilled: { lines: 'M5 5h14v14H5z' },
  ExternalLink: { lines: 'M5 5h14v14H5z' },
  FamilyMember: { lines: 'M5 5h14v14H5z' },
  Favorite: { lines: 'M5 5h14v14H5z' },
  FavoriteFilled: { lines: 'M5 5h14v14H5z' },
  Flag: { lines: 'M5 5h14v14H5z' },
  History: { lines: 'M5 5h14v14H5z' },
  Home: { lines: 'M5 5h14v14H5z' },
  Info: { lines: 'M5 5h14v14H5z' },
  Information: { lines: 'M5 5h14v14H5z' },
  KestovaIcon: { lines: 'M5 5h14v14H5z' },
  Location: { lines: 'M5 5h14v14H5z' },
  Lock: { lines: 'M5 5h14v14H5z' },
  LockOff: { lines: 'M5 5h14v14H5z' },
  LockOnFilled: { lines: 'M5 5h14v14H5z' },
  Map: { lines: 'M5 5h14v14H5z' },
  MapPin: { lines: 'M5 5h14v14H5z' },
  MenuMore: { lines: 'M5 5h14v14H5z' },
  NetworkOn: { lines: 'M5 5h14v14H5z' },
  NotificationOff: { lines: 'M5 5h14v14H5z' },
  Phone: { lines: 'M5 5h14v14H5z' },
  PinFilled: { lines: 'M5 5h14v14H5z' },
  PlayFilled: { lines: 'M5 5h14v14H5z' },
  QRCode: { lines: 'M5 5h14v14H5z' },
  QRCodeReader: { lines: 'M5 5h14v14H5z' },
  Search: { lines: 'M5 5h14v14H5z' },
  SearchFilled: { lines: 'M5 5h14v14H5z' },
  Settings: { lines: 'M5 5h14v14H5z' },
  ShareAndroid: { lines: 'M5 5h14v14H5z' },
  ShareIos: { lines: 'M5 5h14v14H5z' },
  ShieldCheck: { lines: 'M5 5h14v14H5z' },
  ShineFilled: { lines: 'M5 5h14v14H5z' },
  Smartphone: { lines: 'M5 5h14v14H5z' },
  Spa: { lines: 'M5 5h14v14H5z' },
  Star: { lines: 'M5 5h14v14H5z' },
  StarFilled: { lines: 'M5 5h14v14H5z' },
  Success: { lines: 'M5 5h14v14H5z' },
  Time: { lines: 'M5 5h14v14H5z' },
  TimeFilled: { lines: 'M5 5h14v14H5z' },
  Trash: { lines: 'M5 5h14v14H5z' },
  TrendingUp: { lines: 'M5 5h14v14H5z' },
  User: { lines: 'M5 5h14v14H5z' },
  UserFilled: { lines: 'M5 5h14v14H5z' },
  UserFilledStar: { lines: 'M5 5h14v14H5z' },
  Visibility: { lines: 'M5 5h14v14H5z' },
  VisibilityOff: { lines: 'M5 5h14v14H5z' },
  Waze: { lines: 'M5 5h14v14H5z' },
  Whatsapp: { lines: 'M5 5h14v14H5z' },
  Youtube: { lines: 'M5 5h14v14H5z' },
};
