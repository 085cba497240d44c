// The scenery (the "place") behind each brand's login, and behind a lobby without a hall of its own. Each is drawn on
// 960 x 640 units.
#pragma once

#include "media/lobby/BrandLook.h"

namespace art {

using Place = void(Layer& picture, Scene scene);

Place festiveNight;  // a violet hall in which star coins drift
Place lotusRiver;    // a river at dusk, between gilded spires, under sky lanterns
Place batikVolcano;  // a shadow play's mountain in front of a volcano
Place beaconCliff;   // a lighthouse above the sea, at sunset
Place longships;     // a ship with a dragon's head in a fjord, in front of a low sun
Place ruinedAbbey;   // thorns and glowing fog
Place lightTunnel;   // trains and trails of light in a city, after sunset
Place carnival;      // a street under bunting and confetti
Place waterfall;     // in a jungle, with two macaws
Place morningMarsh;  // a heron in the mist
Place snowPalace;    // in a pale sun
Place operaFoyer;    // the stage of an opera, with a singer in a box on each side

Place funfair;          // by day: striped tents and the big wheel
Place hibiscusVeranda;  // after the rain
Place oysterRoom;       // lit by its pearl
Place lilacHeath;       // at noon, thistledown adrift
Place decoBallroom;     // black, inlaid with gold
Place lanternTown;      // on a river, at dusk
Place riceTerraces;     // under a kite
Place crystalCave;      // with a lake
Place roofTerrace;      // over the city's lights

Place mirrorHall;       // in the colour of champagne, with chandeliers that mirrors repeat without end
Place orangeGrove;      // in blossom
Place moonlitSkerries;  // with seals
Place obeliskAvenue;    // at desert dawn
Place peacockGarden;    // in front of a palace; a peacock spreads its tail

Place palaceGate;     // red and studded, with lanterns and firecrackers for the New Year
Place moonGate;       // a vast full moon in a garden's round gate, behind a plum branch
Place sunriseCrests;  // a fox and a kestrel in front of mountains
Place nightMarket;    // stalls in steam and neon light

// The last step in drawing a place: adds the brand's panel colour at the bottom of the picture, where words stand.
void finishPlace(Layer& picture, Scene scene, Colour panel);

}  // namespace art
