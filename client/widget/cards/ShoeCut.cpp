/*
 * Plays the cutting of a shoe as a chain of timed steps. The constructor drops a row of 250 card
 * backs onto the stage, and a tap on one of them starts cut, which schedules all that follows up
 * to the call of done. The order of the children carries the state between the steps: the row runs
 * from right to left, moveRightPart restores that order after the cut, and setCutCard and turnUp
 * find their cards by their place in it. cutoffcard needs at least one code, since turnUp reads
 * the first.
 */
#include "client/widget/cards/ShoeCut.h"

#include "client/assets.h"
#include "records/Cards.h"

#include <algorithm>

namespace {

constexpr int fanCards = 250;
constexpr double fanRight = 840, fanLeft = 90, fanPitch = 3, fanY = 320;
constexpr double centreX = 480, outOfSight = -300, burntScale = 0.85, hintY = 476, signRise = 147;
constexpr std::size_t cardsBehindCut = 20;

void standOnEdge(Node& card) {
    card.scaleX(0.4);
    card.skewY(Angle::radians(-0.5));
}

// The light on the edge of a card in the row. Each pack of cards gets darker towards its right end, and neighbouring
// cards differ a little.
Tone lightOnEdge(int card) {
    constexpr int pack = 50;
    const int inPack = card % pack;
    // The first two cards of each pack get 0.5. Card 2 of the row gets 0.2 × 48 / 50 + 0.022 × 4 =
    // 0.28, and card 49 only 0.004.
    const double shade = inPack < 2 ? 0.5 : 0.2 * (pack - inPack) / pack + 0.022 * (card * card % 7);
    return {.saturation = 0.7f, .brightness = float(-shade)};
}

// Up to five cards form one row. More are split, with the odd one below: thirteen give six above
// seven. A count of 0 gives no places.
std::vector<Point> burntPlaces(int count) {
    constexpr double step = burntScale * backcover.width + 5;
    std::vector<Point> places;
    const auto row = [&](int cards, double y) {
        for (int column = 0; column < cards; ++column)
            places.push_back({centreX + (column - (cards - 1) / 2.) * step, y});
    };
    if (count <= 5) {
        row(count, 320);
    } else {
        row(count / 2, 220);
        row(count - count / 2, 420);
    }
    return places;
}

Image& putSign(Node& on, const Art& sign, Point at) {
    auto& words = on.make<Image>(assets.gameAssetsManager.texture(sign.key));
    words.touchable(false);
    words.size(sign.width, sign.height);
    words.at(at.x - sign.width / 2., at.y);
    return words;
}

// Adds the sign above the burnt cards. It is a child of the first card, so that both appear and disappear together.
void hangSign(Card& card, Point place) {
    auto& sign = putSign(card, burntSign, {});
    sign.scale(1 / burntScale);
    // The card's scale of 0.85 also shrinks positions inside it, so stage distances are divided by
    // it: the sign still hangs 147 above the card's middle.
    sign.at((centreX - burntSign.width / 2. - place.x) / burntScale, -signRise / burntScale);
}

}  // namespace

ShoeCut::ShoeCut(std::vector<std::string> cutoffcard, std::string_view flipSound, Fn done)
    : cutoffcard(std::move(cutoffcard)), flipSound(flipSound), done(std::move(done)) {
    Clock& clock = scope().clock();
    for (int i = 0; i < fanCards; ++i) {
        auto& card = make<Card>(flipSound);
        card.createBack();
        card.touchable(true);
        card.at(fanRight - fanPitch * i, -fanY);
        standOnEdge(card);
        card.tone(lightOnEdge(i));
        clock.tween(card, 1, {{Property::y, fanY}});
    }
    touchable(false);
    clock.after(1, [this] {
        touchable(true);
        hint = NodeLink(&putSign(*this, cutHint, {centreX, hintY}));
    });
}

// touchable is asked again for each touch, since a cut switches it off and a second touch in the
// same batch must not cut again.
void ShoeCut::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches)
        if (touchable() && touch.phase == Touch::ended && touch.target.parent() == this) cut(touch.target);
}

void ShoeCut::cut(Node& tapped) {
    touchable(false);
    if (Node* words = hint.get()) words->dispose();
    Node& group = add(std::make_unique<Node>(), &tapped);
    for (const double x : {-14.5, -15.5, -16.5}) {
        auto& black = group.make<Card>();
        black.createBlackCard();
        black.at(x, 20);
        standOnEdge(black);
    }
    group.at(tapped.x(), -backcover.height);

    // The delays count from the tap, and each step leaves time for the one before: the row moves
    // from 0.9 to 1.7 s, the cut card from 1.9 to 2.7 s. The first clearAway empties the stage at
    // 7.7 s, which must stay before layOutBurnt at 7.8 s, or the burnt cards would vanish too.
    Clock& clock = scope().clock();
    clock.tween(group, 0.5, {{Property::y, fanY}});
    clock.after(0.9, [this, &group] { moveRightPart(group); });
    clock.after(1.9, [this, &group] { setCutCard(group); });
    clock.after(3, [this] { turnUp(); });
    clock.after(6.7, [this] { clearAway(); });
    clock.after(7.8, [this] { layOutBurnt(); });
    clock.after(10.8, [this] { clearAway(); });
    clock.after(12.1, [this] {
        dispose();
        done();
    });
}

// Moves the cards at the right of the cut to the left end of the row, over the others. They are the first children,
// since the row is drawn from right to left.
void ShoeCut::moveRightPart(Node& group) {
    // raise reorders the children, so the loop below works on a copy of the list.
    std::vector<Node*> row;
    for (const auto& item : children()) row.push_back(item.get());
    const auto flying = std::ranges::find(row, &group) - row.begin() + 1;

    Clock& clock = scope().clock();
    for (int k = 0; Node * item : row) {
        // With 40 cards before the group, flying is 41: the first lands at 90 + 3 × 41 = 213, next
        // to the left end of the other part, which moves from 93 to 216.
        const double x = item->x();
        if (k < flying) {
            const Point end{fanLeft + fanPitch * double(flying - k), fanY};
            clock.tweenThrough(*item, 0.8, {{0.75 * x, fanY - 200}, {0.25 * x, fanY - 200}, end});
            item->raise();
        } else {
            clock.tween(*item, 0.8, {{Property::x, x + fanPitch * double(flying)}});
        }
        ++k;
    }
}

void ShoeCut::setCutCard(Node& group) {
    Node& there = *children()[cardsBehindCut];
    const double x = there.x(), high = fanY - 250;
    // The group has been the last child since moveRightPart. Taking it out leaves a card at the
    // end, which the loop below and turnUp rely on.
    add(group.take(), &there);
    // The last two cards can now be seen as a whole, so they lose the shade of a card's edge.
    for (const std::size_t fromEnd : {1, 2}) children()[children().size() - fromEnd]->tone({});
    scope().clock().tweenThrough(group, 0.8, {{0.25 * x, high}, {0.75 * x, high}, {x, high}, {x, fanY - 10}});
}

void ShoeCut::turnUp() {
    Clock& clock = scope().clock();
    auto& card = static_cast<Card&>(*children().back());
    for (const auto& item : children())
        if (item.get() != &card) clock.tween(*item, 0.8, {{Property::y, item->y() - 100}});
    const double x = card.x();
    clock.tweenThrough(card, 1.8, {{x - 80, fanY + 65}, {x, fanY + 130}, {centreX, fanY + 130}});
    clock.tween(card, 1.8, {{Property::scaleX, 1}, {Tilt::skewY, Angle{}}});
    clock.after(1.5, [this, &card] { card.createCard(cutoffcard.front()); });
    clock.after(1.6, [&card] { card.flipCard(); });
}

void ShoeCut::layOutBurnt() {
    Clock& clock = scope().clock();
    // Code 0 is the card already turned up, so the burnt ones start at 1. An empty code still uses
    // up its place and leaves a gap.
    for (std::size_t next = 1; const Point place : burntPlaces(int(cutoffcard.size()) - 1)) {
        auto& card = make<Card>(flipSound);
        card.createCard(cutoffcard[next++]);
        card.scale(burntScale);
        if (next == 2) hangSign(card, place);
        card.at(centreX, -backcover.height);
        clock.tween(card, 0.5, {{Property::x, place.x}, {Property::y, place.y}});
        clock.after(0.6, [&card] { card.flipCard(); });
    }
}

void ShoeCut::clearAway() {
    Clock& clock = scope().clock();
    for (const auto& item : children()) clock.tween(*item, 1, {{Property::y, outOfSight}});
    clock.after(1, [this] { clear(); });
}
