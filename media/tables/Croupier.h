// Somebody who deals, plays or watches: head, shoulders and hands, behind the table's rim, which hides the rest.
#pragma once

#include "media/paint/Gallery.h"
#include "media/parts/Folk.h"
#include "records/tables/Onlooker.h"

namespace art {

using Luck = tables::Onlooker::Mood;  // of the player or the side that a figure hopes for

struct Croupier {
    Face face;
    Hair hair;
    Hue coat;
    double rim;                                                    // where the table hides the body
    Colour cuff = 0xfff8ec;
    std::function<void(Figure&, const Croupier&)> dress = {};      // on the chest, in its units
    std::function<void(Figure&, const Croupier&)> adorn = {};      // on the head
    bool handsFree = true;                                         // false: `croupier` draws no hands
    double lean = .07;                                             // of the head, to the right

    Face head() const;  // as it's drawn: smaller than `face`, as grown people's are, but its crown is as high
    Node at(double x, double y, bool sharp = false) const { return {face.centre + Point{x, y} * face.size, sharp}; }
    // The collar lies around 0, 1.5, the shoulders end at 1.2, 2.
    double unit() const { return face.size; }
    Node chest(double x, double y, bool sharp = false) const { return {at(0, 1.1) + Point{x, y - 1.5} * unit(), sharp}; }
};

enum class Hold { rests, waves, grips };

void croupier(Figure& figure, const Croupier& who, Luck luck = Luck::calm);
void addOnlooker(Gallery& gallery, const tables::Onlooker& who, std::function<void(cairo_t* c, Luck luck)> draw);
void handsOf(Figure& figure, const Croupier& who, Luck luck = Luck::calm);
// An arm from the neck to the hand, laid over the figure. Places are those of `chest`, mirrored for a `side` of -1.
void armOf(Figure& figure, const Croupier& who, double side, Point elbow, Point wrist, Hold hold);

// Dresses
void dinnerJacket(Figure&, const Croupier&, Colour lapels, Colour tie);
void crossedRobe(Figure&, const Croupier&, Colour collar, Colour sash);

// Worn on the head
void moustache(Figure&, const Croupier&);
void earrings(Figure&, const Croupier&, Colour drops);

}  // namespace art
