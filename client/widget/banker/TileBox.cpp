/*
 * Shows a hand of dominoes as two sets, with the ante, call and extra bets of its place. Tiles
 * live in `row`; whenever it reports a new arrangement, the values of both sets are worked out
 * again. Bonus, verdict and fold notices share `banners`, and showVerdict checks that node to see
 * whether something is already on display. resetTable restores the state for a new round and also
 * completes the constructor.
 */
#include "client/widget/banker/TileBox.h"

#include "client/widget/casino/sounds.h"
#include "client/widget/put.h"
#include "rules/domino/hands.h"

#include <algorithm>

namespace banker {

namespace {

constexpr double halfRow = 87;  // from the middle of the first tile to the middle between the two sets
constexpr Colour plainValue = 0xffffff, wrongValue = 0xff6a5a;

// BetChips wants the upper left corner of a chip, so half a chip is taken off the given middle.
BetChips& putBet(Node& into, const BetContext& context, Spot middle) {
    const double half = context.spec.chipStyle.size / 2;
    return into.make<BetChips>(context, Spot{middle.x - half, middle.y - half});
}

}  // namespace

using tables::playSound;

TileBox::TileBox(const BetContext& context, const DominoSpec& game, const TilePlace& place)
    : game(game),
      place(place),
      spots(make<Node>()),
      litSpots(make<Node>()),
      values(make<Node>()),
      ante(putBet(*this, context, place.ante)),
      call(putBet(*this, context, place.call)),
      extra(putBet(*this, context, {place.ante.x + 120, place.ante.y})),
      row(make<TileRow>(std::vector{-halfRow, -halfRow + 53, halfRow - 53, halfRow})),
      banners(make<Node>()) {
    // The banker gets no spots, so `ownSpots` stays empty there. Elsewhere it holds four pictures,
    // the plain and the lit ones, which fade together.
    if (place.id != "banker")
        for (const bool lit : {false, true}) putSpots(lit);
    for (const Spot middle : place.sets) putCentred(values, game.setValue, middle);
    for (std::size_t i = 0; i < sets.size(); ++i) {
        const Area box{place.sets[i].x - 25, place.sets[i].y - 26, 50, 50};
        sets[i] = &put(values, {.at = box, .size = {30}, .side = Side::Centre, .font = "chineseFont"}, "");
    }
    // Later in this order means higher: banners cover the tiles, and tiles cover the values. All
    // three lie above the bets.
    for (Node* upper : std::initializer_list<Node*>{&values, &row, &banners}) upper->raise();
    // The row's origin is its middle, so enlarge grows it evenly to both sides. The tiles then lie
    // at place.tiles.x plus 0, 53, 121 and 174.
    row.at(place.tiles.x + halfRow, place.tiles.y);
    row.arranged.connect(scope(), [this] {
        playSound("tile_place");
        countValue();
    });
    resetTable();
}

void TileBox::putSpots(bool lit) {
    const auto lay = [&](const Art& art, Spot middle, double degrees) {
        Image& spot = putCentred(lit ? litSpots : spots, art, middle);
        spot.rotation(Angle::degrees(degrees));
        spot.touchable(true);
        return &spot;
    };
    ownSpots.push_back(lay(lit ? game.litAnte : game.ante, place.ante, place.anteTilt));
    ownSpots.push_back(lay(lit ? game.litCall : game.call, place.call, place.callTilt));
}

void TileBox::takeBets(bool on) {
    touchAsOne(on);
    spots.touchable(on);
    litSpots.touchable(false);
}

// ---- tiles

Tile& TileBox::spawnFaceDown() {
    scope().clock().after(TileRow::slideSeconds * 0.8, [] { playSound("tile_place"); });
    return row.deal({game.boneyard.x, game.boneyard.y});
}

void TileBox::spawnCard(rules::domino::Tile face) {
    Tile& tile = spawnFaceDown();
    tile.createCard(face);
    // The tile turns over halfway through its slide, before the sound at 0.8 of it.
    tile.scope().clock().after(TileRow::slideSeconds / 2, [&tile] { tile.flipCard(); });
}

void TileBox::countValue() {
    const auto faces = row.faces();
    const auto [first, second] = rules::domino::setsOf(faces);
    showSets(first, second);
    // showSets has just given both values the plain colour, so the warning colour must come after
    // it.
    if (!inOrder(faces))
        for (Text* value : sets) value->colour(wrongValue);
}

void TileBox::showSets(int first, int second) {
    sets[0]->text(std::to_string(first));
    sets[1]->text(std::to_string(second));
    for (Text* value : sets) value->colour(plainValue);
    values.visible(true);
}

void TileBox::showBonus(std::string_view name) {
    // The first entry of `game.bonuses` stands for no bonus, so that list mustn't be empty.
    if (name == game.bonuses.front() || rules::domino::setsOf(row.faces()) == std::array{9, 9}) return;
    announce({named(game.bonus.key, name), game.bonus.width, game.bonus.height}, place.bonus);
    playSound("sound_bonus");
}

Image& TileBox::announce(const Art& art, Spot middle) {
    Image& banner = putCentred(banners, art, middle);
    // The picture's own scale has to be read before it is set to 0, as it is the size to grow to.
    const double size = banner.scaleX();
    banner.scale(0);
    scope().clock().tween(banner, 0.3, {{Property::scaleX, size}, {Property::scaleY, size}}, {.ease = backOut});
    return banner;
}

// The height comes from the first set alone, so both sets are expected at the same height.
Spot TileBox::betweenValues() const { return {(place.sets[0].x + place.sets[1].x) / 2, place.sets[0].y + 4}; }

// The spots fade when the bets are settled, since won chips and the verdict would cover the words on the spots.
void TileBox::fadeSpots(double after) {
    for (Image* spot : ownSpots) spot->scope().clock().tween(*spot, 0.3, {{Property::alpha, 0}}, {.delay = after});
}

// Shows the verdict, such as WIN. It waits above the chips until they have left, and then moves between the values of
// the two sets. If a bonus is shown above the chips, the verdict appears only when they have left.
void TileBox::showVerdict(const Art& verdict, double after) {
    const Spot rest = betweenValues();
    if (!banners.children().empty()) {
        // The timer keeps a reference to the verdict, which must outlive the delay; settle passes
        // members of `game`.
        scope().clock().after(after, [this, &verdict, rest] { announce(verdict, rest); });
        return;
    }
    Image& banner = announce(verdict, place.bonus);
    banner.scope().clock().tween(banner, 0.3, {{Property::x, rest.x}, {Property::y, rest.y}}, {.delay = after});
}

// ---- turns

void TileBox::enlarge(bool playing) {
    const double size = playing ? 1.12 : 1;
    scope().clock().tween(row, 0.3, {{Property::scaleX, size}, {Property::scaleY, size}});
}

void TileBox::showCurrentTurn(bool on) {
    spots.visible(!on);
    litSpots.visible(on);
}

double TileBox::fold() {
    hasFolded = true;
    row.tone({.brightness = -0.4f});
    announce(game.folded, betweenValues());
    fadeSpots(0);
    return ante.lose();
}

// ---- the end of a round

double TileBox::settle(const BoxOutcome& outcome) {
    // The extra bet doesn't count here: if it alone pays, the sound and the verdict are still
    // those of a loss.
    const bool won = outcome.ante + outcome.call > 0;
    playSound(won ? "sound_playerwin" : "sound_dealerwin");
    const auto settle = [](BetChips& stake, Money back) { return back > 0 ? stake.win(back) : stake.lose(); };
    const double seconds = std::max(
        {settle(ante, outcome.ante), settle(call, outcome.call), outcome.extra > 0 ? extra.win(outcome.extra) : 0});
    // Winning chips set off at 2.2 of 3.5 seconds, so the verdict follows at 3.5 - 1.3 + 0.4 =
    // 2.6. If no bet wins, it is 0.4.
    const double leave = seconds - BetChips::leaveSeconds + 0.4;
    showVerdict(won ? game.won : game.lost, leave);
    fadeSpots(won ? 0 : leave);
    return seconds;
}

double TileBox::discardCards() {
    constexpr double turned = 0.35;
    values.visible(false);
    banners.clear();
    row.tone({});
    for (Tile* tile : row.tiles()) tile->closeCard();
    scope().clock().after(turned, [this] { row.sweep({game.boneyard.x, game.boneyard.y}); });
    return turned + TileRow::slideSeconds;
}

void TileBox::resetTable() {
    for (BetChips* stake : {&ante, &call, &extra}) stake->reset();
    row.removeTiles();
    values.visible(false);
    banners.clear();
    showCurrentTurn(false);
    // A fade may still be waiting or running. It is purged first, or it would hide the spot again
    // after alpha is set.
    for (Image* spot : ownSpots) {
        spot->scope().clock().purge();
        spot->alpha(1);
    }
    hasFolded = false;
}

}  // namespace banker
