// Who greets the player at each brand's login, and stands in its lobby. 0,0 is the ground between their feet; they are
// some 380 high and 240 wide.
#pragma once

#include "media/paint/Figure.h"

namespace art::greeter {

using Hero = void(Figure&);

Hero kiteRunner;    // through the rice, her hat flying
Hero orangePicker;
Hero orangeGiver;   // close to us: 430 from the hips up
Hero ringmaster;
Hero jazzLady;
Hero snowQueen;
Hero nileQueen;
Hero wokCook;  // from the waist up
Hero sambaDancer;
Hero sambaDrummer;
Hero mermaid;
Hero operaLady, operaGentleman;    // from the hips up
Hero courtDancer;
Hero lanternGirl;  // kneeling
Hero maskedLady, maskedGentleman;  // from the hips up
Hero dragon;       // climbs over a crystal, to the left
Hero moonRabbit;
Hero highlandCow;  // trots to the left
Hero curiousCow;   // head and shoulders, 330 high
Hero coinTiger;
Hero witchOwl;        // 300 high, her wings 330 wide
Hero templeElephant;   // wades to the right, a boy on its neck
Hero offeringElephant;  // comes towards us, 410 high and 260 wide
Hero stridingPeacock;
Hero palaceCat;  // 300 high
Hero goldenLion, greenLion;
Hero roofLady, saxophonist, lightKeeper, lookout, luckyTrader;
Hero raiderWithAxe, raiderAtBow;  // from the waist up
Hero blueDriver;                                  // likewise
Hero signalWoman;  // on a platform, in the wind of a train
Hero scarletMacaw, goldenMacaw;  // on a branch 208 above their tails' ends
Hero flyingMacaw;                // the golden one, its wings 400 wide
Hero fishingHeron;
Hero perchedFalcon;
Hero jugglingSeal;
Hero challenger, boaster;  // any players

Hero carouselHorse, waterBuffalo;  // some 200 high

}  // namespace art::greeter
