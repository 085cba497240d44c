// The parts of a slot machine. The functions named `add...` add pictures to the game's gallery, under the names and in
// the places that the game's record gives them.
#pragma once

#include "records/slots/SlotSpec.h"
#include "media/paint/Gallery.h"
#include "media/paint/Texts.h"
#include "media/slots/SlotLook.h"

namespace art {

struct SlotGame {
    const slots::SlotSpec& spec;
    const SlotLook& look;

    Area reels() const;  // their place on the stage
    SymbolArt artOf(const slots::Symbol& symbol) const;  // empty if the look doesn't have it
};

// The height of the screen's header. A game's pictures lie below it.
constexpr double headerHeight = 70;

void addCabinet(Gallery& gallery, const SlotGame& game);    // scenes with the reels' frame, meters, columns, title
void addLines(Gallery& gallery, const SlotGame& game);      // pay lines, their boxes, frames of won cells
void addBar(Gallery& gallery, const SlotGame& game);        // buttons and readouts
void addFreeGames(Gallery& gallery, const SlotGame& game);  // announcement, bar, total
// `feature` is the name of the total's second amount.
void addTotal(Gallery& gallery, const SlotLook& look, const slots::TotalWinSpec& total, const Texts& feature);
void addDoubleUp(Gallery& gallery, const SlotGame& game);
void addCoinToss(Gallery& gallery, const SlotGame& game);  // only for a double-up with a coin
void addGuide(Gallery& gallery, const SlotGame& game);

// Adds a symbol's still picture, its smeared picture, and its clip.
void addSymbol(Gallery& gallery, const slots::Symbol& symbol, const SymbolArt& art);

// The background of a game, 960 x 570: `scene`, the reels in their frame, and everything around them that doesn't move.
void cabinet(cairo_t* c, const SlotGame& game, const Drawing& scene);
void bonusBackground(cairo_t* c, const SlotLook& look);  // behind a bonus stage

// The reel's material (`ReelMaterials.h`), evenly lit; empty for glass.
Drawing materialOnReel(const SlotLook& look, const Area& reel, Colour own);
// The background of a reel, darkened towards all edges like a drum: the game's material or, without one, glass with
// a faint motif.
void reelBackground(cairo_t* c, const Area& column, const SlotLook& look, Colour base);

// A title in metal on a plate of its own, which lies over the edge of a panel.
void headline(cairo_t* c, const SlotLook& look, const std::string& text, Point middle, double size, double room,
              std::string_view language = "eng");

// Converts `at`, a place on the screen, to a place on a picture whose middle lies at `middle` on the screen.
::Area onPicture(const ::Area& at, Spot middle, Size picture);
// A box for a number that the client writes. It reaches `above` units beyond the number's place, above and below.
void valueBox(cairo_t* c, const SlotLook& look, const ::Area& at, double above);
void numberPlate(cairo_t* c, const SlotLook& look, const Wanted& wanted);  // for a number that lies over the reels
void valueName(cairo_t* c, const SlotLook& look, const std::string& text, double size, Point at, double room);
// A sign with a number, in the place that the record gives it.
void counterPlate(cairo_t* c, const SlotLook& look, const slots::FreeCounterSpec::Sign& sign, const Texts& name, const Hue& hue,
                  const Wanted& wanted);
void amountBoard(cairo_t* c, const SlotLook& look, Size size);  // a board for an amount, without a title
// A board for a result, with a title.
void titledBoard(cairo_t* c, const SlotLook& look, const std::string& title, const Wanted& wanted);
void coinBurst(cairo_t* c, Size size, const SlotLook& look, double t);  // coins and sparks fly from the middle

// Adds a font whose digits are cast in gold.
void addGoldenDigits(Gallery& gallery, const SlotLook& look, std::string_view font, double size = 80);
void addWordedButton(Gallery& gallery, const SlotLook& look, std::string_view name, const Texts& text, const Hue& hue,
                     std::string_view pressedEnding = "_down");

// Adds the pictures of the hero beside the tossed coin, with one more garland over the hero for each win. A look calls
// this function in `SlotLook::more` if the game's double-up is a coin.
void addTossHero(Gallery& gallery, const SlotGame& game, const SymbolArt& hero);
void tossedCoin(cairo_t* c, Point middle, double radius, std::string_view side, double turn = 0);

// Adds a ribbon that counts free games, for games where the usual board would hide the top of the reels. A look calls
// this function in `SlotLook::more`.
void addCounterRibbon(Gallery& gallery, const SlotGame& game);

struct MeterLook {
    const char* name;
    Hue hue;
};
MeterLook meterLook(slots::Role role);
// Whether a meter's digits are small for their place. They then get a broader typeface.
bool smallInItsPlace(const slots::Meter& meter);

Colour lineHue(int line);
Shape lineShape(const slots::SlotSpec& spec, int line);  // in the coordinates of its picture

// All pictures that the game's pack needs.
Gallery slotGallery(const slots::SlotSpec& spec, const SlotLook& look);

}  // namespace art
