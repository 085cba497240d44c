// The promotions: wheels and draws that cost a token, and the treasure box that players earn by playing.
//
// Outcomes that tests can order with a `Script`: "win", "lose" or "free" on a wheel; with the request `mgamemeta`,
// "treasurebox" gives the player a treasure box.
#include "operator/market.h"

#include "operator/multiplayer/GameServer.h"
#include "operator/SharedTable.h"
#include "operator/wallets.h"

#include <algorithm>
#include <array>

namespace standin {
namespace {
// The order matches `Player::tokens`: `tokensOf` pairs key i with count i, and `Offer::token` uses
// the same index.
constexpr std::string_view tokenKeys[] = {"token", "tokenb", "tokenc"};

struct Offer {
    std::string_view id;
    bool wheel;
    std::size_t token;  // the token that it costs, as an index into `tokenKeys`
};

// All wheels here cost token 0, so a spin on one leaves fewer spins for the others.
constexpr Offer offers[] = {{"market_luckwheel", true, 0},
                            {"market_luckymoney", false, 1},
                            {"market_luckydraw", false, 2},
                            {"market_luckywheelqev", true, 0},
                            {"market_luckywheelvyd", true, 0}};

struct Sector {
    Money amount;  // 0: no prize
    int weight;
};

// Must differ from 0 and from each real prize, since `typeOf` tells the sectors apart by amount
// alone.
constexpr Money respin = -1;  // a sector that gives the token back
// The order matters: `initwheel` sends the amounts in it, and `spinwheel` answers with a position
// in it. The weights add up to 140, so with evenly drawn lots 88'800 comes up once in 140 spins on
// average. Weight times amount adds up to 233'000, about 1'664 per spin.
constexpr Sector sectors[] = {{88'800, 1}, {200, 16},  {2'000, 6}, {0, 14},     {500, 12},
                              {18'800, 2}, {100, 18},  {5'000, 4}, {respin, 8}, {1'000, 9},
                              {200, 16},   {8'800, 3}, {0, 14},    {500, 12},   {3'800, 5}};

// Repeating a value raises its odds: 188 fills two of the ten places. No place holds 0, so each
// draw wins something.
constexpr Money drawPrizes[] = {188, 188, 288, 388, 388, 588, 888, 888, 1'888, 8'888};
constexpr std::array<Money, 6> treasurePrizes{500, 800, 1'000, 1'800, 2'800, 8'800};

constexpr Money stakesForTreasureBox = 1'000'000;
constexpr auto pauseBetweenCalls = std::chrono::minutes(10);

// Returns null for an unknown id and also for a known one of the other kind, so a wheel request
// can't play a draw, nor the reverse.
const Offer* offerOf(const Json& fields, bool wheel) {
    const auto found = std::ranges::find(offers, fields.at("gameid").get<std::string>(), &Offer::id);
    return found != std::end(offers) && found->wheel == wheel ? found : nullptr;
}

// The ten best prizes: those of invented people, and the player's own, if any.
Json topWinners(const Player& player, const Offer& offer) {
    constexpr std::string_view names[] = {"Siti***", "Wei***",  "Tuan***", "Ploy***", "Budi***",
                                          "Mei***",  "Arif***", "Hoa***",  "Chai***", "Dewi***"};
    constexpr Money onWheels[] = {88'800, 18'800, 18'800, 8'800, 5'000, 3'800, 2'000, 1'000, 500, 200};
    constexpr Money inDraws[] = {8'888, 8'888, 1'888, 1'888, 888, 888, 588, 388, 288, 188};
    std::vector<std::pair<std::string_view, Money>> best;
    // The player's own prize goes in first because the stable sort keeps equal amounts in order:
    // an own 8'800 on a wheel ranks above the invented 8'800.
    if (const auto own = player.bestPrizes.find(offer.id); own != player.bestPrizes.end())
        best.emplace_back(player.name, own->second);
    for (std::size_t i = 0; i < std::size(names); ++i)
        best.emplace_back(names[i], (offer.wheel ? onWheels : inDraws)[i]);
    std::ranges::stable_sort(best, std::greater{}, [](const auto& winner) { return winner.second; });
    // With an own prize there are eleven entries, and the lowest drops out. An own 100 on a wheel
    // is below the last 200 and isn't shown.
    best.resize(std::size(names));
    Json list = Json::array();
    for (const auto& [name, amount] : best) list.push_back(Json::array({name, amount}));
    return list;
}

Json winnersAndTokens(const Player& player, const Offer& offer) {
    return {{"game", {{"topwinner", topWinners(player, offer)}}}, {"user", tokensOf(player)}};
}

// A prize of 0 passes through here too. It can leave a best prize of 0, which `topWinners` then
// cuts off as the lowest.
void payPrize(Player& player, const Offer& offer, Money amount, Context& context) {
    context.move("house", context.account, amount, "prize of " + std::string(offer.id));
    Money& best = player.bestPrizes[std::string(offer.id)];
    best = std::max(best, amount);
}

std::string_view typeOf(const Sector& sector) {
    return sector.amount == respin ? "free" : sector.amount == 0 ? "lose" : "win";
}

// Draws a sector by weight. If a test demands a type, only sectors of this type take part.
const Sector& drawSector(Context& context) {
    // A sector enters the lots as often as its weight says, so an even pick among the lots is a
    // weighted pick among the sectors.
    std::vector<const Sector*> lots;
    // Any other outcome counts as no script, and all sectors take part. A demanded type is known
    // to exist, so `lots` can't be empty. For "free", the 8 lots of the respin sector remain.
    const bool scripted = std::ranges::count(sectors, context.outcome, typeOf) > 0;
    for (const Sector& sector : sectors)
        if (!scripted || typeOf(sector) == context.outcome)
            lots.insert(lots.end(), static_cast<std::size_t>(sector.weight), &sector);
    return *context.random.oneOf(lots);
}

Json initwheel(Player& player, const Json& fields, Context&) {
    const Offer* offer = offerOf(fields, true);
    if (!offer) return refused("unknow_gameid");
    Json reply = winnersAndTokens(player, *offer);
    for (const Sector& sector : sectors)
        reply["game"]["arrangement"].push_back(sector.amount == respin ? "respin" : std::to_string(sector.amount));
    return reply;
}

Json spinwheel(Player& player, const Json& fields, Context& context) {
    const Offer* offer = offerOf(fields, true);
    if (!offer) return refused("unknow_gameid");
    if (player.tokens[offer->token] == 0) return refused("insufficient_token");
    // Must stay a reference into `sectors`, because `winpos` comes from subtracting addresses. The
    // respin sector has index 8 and gives 9.
    const Sector& sector = drawSector(context);
    const Money won = std::max<Money>(0, sector.amount);
    // A respin needs a token in hand but doesn't use it up.
    if (sector.amount != respin) --player.tokens[offer->token];
    payPrize(player, *offer, won, context);
    Json reply = winnersAndTokens(player, *offer);
    reply["game"]["result"] = {{"winpos", &sector - sectors + 1}, {"type", typeOf(sector)}, {"winamt", won}};
    return reply;
}

Json initprize(Player& player, const Json& fields, Context&) {
    const Offer* offer = offerOf(fields, false);
    return offer ? winnersAndTokens(player, *offer) : refused("unknow_gameid");
}

Json drawprize(Player& player, const Json& fields, Context& context) {
    const Offer* offer = offerOf(fields, false);
    if (!offer) return refused("unknow_gameid");
    if (player.tokens[offer->token] == 0) return refused("insufficient_token");
    --player.tokens[offer->token];
    const Money won = context.random.oneOf(drawPrizes);
    payPrize(player, *offer, won, context);
    Json reply = winnersAndTokens(player, *offer);
    reply["game"]["result"] = {{"winamt", won}};
    return reply;
}

Json inittreasurebox(Player& player, const Json&, Context& context) {
    if (player.treasureBox) context.account = player.treasureBox->account;
    return {{"game", {{"treasurebox", player.treasureBox ? "Y" : "N"}}}};
}

Json redeemprize(Player& player, const Json&, Context& context) {
    if (!player.treasureBox) return refused("invalid_action");
    // The prize goes to the account that was in use when the box was given, which must be read
    // before the reset. After the reset, a repeated request is refused.
    context.account = player.treasureBox->account;
    player.treasureBox.reset();
    // Shuffles a copy: from the last place down, each place swaps with a random one at or below
    // it. The first place is then the win, and the other five are reported as `others`.
    auto prizes = treasurePrizes;
    for (std::size_t i = prizes.size(); i > 1; --i)
        std::swap(prizes[i - 1], prizes[static_cast<std::size_t>(context.random.below(static_cast<int>(i)))]);
    context.move("house", context.account, prizes[0], "prize of market_treasurebox");
    return {{"game", {{"result", {{"winamt", prizes[0]}, {"others", std::vector(prizes.begin() + 1, prizes.end())}}}}}};
}
}  // namespace

Json promotions() {
    Json ids = Json::array();
    for (const Offer& offer : offers) ids.push_back(offer.id);
    return ids;
}

Json tokensOf(const Player& player) {
    Json tokens;
    for (std::size_t i = 0; i < std::size(tokenKeys); ++i) tokens[tokenKeys[i]] = player.tokens[i];
    return tokens;
}

bool isInRound(const Player& player, const SharedTables& tables, const multiplayer::GameServer& games) {
    return player.isInRound() || tables.awaitsResult(player.user) || games.isInHand(player.user);
}

bool callToTreasureBox(Player& player, Context& context) {
    // Stakes count from the last box: if it came at a total of 400'000, the next is due at
    // 1'400'000. Any excess is dropped, because the count restarts at the present total.
    const Money stakes = totalStaked(player, context.ledger);
    // The script gives a box even if the player still holds one, which it replaces. Otherwise a
    // box in hand holds back the next.
    if (context.outcome == "treasurebox" ||
        (!player.treasureBox && stakes - player.stakedAtLastBox >= stakesForTreasureBox)) {
        player.treasureBox = TreasureBox{context.account, context.now};
        player.stakedAtLastBox = stakes;
    }
    // A box can be earned in the middle of a round, but the call waits until the round is over.
    if (!player.treasureBox || isInRound(player, context.tables, context.gameServer)) return false;
    if (context.now < player.treasureBox->callAt) return false;
    player.treasureBox->callAt = context.now + pauseBetweenCalls;
    return true;
}

Module marketModule() {
    const std::vector<Field> common{{"ptype", Field::text}, {"gameid", Field::text}, {"locate", Field::text}};
    return {{"market", "initwheel", common, initwheel},
            {"market", "spinwheel", common, spinwheel},
            {"market", "initprize", common, initprize},
            {"market", "drawprize", common, drawprize},
            {"market", "inittreasurebox", common, inittreasurebox},
            {"market", "redeemprize", common, redeemprize}};
}
}  // namespace standin
