/*
 * Plays a pick game whose outcome is fixed before it starts: `picks.found` gives the faces in
 * order, whichever tiles the player turns. open() records each turned tile in `turned`, and the
 * final scenes use that list to tell the matching figures from the rest. showResult() chooses the
 * hero's or the thief's scene, a fixed timetable on the stage's clock, and both end in leave(),
 * which closes a gate over the stage.
 */
#include "client/widget/slot/games/slot_galdrift_bonusGame.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/slot/games/slot_galdrift_gate.h"
#include "engine/motion/Random.h"

#include <algorithm>

namespace heroTiles {

using slots::galdrift::Face;
namespace record = slots::galdrift;

constexpr Point middle{480, 300};

struct Flight {
    double seconds, latest;  // `latest`: each tile starts at a random moment within this many seconds
};
// The row is tile / 5, so tile 7 is in row 1: it flies for 1.8 s and starts within 0.7 s. Four
// rows of five make 20 tiles the limit.
constexpr Flight flights[] = {{1, 0.6}, {1.8, 0.7}, {1.6, 0.5}, {1.3, 0.6}};  // one for each row of tiles

Picks picksOf(const std::vector<const Face*>& found) {
    Picks picks{{}, int(found.size())};
    for (const Face* face : found) picks.prizes.push_back({std::string(face->id)});
    return picks;
}

double within(double seconds) { return randomBelow(int(seconds * 1000)) / 1000.0; }

// Lets the node shrink into the vortex in the middle of the stage. `from` is the place of its parent.
void sinkIntoVortex(Node& node, Spot from, double seconds, double latest) {
    // The target is converted to the parent's coordinates: with a parent at (100, 200), the middle
    // (480, 300) becomes (380, 100).
    node.scope().clock().tween(node, seconds,
                               {{Property::x, middle.x - from.x},
                                {Property::y, middle.y - from.y},
                                {Property::width, 1},
                                {Property::height, 1}},
                               {.delay = within(latest)});
}

}  // namespace heroTiles

using namespace heroTiles;

// The base class is built first, so it reads `all.found` before `all` is moved into `picks`. The
// layer `under` goes just below the base's second child, which must exist by then. `shines` is
// made after that and lies on top.
slot_galdrift_bonusGame::slot_galdrift_bonusGame(HeroPick all, Done done)
    : RevealStage(slots::galdrift::bonusGame, heroTiles::picksOf(all.found), std::move(done)),
      picks(std::move(all)),
      under(add(std::make_unique<Node>(), children()[1].get())),
      shines(make<Node>()) {
    if (!picks.won) return;
    amount = &make<Node>();
    const Art& label = record::featureWin;
    putArt(*amount, label, {(global.lang == "id" ? 328 : 404) - label.width / 2.0, 20 - label.height / 2.0});
    shrinkToBox(put(*amount, record::featureAmount, shownMoney(*picks.won)));
}

// Lets the tiles fly in. The player can turn them before they have arrived.
void slot_galdrift_bonusGame::begin(Done begun) {
    addMusic(record::pickMusic);
    playEffect(record::chooseSound);
    for (const int tile : closed) {
        // A picture's place is relative to its cover. It therefore starts at the stage's middle
        // minus the cover's corner, and ends at (0, 0) in the cover's size.
        const Area& at = spec.covers[std::size_t(tile)].at;
        const Flight& flight = flights[tile / 5];
        Clip& picture = pictureOf(tile);
        picture.size(1, 1);
        picture.at(middle.x - at.x, middle.y - at.y);
        scope().clock().tween(
            picture, flight.seconds,
            {{Property::x, 0}, {Property::y, 0}, {Property::width, at.width}, {Property::height, at.height}},
            {.delay = within(flight.latest)});
    }
    // This is called at once, not when the last tile lands, so that picks are possible during the
    // flight.
    RevealStage::begin(std::move(begun));
}

void slot_galdrift_bonusGame::open(int tile, int pick, Done opened) {
    playEffect(record::turnSound);
    pictureOf(tile).visible(false);
    // `pick` counts from 1, so the first pick shows found[0].
    const Face* face = picks.found[std::size_t(pick - 1)];
    Clip& figure = playOver(tile, face->appears);
    figure.loops(false);
    // The pick counts as opened only when the figure's clip has run to its end, which is why the
    // clip must not loop.
    figure.complete.connect(figure.scope(), std::move(opened));
    turned.push_back({tile, face, &figure});
}

Clip& slot_galdrift_bonusGame::playOver(int tile, const record::ScaledClip& art) {
    constexpr double scale = 0.9;
    const double width = art.shown().width * scale, height = art.shown().height * scale;
    const Point at = middleOf(tile);
    Clip& clip = put(shines, art, {at.x - width / 2, at.y - height / 2, width, height}, scope().clock());
    // Figures lie over the tiles and may reach beyond their own, so they must not catch touches
    // meant for a neighbour.
    clip.touchable(false);
    return clip;
}

void slot_galdrift_bonusGame::shineOn(const Face& face) {
    // Faces are compared by address, so `found`, `next` and the record must all point to the same
    // objects.
    for (const Tile& tile : turned)
        if (tile.face == &face) playOver(tile.cover, face.shines).loops(&face == &record::gessomir);
}

std::vector<int> slot_galdrift_bonusGame::unturned() const {
    std::vector<int> tiles;
    for (int tile = 0; tile < std::ssize(spec.covers); ++tile)
        if (std::ranges::count(turned, tile, &Tile::cover) == 0) tiles.push_back(tile);
    return tiles;
}

// ---- the end

void slot_galdrift_bonusGame::showResult(Done over) {
    // `amount` stays null if the server gave no sum.
    if (amount) std::exchange(amount, nullptr)->dispose();
    picks.next ? showHero(std::move(over)) : showThief(std::move(over));
}

void slot_galdrift_bonusGame::showHero(Done over) {
    const record::Hero& hero = *picks.next;
    for (const int tile : unturned()) pictureOf(tile).visible(false);
    // These pointers are to clips in `shines`, and no step uses them after shines.clear() at 5.5
    // s.
    std::vector<Clip*> his;
    for (const Tile& tile : turned) {
        tile.figure->visible(tile.face == &hero);
        if (tile.face == &hero) his.push_back(tile.figure);
    }
    Clock& clock = scope().clock();
    clock.after(0.5, [this, &hero, his] {
        for (std::size_t i = 0; i < his.size(); ++i) playEffect(hero.wins);
        shineOn(hero);
    });
    clock.after(2, [this, his] {
        playEffect(record::movedSound);
        constexpr Spot places[] = {{275, 250}, {405, 250}, {535, 250}};
        // This hides the clips that shineOn() added as well, and leaves only the hero's own
        // figures to move. A fourth figure would stay visible but keep its place.
        for (const auto& child : shines.children()) child->visible(std::ranges::count(his, child.get()) > 0);
        for (std::size_t i = 0; i < std::min(his.size(), std::size(places)); ++i)
            scope().clock().tween(*his[i], 1, {{Property::x, places[i].x}, {Property::y, places[i].y}});
    });
    clock.after(3.5, [this] {
        // The veil goes into the lower layer, so the figures in `shines` stay bright in front of
        // it. The tiles between the two layers are hidden by now.
        putVeil(under).alpha(0.8);
        putGlory(under);
        putCentred(under, record::congratulation, {480, 205});
    });
    clock.after(5.5, [this, &hero] {
        under.clear();
        shines.clear();
        putCentred(*this, hero.title, middle);
        playEffect(hero.called);
    });
    clock.after(9.5, [this, over = std::move(over)] { leave(over); });
}

void slot_galdrift_bonusGame::showThief(Done over) {
    playEffect(record::thiefSound);
    playEffect(record::vortexSound);
    const auto [width, height] = record::vortex.shown();
    put(under, record::vortex, {480 - width / 2, 285 - height / 2, width, height}, scope().clock());
    Clock& clock = scope().clock();
    clock.after(0.5, [this] {
        for (const int tile : unturned()) {
            const Area& at = spec.covers[std::size_t(tile)].at;
            // Tile pictures are placed relative to their covers, figures relative to the stage,
            // hence the different origins. The last tile has sunk by 0.5 + 0.8 + 2 = 3.3 s, just
            // before the step at 3.5 s hides them all. A longer flight or delay must move that
            // step too.
            sinkIntoVortex(pictureOf(tile), {at.x, at.y}, 2, 0.8);
        }
        for (const Tile& tile : turned)
            if (tile.face != &record::gessomir) sinkIntoVortex(*tile.figure, {}, 1.5, 0.6);
        shineOn(record::gessomir);
    });
    clock.after(3.5, [this] {
        for (const int tile : unturned()) pictureOf(tile).visible(false);
        under.clear();
        shines.clear();
        playEffect(record::thiefEndsSound);
        putCentred(*this, record::thiefEnds, middle);
    });
    clock.after(7.5, [this, over = std::move(over)] { leave(over); });
}

void slot_galdrift_bonusGame::leave(Done over) {
    const auto clearScene = [this] {
        // Hides everything except the gate, which was added last.
        for (const auto& child : children().first(children().size() - 1)) child->visible(false);
    };
    // The scene is cleared behind the shut gate, but the music plays on and `over` waits until the
    // gate has opened again. Nothing may be added to the stage after the gate before clearScene()
    // runs, or the gate itself would be hidden.
    passGate(*this, 0, {1, 1}, clearScene, [over = std::move(over)] {
        assets.soundManager.stopBgMusic(record::pickMusic);
        over();
    });
}
