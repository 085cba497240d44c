// The figures ("heroes") that greet the player at each brand's login, and stand in its lobby. 0,0 is the ground between
// their feet. They are about 380 high and 240 wide.
#pragma once

#include "media/paint/Figure.h"

namespace art::greeter {

using DrawHero = void(Figure&);

DrawHero kiteRunner;    // an orangutan; its kite's string goes through its fist at 92,-338
DrawHero ringmaster;    // a lion on a circus drum
DrawHero snowQueen;
DrawHero nileQueen;
DrawHero wokCook;                 // an octopus that sits on its counter
DrawHero operaLady, singingBear;  // from the hips up
DrawHero courtDancer;
DrawHero maskedLady, maskedFox;
DrawHero dragon;       // looks to the left, with a crystal in the fist
DrawHero moonRabbit;
DrawHero highlandCow;  // carries a lamb
DrawHero coinTiger;
DrawHero witchOwl;        // 300 high, her wings 330 wide
DrawHero templeElephant;  // comes to meet the player
DrawHero stridingPeacock;
DrawHero palaceCat;  // 300 high
DrawHero goldenLion, greenLion;
DrawHero lightKeeper;                                 // a walrus
DrawHero seaKing;                                     // a bear behind its shield
DrawHero raiderWithAxe, raiderAtOar, raiderWithHorn;  // from the waist up
DrawHero blueDriver, redDriver;                       // train drivers: very long dachshunds
DrawHero scarletMacaw, goldenMacaw;                   // on a branch that lies 208 above the ends of their tails
DrawHero coinThief;                                   // 230 high, hangs from a branch above its feet
DrawHero fishingHeron;
DrawHero landingKestrel;
DrawHero foxFalconer;
DrawHero jugglingSeal, clappingSeal, sealPup;
DrawHero lampGenie;
DrawHero flamingo, bulldog;  // a singer and her saxophonist
DrawHero carnivalLlama;
DrawHero capybara;  // beats its drum
DrawHero lanternOtter;
DrawHero roofPoodle;
DrawHero orangeHedgehog;
DrawHero pearlTurtle;

// Smaller heroes, about 200 high. Each faces the main hero of a lobby from the opposite side.
DrawHero openGeode, carouselHorse, waterBuffalo, lanternHeap;

}  // namespace art::greeter
