/*
 * Shows the bets of a round as heaps of chips on the zones, then the hands that decide them. The
 * bet container reports taps on a zone through its signal and draws only what update gives it; it
 * remembers the value already laid as chips, so removeBets has to come before the bets of a new
 * round. The card container deals all hands face down at once and leaves the turning to timers,
 * which call turn and then showVerdict for each hand with a result.
 */
#include "client/widget/multiplayer/groupbull/Arena.h"

#include "client/global.h"
#include "engine/motion/Random.h"
#include "records/Bulls.h"

namespace multiplayer::groupbull {

namespace {

constexpr Extent zoneSize{220, 204}, zoneLight{268, 252};
constexpr double verdictsAt = 330;  // the y of the results: between the chips of a zone and the player's own bet

Spot zoneAt(std::size_t zone) { return {132 + 232 * double(zone), 298}; }

}  // namespace

Spot chipAt(std::size_t chip) { return {330 + 83 * double(chip), 594}; }
std::string chipPicture(std::size_t chip) { return "chip/" + std::to_string(chip + 1); }

// ---- the bets

groupbull_BetContainer::groupbull_BetContainer() {
    for (std::size_t zone = 0; zone < zones; ++zone) {
        putCentred(*this, "zone/" + std::to_string(zone + 1), zoneSize, zoneAt(zone));
        putTouchArea(*this, zoneAt(zone), zoneSize, [this, zone] { bet(zone); });
    }
    // The amounts are made after the heaps, so that chips don't cover them. Neither layer takes
    // touches, which would otherwise not reach the zones beneath.
    for (Node** layer : {&heaps, &amounts}) (*layer = &make<Node>())->touchable(false);
}

// Lays chips only for the part of a total that isn't on the table yet, starting with the last
// stake. If 50 of 160 is laid and the stakes are 10, 50 and 100, one chip of 100 and one of 10 fly
// in. A stake of 0 is passed over, as it would never fill the gap. When the heaps hold 160 chips
// no more are added, but the amounts stay exact.
void groupbull_BetContainer::update(const std::array<Zone, zones>& bets, const std::array<Money, chips>& stakes,
                                    Spot from) {
    constexpr std::size_t mostChips = 160;
    amounts->clear();
    for (std::size_t zone = 0; zone < zones; ++zone) {
        const auto [x, y] = zoneAt(zone);
        const auto [total, own] = bets[zone];
        if (total > 0) putWords(*amounts, shownMoney(total), {x, y - 82}, 190, 20);
        if (own > 0) putTag(*amounts, shownMoney(own), {x, y + 68}, 0xffe45c);
        for (std::size_t chip = chips; chip-- > 0;)
            for (const Money stake = stakes[chip];
                 stake > 0 && laid[zone] + stake <= total && heaps->children().size() < mostChips; laid[zone] += stake)
                flyIn(
                    putCentred(*heaps, chipPicture(chip), {46, 46},
                               {x + (randomBelow(2) == 0 ? -1 : 1) * (50 + randomBelow(36)), y - 38 + randomBelow(46)}),
                    from);
    }
}

void groupbull_BetContainer::removeBets() {
    heaps->clear();
    amounts->clear();
    laid = {};
}

// ---- the hands

void groupbull_CardContainer::deal(const std::vector<Hand>& hands, bool forBank) {
    Node& lights = make<Node>();
    for (std::size_t place = 0; place < hands.size(); ++place) {
        const bool bank = place == zones;
        const Spot at = bank ? Spot{664, 52} : Spot{zoneAt(place).x, 444};
        // The hand after those of the zones is the bank's and gets order 0: it flies at once and
        // opens after 1.4 seconds. The first zone has order 1 and follows at 0.18 and 1.9 seconds.
        const double order = double((place + 1) % (zones + 1)), scale = bank ? 0.6 : 0.66;
        dealCovered(*this, 5, at, scale, 50 * scale - 1, bankAt, 0.18 * order, 1.4 + 0.5 * order,
                    [this, &lights, at, scale, place, forBank, hand = hands[place]] {
                        // The open cards get the same place, scale and pitch as the covered ones,
                        // so they seem to turn over on the spot.
                        turn(hand, at, scale);
                        if (hand.factor != 0) showVerdict(lights, place, hand.factor, forBank);
                    });
    }
}

void groupbull_CardContainer::turn(const Hand& hand, Spot at, double scale) {
    putCards(*this, hand.cards, at, scale, 50 * scale - 1);
    putCentred(*this, bullRibbon(hand.bull), bullRibbonSize, {at.x, at.y + 78 * scale});
}

// Shows how many times its amount a bet on the zone has won or lost. A player who holds the bank sees the bank's result
// instead.
void groupbull_CardContainer::showVerdict(Node& lights, std::size_t zone, int factor, bool forBank) {
    // The factor must not be 0, which would count as a loss. A factor of 3 is a win for those who
    // bet, but becomes -3 for the bank's holder, who reads that he loses × 3.
    const int income = forBank ? -factor : factor;
    const bool good = income > 0;
    Node& light = putCentred(lights, good ? "zone/won" : "zone/lost", zoneLight, zoneAt(zone));
    light.alpha(0);
    light.scope().clock().tween(light, 0.3, {{Property::alpha, 1}});
    const char* verdict = forBank ? (good ? "you_win" : "you_lose") : good ? "wins" : "loses";
    putTag(*this, translate(verdict) + " × " + std::to_string(std::abs(factor)), {zoneAt(zone).x, verdictsAt},
           colourOfIncome(income));
}

}  // namespace multiplayer::groupbull
