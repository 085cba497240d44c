// What lies behind each brand's lobby, 960 x 640 units. Until a player is in, and in the lobbies without one, it is the brand's place.
#pragma once

#include "media/lobby/BrandLook.h"

namespace art::hall {

using Hall = void(Layer& picture, Scene scene);

// Behind cards that fill the middle.
Hall operaStage;        // between balconies, over footlights
Hall marshSunrise;      // a heron flies up before the sun
Hall shieldRail;        // on board, looking over the rail
Hall nightBeacon;       // its beam finds a ship
Hall pumpkinPath;       // lit from inside the pumpkins
Hall seaOfGold;
Hall lavaMountain;
Hall thousandLanterns;  // rise from the river
Hall frostyCourt;       // its queen blows snow over the cards
Hall jungleWindow;      // a waterfall, seen from under dark leaves
Hall featherCrown;      // of a carnival, around the jackpot

// Behind medals, and behind lists of games, where one host stands large.
Hall twoSpotlights;
Hall litShell;
Hall blueHourFair;
Hall rainbowHeath;
Hall mirrorTerraces;

// Behind tiles that leave gaps.
Hall lapisTemple;
Hall iceFloe;
Hall midnightBall;
Hall peacockWheel;

// Between two columns of buttons.
Hall sunKestrel;
Hall flamingWok;

// What a lobby's lower bar is made of, where it isn't glass.
void wingedSun(cairo_t* c, Size bar);
void snowyEdge(cairo_t* c, Size bar);  // a seal pup lies on it

}  // namespace art::hall
