// What a slot machine is made of besides its symbols. Each function adds its pictures to the game's gallery, under the
// names and in the places that the game's record gives them.
#pragma once

#include "records/slots/SlotSpec.h"
#include "media/paint/Gallery.h"
#include "media/paint/Texts.h"
#include "media/slots/SlotLook.h"

namespace art {

struct SlotGame {
    const slots::SlotSpec& spec;
    const SlotLook& look;

    Area reels() const;  // on the stage
    SymbolArt artOf(const slots::Symbol& symbol) const;  // empty where the look has none
};

// Pictures lie below the header.
constexpr double headerHeight = 70;

void addCabinet(Gallery& gallery, const SlotGame& game);    // scenes with the reels' frame, meters, columns, title
void addLines(Gallery& gallery, const SlotGame& game);      // pay lines, their boxes, frames of won cells
void addBar(Gallery& gallery, const SlotGame& game);        // buttons and readouts
void addFreeGames(Gallery& gallery, const SlotGame& game);  // lead-in, bar, total
void addTotal(Gallery& gallery, const SlotLook& look, const slots::TotalWinSpec& total, const Texts& feature);  // `feature` names its second amount
void addDoubleUp(Gallery& gallery, const SlotGame& game);
void addCoinToss(Gallery& gallery, const SlotGame& game);  // what only a double-up on a coin needs
void addGuide(Gallery& gallery, const SlotGame& game);

void addSymbol(Gallery& gallery, const slots::Symbol& symbol, const SymbolArt& art);  // still, smeared, and its clip

// A scene of 960 x 570 with the reels and all that stands still around them.
void cabinet(cairo_t* c, const SlotGame& game, const Drawing& scene);
void bonusScenery(cairo_t* c, const SlotLook& look);  // behind a bonus stage

Drawing drumOf(const SlotLook& look, const Area& reel, Colour own);  // material (`Drums.h`), evenly lit; empty for glass
// The background of a reel, darkened towards all edges like a drum: the game's material or, without one, glass with
// a faint motif.
void reelGlass(cairo_t* c, const Area& column, const SlotLook& look, Colour base);

// A title in metal on a plate of its own, over the edge of a panel.
void headline(cairo_t* c, const SlotLook& look, const std::string& text, Point middle, double size, double room,
              std::string_view language = "eng");

::Area onPicture(const ::Area& at, Spot middle, Size picture);  // `at` of the screen, on a picture centred at `middle`
void valueBox(cairo_t* c, const SlotLook& look, const ::Area& at, double above);  // around figures that the screen writes
void figurePlate(cairo_t* c, const SlotLook& look, const Wanted& wanted);  // behind figures that stand over the reels
void valueName(cairo_t* c, const SlotLook& look, const std::string& text, double size, Point at, double room);
// A sign with a number, in the place that the record gives it.
void counterPlate(cairo_t* c, const SlotLook& look, const slots::FreeCounterSpec::Sign& sign, const Texts& name, const Hue& hue,
                  const Wanted& wanted);
void amountBoard(cairo_t* c, const SlotLook& look, Size size);  // without a title
void titledBoard(cairo_t* c, const SlotLook& look, const std::string& title, const Wanted& wanted);  // of a result
void coinBurst(cairo_t* c, Size size, const SlotLook& look, double t);  // coins and sparks fly from the middle

void addFigures(Gallery& gallery, const SlotLook& look, std::string_view font, double size = 80);  // cast in gold
void addWordedButton(Gallery& gallery, const SlotLook& look, std::string_view name, const Texts& text, const Hue& hue,
                     std::string_view pressedEnding = "_down");

// The hero beside the tossed coin, with one more garland over him for each win. A look with a double-up on a coin calls
// this in `SlotLook::more`.
void addTossHero(Gallery& gallery, const SlotGame& game, const SymbolArt& hero);
void tossCoin(cairo_t* c, Point middle, double radius, std::string_view side, double turn = 0);

// A ribbon in place of the retreating counter's board, for games where the board would hide the top of the reels. A
// look calls this in `SlotLook::more`.
void addCounterRibbon(Gallery& gallery, const SlotGame& game);

struct MeterLook {
    const char* name;
    Hue hue;
};
MeterLook meterLook(slots::Role role);
bool smallInItsPlace(const slots::Meter& meter);  // its figures are then drawn wider, to fill it

Colour lineHue(int line);
Shape lineShape(const slots::SlotSpec& spec, int line);  // within its picture

// Everything that the game's pack asks for.
Gallery slotGallery(const slots::SlotSpec& spec, const SlotLook& look);

}  // namespace art
