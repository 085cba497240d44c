// The drawings for this running light: the Monkey King and his four foes, the treasures on the lamps, the landscapes,
// the effects and the rules.
#pragma once

#include "media/boards/lights/LightArt.h"

namespace art::runlight_tarquessel {

enum class Mood { calm, fierce, hurt, glad };

// Heads look at the player and fill 100 x 100 units.
using Head = void (*)(Figure&, Mood);
void monkey(Figure&, Mood);
void seaDragon(Figure&, Mood);
void spider(Figure&, Mood);
void fanPrincess(Figure&, Mood);
void general(Figure&, Mood);

// The treasures on the lamps, each on 100 x 100 units. The lamps stand in a ring, and each is turned. So a treasure
// must be recognisable at any angle.
void peach(Figure&);
void fireWheel(Figure&);
void lotus(Figure&);
void gourd(Figure&);

struct Costume {
    Head   head;
    Hue    robe, sleeves;
    Colour skin, sash, trim;
    void (*weapon)(Figure&, Point hand, Point direction);   // draws the weapon; `direction` has the length 1
    void (*behind)(Figure&, Point chest, double forwards);
    void (*crest)(Figure&, Point head, double tilt, double forwards) = nullptr;
    bool   gown = false;
    bool   woman = false;
};
const Costume& costumeOf(std::string_view code);

// Draws a fighter on 280 x 280 units. `forwards` is 1 for a fighter who looks to the right, and -1 for one who looks to
// the left.
void fighter(Figure&, const Costume&, std::string_view pose, double forwards);
void luckyCloud(Figure&, Point middle, double size, double forwards, const Tones&);

void addLands(Gallery&, const boards::JourneySpec&);
void cloudRoad(Layer&);
void mountainPalace(Layer&);  // the scenery above the betting boxes, while players bet
void addEffects(Gallery&);

extern const std::map<std::string_view, Texts> kinds;  // the names of special rounds that only this game has
extern const Texts fightExplained;
void specialsPage(const RulesPage&, const LightLook&, const boards::BoardSpec&, int number);

}  // namespace art::runlight_tarquessel
