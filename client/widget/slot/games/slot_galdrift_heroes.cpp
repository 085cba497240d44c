/*
 * Draws the hero of the free games in three layers: `home` behind the reels, `onReels` between the
 * reels and their frames, and `above` over everything. bringIn() must come first, since the other
 * steps read `hero` and `emblem`. After that, playTurn() clears the last turn's effects and starts
 * those of the hero's power, and frameWilds() marks winning wilds once a result is shown. The
 * giant differs: his effects come once, on arrival, and whenThere() lets the caller wait for them.
 */
#include "client/widget/slot/games/slot_galdrift_heroes.h"

#include "client/assets.h"
#include "engine/motion/Random.h"

#include <algorithm>

namespace {

namespace galdrift = slots::galdrift;

Node& layer(const Playfield& field, Node* below) {
    Node& node = field.screen.add(std::make_unique<Node>(), below);
    // The layers cover the game, so they must not catch touches meant for it.
    node.touchable(false);
    return node;
}

Clip& putClip(Node& into, const galdrift::ScaledClip& art, Point at) {
    const auto [width, height] = art.shown();
    return put(into, art, {at.x - width / 2, at.y - height / 2, width, height}, into.scope().clock());
}

// The clip is disposed of before `over` runs, so `over` must not use the returned reference. It
// may clear the whole layer, as stepIn() does.
Clip& playOnce(Node& into, const galdrift::ScaledClip& art, Point at, Done over) {
    Clip& clip = putClip(into, art, at);
    clip.loops(false);
    clip.complete.connect(clip.scope(), [&clip, over = std::move(over)] {
        clip.dispose();
        over();
    });
    return clip;
}

Point middleOf(const Area& area) { return {area.x + area.width / 2, area.y + area.height / 2}; }

}  // namespace

// The playfield is kept by reference and must outlive this object.
slot_galdrift_heroes::slot_galdrift_heroes(const Playfield& field)
    : field(field),
      home(layer(field, &field.reels)),
      onReels(layer(field, &field.frames)),
      above(layer(field, nullptr)) {}

void slot_galdrift_heroes::bringIn(const Hero& next, Node& bar) {
    hero = &next;
    field.frames.uncover();
    for (Node* each : {&onReels, &above}) each->clear();
    if (emblem) emblem->dispose();
    emblem = &bar.make<Node>();
    // The old text belonged to the old emblem and went with it, so showTimes() has to make a new
    // one.
    times = nullptr;
    putArt(*emblem, hero->emblem, {});
    // `home` keeps the former background for now. The giant's appears when the wall bursts, the
    // others' with their first turn.
    if (hero->power == galdrift::Power::giant) breakIn();
}

// Only one callback is kept: a second call during the break-in replaces the first.
void slot_galdrift_heroes::whenThere(Done done) {
    if (!breaksIn) return done();
    isThere = std::move(done);
}

void slot_galdrift_heroes::leave() {
    for (Node* each : {&home, &onReels, &above}) each->clear();
    hero = nullptr;
    emblem = nullptr;  // the emblem has disappeared together with the bar
}

void slot_galdrift_heroes::showHome() {
    home.clear();
    putArt(home, hero->back, {playArea.x, playArea.y});
}

void slot_galdrift_heroes::showTimes(int multiplier) {
    if (!times) times = &put(*emblem, galdrift::timesOnBar, "");
    times->text(numbered("x#", multiplier));
}

void slot_galdrift_heroes::playTurn(const HeroTurn& turn) {
    addMusic(hero->music);
    showHome();
    // The giant stands in a covered column from his arrival on, so there is nothing to clear or
    // start for each game.
    if (hero->power == galdrift::Power::giant) return;
    for (Node* each : {&onReels, &above}) each->clear();
    if (hero->power == galdrift::Power::shield) raiseShield(turn.multiplier);
    if (hero->power == galdrift::Power::drums && !turn.wilds.empty()) drum(turn.wilds);
    // The star hero's wilds are on the reels at once, while the drummer's are struck in one by
    // one. The star is lit only when the multiplier rises.
    if (hero->power != galdrift::Power::star) return;
    for (const slots::Cell cell : turn.wilds)
        put(onReels, ClipArt{galdrift::flyingWild.clip, Media::Game, galdrift::flyingWild.rate}, field.reels.cell(cell),
            onReels.scope().clock());
    if (turn.rises) lightStar(turn.multiplier);
}

void slot_galdrift_heroes::frameWilds(const HeroTurn& turn) {
    // The spec must contain a symbol with the wild's code, as the result of the search is used
    // unchecked. Only cells that are both in a win and among the hero's wilds get a frame.
    const slots::Symbol& wild = hero->power == galdrift::Power::star
                                    ? galdrift::flyingWild
                                    : *std::ranges::find(field.spec.symbols, slots::wild, &slots::Symbol::code);
    for (const slots::Win& win : field.round.shown->wins)
        for (const slots::Cell cell : win.cells)
            if (std::ranges::count(turn.wilds, cell) > 0) field.frames.replace(cell, wild);
}

// ---- multipliers

void slot_galdrift_heroes::raiseShield(int multiplier) {
    auto& shield = above.make<Node>();
    shield.at(galdrift::shieldAt.x, galdrift::shieldAt.y);
    putClip(shield, galdrift::shieldBreaks, {}).loops(false);
    shield.scale(0.2);
    Clock& clock = shield.scope().clock();
    clock.tween(shield, 0.3, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
    clock.after(1, [&shield, multiplier] { put(shield, galdrift::timesOnShield, numbered("x#", multiplier)); });
    // The shield reaches the bar at 3.7 + 0.4 = 4.1 s, and only then does the number there change.
    // The place on the bar is measured from the play area's upper edge, so playArea.y is added for
    // this layer.
    clock.after(3.7, [this, &shield, multiplier] {
        const auto arrived = [this, &shield, multiplier] {
            showTimes(multiplier);
            shield.dispose();
        };
        const Point to = middleOf(galdrift::timesOnBar.at);
        shield.scope().clock().tween(
            shield, 0.4,
            {{Property::x, to.x}, {Property::y, playArea.y + to.y}, {Property::scaleX, 0.3}, {Property::scaleY, 0.3}},
            {.done = arrived});
    });
}

void slot_galdrift_heroes::lightStar(int multiplier) {
    playEffect(galdrift::riseSound);
    auto& flight = above.make<Node>();
    putClip(flight, galdrift::lamplighter, {});
    flight.at(1120, 162);
    Clock& clock = flight.scope().clock();
    clock.tween(flight, 1.2, {{Property::x, 466}});
    // The number changes as the star lights up, not when the lamplighter has left, which is at 3.5
    // + 0.8 = 4.3 s.
    clock.after(3.5, [this, &flight, multiplier] {
        const Point star = middleOf(galdrift::timesOnBar.at);
        playOnce(above, galdrift::starLights, {star.x, playArea.y + star.y}, [] {});
        showTimes(multiplier);
        flight.scope().clock().tween(flight, 0.8, {{Property::x, -160}, {Property::y, 120}},
                                     {.ease = sineIn, .done = [&flight] { flight.dispose(); }});
    });
}

// ---- the drummer's wilds

void slot_galdrift_heroes::drum(const std::vector<slots::Cell>& cells) {
    auto& stand = above.make<Node>();
    putClip(stand, galdrift::drummer, {});
    stand.at(150, 800);
    Clock& clock = stand.scope().clock();
    clock.tween(stand, 0.5, {{Property::y, 500}}, {.ease = backOut});
    // Odd columns are struck at 1.5 s and even ones at 1.7 s, so neighbouring columns never flash
    // together. The drummer stays until 2.4 s.
    for (const slots::Cell cell : cells) clock.after(cell.column % 2 ? 1.5 : 1.7, [this, cell] { strike(cell); });
    clock.after(2.4, [&stand] {
        stand.scope().clock().tween(stand, 0.5, {{Property::y, 800}}, {.done = [&stand] { stand.dispose(); }});
    });
}

void slot_galdrift_heroes::strike(slots::Cell cell) {
    const Area at = field.reels.cell(cell);
    const Point middle = middleOf(at);
    const double width = galdrift::bolt.shown().width;
    Clip& bolt = playOnce(above, galdrift::bolt, {}, [] {});
    // The bolt is stretched from the play area's upper edge to the cell's middle: with the edge at
    // 100 and the middle at 340, it is 240 high. It vanishes after playing, but the sign in
    // `onReels` stays until the next turn.
    bolt.size(width, middle.y - playArea.y);
    bolt.at(middle.x - width / 2, playArea.y);
    Node& sign = putCentred(onReels, galdrift::struckWild, middle);
    sign.scale(1.3);
    sign.scope().clock().tween(sign, 0.3, {{Property::scaleX, 1}, {Property::scaleY, 1}});
}

// ---- the giant

void slot_galdrift_heroes::breakIn() {
    static constexpr Point wall{440, 300};
    SoundManager& sounds = assets.soundManager;
    sounds.loopDiffSound(assets.gameAssetsManager, SoundKind::sfx,
                         {{std::string(galdrift::wallSound), std::string(galdrift::breakSound)}, {1, 1}},
                         "ivrendalGate");
    putVeil(above).y(playArea.y);
    // The cracking clip leads to the burst, and the breaking clip to stepIn(). The looping sound
    // is stopped by the same name that started it.
    const auto burst = [this, &sounds] {
        sounds.stoploopDiffSound("ivrendalGate");
        playEffect(galdrift::breakSound);
        showHome();
        Node& column = field.frames.cover(galdrift::giantColumn, false);
        putCentred(column, galdrift::giantBack, {480, 352});
        shake();
        playOnce(above, galdrift::wallBreaks, wall, [this, &column] { stepIn(column); });
    };
    playOnce(above, galdrift::wallCracks, wall, burst);
    breaksIn = true;
}

void slot_galdrift_heroes::stepIn(Node& column) {
    // This also removes the veil that breakIn() put over the game.
    above.clear();
    playOnce(above, galdrift::dustSettles, {290, 460}, [] {});
    const auto stand = [&column](const galdrift::ScaledClip& art, Spot at) {
        put(column, art, {at.x, at.y, art.shown().width, art.shown().height}, column.scope().clock());
    };
    // The light is added first, so that it lies behind the giant.
    stand(galdrift::giantLight, {375, 116});
    stand(galdrift::giant, {380, 100});
    putClip(column, galdrift::giantSign, {490, 320});
    // The flag is lowered and `isThere` emptied before the callback runs, so that a whenThere()
    // inside it is answered at once.
    breaksIn = false;
    if (const Done ready = std::exchange(isThere, {})) ready();
}

void slot_galdrift_heroes::shake() {
    const auto jolt = [] { return 5 * (randomUnit() - randomUnit()); };
    Clock& clock = field.round.scope.clock();  // goes on behind the rules, so that these don't stay askew
    // Each jolt sets a new place up to 5 units from the origin on either axis, so jolts don't add
    // up. The later step puts the screen back exactly.
    clock.after(
        0.1, [this, jolt] { field.screen.at(jolt(), jolt()); }, 20);
    clock.after(3.1, [this] { field.screen.at(0, 0); });
}
