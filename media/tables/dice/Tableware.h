// Plates, covers, dice and tokens for tables where dice are shaken under a cover. Each game draws them in its own style.
// Also the bets and the rules that games with three dice share.
#pragma once

#include "media/tables/dice/DiceArt.h"

namespace art::dice {

// A circle that lies on the table and is seen from the side.
struct Disc {
    Point centre;
    double rx, ry;

    Shape shape() const { return oval(centre, rx, ry); }
    Disc times(double share, double higher = 0) const { return {{centre.x, centre.y - higher}, rx * share, ry * share}; }
    Point at(double angle) const { return {centre.x + rx * std::cos(angle), centre.y + ry * std::sin(angle)}; }
    Shape front() const;                // the nearer half of the edge, as a line
    Shape dome(double height) const;    // a dome on top of the disc
    Shape upTo(const Disc& top) const;  // a cone from this disc to `top`, where the cone is cut off

    // Draws `count` copies of a pattern, which is laid out around 0, 0, along the disc's edge. Copies get narrower
    // where the edge turns away. With a `sweep` of pi only the front half gets copies.
    Drawing edgePattern(const Drawing& pattern, int count, double sweep = pi) const;
};

// A plate with a thick rim and a sunken middle.
void dish(Figure&, const Disc& rim, const Matter&, const Paint& ofRim, const Paint& ofWell, const Drawing& onRim = {});

Drawing fret(double size, Colour colour);  // one hook of a Greek key pattern

// Two hands in wide sleeves, seen from above. Each lies `size` away from the knob between them.
void liftingHands(Figure&, Point knob, double size, const Hue& silk, Colour skin);

// Adds the figure with its outline and shadow.
void addFigure(Gallery&, std::string_view name, std::function<void(Figure&)> draw);

// Adds the pictures of three dice with six faces each. Each die lies at another angle. If the look has creatures, the
// dice show them.
void addDice(Gallery&, const Game&, const DieLook&);
DieLook withPictures(DieLook, const std::vector<Creature>&, double pixelsPerUnit);

// Draws the background of a token (the round picture of a die's face), and pips:
void blankFace(cairo_t* c, const Tones& fromMiddle, Colour edge);
constexpr int anyFace = 0;
void pips(cairo_t* c, int face, Colour pip, Colour lucky);

// The layout of the bets of both sic bo games, and the rules that all games with three dice share. `sign` draws the
// figure that holds the sign "small" or "big", on 100 x 140 units. The sign lies around 0, 0 and is 50 high.
void sicBoBoard(const Board&, void (*sign)(cairo_t* c, bool big));
std::vector<Page> sicBoPages();
extern const Texts shakeRule, singleName, doubleName, tripleName, anyTripleName, twoName;
Rule singleRule(), twoRule(), doubleRule(), tripleRule(), anyTripleRule();

}  // namespace art::dice
