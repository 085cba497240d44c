/*
 * Builds the gallery of one poker game by matching the spec's id against the list of games. The
 * pictures that all games share are coloured by that game's PokerLook, and the game's own addOwn
 * follows. Pictures are stored as functions under keys and drawn when one is wanted at some size.
 */
#include "media/poker/PokerArt.h"

#include "media/parts/Glyphs.h"
#include "media/tables/Cards.h"
#include "records/Cards.h"

namespace art {

// The list invokes EACH once per game. Here that declares the two functions which each game's
// folder must define.
#define EACH(game) namespace game { PokerLook look(); void addOwn(Gallery&, const poker::PokerSpec&); }
#include "media/poker/games.list"
#undef EACH

namespace {

void addShared(Gallery& gallery, const PokerLook& look) {
    addCards(gallery, look.back);
    // The look is copied into the function, because the one passed in is a temporary that is gone
    // once pokerGallery returns.
    gallery.add(backcover.key, [look](cairo_t* c, const Wanted& wanted) {
        const Point middle{wanted.size.w / 2, wanted.size.h / 2};
        dealtBack(c, wanted.size.w, look.back);
        painted(disc(middle, 50), around(middle, 50, {{0, look.back.body}, {1, look.back.deep}}))(c);
        drawn(disc(middle, 50), look.accent, 3)(c);
        placed(look.emblem, middle, 38)(c);
    });
    gallery.add(poker::minusIcon.key, [](cairo_t* c, const Wanted&) { sign(c, glyph::minus, {16, 16}, 15); });
    gallery.add(poker::plusIcon.key, [](cairo_t* c, const Wanted&) { sign(c, glyph::plus, {16, 16}, 15); });
    gallery.add(poker::rowLight.key, [look](cairo_t* c, const Wanted& wanted) {
        const Shape row = plate(Area{0, 0, wanted.size.w, wanted.size.h}.grown(-1.5), 8);
        painted(row, glazed(-8, wanted.size.h + 8, look.row))(c);
        drawn(row, look.accent, 2.6)(c);
    });
    gallery.add(poker::cardGlow.key, [look](cairo_t* c, const Wanted& wanted) {
        Layer edge(c);
        // The margin of 16.5 leaves room for the glow around the card.
        painted(plate(Area{0, 0, wanted.size.w, wanted.size.h}.grown(-16.5), 14), mix(look.accent, white, .5))(edge);
        const Colour fire = saturated(look.accent, 2);
        shadow(c, edge, fire, {0, 0}, 7.5, 4);
        shadow(c, edge, mix(fire, white, .4), {0, 0}, 2.5, 3);
        edge.put(c);
    });
}

}  // namespace

Gallery pokerGallery(const poker::PokerSpec& spec) {
    Gallery gallery;
// The id must equal the namespace's name. The comma puts both calls under the one condition, and
// an id that matches no game leaves the gallery empty.
#define EACH(game) if (spec.id == #game) addShared(gallery, game::look()), game::addOwn(gallery, spec);
#include "media/poker/games.list"
#undef EACH
    return gallery;
}

}  // namespace art
