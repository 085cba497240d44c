// Blackjack and dominoes against the banker: a deal, a request for each turn, and the draw, which pays.
//
// Outcomes that tests can order with a `Script`: with the deal, the next cards or tiles in dealing order ("AS KS 9H
// 7H", "3_5 0_0 1_6"); with the draw, "item", which lets the player win an item as well.
#include "operator/betsAndItems.h"
#include "records/banker/BankerSpec.h"

namespace standin {
namespace bankerTables {
namespace {
namespace blackjack = rules::blackjack;
namespace domino = rules::domino;

constexpr Money mostOnBox = 100'000;
// The keys are the boxes that can be bet on; `readBets` knows no others.
const Bets boxLimits{{"1", mostOnBox}, {"2", mostOnBox}, {"3", mostOnBox}};

template <class Pieces>
Json codesOf(const Pieces& pieces) {
    // Made an array at once, so that no pieces give an empty list and not null.
    Json codes = Json::array();
    for (const auto piece : pieces) codes.push_back(nameOf(piece));
    return codes;
}

// ---- Differences between blackjack and dominoes

struct Blackjack {
    using Round = blackjack::Round;
    using Move = blackjack::Move;
    using Record = banker::BlackjackSpec;

    // The place of the player's round, through which the templates below reach it. A paid round
    // stays here until the next deal or `finishBankerRounds`, so that its result can be asked for
    // again.
    static auto& matchOf(Player& player) { return player.blackjack; }

    static Round deal(const Bets& bets, Context& context) {
        rules::Shoe shoe(blackjack::decks, [&](int limit) { return context.random.below(limit); });
        if (const auto next = rules::cardsNamed(context.outcome)) shoe.stack(*next);
        return {std::move(shoe), bets};
    }

    // The banker's hand is read only after `round.finish()`, since the returns depend on it. The
    // stakes have been taken before, so `settle` pays this sum as it is.
    static Money finish(Round& round) {
        round.finish();
        Money back = 0;
        for (const auto& hand : round.hands())
            back += returnOf(hand, round.banker()) + insuranceReturnOf(hand, round.banker());
        return back;
    }

    static Json stateOf(const BankerMatch<Round>& match) {
        const Round& round = match.round;
        // Until the round is paid, the reply shows only the banker's first card, as a single name.
        // `addOutcome` replaces it with the list of all cards.
        Json result{{"bankercard", nameOf(round.banker().front())}};
        Bets insured;
        for (const auto& hand : round.hands()) {
            // The reply carries 0 or 1 here, not false or true.
            const auto flag = [&](Move move) { return int(round.allows(hand, move)); };
            result["playercard"][hand.id] = codesOf(hand.cards);
            result["playercardvalue"][hand.id] = blackjack::totalOf(hand.cards);
            result["playerstakes"][hand.id] = hand.stake;
            result["playeraction"][hand.id] = {{"playerhit", flag(Move::hit)},
                                               {"playerdouble", flag(Move::doubleDown)},
                                               {"playersplit", flag(Move::split)},
                                               {"playerinsurance", flag(Move::insure)}};
            if (hand.insurance > 0) insured[hand.id] = hand.insurance;
        }
        result["insurance"] = mapOf(insured);
        // `paid` is set only after `finish`, so the banker's hand is complete here.
        if (match.paid) addOutcome(result, round);
        return {{"result", result}, {"betstakes", match.bets}};
    }

    static void addOutcome(Json& result, const Round& round) {
        // Indexed by the value of `resultOf`, so the order must be the same as that of its
        // enumerators.
        constexpr const char* words[] = {"winblackjack", "win", "push", "lose", "bust"};
        result["bankercard"] = codesOf(round.banker());
        result["bankercardvalue"] = blackjack::totalOf(round.banker());
        for (const auto& hand : round.hands()) {
            result["result"][hand.id] = words[int(resultOf(hand, round.banker()))];
            result["winstakes"]["playerwin"][hand.id] = returnOf(hand, round.banker());
            result["winstakes"]["insurancewin"][hand.id] = insuranceReturnOf(hand, round.banker());
        }
    }
};

struct Domino {
    using Round = domino::BankerRound;
    using Box = domino::Box;
    using Record = banker::DominoSpec;

    static auto& matchOf(Player& player) { return player.domino; }

    static Round deal(const Bets& bets, Context& context) {
        domino::Tiles tiles = domino::allTiles();
        context.random.shuffle(tiles);
        // The first place that isn't fixed yet. For "3_5 0_0", the tile 3_5 is swapped to the
        // front and 0_0 behind it, and the others stay shuffled. The search begins at `place`, so
        // a tile named twice isn't found again and is skipped.
        auto place = tiles.begin();
        for (const domino::Tile next : domino::tilesNamed(context.outcome).value_or(domino::Tiles{}))
            if (const auto found = std::find(place, tiles.end(), next); found != tiles.end())
                std::iter_swap(place++, found);
        return {std::move(tiles), bets};
    }

    static Money finish(Round& round) {
        // Reached both from a new deal, when boxes may still have turns to play, and from `draw`,
        // when none has.
        round.abandon();
        Money back = 0;
        for (const Box& box : round.boxes()) back += returnsOf(box, round.banker()).sum();
        return back;
    }

    // The order of the tiles is the arrangement: the first two form one set and the rest the
    // other, so three tiles are shown as two and one. At least two tiles are needed.
    static Json inSets(const domino::Tiles& tiles) {
        const std::span all(tiles);
        return Json::array({codesOf(all.first(2)), codesOf(all.subspan(2))});
    }

    static Json stateOf(const Box& box) {
        const int deciding = box.step == Box::deciding;
        // `bet` repeats the ante, because that is what `playercall` charges.
        Json entry{
            {"display", {{"display_card", inSets(box.tiles)}}},
            {"playerstakes", {{"ante", box.ante}, {"bet", box.ante}}},
            {"bonuswin", box.called() ? nameOf(bonusOf(box.tiles)) : "normal"},
            {"playeraction",
             {{"playercall", deciding}, {"playerfold", deciding}, {"playerready", int(box.step == Box::arranging)}}}};
        // `playerready` takes an index into this list, so both must use `arrangements` on the same
        // tiles and in the same order.
        for (const auto& tiles : arrangements(box.tiles))
            entry["combination"].push_back({{"display_card", inSets(tiles)}});
        if (box.step == Box::arranging) entry["new_card"] = nameOf(box.tiles.back());
        return entry;
    }

    static Json stateOf(const BankerMatch<Round>& match) {
        const domino::Tiles& banker = match.round.banker();
        Json result;
        for (const Box& box : match.round.boxes()) {
            Json& entry = result["player" + box.id] = stateOf(box);
            // Before the payment, a box has no `winstakes` and the reply has no `banker`, so the
            // client can't see the banker's tiles during the round.
            if (!match.paid) continue;
            const auto [ante, call, bonus] = returnsOf(box, banker);
            entry["winstakes"] = {{"ante", ante}, {"bet", call}, {"bonus", bonus}};
        }
        if (match.paid)
            result["banker"] = {
                {"display_card", inSets(banker)}, {"cardvalue", setsOf(banker)}, {"bonuswin", nameOf(bonusOf(banker))}};
        return {{"result", result}, {"rebet", match.bets}};
    }
};

// ---- The common part of blackjack and dominoes

// The id if the game is played by the rules of `Game`; empty for any other game.
template <class Game>
std::string_view idOf(const Json& gameid) {
    // Returns the spec's own id and not the text from the request, so the view doesn't depend on
    // the request's JSON.
    for (const banker::BankerSpec* spec : banker::all())
        if (gameid == spec->id && std::holds_alternative<typename Game::Record>(spec->game)) return spec->id;
    return "";
}

template <class Game>
Json stateOf(Player& player) {
    // The player must have a match. Each caller has made one or checked for it before.
    const auto& match = *Game::matchOf(player);
    Json reply{{"game", Game::stateOf(match)}};
    if (!match.paid) return reply;
    reply["game"]["result"]["winamt"] = *match.paid;
    reply["jackpot"] = match.jackpot;
    return reply;
}

// Ends the round and pays it, unless that has happened already.
template <class Game>
void settle(Player& player, Context& context) {
    auto& match = Game::matchOf(player);
    // `paid` makes further calls harmless: a repeated "draw" shows the same result and pays
    // nothing more.
    if (!match || match->paid) return;
    match->paid = Game::finish(match->round);
    // The win goes to the account kept at the deal, even if the present request comes with another
    // one.
    payWin(context, match->game, *match->paid, match->account);
}

Json init(Player&, const Json&, Context&) {
    return {{"game", {{"stakes", chipValues}, {"dfstake", firstChip}, {"maxbet", mostOnBox}}}};
}

template <class Game>
Json deal(Player& player, const Json& fields, Context& context) {
    // The match is overwritten below, so an open round must be ended and paid first, or its
    // returns would be lost. This holds even if the new bets are then refused.
    settle<Game>(player, context);
    CheckedBets staked = readBets(fields.at("betstakes"), boxLimits, context);
    if (!staked.error.empty()) return refused(staked.error);
    // A box with a bet of 0 isn't played: {"1": 500, "2": 0} deals to box 1 only, and {"1": 0} is
    // refused. The total stays the same.
    std::erase_if(staked.bets, [](const auto& bet) { return bet.second == 0; });
    if (staked.bets.empty()) return refused("minbet_required");
    const std::string_view game = idOf<Game>(fields.at("gameid"));
    takeBet(context, game, staked.total);
    Game::matchOf(player) = {game, Game::deal(staked.bets, context), staked.bets, context.account};
    return stateOf<Game>(player);
}

template <class Game>
Json draw(Player& player, const Json&, Context& context) {
    auto& match = Game::matchOf(player);
    // `turn()` is null once no hand or box has to act, and only then can the round be drawn.
    if (!match || match->round.turn()) return refused("invalid_action");
    // Must come before `settle`, which sets `paid`. The item is thus decided once per round, and a
    // repeated request can't win another. A round that is ended by a new deal gets none.
    if (!match->paid) match->jackpot = itemOrNothing(context);
    settle<Game>(player, context);
    return stateOf<Game>(player);
}

// The hand or box that the request names, or null if another hand or box has the turn.
template <class Game>
auto* turnOf(Player& player, const Json& fields) {
    // Also null if there is no round or nobody has the turn. The pointer leads into the round, so
    // callers use it only before they change the round.
    const auto& match = Game::matchOf(player);
    const auto* turn = match ? match->round.turn() : nullptr;
    return turn && fields.at("player") == turn->id ? turn : nullptr;
}

bool charge(Context& context, std::string_view game, Money cost) {
    // Too low a balance takes nothing. A cost of 0 passes even with an empty account, and books no
    // bet.
    if (context.ledger.balance(context.account) < cost) return false;
    if (cost > 0) takeBet(context, game, cost);
    return true;
}

// ---- Turns

template <blackjack::Move move>
Json playerMove(Player& player, const Json& fields, Context& context) {
    // The move is checked, then charged, then played, so a refusal leaves both the balance and the
    // round as they were. The cost is worked out before `play` changes the hand, and is booked on
    // the game kept at the deal.
    const blackjack::Hand* hand = turnOf<Blackjack>(player, fields);
    if (!hand || !player.blackjack->round.allows(*hand, move)) return refused("invalid_action");
    if (!charge(context, player.blackjack->game, Blackjack::Round::costOf(*hand, move)))
        return refused("insufficient_fund");
    player.blackjack->round.play(move);
    return stateOf<Blackjack>(player);
}

// `hit_times` counts the player's requests for a card, this one included. If it doesn't match the hand, the player
// hasn't seen the last card yet, and gets no further one.
Json playerhit(Player& player, const Json& fields, Context& context) {
    // With two cards, the first request has `hit_times` 1, which is 2 - 1. If it is sent again
    // after the third card, 3 - 1 is 2, so the reply only repeats the state and no second card is
    // dealt.
    if (player.blackjack)
        for (const auto& hand : player.blackjack->round.hands())
            if (fields.at("player") == hand.id && fields.at("hit_times") != hand.cards.size() - 1)
                return stateOf<Blackjack>(player);
    return playerMove<blackjack::Move::hit>(player, fields, context);
}

Json playercall(Player& player, const Json& fields, Context& context) {
    const domino::Box* box = turnOf<Domino>(player, fields);
    // A box can call once. It keeps the turn afterwards, until `playerready` confirms its
    // arrangement.
    if (!box || box->called()) return refused("invalid_action");
    // The call costs the ante once more: with an ante of 500, another 500.
    if (!charge(context, player.domino->game, box->ante)) return refused("insufficient_fund");
    player.domino->round.call();
    return stateOf<Domino>(player);
}

Json playerfold(Player& player, const Json& fields, Context&) {
    const domino::Box* box = turnOf<Domino>(player, fields);
    if (!box || box->called()) return refused("invalid_action");
    // Nothing is charged or paid here; the ante was taken at the deal, and the returns follow in
    // `settle`.
    player.domino->round.fold();
    return stateOf<Domino>(player);
}

Json playerready(Player& player, const Json& fields, Context&) {
    const domino::Box* box = turnOf<Domino>(player, fields);
    // The reverse of the check in `playercall` and `playerfold`: only a box that has called has
    // tiles to arrange.
    if (!box || !box->called()) return refused("invalid_action");
    const auto listed = arrangements(box->tiles);
    const Json chosen = fields.value("combination", Json());
    // With three arrangements, 0 to 2 are valid; negative numbers, fractions and texts are
    // refused, and the box keeps its turn. A missing or null choice leaves the arrangement to
    // `bestOf`.
    if (!chosen.is_null() && !(chosen.is_number_unsigned() && chosen < listed.size())) return refused("invalid_params");
    player.domino->round.confirm(chosen.is_null() ? bestOf(box->tiles) : listed[chosen.get<std::size_t>()]);
    return stateOf<Domino>(player);
}

// Creates an action that refuses the id of any other game. The game's id selects the wallet, and a round must not be
// played from two wallets.
template <class Game, auto run>
Action actionOf(std::string_view name, std::vector<Field> fields) {
    // `run` is a template argument, so the lambda needs no capture. Because of this check, `deal`
    // can rely on `idOf` finding the game.
    return {"casino", name, std::move(fields), [](Player& player, const Json& given, Context& context) {
                return idOf<Game>(given.at("gameid")).empty() ? refused("unknow_gameid") : run(player, given, context);
            }};
}
}  // namespace
}  // namespace bankerTables

// Pays open rounds before it removes them; removed first, they could no longer be paid.
// Afterwards, turns and draws are refused until the next deal.
void finishBankerRounds(Player& player, Context& context) {
    bankerTables::settle<bankerTables::Blackjack>(player, context);
    bankerTables::settle<bankerTables::Domino>(player, context);
    player.blackjack.reset();
    player.domino.reset();
}

Module bankerModule() {
    using namespace bankerTables;
    using enum blackjack::Move;
    // `playerready` also reads `combination`, which isn't listed among its fields because it may
    // be missing.
    const Field game{"gameid", Field::text}, bets{"betstakes", Field::object}, box{"player", Field::text};
    return {
        actionOf<Blackjack, init>("initblackjack", initFields),
        actionOf<Blackjack, deal<Blackjack>>("dealblackjack", {game, bets}),
        actionOf<Blackjack, playerhit>("playerhit", {game, box, {"hit_times", Field::whole}}),
        actionOf<Blackjack, playerMove<stand>>("playerstand", {game, box}),
        actionOf<Blackjack, playerMove<doubleDown>>("playerdouble", {game, box}),
        actionOf<Blackjack, playerMove<split>>("playersplit", {game, box}),
        actionOf<Blackjack, playerMove<insure>>("playerinsurance", {game, box}),
        actionOf<Blackjack, draw<Blackjack>>("drawblackjack", {game}),
        actionOf<Domino, init>("initdomino", initFields),
        actionOf<Domino, deal<Domino>>("dealdomino", {game, bets}),
        actionOf<Domino, playercall>("playercall", {game, box}),
        actionOf<Domino, playerfold>("playerfold", {game, box}),
        actionOf<Domino, playerready>("playerready", {game, box}),
        actionOf<Domino, draw<Domino>>("drawdomino", {game}),
    };
}
}  // namespace standin
