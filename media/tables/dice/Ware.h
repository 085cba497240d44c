// Plates, covers and dice: what the tables with a shaker set their own looks on.
#pragma once

#include "media/tables/dice/DiceArt.h"

namespace art::dice {

// A circle that lies on the table.
struct Disc {
    Point centre;
    double rx, ry;

    Shape shape() const { return oval(centre, rx, ry); }
    Disc times(double share, double higher = 0) const { return {{centre.x, centre.y - higher}, rx * share, ry * share}; }
    Point at(double angle) const { return {centre.x + rx * std::cos(angle), centre.y + ry * std::sin(angle)}; }
    Shape front() const;                 // the half that is nearer, as a line
    Shape dome(double height) const;     // a dome that stands on the disc
    Shape upTo(const Disc& top) const;  // a cone from this disc to `top`, where it's cut off

    // `count` copies of a pattern around 0, 0 along the disc's edge, narrower where that turns away. A `sweep` of pi is
    // the front half.
    Drawing beset(const Drawing& pattern, int count, double sweep = pi) const;
};

// A plate with its thickness, its rim and its sunken middle.
void dish(Figure&, const Disc& rim, const Matter&, const Paint& ofRim, const Paint& ofWell, const Drawing& onRim = {});

Drawing fret(double size, Colour colour);  // one hook of a meander

// In wide sleeves, from above; each is `size` away from what they hold.
void liftingHands(Figure&, Point knob, double size, const Hue& silk, Colour skin);

void addFigure(Gallery&, std::string_view name, std::function<void(Figure&)> draw);  // with outline and shadow

// Eighteen pictures, each die lying in its own way; with the look's creatures, if it has any.
void addDice(Gallery&, const Game&, const DieLook&);
DieLook withPictures(DieLook, const std::vector<Creature>&, double pixelsPerUnit);

// Tokens
void blankFace(cairo_t* c, const Tones& fromMiddle, Colour edge);
constexpr int anyFace = 0;
void pips(cairo_t* c, int face, Colour pip, Colour lucky);

// The layout of both sic bos, and the lines of the rules that all games with three dice share.
// `sign` draws whoever holds the sign "small" or "big", on 100 x 140 units. The sign is 50 high around 0, 0.
void sicBoBoard(const Board&, void (*sign)(cairo_t* c, bool big));
std::vector<Page> sicBoPages();
extern const Texts shakeRule, singleName, doubleName, tripleName, anyTripleName, twoName;
Rule singleRule(), twoRule(), doubleRule(), tripleRule(), anyTripleRule();

}  // namespace art::dice
