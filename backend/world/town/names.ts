/*
 * Holds the names from which the town is put together. Their order and number matter, because
 * layout.ts picks most of them by index: the first district name goes to the centre with postcode
 * 41001, and the 61 names match the 61 built-up districts.
 */
import { list } from '../words';

export const TOWN_NAME = 'Aldermouth';
export const RIVER_NAME = 'River Alder';

/** From the centre outwards. */
export const districtNames = list(`
  Old Town, Harbourside, Cathedral Quarter, Weavers’ Fields, Northgate, The Maltings, Southbank,
  St Brigid’s, Corn Market, Millbrook, Castle Hill, Little Lisbon, University Quarter, Eastcliff,
  Fairwater, Belvédère, Kingsmead, Saltmarsh, Larkfield, Highbury Cross, The Ropewalks, Westhaven,
  Abbeyfield, Coppice End, New Docks, Rosemount, Foxhollow, Bellhouse, Ashgrove, Quarry Bank,
  Summerhill, Heron’s Reach, Oakridge, Stonebridge, Priory Vale, Elmstead, Windmill Rise,
  Lower Marsh, Thornfield, Greenacre, Beacon Heights, Otterbourne, Hazelmere, Long Meadow,
  Crow’s Nest, Ferry End, Upper Alder, Brackenfield, Sandpits, Holloway Green, Redcliffe, Far Moor,
  Wheatlands, Deepdale, Nether Weir, Copley, Marlpool, Hartswood, Whitestone, Cold Ash, Birchanger
`);

/**
 * One for each of the 20 grid lines, the first ten for one direction and the last ten for the
 * other. Some end in "Road", as streets may, so their first words must stay out of `streetStems`.
 */
export const avenueNames = list(`
  Union Avenue, Observatory Road, Queen’s Parade, Álamo Boulevard, Exchange Road, Lantern Avenue,
  Great North Road, Regatta Boulevard, Commerce Avenue, Coronation Road, Meridian Avenue,
  Garrison Road, Liberty Boulevard, Aqueduct Road, Coast Road, Chestnut Avenue, Tramway Avenue,
  Lighthouse Road, Jubilee Boulevard, Old Post Road
`);

/**
 * The 157 stems and six endings make 942 street names, which are shuffled and dealt out one by
 * one. Parks take their stems from here too, 37 places apart. Adding or removing a stem can
 * therefore rename streets and parks all over the town. The landmark stems, such as "Foundry", are
 * left out so that no dealt name equals a landmark's.
 */
export const streetStems = list(`
  Abbot, Acorn, Albion, Almond, Amber, Anchor, Angel, Apple Tree, Archer, Arden, Ash, Aspen, Baker,
  Barley, Beech, Bell, Birch, Bishop, Blossom, Bramble, Brewer, Bridge, Brook, Camden, Canal,
  Candle, Carter, Castle, Cedar, Chandler, Chapel, Cherry, Church, Clay, Clifton, Cloister, Clover,
  College, Compass, Cooper, Copper, Cornwall, Crane, Crown, Curlew, Cypress, Dean, Dove, Draper,
  Duke, Dyer, Eagle, Elder, Elm, Falcon, Farrier, Fennel, Fern, Ferry, Finch, Flax, Fletcher,
  Flint, Forge, Fountain, Friar, Garden, Garnet, Glebe, Glover, Granary, Grange, Hanover, Hart,
  Harvest, Hatter, Hawthorn, Hazel, Heather, Holly, Hope, Ivy, Jasmine, Juniper, Kestrel, Kiln,
  King, Lark, Laurel, Lavender, Lime, Lock, Magnolia, Mallow, Manor, Maple, Mariner, Market, Mason,
  Meadow, Mercer, Mint, Mulberry, Myrtle, Nelson, Nightingale, Oak, Olive, Orchard, Osprey, Paradise,
  Pear Tree, Pepper, Pilgrim, Pine, Plover, Poplar, Potter, Primrose, Printer, Quince, Raven, Regent,
  Robin, Rose, Rowan, Saddler, Saffron, Sail, Salt, School, Shepherd, Silk, Silver, Slate, Sorrel,
  Spring, St Anne’s, St Olave’s, Station, Swan, Sycamore, Tanner, Temple, Thistle, Thyme, Tower,
  Trinity, Vine, Walnut, Warren, Weaver, Well, Wharf, Wren, Yew, York
`);

export const streetEndings = list('Street, Lane, Road, Row, Terrace, Walk');

/**
 * None of these is also a street ending, so a park and a street with the same stem still differ.
 */
export const parkEndings = list('Park, Gardens, Green, Common');
