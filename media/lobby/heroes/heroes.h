// The figures ("heroes") that greet the player at each brand's login, and stand in its lobby. 0,0 is the ground between
// their feet. They are about 380 high and 240 wide.
#pragma once

#include "media/paint/Figure.h"

namespace art::greeter {

using Hero = void(Figure&);

Hero kiteRunner;    // an orangutan; its kite's string goes through its fist at 92,-338
Hero ringmaster;    // a lion on a circus drum
Hero snowQueen;
Hero nileQueen;
Hero wokCook;       // an octopus that sits on its counter
Hero operaLady, singingBear;  // from the hips up
Hero courtDancer;
Hero maskedLady, maskedFox;
Hero dragon;       // looks to the left, with a crystal in the fist
Hero moonRabbit;
Hero highlandCow;  // trots to the left
Hero coinTiger;
Hero witchOwl;        // 300 high, her wings 330 wide
Hero templeElephant;  // comes to meet the player
Hero stridingPeacock;
Hero palaceCat;  // 300 high
Hero goldenLion, greenLion;
Hero lightKeeper;   // a walrus
Hero seaKing;       // a bear behind its shield
Hero raiderWithAxe, raiderAtOar, raiderWithHorn;  // from the waist up
Hero blueDriver, redDriver;                       // train drivers: very long dachshunds
Hero scarletMacaw, goldenMacaw;  // on a branch that lies 208 above the ends of their tails
Hero coinThief;  // 230 high, hangs from a branch above its feet
Hero fishingHeron;
Hero divingKestrel;
Hero foxFalconer;
Hero jugglingSeal, clappingSeal, sealPup;
Hero lampGenie;
Hero flamingo, bulldog;  // a singer and her saxophonist
Hero carnivalLlama;
Hero capybara;  // beats its drum
Hero lanternOtter;
Hero roofPoodle;
Hero orangeHedgehog;
Hero pearlTurtle;

// Smaller heroes, about 200 high. Each faces the main hero of a lobby from the opposite side.
Hero openGeode, carouselHorse, waterBuffalo, lanternHeap;

}  // namespace art::greeter
