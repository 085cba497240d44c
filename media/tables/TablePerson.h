// A person who deals, plays or watches at a table: head, shoulders and hands. The table's rim hides the rest.
#pragma once

#include "media/paint/Gallery.h"
#include "media/parts/Folk.h"
#include "records/tables/Onlooker.h"

namespace art {

// The mood that follows the luck of the player, or of the side for which a figure hopes.
using Luck = tables::Onlooker::Mood;

struct TablePerson {
    Face face;
    Hair hair;
    Hue coat;
    double rim;                                                    // the height at which the table hides the body
    Colour cuff = 0xfff8ec;
    // Draws clothes on the chest, in the units of `chest`.
    std::function<void(Figure&, const TablePerson&)> dress = {};
    std::function<void(Figure&, const TablePerson&)> adorn = {};  // draws things on the head
    bool handsFree = true;                                        // false: `tablePerson` draws no hands
    double lean = .07;                                            // how far the head leans to the right

    Face head() const;  // the head as `tablePerson` draws it: smaller than `face`, with its top at the same height
    LinePoint at(double x, double y, bool sharp = false) const { return {face.centre + Point{x, y} * face.size, sharp}; }
    double unit() const { return face.size; }
    // A point of the chest: the collar lies around 0, 1.5, and the shoulders end at 1.2, 2.
    LinePoint chest(double x, double y, bool sharp = false) const { return {at(0, 1.1) + Point{x, y - 1.5} * unit(), sharp}; }
};

enum class Hold { rests, waves, grips };

void tablePerson(Figure& figure, const TablePerson& who, Luck luck = Luck::calm);
void addOnlooker(Gallery& gallery, const tables::Onlooker& who, std::function<void(cairo_t* c, Luck luck)> draw);
void handsOf(Figure& figure, const TablePerson& who, Luck luck = Luck::calm);
// Draws an arm from the neck to the hand over the figure. Places are those of `chest`, mirrored if `side` is -1.
void armOf(Figure& figure, const TablePerson& who, double side, Point elbow, Point wrist, Hold hold);

// Clothes:
void dinnerJacket(Figure&, const TablePerson&, Colour lapels, Colour tie);
void crossedRobe(Figure&, const TablePerson&, Colour collar, Colour sash);

// Things on the head:
void moustache(Figure&, const TablePerson&);
void earrings(Figure&, const TablePerson&, Colour drops);

}  // namespace art
