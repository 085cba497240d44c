/*
 * Deals, shows and settles one hand of blackjack. Cards are children of `cardContainer`, while
 * `held` lists them in dealing order and decides where the next card and the total go. Sizes come
 * from cardScale, which combines the turn and the split, so new cards match those already lying
 * there. At the end settle runs the insurance and then the main bet on timers, discardCards hands
 * the cards to the pile, and resetTable puts the bets back.
 */
#include "client/widget/banker/HandBox.h"

#include "client/widget/casino/sounds.h"
#include "client/widget/put.h"

#include <algorithm>

namespace banker {

namespace {

constexpr double restingScale = 0.8, playingScale = 0.95, cardPitch = 22, cardSeconds = 0.3;
// The size of the cards after a split, as a share of the usual one, so that both hands can be read.
constexpr double splitSize = 0.76;
constexpr Spot shoeMouth{848, 150};
constexpr Extent totalSize{58, 44};
constexpr Colour wonRim = 0xffc832;
constexpr Name cardSound = "card_flip";

}  // namespace

using tables::playSound;

HandBox::HandBox(const BetContext& context, const BlackjackSpec& game, const HandPlace& place)
    : game(game),
      centre(place.at),
      firstCard{centre.x, place.id == "banker" ? centre.y : centre.y - 120},
      spot(putCentred(*this, game.spot, centre)),
      litSpot(putCentred(*this, game.litSpot, centre)),
      cardContainer(make<Node>()),
      totalBox(make<Node>()),
      verdict(totalBox.make<Node>()),
      bet(make<BetChips>(context, Spot{centre.x - 35, centre.y - 25})),
      insuranceChips(make<BetChips>(context, Spot{centre.x + 85, centre.y - 45})),
      scaleRate(restingScale) {
    // Touches are off until takeBets(true). With touchAsOne, a touch on the spot then counts as
    // one on the box, as Box::touched requires.
    touchable(false);
    touchAsOne(true);
    spot.touchable(true);
    spot.visible(std::ranges::count(boxIds, place.id) > 0);
    litSpot.visible(false);

    const auto [width, height] = totalSize;
    putCentred(totalBox, game.total, {width / 2, height / 2});
    totalText =
        &put(totalBox, {.at = {-2, -2, width, height}, .size = {34}, .side = Side::Centre, .font = "chineseFont"}, "");
    totalBox.pivot(width / 2, height / 2);
    totalBox.visible(false);
    verdict.at(width / 2, height + 9);
    verdict.raise();
}

// ---- cards

Card& HandBox::spawn() {
    auto& card = cardContainer.make<Card>(cardSound);
    card.at(shoeMouth.x, shoeMouth.y);
    card.scale(0.45 * cardSize);
    card.rotation(Angle::degrees(-70));
    // `held` doesn't contain the new card yet, so its size gives the card's place: the first goes
    // to firstCard.x, the third 44 further right. Appending earlier would shift them by one pitch.
    scope().clock().tween(card, cardSeconds,
                          {{Property::x, firstCard.x + cardPitch * double(held.size())},
                           {Property::y, firstCard.y},
                           {Tilt::rotation, Angle{}},
                           {Property::scaleX, cardScale()},
                           {Property::scaleY, cardScale()}});
    return *held.emplace_back(&card);
}

void HandBox::spawnCard(std::string_view code) {
    Card& card = spawn();
    card.createCard(code);
    card.scope().clock().after(1. / ticksPerSecond, [&card] { card.flipCard(); });
}

void HandBox::spawnFaceDown() {
    spawn().createBack();
    playSound(cardSound);
}

// The face-down card must be the last in `held`, so no other card may be dealt to this hand before
// it is opened.
void HandBox::openHoleCard(std::string_view code) {
    held.back()->createCard(code);
    held.back()->flipCard();
}

void HandBox::showTotal(int total) {
    constexpr double rightmost = 912;  // on the stage
    // The distance from the middle of the last card to the middle of the total. It is enough even while both are
    // enlarged.
    const double beside = isSplit ? 84 : 96, last = firstCard.x + cardPitch * (double(held.size()) - 1);
    // With two cards the total stands 22 + 96 = 118 right of firstCard.x, or 106 after a split,
    // unless that passes `rightmost`.
    totalBox.at(std::min(last + beside, rightmost), firstCard.y);
    totalText->text(std::to_string(total));
    totalBox.visible(true);
    playSound(total > 21 ? "sound_bust" : numbered("sound_#", total));
}

// ---- turns

double HandBox::cardScale() const { return scaleRate * cardSize * (isSplit ? splitSize : 1); }

void HandBox::enlarge(bool playing) {
    const auto grow = [this](Node& node, double to) {
        scope().clock().tween(node, cardSeconds, {{Property::scaleX, to}, {Property::scaleY, to}});
    };
    // The rate is kept for cards dealt later. In a playing hand the scale is 0.95 * 0.82 = 0.779,
    // after a split about 0.592.
    scaleRate = playing ? playingScale : restingScale;
    for (Card* card : held) grow(*card, cardScale());
    grow(totalBox, playing ? 1.25 : 1);
}

void HandBox::showCurrentTurn(bool on) {
    litSpot.visible(on);
    spot.visible(!on);
}

void HandBox::darken() { cardContainer.tone({.brightness = -0.5f}); }

void HandBox::splitInto(HandBox& second) {
    // Both hands must be marked as split before enlarge, which gets the smaller card size through
    // cardScale.
    splitPlayer(0);
    second.splitPlayer(30);
    Card& card = *second.held.emplace_back(held.back());
    held.pop_back();
    // A deal still under way would pull the card back to the first hand. Purging has to precede
    // enlarge, whose tweens it would stop as well.
    scope().clock().purgeTweens(card);
    second.cardContainer.add(card.take());
    card.at(second.firstCard.x, second.firstCard.y);
    enlarge(true);
    second.enlarge(false);
}

void HandBox::splitPlayer(double higher) {
    isSplit = true;
    bet.moveTo({centre.x - 146, centre.y - 125 - higher});
    totalBox.visible(false);
}

// ---- the end of a round

void HandBox::mark(HandOutcome::Result result) {
    if (result == HandOutcome::unknown) return;
    const bool won = result == HandOutcome::natural || result == HandOutcome::win;
    const Name word = won ? "win" : result == HandOutcome::lose ? "lose" : "push";
    // The verdict is a child of `totalBox`, so it can be seen only while the total is shown.
    putCentred(verdict, {named(game.verdict.key, word), game.verdict.width, game.verdict.height}, {});
    if (won)
        for (Card* card : held) card->halo({wonRim, 3});
}

double HandBox::settleInsurance(const HandOutcome& outcome) {
    // No value means no insurance and takes no time; zero means that the insurance is lost.
    if (!outcome.insuranceBack) return 0;
    return *outcome.insuranceBack > 0 ? insuranceChips.win(*outcome.insuranceBack) : insuranceChips.lose();
}

double HandBox::settle(const HandOutcome& outcome) {
    mark(outcome.result);
    const double insuranceEnds = settleInsurance(outcome);
    const auto afterCall = [&](Name call) { return insuranceEnds + secondsOf(call) + 0.2; };
    // Runs a move after `start` seconds and gives the time at which it ends. After a lost
    // insurance of 1.3 seconds, a win starts at 1.3 and ends at 4.8.
    const auto at = [this](double start, double length, Fn move) {
        scope().clock().after(start, std::move(move));
        return start + length;
    };
    switch (outcome.result) {
        case HandOutcome::natural:
            playSound("sound_playerwin");
            // The outcome is copied, since the caller's object may be gone when the timer fires.
            return at(afterCall("sound_playerwin"), BetChips::winSeconds, [this, outcome] {
                playSound("sound_blackjack");
                bet.win(outcome.back);
            });
        case HandOutcome::win:
            playSound("sound_playerwin");
            return at(insuranceEnds, BetChips::winSeconds, [this, outcome] { bet.win(outcome.back); });
        case HandOutcome::push:
            playSound("sound_push");
            return at(afterCall("sound_push"), BetChips::leaveSeconds, [this] { bet.giveBack(); });
        case HandOutcome::lose:
            playSound("sound_dealerwin");
            return at(insuranceEnds, BetChips::leaveSeconds, [this] { bet.lose(); });
        case HandOutcome::unknown:
            break;
    }
    return insuranceEnds;
}

double HandBox::discardCards(DiscardPile& pile) {
    cardContainer.tone({});
    totalBox.visible(false);
    verdict.clear();
    for (Card* card : held) card->halo({});
    Clock& clock = scope().clock();
    // The hand is empty at once, while the cards themselves stay on the table until 0.8 seconds
    // have passed. The timers keep a reference to the pile, which must still exist then.
    for (Card* card : std::exchange(held, {})) {
        clock.tween(*card, cardSeconds, {{Property::x, centre.x}});
        clock.after(0.5, [card] { card->closeCard(); });
        clock.after(0.8, [card, &pile] { pile.addDiscard(*card); });
    }
    return 1;
}

// The cards are left to discardCards. Resetting also brings the main bet back from where a split
// has moved it.
void HandBox::resetTable() {
    isSplit = false;
    bet.reset();
    insuranceChips.reset();
}

}  // namespace banker
