/*
 * Plays a pick game in which thrown darts uncover prizes, in steps that each start the next
 * through a callback. The covers fade in from the constructor, begin() runs an intro that waits
 * for a button, and open() turns a pick into a flying dart and an explosion. revealed() holds the
 * game back while a magic ninja opens covers by itself, and `conjuring` tells showPrize() about
 * that.
 */
#include "client/widget/slot/games/slot_emberlund_bonusGame.h"

#include "engine/motion/Random.h"
#include "records/slots/games/slot_emberlund.h"

namespace ninjaStage {

namespace record = slots::emberlund;

constexpr Point playerAt{480, 490};
constexpr double swordsCome = 2, swordsStay = 1, swordsGo = 1.5, titleGoes = 2;  // seconds

bool isNinja(const slots::Prize& prize, Name kind) { return prize.kind == kind && prize.word == record::ninja; }

}  // namespace ninjaStage

slot_emberlund_bonusGame::slot_emberlund_bonusGame(Picks picks, Done done)
    : RevealStage(slots::emberlund::bonusGame, std::move(picks), std::move(done)) {
    for (const int ninja : closed) {
        // The first ten ninjas take 4 s to appear after a delay below 0.8 s, the others 5 s after
        // one below 0.7 s. The random first frame keeps them from moving in step.
        const bool early = ninja < 10;
        Clip& picture = pictureOf(ninja);
        picture.frame(randomBelow(slots::emberlund::ninjas[ninja].firstFrames));
        picture.alpha(0);
        scope().clock().tween(picture, early ? 4 : 5, {{Property::alpha, 1}},
                              {.delay = randomBelow(early ? 800 : 700) / 1000.0});
    }
    putCentred(*this, slots::emberlund::player, ninjaStage::playerAt);
}

// ---- the intro

void slot_emberlund_bonusGame::begin(Done begun) {
    using namespace ninjaStage;
    crossSwords();
    Node& title = putCentred(*this, record::title, {480, 260});
    title.scale(3);
    title.alpha(0);
    Clock& clock = scope().clock();
    clock.tween(title, 1.5, {{Property::scaleX, 1}, {Property::scaleY, 1}, {Property::alpha, 1}}, {.ease = backIn});
    const auto gone = [this, &title, begun = std::move(begun)] {
        guideDisplay(begun);
        title.dispose();
    };
    // The delay of 3 s lets the first tween, 1.5 s long, finish with alpha before this one takes
    // it over. The guide comes at 5 s, when the swords have been gone for half a second.
    clock.tween(title, titleGoes, {{Property::alpha, 0}}, {.delay = swordsCome + swordsStay, .done = gone});
}

void slot_emberlund_bonusGame::crossSwords() {
    using namespace ninjaStage;
    for (const double side : {-1, 1}) {
        // The left sword starts at x = 480 - 680 = -200, and the right one, mirrored, at 1160.
        const Point outside{480 + side * 680, 60};
        Node& sword = putCentred(*this, record::sword, outside);
        sword.scaleX(-side);
        scope().clock().tween(sword, swordsCome, {{Property::x, 480}, {Property::y, 280}});
        scope().clock().tween(sword, swordsGo,
                              {{Property::x, outside.x}, {Property::y, outside.y}, {Property::alpha, 0}},
                              {.delay = swordsCome + swordsStay, .done = [&sword] { sword.dispose(); }});
    }
}

void slot_emberlund_bonusGame::guideDisplay(Done begun) {
    playEffect(slots::emberlund::startSound);
    Quad& veil = putVeil(*this);
    auto& holder = make<Node>();
    // The game begins at the press, while the panel still rises, so the veil and the holder must
    // stop taking touches. The holder moves, not the panel, because the panel's own tween on y may
    // still be running.
    const auto rise = [this, &veil, &holder, begun = std::move(begun)] {
        veil.touchable(false);
        scope().clock().tween(veil, 0.5, {{Property::alpha, 0}}, {.done = [&veil] { veil.dispose(); }});
        holder.touchable(false);
        scope().clock().tween(holder, 1.5, {{Property::y, -playArea.y - playArea.height}},
                              {.done = [&holder] { holder.dispose(); }});
        begun();
    };
    dropPanel(holder, slots::emberlund::startPanel, rise);
}

Node& slot_emberlund_bonusGame::dropPanel(Node& into, const Art& art, Done pressed) {
    auto& panel = into.make<Node>();
    putArt(panel, art, {});
    putButton(panel, spec.result.button, spec.result.buttonAt)
        .tapped.connect(scope(), scope().once(std::move(pressed)));
    panel.at(spec.result.middle.x - art.width / 2.0, -playArea.y - art.height);
    scope().clock().tween(panel, 1, {{Property::y, spec.result.middle.y - art.height / 2.0}});
    return panel;
}

// ---- picks

void slot_emberlund_bonusGame::open(int ninja, int, Done opened) {
    using namespace ninjaStage;
    playEffect(record::dartSound);
    auto& dart = make<Node>();
    const double width = record::dart.width, height = record::dart.height;
    put(dart, ClipArt{record::dart.key, Media::Game, 5}, {-width / 2, -height / 2, width, height}, scope().clock());
    dart.at(playerAt.x, playerAt.y);
    dart.scale(0.6);
    const auto hit = [this, ninja, &dart, opened = std::move(opened)] {
        ninjaDisappear(ninja, opened);
        dart.dispose();
    };
    const Point to = middleOf(ninja);
    scope().clock().tween(dart, record::ninjas[ninja].flight,
                          {{Property::x, to.x}, {Property::y, to.y}, {Property::scaleX, 0.1}, {Property::scaleY, 0.1}},
                          {.ease = linear, .done = hit});
}

// The fade and the explosion start together. `exploded` goes to playOver(), so the fade doesn't
// decide when the game goes on.
void slot_emberlund_bonusGame::ninjaDisappear(int ninja, Done exploded) {
    scope().clock().tween(pictureOf(ninja), 1, {{Property::alpha, 0}});
    playOver(ninja, spec.opening, std::move(exploded));
}

void slot_emberlund_bonusGame::revealed(const slots::Prize& prize, Done over) {
    using namespace ninjaStage;
    if (isNinja(prize, record::evil)) playEffect(record::evilSound);
    if (!isNinja(prize, record::magic)) return over();
    playEffect(record::magicSound);
    scope().clock().after(1, [this, over = std::move(over)] { randomMagic(record::conjured, over); });
}

// Opens one random cover, then calls itself for the rest and passes `over` along. With `remaining`
// 3, covers are revealed 2, 4.5 and 7 s after the first call, and `over` follows the last one
// directly. It ends sooner if no cover is left. `remaining` must start at 1 or more, since it is
// compared with 1 only after a reveal.
void slot_emberlund_bonusGame::randomMagic(int remaining, Done over) {
    if (closed.empty()) return over();
    const int ninja = closed[std::size_t(randomBelow(int(closed.size())))];
    ninjaDisappear(ninja, [] {});
    scope().clock().after(2, [=, this] {
        // The flag is up only during this call, so ninjas shown at other times still get their
        // picture.
        conjuring = true;
        reveal(ninja);
        conjuring = false;
        if (remaining == 1) return over();
        scope().clock().after(0.5, [=, this] { randomMagic(remaining - 1, over); });
    });
}

void slot_emberlund_bonusGame::showPrize(int ninja, const slots::Prize& prize, bool won) {
    using namespace ninjaStage;
    const slots::PrizeKind* kind = spec.kindOf(prize.kind);
    if (!kind) return;
    // A kind with an empty form has no number to write. Of these, only ninjas get a picture, paler
    // if the player missed them.
    if (kind->form.empty()) {
        if (prize.word == record::ninja && !conjuring)
            putCentred(*this, kind->picture, middleOf(ninja)).alpha(won ? 1 : 0.7);
        return;
    }
    Caption number = spec.number;
    if (!won) number.colour = record::missedColour;
    Node& tag = putCentred(*this, won ? kind->picture : kind->missed, middleOf(ninja));
    shrinkToBox(put(tag, number, textFor(*kind, kind->form, prize.value)));
}

// The button of this panel calls `over` directly, and the panel and its veil stay where they are.
void slot_emberlund_bonusGame::showResult(Done over) {
    playEffect(spec.result.sound);
    putVeil(*this).alpha(0.8);
    putResults(dropPanel(*this, spec.result.panel, std::move(over)));
}
