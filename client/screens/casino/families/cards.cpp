/*
 * Turns the server's replies for baccarat and dragon tiger into a `DrawResult`. Both `readDraw`
 * and `readShared` use `readCards` for the hands, the winner and the refund; the first then works
 * out the payouts from the stakes, while the second takes them from the reply. `drawn.staked` must
 * be filled before `readDraw`. The hands must be stored before the shoe or a tie is handled, since
 * both are reached through `drawn.result`. If a reader returns false, `drawn` may be partly
 * filled.
 */
#include "client/screens/casino/family.h"
#include "client/screens/casino/replies.h"
#include "client/widget/casino/cards/CardShow.h"
#include "client/widget/casino/cards/RoadBoard.h"

#include <cmath>

namespace tables {

namespace {

constexpr Money lastHandOfShoe = 60, mostBurnt = 13;

ShoeNews shoeNewsOf(const Json& holder, Money nextHand) {
    ShoeNews news{.blackCard = nextHand == lastHandOfShoe};
    const Money burnt = std::min(numberOf(field(holder, "cutoffcount")), mostBurnt);
    if (burnt <= 0) return news;
    for (const Json& code : listOf(field(holder, "cutoffcard"))) news.cutoffcard.push_back(textOf(code));
    // Makes the list one longer than the number of burnt cards, by cutting it or adding empty
    // names. With 5 burnt cards and one code sent, it holds that code and five empty names.
    news.cutoffcard.resize(std::size_t(1 + burnt));
    return news;
}

// A hand has two cards, and a third that may be null.
bool readHand(const Json& hand, std::vector<std::string>& cards, int& points) {
    // A blank code is skipped only when two cards are already there. Among the first two it is
    // kept, so that the third card can't slide into the gap.
    for (const Json& code : listOf(field(hand, "card")))
        if (!blank(code) || cards.size() < 2) cards.push_back(textOf(code));
    const auto count = amountOf(field(hand, "count"));
    points = int(count.value_or(0));
    return count && *count <= 9 && (cards.size() == 2 || cards.size() == 3);
}

bool readBaccarat(const Json& game, Hands& hands, DrawResult& drawn) {
    const Json& result = field(game, "result");
    // Pairs are named along with the winner: "player" and "player_pair" give the winner "player".
    // If only pairs are named, the winner stays empty and `readCards` refuses the reply.
    for (const std::string& name : namesIn(field(result, "winner")))
        if (!name.ends_with("_pair")) hands.winner = name;
    drawn.winners = namesIn(field(result, "windisplay"));
    return readHand(field(result, "p_result"), hands.cards[0], hands.points[0]) &&
           readHand(field(result, "b_result"), hands.cards[1], hands.points[1]);
}

bool readDragonTiger(const Json& game, Hands& hands, DrawResult& drawn) {
    const Json& result = field(game, "result");
    hands.cards = {{{textOf(field(result, "dragoncard"))}, {textOf(field(result, "tigercard"))}}};
    hands.winner = textOf(field(result, "windragontiger"));
    drawn.winners = {hands.winner};
    return true;
}

// Reads everything except the amounts won on each area.
bool readCards(const CardSpec& spec, const Json& game, DrawResult& drawn) {
    const auto refund = amountOrZero(field(game, "result", "refund"));
    if (!refund) return false;
    drawn.refund = *refund;

    auto& hands = drawn.result.emplace<Hands>();
    const auto read = spec.game == CardSpec::baccarat ? readBaccarat : readDragonTiger;
    const auto named = [](const auto& cards) { return std::ranges::none_of(cards, &std::string::empty); };
    // `read` must come first, since it fills the hands that the other two conditions check.
    return read(game, hands, drawn) && !hands.winner.empty() && std::ranges::all_of(hands.cards, named);
}

bool payBaccarat(const Json& game, DrawResult& drawn) {
    const auto returned = betsOrNone(field(game, "result", "win_stakes"));
    if (!returned) return false;
    // The reply names the hand just played, so after round 59 the next is 60 and the black card is
    // announced. `readInit` passes the round as it is.
    std::get<Hands>(drawn.result).shoe = shoeNewsOf(game, numberOf(field(game, "round")) + 1);

    // With a refund, both sides are kept from the start. The insertion below then fails for them,
    // so their returned stakes aren't booked as wins.
    if (drawn.refund > 0) drawn.kept = {"player", "banker"};
    for (const auto& [area, amount] : *returned) {
        const auto stake = drawn.staked.find(area);
        if (amount == 0 || stake == drawn.staked.end() || !drawn.kept.insert(area).second) continue;
        // The amount includes the stake: 195 returned on a stake of 100 is a win of 95.
        drawn.pays[area] = amount - stake->second;
    }
    return true;
}

// Replies of dragon tiger contain no amounts for each area. Only one area can win, and a refund is shared between the
// bets on both sides.
bool payDragonTiger(const Json&, DrawResult& drawn) {
    // The sum of the stakes outside "tie", by which a refund is divided. With 100 on one side, 300
    // on the other and a refund of 200, they get 50 and 150. Areas with neither a win nor a refund
    // stay out of `kept` and so lose their chips.
    double onSides = 0;
    for (const auto& [area, stake] : drawn.staked) onSides += area == "tie" ? 0 : double(stake);
    for (const auto& [area, stake] : drawn.staked) {
        if (drawn.wins(area) && drawn.win > 0)
            drawn.pays[area] = drawn.win - stake;
        else if (area != "tie" && drawn.refund > 0 && stake > 0)
            drawn.refunds[area] = std::llround(double(drawn.refund) * (double(stake) / onSides));
        else
            continue;
        drawn.kept.insert(area);
    }
    return true;
}

}  // namespace

void readInit(const CardSpec& spec, const Json& game, Setup& setup) {
    setup.minbet = numberOf(field(game, "minbet"));
    if (spec.showsShoe) setup.shoe = shoeNewsOf(field(game, "initial"), numberOf(field(game, "round")));
}

bool readDraw(const CardSpec& spec, const Json& game, DrawResult& drawn) {
    return readCards(spec, game, drawn) &&
           (spec.game == CardSpec::baccarat ? payBaccarat : payDragonTiger)(game, drawn);
}

bool readShared(const CardSpec& spec, const Json& game, DrawResult& drawn) {
    const auto pays = betsOrNone(field(game, "result", "winchipstake_display"));
    if (!pays || !readCards(spec, game, drawn)) return false;
    // These amounts are taken as they are, without subtracting stakes.
    drawn.pays = *pays;

    const Json& theirs = field(game, "result", "winother", "result");
    drawn.others.back = amountOf(field(theirs, "winamt")).value_or(0) + amountOf(field(theirs, "refund")).value_or(0);
    drawn.others.pays = betsOf(field(theirs, "winchipstake_display")).value_or(Bets{});
    // In a tie, the chips on both sides aren't lost. At dragon tiger they are also marked as
    // halved, so `Settlement::collectChips` collects them by half.
    if (std::get<Hands>(drawn.result).winner != "tie") return true;
    for (const CardSide& side : spec.sides) drawn.kept.emplace(side.id);
    if (spec.game == CardSpec::dragonTiger) drawn.halved = drawn.kept;
    return true;
}

std::unique_ptr<Show> makeShow(const CardSpec& spec, ShowPlace place) {
    return std::make_unique<CardShow>(spec, place);
}

std::unique_ptr<History> makeHistory(const RoadSpec& roads, const TableSpec&, Node&) {
    return std::make_unique<RoadBoard>(roads);
}

}  // namespace tables
